/*
 * Checks which toast follows each way the password page can end, with the sign-in client and the
 * toast replaced by mocks.
 */
import { showToast } from '@/core/toast/toastRef';
import { authorize } from '@/platform/signInClient';

import { changePassword } from './changePassword';

jest.mock('@/platform/signInClient', () => ({ authorize: jest.fn() }));
jest.mock('@/core/toast/toastRef', () => ({ showToast: jest.fn() }));

it.each([
  ['success', [{ msg: 'Đổi mật khẩu thành công', type: 'success' }]],
  ['error', [{ msg: 'Đổi mật khẩu thất bại', type: 'error' }]],
  [undefined, []],
])('tells how the provider’s page ended: %s', async (status, toasts) => {
  const getTokens = jest.fn();
  // Without a status, authorize resolves to undefined, which changePassword takes as a closed page
  // and answers with no toast.
  jest
    .mocked(authorize)
    .mockResolvedValueOnce(status ? { additionalParameters: { kc_action_status: status }, getTokens } : undefined);
  await changePassword();
  expect(jest.mocked(showToast).mock.calls.flat()).toEqual(toasts);
});
