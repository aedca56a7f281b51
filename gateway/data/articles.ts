/*
 * Turns the told texts into news records whose pictures point at the given origin. The position in
 * told decides number and date alike, so that list has to run from newest to oldest.
 */
import type { NewsArticle } from '@/network/records/news';
import { inDays } from '../dates';
import { picture } from '../pictures';
import { type Scene, told, type Topic } from './newsTexts';

const topics: Record<Topic, string> = {
  study: 'Đào tạo',
  life: 'Đời sống sinh viên',
  research: 'Nghiên cứu',
  work: 'Việc làm',
};

const topicId = (topic: string) => `topic-${topic}`;

/** The topics of the app's own news. */
export const newsTopics = Object.entries(topics).map(([topic, name]) => ({ _id: topicId(topic), name }));

/** The app's own news with pictures at that gateway. */
export const articlesAt = (origin: string) =>
  told.map(({ topic, scene, title, summary, by = 'Ban Truyền thông', text }, index) => {
    // Counted from the end, so that the oldest has 1 and a text added in front leaves the other
    // numbers alone. With 20 texts the first gets 20, the last 1.
    const id = told.length - index;
    return {
      _id: `news-${id}`,
      // The oldest were numbered by another service.
      id: index < 15 ? id : String(id),
      tieuDe: title,
      moTa: summary,
      noiDung: text.replace(
        /src="(\w+)\/([^"]+)"/g,
        (_, kind: Scene, name: string) => `src="${picture(origin, kind, name)}"`,
      ),
      ngayDang: inDays(-1 - Math.floor(index * 1.6), 8 + (index % 5), 30),
      urlAnhDaiDien: scene && picture(origin, scene, title),
      nguoiDang: by ? { hoTen: by } : undefined,
      idTopic: topicId(topic),
    } satisfies NewsArticle;
  });
