/*
 * Sends a small form whose editor and sending call are mocks, and reads from the editor's last
 * props whether it was closed before, during and after the sending.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { useFormState } from '@/common/components/fields/formState';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import type { RichTextEditorProps } from '@/platform/types';

import { HTMLInputForm } from './HTMLInputForm';

/**
 * Jest moves `jest.mock` above the imports, and lets its factory name an outer variable only when
 * that begins with "mock". The arrow in the factory looks `mockEditor` up at render time, when it
 * is set.
 */
const mockEditor = jest.fn<null, [RichTextEditorProps]>(() => null);
jest.mock('@/platform/RichTextEditor', () => ({ RichTextEditor: (props: RichTextEditorProps) => mockEditor(props) }));

const send = jest.fn<Promise<{ status: boolean }>, []>();

function Notice() {
  const form = useFormState();
  const { save } = useSaveForm({ send });
  return (
    <>
      <HTMLInputForm control={form} name="text" label="Nội dung" />
      <BaseButtonNB title="Gửi" onPress={form.submit(save)} />
    </>
  );
}

it('takes no text while its form is being sent, and takes it again when that has failed', async () => {
  let end: (answer: { status: boolean }) => void = () => {};
  // The promise stays open until `end` is called, which holds the form in the middle of its
  // sending.
  send.mockReturnValue(new Promise((resolve) => (end = resolve)));
  render(<Notice />);
  const isClosed = () => mockEditor.mock.lastCall?.[0].isDisabled;
  expect(isClosed()).toBe(false);
  await act(async () => fireEvent.press(screen.getByText('Gửi')));
  expect(isClosed()).toBe(true);
  await act(async () => end({ status: false }));
  expect(isClosed()).toBe(false);
});
