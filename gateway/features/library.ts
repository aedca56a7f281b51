/*
 * Lists a person's library visits and passes them through the door, both on the same libraryVisits
 * rows, so a check-in shows in the next listing.
 */
import { libraryVisits, passLibraryDoor } from '../data/library';
import { now } from '../dates';
import { pageOf } from '../query';
import type { Routes } from '../routes';

export const routes: Routes = {
  'GET /ql-thu-vien/me': (call) =>
    // This service has a name of its own for the condition.
    pageOf(libraryVisits.of(call), { ...call, query: { ...call.query, condition: call.query.cond } }),
  'POST /tavlo/ql-thu-vien/check-in': (call) => {
    // A check-out time on the returned visit means this passage was the way out.
    const { thoiGianCheckOut } = passLibraryDoor(libraryVisits.of(call), now());
    return { trangThaiCheckOut: thoiGianCheckOut ? 'DA_CHECK_OUT' : '' };
  },
};
