import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { rowsOf } from '@/network/calls/answers';
import {
  getLichKhaoThiNVFromTo,
  getLichKhaoThiSVFromTo,
  getLichNVFromTo,
  getLichSuKien,
  getLichSVFromTo,
  getLichTuanMe,
} from '@/network/calls/calendar';
import type { CalendarItem } from '@/network/records/calendar';

/** Emitted when somebody has changed what stands in their calendar: the home page shows some of it, too. */
export const CALENDAR_CHANGED = 'calendarChanged';

/** The moments between which entries are asked for. */
export type Range = { start: string; end: string };

type Source = {
  /** What people read when its entries couldn't be loaded. */
  name: string;
  call: (from: string, to: string) => Promise<unknown>;
  /** The kind of entry that its rows are. Events tell theirs by themselves. */
  kind?: string;
};

const { LICH_HOC, LICH_THI, CA_NHAN, CHUNG, HOP_LOP, LICH_GIANG_DAY, LICH_COI_THI, LICH_TUAN } = LOAI_SU_KIEN;
const types = [LICH_HOC, LICH_THI, CA_NHAN, CHUNG, HOP_LOP];
const of = (kind: string, call: Source['call']): Source => ({ name: kind, call, kind });
const events: Source = { name: 'Sự kiện', call: (from, to) => getLichSuKien({ types }, from, to) };

const sources = {
  student: [of(LICH_HOC, getLichSVFromTo), of(LICH_THI, getLichKhaoThiSVFromTo), events],
  staff: [
    of(LICH_GIANG_DAY, getLichNVFromTo),
    of(LICH_COI_THI, getLichKhaoThiNVFromTo),
    events,
    of(LICH_TUAN, getLichTuanMe),
  ],
};

/**
 * All that the gateway knows of a person's days. A source that fails leaves out its own entries only and is named in
 * `missing`; there is no answer only when all of them fail.
 */
export async function loadCalendar(isStaff: boolean, { start, end }: Range) {
  const asked = sources[isStaff ? 'staff' : 'student'];
  const answers = await Promise.all(
    asked.map(async ({ name, call, kind }) => {
      const rows = (await rowsOf(call(start, end))) as CalendarItem[] | undefined;
      return { name, rows: kind ? rows?.map((row) => ({ ...row, loaiSuKien: kind })) : rows };
    }),
  );
  const missing = answers.filter(({ rows }) => !rows).map(({ name }) => name);
  if (missing.length === asked.length) return undefined;
  return { entries: answers.flatMap(({ rows = [] }) => rows), missing };
}
