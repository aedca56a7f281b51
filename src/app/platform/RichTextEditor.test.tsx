/*
 * Plays the page inside the editor's web view, so that both directions of their talk can be
 * checked. The mocked view says `ready` when it mounts, tests let further messages happen on it,
 * and `sent` reads back what the editor posted, in order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { WebViewMessageEvent, WebViewProps } from 'react-native-webview';

import { RichTextEditor } from './RichTextEditor';
import type { FromPage, ToPage } from './richText/messages';

const mockPost = jest.fn<void, [string]>();
const mockTold = (message: FromPage) => ({ nativeEvent: { data: JSON.stringify(message) } }) as WebViewMessageEvent;

/** Loads its page when it appears, and never again. */
function MockWebView({ ref, ...props }: WebViewProps & { ref: Ref<object> }) {
  // Pages that follow each other post to the same mock, so `sent` holds the messages to all of
  // them until it is cleared.
  useImperativeHandle(ref, () => ({ postMessage: mockPost }));
  const load = useEffectEvent(() => props.onMessage?.(mockTold({ type: 'ready' })));
  useEffect(() => load(), []);
  return <View testID="page" {...(props as object)} />;
}
jest.mock('react-native-webview', () => ({ __esModule: true, default: MockWebView }));
jest.mock('./richText/editorFonts', () => ({ editorFonts: async () => ({}) }));

/**
 * The event name picks the handler: `message` calls the page's `onMessage`. The async `act` lets
 * effects and promises settle before the test looks.
 */
const happen = (event: string, value?: object) => act(async () => fireEvent(screen.getByTestId('page'), event, value));
const sent = () => mockPost.mock.calls.map(([text]) => JSON.parse(text) as ToPage);

it.each(['contentProcessDidTerminate', 'renderProcessGone'])(
  'gives the typed text and its look to the page that follows one which the phone ended: %s',
  async (end) => {
    render(<RichTextEditor startHtml="<p>cũ</p>" placeholder="Nhập" onChange={() => {}} />);
    await act(async () => {});
    await happen('message', mockTold({ type: 'change', html: '<p>mới</p>' }));
    // Drops what the first page was sent, so the text and look found below can only have gone out
    // after its end.
    mockPost.mockClear();
    await happen(end);
    expect(sent()).toContainEqual({ type: 'content', html: '<p>mới</p>' });
    expect(sent()).toContainEqual(expect.objectContaining({ type: 'look', placeholder: 'Nhập' }));
  },
);

it('tells when it is entered, and at every edit', async () => {
  const onTyping = jest.fn();
  render(<RichTextEditor onTyping={onTyping} onChange={() => {}} />);
  await act(async () => {});
  // Loading and filling in the text don't count as typing.
  expect(onTyping).not.toHaveBeenCalled();
  await happen('message', mockTold({ type: 'focus' }));
  await happen('message', mockTold({ type: 'change', html: '<p>a</p>' }));
  expect(onTyping).toHaveBeenCalledTimes(2);
});

it('opens for typing only once its text is in', async () => {
  render(<RichTextEditor startHtml="<p>Xin chào</p>" onChange={() => {}} />);
  await act(async () => {});
  const content = sent().findIndex(({ type }) => type === 'content');
  expect(content).toBeGreaterThan(-1);
  // A look that never opens the page gives -1 here and fails too, as the content's index is at
  // least 0.
  expect(sent().findIndex((message) => 'editable' in message && message.editable)).toBeGreaterThan(content);
});
