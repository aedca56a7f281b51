import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { View } from 'react-native';

import { RichTextEditor } from './RichTextEditor';
import type { FromPage } from './richText/editorPage';
import type { PageFrameProps } from './types';

const mockSend = jest.fn();
function MockPage({ ref, onMessage }: PageFrameProps) {
  useImperativeHandle(ref, () => ({ send: mockSend }));
  return <View testID="page" {...{ onMessage }} />;
}
jest.mock('./richText/PageFrame', () => ({ __esModule: true, default: MockPage }));
jest.mock('./richText/editorFonts', () => ({ editorFonts: async () => ({}) }));

const tell = (message: FromPage) =>
  act(async () => fireEvent(screen.getByTestId('page'), 'message', JSON.stringify(message)));

it('gives a page that the phone had to start anew the text as it was typed, and its look', async () => {
  render(<RichTextEditor startHtml="<p>cũ</p>" placeholder="Nhập" onChange={() => {}} />);
  await act(async () => {});
  await tell({ type: 'ready' });
  await tell({ type: 'change', html: '<p>mới</p>' });
  mockSend.mockClear();
  await tell({ type: 'ready' });
  const sent = mockSend.mock.calls.map(([text]) => JSON.parse(text as string) as object);
  expect(sent).toContainEqual({ type: 'content', html: '<p>mới</p>' });
  expect(sent).toContainEqual(expect.objectContaining({ type: 'look', placeholder: 'Nhập' }));
});

it('opens for typing only once its text is in', async () => {
  mockSend.mockClear();
  render(<RichTextEditor startHtml="<p>Xin chào</p>" onChange={() => {}} />);
  await act(async () => {});
  await tell({ type: 'ready' });
  const sent = mockSend.mock.calls.map(([text]) => JSON.parse(text as string) as { type: string; editable?: boolean });
  const opened = sent.findIndex(({ editable }) => editable);
  expect(sent.findIndex(({ type }) => type === 'content')).toBeGreaterThan(-1);
  expect(opened).toBeGreaterThan(sent.findIndex(({ type }) => type === 'content'));
});
