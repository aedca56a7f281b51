import { Linking } from 'react-native';

import { fileStore } from './fileStore';
import { openUrl } from './links';

jest.mock('./fileStore', () => ({ fileStore: { openDocument: jest.fn() } }));

it('opens a picked document as a file, and says when nothing on the phone reads it', async () => {
  const openLink = jest.spyOn(Linking, 'openURL');
  const openDocument = jest.mocked(fileStore.openDocument);

  expect(await openUrl('file:///cache/DocumentPicker/don%20xin.docx')).toBe(true);
  expect(openDocument).toHaveBeenCalledWith('/cache/DocumentPicker/don xin.docx');

  openDocument.mockRejectedValueOnce(new Error('ENOAPP'));
  expect(await openUrl('file:///cache/don.docx')).toBe(false);
  expect(openLink).not.toHaveBeenCalled();
});
