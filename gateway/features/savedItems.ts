/*
 * Keeps the items an owner has saved to look at later. The starting list is put together from
 * activities, news and guidance files the first time it is needed; after that the routes read and
 * change that same list.
 */
import type { SavedItem } from '@/network/records/savedItems';
import { collection } from '../collections';
import { articlesAt } from '../data/articles';
import { guidanceAt } from '../data/guidance';
import { activitiesOf } from '../data/studentActivities';
import { postsAt } from '../data/websitePosts';
import { pageOf, selected } from '../query';
import type { Call, Routes } from '../routes';
import { add, drop } from '../rows';

/**
 * Starts without items, because savedBefore needs the origin of a call to build them.
 */
const kept = collection((): { items?: SavedItem[] } => ({}));

/**
 * A list emptied by deletions is still a list, so ??= does not fill it again.
 */
const saved = (call: Call) => (kept.of(call).items ??= savedBefore(call));

/** Whoever has activities has saved two of them, and some of all else. */
function savedBefore({ owner, origin }: Call): SavedItem[] {
  // Takes the second and third activity. Somebody with just one therefore gets none, and starts
  // with an empty list.
  const activities = activitiesOf(owner).slice(1, 3);
  if (!activities.length) return [];
  const news = [...articlesAt(origin).slice(0, 2), ...postsAt(origin).slice(0, 1)];
  const files = guidanceAt(origin).flatMap(({ danhSachTep = [] }) => danhSachTep.slice(0, 1));
  const items = [
    ...activities.map((thongTin) => ({ loaiThongTin: 'SU_KIEN' as const, sourceId: thongTin._id, thongTin })),
    ...news.map((thongTin) => ({ loaiThongTin: 'TIN_TUC' as const, sourceId: String(thongTin.id), thongTin })),
    ...files.slice(0, 3).map((thongTin) => ({ loaiThongTin: 'VBHD' as const, sourceId: thongTin._id, thongTin })),
    // Taken away since.
    { loaiThongTin: 'VBHD' as const, sourceId: 'document-0-1' },
  ];
  // Numbering after the kinds are joined keeps an id from occurring twice.
  return items.map((item, i) => ({ ...item, _id: `saved-${i + 1}` }));
}

export const routes: Routes = {
  'GET /tavlo/xem-sau/me': (call) => pageOf(saved(call), call),
  'GET /tavlo/xem-sau/me/many': (call) => selected(saved(call), call.query),
  'POST /tavlo/xem-sau': (call) => add(saved(call), call),
  'DELETE /tavlo/xem-sau/:id': (call) => drop(saved(call), call),
};
