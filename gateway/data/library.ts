import type { LibraryVisit } from '@/network/records/library';
import { collection } from '../collections';
import { inDays, isOver } from '../dates';
import { chance } from './chance';
import { isNewcomer } from './people';

const partOfDay = (afternoon: boolean) => (afternoon ? 'Chiều' : 'Sáng');

/** The newest first. Who is inside has a visit without an end, and so has who forgot to scan the code on the way out. */
export const libraryVisits = collection((owner): LibraryVisit[] => {
  if (isNewcomer(owner) || owner.post?.isNew) return [];
  return Array.from({ length: 60 }, (_, place) => ({ ago: Math.floor(place / 2), afternoon: place % 2 === 0 }))
    .filter(({ ago, afternoon }) => !ago || chance(`${owner.username} library ${ago} ${afternoon}`) < 0.6)
    .map(({ ago, afternoon }) => {
      const [from, to] = afternoon ? [13, 16] : [7, 10];
      const thoiGianCheckIn = inDays(-ago, from, 40);
      return {
        _id: `visit-${ago}-${from}`,
        thoiGianCheckIn,
        thoiGianCheckOut: inDays(-ago, to, 15),
        buoi: partOfDay(afternoon),
        createdAt: thoiGianCheckIn,
      };
    })
    .filter(({ thoiGianCheckOut }) => isOver(thoiGianCheckOut, 0))
    .map((visit, place) => (place === 1 ? { ...visit, thoiGianCheckOut: undefined } : visit));
});

/** Comes in, or goes out again. */
export function passLibraryDoor(visits: LibraryVisit[], now: string) {
  const [last] = visits;
  if (last && !last.thoiGianCheckOut) return Object.assign(last, { thoiGianCheckOut: now });
  const visit = { _id: now, thoiGianCheckIn: now, buoi: partOfDay(now >= inDays(0, 12)), createdAt: now };
  visits.unshift(visit);
  return visit as LibraryVisit;
}
