/*
 * Checks that calls to outside services send nothing while their addresses are empty, and go to
 * the right address once they are set.
 */
import { settings } from '@/platform/settings';

import { NetWorkService } from '../http/service';
import { listTinTucV2, notiToTele, postChatBot } from './outside';

// Jest hoists this above the imports, so `./outside` gets the mocks. They return undefined, which
// the calls must bear.
jest.mock('../http/service', () => ({ NetWorkService: { Get: jest.fn(), Post: jest.fn() } }));

const callAll = () =>
  Promise.all([
    listTinTucV2({ page: 1, per_page: 10, _embed: 'wp:featuredmedia', categories: [3] }),
    postChatBot('Học phí?'),
    notiToTele('token', { chat_id: 'chat', text: 'Lỗi' }),
  ]);

/**
 * Gives the addresses of GET requests first, then those of POST requests, whatever order they were
 * sent in.
 */
const addresses = () =>
  [NetWorkService.Get, NetWorkService.Post].flatMap((send) => jest.mocked(send).mock.calls.map(([{ url }]) => url));

it('reaches outside services only when the build names them', async () => {
  Object.assign(settings, { websiteUrl: '', chatBotUrl: '', crashChat: { service: '' } });
  await callAll();
  expect(addresses()).toEqual([]);

  // The settings are changed in place, since the functions read them at each call. The mocks
  // needn't be cleared, for the first round recorded nothing.
  Object.assign(settings, {
    websiteUrl: 'https://site.test',
    chatBotUrl: 'https://chat.test',
    crashChat: { service: 'https://bots.test' },
  });
  await callAll();
  expect(addresses()).toEqual([
    'https://site.test/wp-json/wp/v2/posts',
    'https://chat.test/api3/answer_chatbot',
    'https://bots.test/bottoken/sendMessage',
  ]);
});
