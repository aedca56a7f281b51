import { KEY_STORAGE } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import type { Account } from '@/core/store/types';
import { appWithGateway } from '@/testing/signedInApp';

import { changePhoto } from './changePhoto';

jest.mock('@/network/calls/files', () => ({ uploadedAddresses: async () => ['/files/new.jpg'] }));

const app = appWithGateway();

it('shows a new photo that was stored, though the answer to it was lost', async () => {
  await app.signIn('sv001');
  await app.gateway.fault({ path: '/qldt/sinh-vien/me/face-reg', broken: 'answer' });
  await changePhoto('face', { url: 'file:///a.jpg', mimetype: 'image/jpeg', filename: 'a.jpg' });
  expect(load<Account>(KEY_STORAGE.ACCOUNT)?.faceRegImgUrl).toBe('/files/new.jpg');
});
