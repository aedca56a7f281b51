import { settings } from '@/platform/settings';

import type { ApiResult } from '../http/types';
import type { WebsitePost } from '../records/news';
import { get, post } from './helpers';

// Services that aren't the university's gateway. One without an address is off: no request goes out.

export type WebsiteCategory = number | string;

type WebsiteQuery = { page: number; per_page: number; _embed: string; categories: WebsiteCategory[] };

const NOTHING_LIKE_THAT = 400;

/** The news of the public web site. */
export async function listTinTucV2(query: WebsiteQuery) {
  if (!settings.websiteUrl) return undefined;
  const posts = await get(`${settings.websiteUrl}/wp-json/wp/v2/posts`, query, { noAuth: true, noCon: true });
  // So the site answers to a page after the last one, and to a topic that is none of its categories.
  if (posts?.code === NOTHING_LIKE_THAT) return [];
  return posts?.data as WebsitePost[] | undefined;
}

export async function postChatBot(question: string) {
  if (!settings.chatBotUrl) return undefined;
  const answer = await post(`${settings.chatBotUrl}/api3/answer_chatbot`, { question });
  return answer as ApiResult<{ answer_chatbot?: string }> | undefined;
}

/** Posts a crash report to the developers' chat. */
export async function notiToTele(botToken: string, message: { chat_id: string; text: string }) {
  const { service } = settings.crashChat;
  return service ? post(`${service}/bot${botToken}/sendMessage`, message) : undefined;
}
