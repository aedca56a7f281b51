import { COMON_TOPIC } from '@/core/constants/news';
import { settings } from '@/platform/settings';

import { API_ENDPOINTS } from '../endpoints';
import type { Page, PageQuery } from '../http/types';
import type { GuidanceDocument, NewsArticle, NewsTopic } from '../records/news';
import { rowsOf } from './answers';
import { asBody, asResult, get } from './helpers';

export const getCommonTopic = (query?: PageQuery) =>
  asResult<NewsTopic[]>(get(API_ENDPOINTS.COMMON_TOPIC, query, { noCon: true }));

/** Some topics are categories of the public web site: a build without its address does without them. */
export async function loadNewsTopics() {
  const topics = await rowsOf(getCommonTopic({ condition: { type: COMON_TOPIC.NEWS } }));
  return topics?.filter(({ isTinTucWP }) => !isTinTucWP || settings.websiteUrl);
}

/** The categories of the public web site among the topics. A topic can lack its own. */
export const websiteCategoriesOf = (topics: NewsTopic[]) =>
  topics.flatMap(({ isTinTucWP, idCategoryWp }) => (isTinTucWP && idCategoryWp ? [idCategoryWp] : []));

export const getTinTucByPage = (query?: PageQuery) =>
  asResult<Page<NewsArticle>>(get(API_ENDPOINTS.TINTHEOLOAI, query, { noCon: true }));

export const getTinTucNoiBat = (query?: PageQuery) =>
  asResult<NewsArticle[]>(get(API_ENDPOINTS.GET_TIN_NOI_BAT, query));

export const getAllTinTuc = (query: { cond: { _id: string } }) =>
  asResult<NewsArticle | NewsArticle[] | Page<NewsArticle>>(get(API_ENDPOINTS.TATCATINTUC, query));

const NOT_FOUND = 404;

/** The article that a notification announces. The gateway gives it by itself or in a list; null says that it's gone. */
export async function loadAnnouncedArticle(id: string) {
  const call = getAllTinTuc({ cond: { _id: id } });
  const answer = await call;
  if (!answer?.status) return answer?.code === NOT_FOUND ? null : undefined;
  const found = answer.data.data;
  const articles = found && '_id' in found ? [found] : await rowsOf(call);
  return articles?.find(({ _id }) => _id === id) ?? null;
}

export const getDsVanBan = (query: PageQuery) => asBody<Page<GuidanceDocument>>(get(API_ENDPOINTS.GET_DS_VB, query));

/** A condition that finds the typed text as it stands, in capitals or not. */
export const containing = (text: string) => ({ $regex: text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), $options: 'i' });
