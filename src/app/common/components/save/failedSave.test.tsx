/*
 * Saves a one-field form against a test gateway that is told to fail in different ways. Each case
 * looks for its message, then for the typed text, and at last saves again without faults, which
 * must succeed and lead back to the main tab.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { post } from '@/network/calls/helpers';
import { MESSAGE_CODE } from '@/network/http/messages';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import type { Fault } from '../../../../../gateway/faults';
import { useFormState } from '../fields/formState';
import { InputNBForm } from '../fields/InputNBForm';
import { ScreenFrame } from '../screen/ScreenFrame';
import { useSaveForm } from './useSaveForm';

const SAVE = '/tavlo/xem-sau';
const TOKEN = '/sso/*/token';
const unanswered = 'Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.';
/**
 * Refuses the save a single time, so that the fault listed after it in a case decides how the
 * renewal of the token ends.
 */
const expired: Fault = { path: SAVE, status: 401, times: 1 };

function NoteScreen() {
  const form = useFormState();
  const { save } = useSaveForm({ send: (note) => post(SAVE, note, MESSAGE_CODE.LUU) });
  return (
    <ScreenFrame title="Ghi chú">
      <InputNBForm control={form} name="note" label="Nội dung" />
      <BaseButtonNB title="Lưu" onPress={form.submit(save)} />
    </ScreenFrame>
  );
}

it.each<[string, string, Fault[]]>([
  ['a page about maintenance', 'Lưu thất bại', [{ path: SAVE, broken: 'page' }]],
  ['half an answer', 'Lưu thất bại', [{ path: SAVE, broken: 'text' }]],
  ['a refusal behind status 200', 'Đã khoá', [{ path: SAVE, body: { success: false, message: 'Đã khoá' } }]],
  ['a service that takes no token', 'Lưu thất bại', [{ path: SAVE, status: 401 }]],
  ['an expired token and a provider out of order', unanswered, [expired, { path: TOKEN, status: 503 }]],
  ['an expired token and a provider out of reach', unanswered, [expired, { path: TOKEN, broken: 'connection' }]],
])('%s fails the save, and neither the session nor the typed text is lost', async (_, message, faults) => {
  await renderScreen(NoteScreen, { as: 'sv001' });
  // The faults are set once the screen stands, so they meet the save and not the steps that lead
  // to the form.
  for (const fault of faults) await app.gateway.fault(fault);
  fireEvent.changeText(screen.getByLabelText('Nội dung'), 'Họp nhóm');
  fireEvent.press(screen.getByText('Lưu'));
  await screen.findByText(message);
  expect(screen.getByDisplayValue('Họp nhóm')).toBeTruthy();

  await app.gateway.clearFaults();
  // Nothing is typed again: this sends what the form still holds, and shows that the failed save
  // has left the button usable.
  fireEvent.press(screen.getByText('Lưu'));
  await screen.findByText('Lưu thành công');
  // A saved screen is left only after a short pause, hence the wait.
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
});
