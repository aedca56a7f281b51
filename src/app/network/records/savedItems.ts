import type { StudentActivity } from './events';
import type { GuidanceFile, NewsArticle, WebsitePost } from './news';

/** A read-later mark with a full copy of the thing that was saved. */
export type SavedItem = {
  _id: string;
  /** The kind's code, from `MapKeyDaLuu`. */
  loaiThongTin: string;
  /** The `id` of a news item, the `_id` of anything else, as text. */
  sourceId: string;
  thongTin: NewsArticle | WebsitePost | StudentActivity | GuidanceFile;
  userSsoId?: string;
};
