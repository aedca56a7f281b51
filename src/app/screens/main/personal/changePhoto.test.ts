/*
 * Runs changePhoto against the test gateway, with only the file upload mocked. The tests look at
 * two results: the photo address in the stored account, and how many requests to store a photo
 * reached the gateway.
 */
import { KEY_STORAGE, STORAGE_KEY_SSOID_CON } from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';
import type { Account } from '@/core/store/types';
import { uploadDocument } from '@/network/calls/files';
import { appWithGateway } from '@/testing/signedInApp';

import { changePhoto } from './changePhoto';

jest.mock('@/network/calls/files', () => ({ uploadDocument: jest.fn() }));

const app = appWithGateway();
beforeEach(() => void jest.mocked(uploadDocument).mockResolvedValue([{ url: '/files/new.jpg' }]));

it('shows a new photo that was stored, though the answer to it was lost', async () => {
  await app.signIn('sv001');
  // The gateway stores the photo but its answer is spoilt, so changePhoto can learn the new
  // address only by reading the account again.
  await app.gateway.fault({ path: '/qldt/sinh-vien/me/face-reg', broken: 'answer' });
  await changePhoto('face', { url: 'file:///a.jpg', mimetype: 'image/jpeg', filename: 'a.jpg' });
  expect(load<Account>(KEY_STORAGE.ACCOUNT)?.faceRegImgUrl).toBe('/files/new.jpg');
});

it('gives nobody else the photo, and lets the newest pick win', async () => {
  await app.signIn('sv001');
  const pick = (name: string) =>
    changePhoto('face', { url: `file:///${name}`, mimetype: 'image/jpeg', filename: name });
  const stored = async () => (await app.gateway.requests()).filter(({ path }) => path.endsWith('/face-reg')).length;
  // Counted beforehand, because the gateway may already hold such requests; the checks below
  // compare with this number.
  const before = await stored();

  const uploads: ((files: { url: string }[]) => void)[] = [];
  // Each upload now hangs until the test calls its resolve function, so the test decides when it
  // ends.
  jest.mocked(uploadDocument).mockImplementation(() => new Promise((resolve) => uploads.push(resolve)));
  const [first, second] = [pick('1.jpg'), pick('2.jpg')];
  // Both uploads finish, but the second pick has aborted the first. Only '/files/2.jpg' goes on to
  // be stored, hence one request more.
  uploads.forEach((finish, i) => finish([{ url: `/files/${i + 1}.jpg` }]));
  await Promise.all([first, second]);
  expect(await stored()).toBe(before + 1);
  expect(load<Account>(KEY_STORAGE.ACCOUNT)?.faceRegImgUrl).toBe('/files/2.jpg');

  const late = pick('3.jpg');
  // The chosen child changes while the third upload is still running, so its result must be
  // dropped and the count stays as it was.
  save(STORAGE_KEY_SSOID_CON, 'another child');
  uploads[2]!([{ url: '/files/3.jpg' }]);
  await late;
  expect(await stored()).toBe(before + 1);
});
