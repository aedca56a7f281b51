/*
 * Checks which message `saveFileFromBase64` gives after each outcome, with storage, permissions
 * and popups mocked. Permission is granted unless a test queues another answer.
 */
import { popupOk } from '@/core/utils/interaction';
import { Alert } from '@/platform/alert';
import { fileStore } from '@/platform/fileStore';
import { askPermission } from '@/platform/permissions';

import { saveFileFromBase64 } from './saveFile';

jest.mock('@/platform/fileStore', () => ({ fileStore: { saveDocument: jest.fn(), openDocument: jest.fn() } }));
jest.mock('@/platform/permissions', () => ({ askPermission: jest.fn(async () => 'granted') }));
// The success message is shown only off iOS, so the first case needs this.
jest.mock('@/platform/device', () => ({ isIos: false }));
jest.mock('@/core/utils/interaction', () => ({ popupOk: jest.fn() }));

const { saveDocument, openDocument } = jest.mocked(fileStore);

it.each([
  [
    'a phone without an app for it',
    () => openDocument.mockRejectedValueOnce(new Error('No app')),
    'Lưu file thành công!',
  ],
  ['a full phone', () => saveDocument.mockRejectedValueOnce(new Error('Full')), 'Lưu file không thành công.'],
])('tells whether a document was saved on %s', async (_, meet, told) => {
  // Opening succeeds by default; the one-time rejection that `meet` queues is used up first.
  openDocument.mockResolvedValue();
  meet();
  await saveFileFromBase64('AAAA', 'Hồ sơ nhân sự');
  // The title loses its accents and capitals, and digits from the clock follow it.
  expect(saveDocument).toHaveBeenLastCalledWith(expect.stringMatching(/^ho so nhan su_\d+\.docx$/), 'AAAA');
  expect(popupOk).toHaveBeenLastCalledWith(expect.anything(), told);
});

it('says why nothing was saved after a refusal, but not to somebody who has just closed the explanation', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  // Two answers for two calls: the first must stay silent, the second must alert once.
  jest.mocked(askPermission).mockResolvedValueOnce('postponed').mockResolvedValueOnce('refused');
  await saveFileFromBase64('AAAA', 'Hồ sơ nhân sự');
  expect(alert).not.toHaveBeenCalled();
  await saveFileFromBase64('AAAA', 'Hồ sơ nhân sự');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(saveDocument).not.toHaveBeenCalled();
});
