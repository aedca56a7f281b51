import type { StudentActivity } from './events';
import type { GuidanceFile, NewsArticle, WebsitePost } from './news';

type Saved<Kind extends string, Item> = {
  _id: string;
  loaiThongTin: Kind;
  /** The `id` of a news item, the `_id` of anything else, as text. */
  sourceId: string;
  /** Missing once the thing itself was deleted. */
  thongTin?: Item;
  userSsoId?: string;
};

/** A read-later mark with a full copy of the thing that was saved. */
export type SavedItem =
  | Saved<'SU_KIEN', StudentActivity>
  | Saved<'TIN_TUC', NewsArticle | WebsitePost>
  | Saved<'VBHD', GuidanceFile>;

export type SavedKind = SavedItem['loaiThongTin'];
