import type { NewsArticle, NewsTopic } from '@/network/records/news';
import { articlesAt, newsTopics } from '../data/articles';
import { questionTopics } from '../data/frequentQuestions';
import { guidanceAt } from '../data/guidance';
import { websiteCategories } from '../data/websitePosts';
import { pageOf, selected } from '../query';
import type { Call, Routes } from '../routes';

const topicId = (topic: string) => `topic-${topic}`;

const newsTopic = (name: string, id: string): NewsTopic => ({ _id: topicId(id), name, type: 'Tin tức' });

/** The first ones are categories of the public web site. */
const topics: NewsTopic[] = [
  { ...newsTopic('Tuyển sinh', 'admission'), isTinTucWP: true, idCategoryWp: websiteCategories.admission },
  { ...newsTopic('Hợp tác quốc tế', 'partners'), isTinTucWP: true, idCategoryWp: websiteCategories.partners },
  ...Object.entries(newsTopics).map(([id, name]) => newsTopic(name, id)),
  ...questionTopics,
];

const articles = ({ origin }: Call) =>
  articlesAt(origin).map(({ id, topic, title, summary, by, publishedAt, picture, text }): NewsArticle => ({
    _id: `news-${id}`,
    id,
    tieuDe: title,
    moTa: summary,
    noiDung: text,
    ngayDang: publishedAt,
    urlAnhDaiDien: picture,
    nguoiDang: { hoTen: by },
    idTopic: topicId(topic),
  }));

export const routes: Routes = {
  'GET /tavlo/common-topic/many': ({ query }) => selected(topics, query),
  'GET /tavlo/tin-tuc/page': (call) => pageOf(articles(call), call),
  'GET /tin-tuc/hot-news': (call) => articles(call).slice(0, 7),
  'GET /sotay/tintuc': (call) => selected(articles(call), { condition: call.query.cond }),
  'GET /tavlo/van-ban-huong-dan/page': (call) => pageOf(guidanceAt(call.origin), call),
};
