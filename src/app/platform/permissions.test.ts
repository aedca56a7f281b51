/*
 * Checks what `askPermission` answers on Android and whether the system gets asked, with the
 * platform, the earlier refusal and the explanation's buttons all faked.
 */
import { Alert, NativeModules, PermissionsAndroid, Platform } from 'react-native';

import { askPermission } from './permissions';

const why = {
  title: 'Máy ảnh',
  message: '',
  buttonNeutral: 'Hỏi tôi sau',
  buttonNegative: 'Huỷ',
  buttonPositive: 'Đồng ý',
};

// Closing the explanation counts as putting the question off, not as "Huỷ".
it.each([
  ['a first time, without an explanation', false, '', 'granted'],
  ['again after a refusal, when that is agreed to', true, 'Đồng ý', 'granted'],
  ['no more after "Hỏi tôi sau"', true, 'Hỏi tôi sau', 'postponed'],
  ['no more after "Huỷ"', true, 'Huỷ', 'cancelled'],
  ['no more when the explanation is closed', true, 'back key', 'postponed'],
])('asks the system %s', async (_, wasRefused, answer, result) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  NativeModules.PermissionsAndroid = { shouldShowRequestPermissionRationale: async () => wasRefused };
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  // Spying again on the same method can return the same mock, so the reset keeps calls of earlier
  // rows out of the count.
  const request = jest.spyOn(PermissionsAndroid, 'request').mockReset().mockResolvedValue('granted');
  const alert = jest
    .spyOn(Alert, 'alert')
    .mockReset()
    .mockImplementation((_title, _message, buttons, options) => {
      // "back key" is no button's text, so that row ends in `onDismiss`.
      const button = buttons?.find(({ text }) => text === answer);
      if (button) button.onPress?.();
      else options?.onDismiss?.();
    });

  expect(await askPermission('camera', why)).toBe(result);
  expect(alert).toHaveBeenCalledTimes(wasRefused ? 1 : 0);
  // With an explanation it would ask the system whatever the answer.
  expect(request.mock.calls).toEqual(result === 'granted' ? [['android.permission.CAMERA']] : []);
});
