import type { SavedItem } from '@/network/records/savedItems';
import { collection } from '../collections';
import { pageOf, selected } from '../query';
import type { Routes } from '../routes';
import { add, drop } from '../rows';

const saved = collection<SavedItem[]>(() => []);

export const routes: Routes = {
  'GET /tavlo/xem-sau/me': (call) => pageOf(saved.of(call), call),
  'GET /tavlo/xem-sau/me/many': (call) => selected(saved.of(call), call.query),
  'POST /tavlo/xem-sau': (call) => add(saved.of(call), call),
  'DELETE /tavlo/xem-sau/:id': (call) => drop(saved.of(call), call),
};
