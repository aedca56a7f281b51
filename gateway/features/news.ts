/*
 * Serves news, guidance and their topics. Articles and guidance are built per request, because
 * they depend on the caller's origin, while the topics are put together once on loading.
 */
import type { NewsTopic } from '@/network/records/news';
import { articlesAt, newsTopics } from '../data/articles';
import { questionTopics } from '../data/frequentQuestions';
import { guidanceAt } from '../data/guidance';
import { websiteTopics } from '../data/websitePosts';
import { pageOf, selected } from '../query';
import type { Routes } from '../routes';

/**
 * Type is set after the spread, so it replaces one a topic already has; question topics keep their
 * own.
 */
const topics: NewsTopic[] = [
  ...[...websiteTopics, ...newsTopics].map((topic) => ({ ...topic, type: 'Tin tức' })),
  ...questionTopics,
];

export const routes: Routes = {
  'GET /tavlo/common-topic/many': ({ query }) => selected(topics, query),
  'GET /tavlo/tin-tuc/page': (call) => pageOf(articlesAt(call.origin), call),
  'GET /tin-tuc/hot-news': ({ origin }) => articlesAt(origin).slice(0, 7),
  'GET /sotay/tintuc': ({ origin, query }) => selected(articlesAt(origin), { condition: query.cond }),
  'GET /tavlo/van-ban-huong-dan/page': (call) => pageOf(guidanceAt(call.origin), call),
};
