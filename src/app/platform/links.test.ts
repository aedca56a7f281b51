/*
 * Checks how the phone's `openUrl` chooses between the file store and the system, and what text it
 * hands to each.
 */
import { Linking } from 'react-native';

import { fileStore } from './fileStore';
import { openUrl } from './links';

jest.mock('./fileStore', () => ({ fileStore: { openDocument: jest.fn() } }));

it('opens a picked document as a file, and says when nothing on the phone reads it', async () => {
  const openLink = jest.spyOn(Linking, 'openURL');
  const openDocument = jest.mocked(fileStore.openDocument);

  // The scheme is cut off and `%20` decoded, since the file store gets a plain path.
  expect(await openUrl('file:///cache/DocumentPicker/don%20xin.docx')).toBe(true);
  expect(openDocument).toHaveBeenCalledWith('/cache/DocumentPicker/don xin.docx');

  openDocument.mockRejectedValueOnce(new Error('ENOAPP'));
  expect(await openUrl('file:///cache/don.docx')).toBe(false);
  expect(openLink).not.toHaveBeenCalled();
});

it('writes blanks and accents as older iPhones want them, and leaves what is written so', async () => {
  const openLink = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openUrl('mailto:a@b.vn?subject=Hỏi%20về lịch');
  // The `%20` already there must not turn into `%2520`.
  expect(openLink).toHaveBeenCalledWith('mailto:a@b.vn?subject=H%E1%BB%8Fi%20v%E1%BB%81%20l%E1%BB%8Bch');
});
