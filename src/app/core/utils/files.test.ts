/*
 * Checks which files a field offers and accepts, how an attachment's name is read from its
 * address, and what becomes of a photo from the library. The picker, the shrinking and the popup
 * are mocked, so each photo test sets what the picker returns and then looks at what reaches the
 * callback or the popup.
 */
import { pickPhoto, shrinkToPng } from '@/platform/photoPicker';

import { checkTypeFile, fileNameOf, getAllowFileType, getNameAllowFileType } from './files';
import { popupOk } from './interaction';
import { openGallery } from './photos';

jest.mock('@/platform/photoPicker', () => ({ pickPhoto: jest.fn(), shrinkToPng: jest.fn() }));
jest.mock('./interaction', () => ({ popupOk: jest.fn() }));

it('offers and names the files that a field allows', () => {
  const all = ['images', 'pdf', 'xlsx', 'pptx', 'docx'];
  // A missing list, an empty one and an unknown kind all offer everything, while "doc" also offers
  // the newer docx.
  expect([undefined, [], ['zip'], ['doc'], ['image', 'pdf']].map(getAllowFileType)).toEqual([
    all,
    all,
    all,
    ['docx', 'doc'],
    ['images', 'pdf'],
  ]);
  // docx has no hint of its own and is left out beside other kinds. Alone it leaves nothing to
  // name, so the next check gets the text for all files, a string instead of a list.
  expect(getNameAllowFileType(['image', 'docx', 'pdf'])).toEqual(['.jpg, .png, .jpeg', '.pdf']);
  expect(getNameAllowFileType(['docx'])).toBe('.pdf, .docx, .xlsx, .pptx, .jpg, .png, .jpeg');
});

// The ending is compared exactly, case included, so anh.PNG is refused.
it.each([
  ['application/pdf', true],
  ['image/jpeg', true],
  ['application/vnd.openxmlformats-officedocument.wordprocessingml.document', true],
  ['application/vnd.ms-excel', false],
  ['image/heic', false],
  ['anh.PNG', false],
])('accepts %s for upload: %s', (type, accepted) => {
  expect(checkTypeFile(type)).toBe(accepted);
});

// One leading id is cut off, be it 1712, a UUID or 24 hex digits, and hyphens after it stay, as in
// 2024-bao-cao.pdf. Names are decoded twice: %25E1 becomes %E1 first and part of a letter next.
// 100%.pdf can't be decoded and stays as it is.
it.each([
  ['1712-de.pdf', 'de.pdf'],
  ['de-thi.pdf', 'de-thi.pdf'],
  ['bao-cao-2024.pdf', 'bao-cao-2024.pdf'],
  ['12345678-9d4a-4b7e-8f10-2a6c5d7e9b01-de-cuong.pdf', 'de-cuong.pdf'],
  ['64f1a2b3c4d5e6f708192a3b-2024-bao-cao.pdf', '2024-bao-cao.pdf'],
  ['1712-%C4%90%E1%BB%81%20thi%20-%20Nh%C3%B3m%201.pdf', 'Đề thi - Nhóm 1.pdf'],
  ['1712-B%25E1%25BA%25B1ng%2520khen.pdf', 'Bằng khen.pdf'],
  ['1712-100%.pdf', '100%.pdf'],
])('shows the attachment at %s as %s', (end, name) => {
  expect(fileNameOf(`https://gateway.test/files/${end}`)).toBe(name);
});

describe('a photo of the library', () => {
  // The size of 4,000,000 passes without shrinking, and width and height are not 0, since a photo
  // of 0 by 0 counts as unreadable below.
  const photo = {
    uri: 'file:///photos/1.jpg',
    type: 'image/jpeg',
    name: '1.jpg',
    size: 4_000_000,
    width: 1,
    height: 1,
  };
  // Undefined stands for a picker closed without a choice, and an empty object for the photo
  // unchanged. The result lists the callback's calls, so an empty list means that nothing was
  // handed over.
  const pick = async (picked: Partial<typeof photo> | undefined) => {
    jest.mocked(pickPhoto).mockResolvedValueOnce(picked && { ...photo, ...picked });
    const onPicked = jest.fn();
    await openGallery(onPicked);
    return onPicked.mock.calls as unknown[][];
  };

  it('is handed over as it is while it is small', async () => {
    expect(await pick({})).toEqual([[{ url: '/photos/1.jpg', mimetype: 'image/jpeg', filename: '1.jpg' }]]);
  });

  it('is shrunk when it is large', async () => {
    jest
      .mocked(shrinkToPng)
      .mockResolvedValueOnce({ ...photo, uri: 'file:///2.png', type: 'image/png', name: '2.png' });
    expect(await pick({ size: 6_000_000 })).toEqual([[{ url: '/2.png', mimetype: 'image/png', filename: '2.png' }]]);
  });

  it('says so when nothing could be opened to pick it', async () => {
    jest.mocked(pickPhoto).mockRejectedValueOnce(new Error('User rejected permissions'));
    await openGallery(jest.fn());
    expect(popupOk).toHaveBeenLastCalledWith('Thông báo', expect.stringMatching(/^Không mở được máy ảnh/));
  });

  it('is refused with a word when it can’t be read, and without one when nothing was picked', async () => {
    expect(await pick(undefined)).toEqual([]);
    // The test before this one calls popupOk too, so this holds only when mock calls are cleared
    // between tests.
    expect(popupOk).not.toHaveBeenCalled();
    // Queued before the loop, this failure goes to the first photo that is sent to be shrunk.
    jest.mocked(shrinkToPng).mockRejectedValueOnce(new Error('No memory'));
    for (const unreadable of [{ type: 'image/heic' }, { width: 0, height: 0 }, { size: 6_000_000 }]) {
      expect(await pick(unreadable)).toEqual([]);
      expect(popupOk).toHaveBeenLastCalledWith('Thông báo', expect.stringMatching(/^Không đọc được ảnh này/));
    }
    // One word for each of the three unreadable photos, and none for the empty pick.
    expect(popupOk).toHaveBeenCalledTimes(3);
  });
});
