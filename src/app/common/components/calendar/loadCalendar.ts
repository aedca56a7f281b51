import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { STORAGE_KEY_LAST_PERSON, STORAGE_KEY_TEACHER } from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';
import { rowsOf } from '@/network/calls/answers';
import {
  getLichKhaoThiNVFromTo,
  getLichKhaoThiSVFromTo,
  getLichNVFromTo,
  getLichSuKien,
  getLichSVFromTo,
  getLichTuanMe,
} from '@/network/calls/calendar';
import type { ApiResult } from '@/network/http/types';
import type { CalendarItem } from '@/network/records/calendar';
import type { DayPeriod } from '@/network/records/common';

/** Emitted when somebody has changed what stands in their calendar: the home page shows some of it, too. */
export const CALENDAR_CHANGED = 'calendarChanged';

/** The moments between which entries are asked for. */
export type Range = { start: string; end: string };

/** The kinds of event to ask for; all without `types`. */
type EventQuery = { types?: string[] };

type Source = {
  /** What people read when its entries couldn't be loaded. */
  name: string;
  call: (from: string, to: string) => Promise<ApiResult | undefined>;
  /** The kind of entry that its rows are. Events tell theirs by themselves. */
  kind?: string;
  /**
   * Staff who don't teach have none: the gateway then finds nothing or refuses to answer. To those who have had entries
   * on this phone, a refusal only says that the service is in trouble.
   */
  isForTeachers?: boolean;
};

const { LICH_HOC, LICH_THI, LICH_GIANG_DAY, LICH_COI_THI, LICH_TUAN } = LOAI_SU_KIEN;
const of = (kind: string, call: Source['call']): Source => ({ name: kind, call, kind });

function sourcesFor(isStaff: boolean, query: EventQuery): Source[] {
  const events: Source = { name: 'Sự kiện', call: (from, to) => getLichSuKien(query, from, to) };
  return isStaff
    ? [
        { ...of(LICH_GIANG_DAY, getLichNVFromTo), isForTeachers: true },
        { ...of(LICH_COI_THI, getLichKhaoThiNVFromTo), isForTeachers: true },
        events,
        of(LICH_TUAN, getLichTuanMe),
      ]
    : [of(LICH_HOC, getLichSVFromTo), of(LICH_THI, getLichKhaoThiSVFromTo), events];
}

/** With a start and an end, also where the record has only its first and last day. */
export const timed = <Row extends DayPeriod>(row: Row): Row => ({
  ...row,
  thoiGianBatDau: row.thoiGianBatDau ?? row.tuNgay,
  thoiGianKetThuc: row.thoiGianKetThuc ?? row.denNgay,
});

/**
 * What the gateway lists, in the one shape that calendars show: timed, and nothing deleted. Without a `kind`, entries tell
 * their own.
 */
export const entriesOf = (rows: readonly Partial<CalendarItem>[], kind?: string) =>
  rows
    .filter(({ daXoa }) => !daXoa)
    .map((row): CalendarItem => timed({ ...row, loaiSuKien: kind ?? row.loaiSuKien ?? '' }));

/**
 * All that the gateway knows of a person's days. A source that fails leaves out its own entries only and is named in
 * `missing`; there is no answer only when all of them fail.
 */
export async function loadCalendar(isStaff: boolean, { start, end }: Range, query: EventQuery = {}) {
  const asked = sourcesFor(isStaff, query);
  // The account may come later than the entries. Whom the provider didn't name is called "null".
  const person = String(load(STORAGE_KEY_LAST_PERSON));
  const answers = await Promise.all(
    asked.map(async ({ name, call, kind, isForTeachers }) => {
      const answer = call(start, end);
      const rows = (await rowsOf(answer)) as CalendarItem[] | undefined;
      const key = `${STORAGE_KEY_TEACHER}_${name}`;
      if (isForTeachers && rows?.length) save(key, person);
      const mayHaveNone = isForTeachers && load(key) !== person;
      const isNone = !rows && mayHaveNone && [403, 404].includes((await answer)?.code ?? 0);
      return { name, rows: isNone ? [] : rows && entriesOf(rows, kind) };
    }),
  );
  const missing = answers.filter(({ rows }) => !rows).map(({ name }) => name);
  if (missing.length === asked.length) return undefined;
  return { entries: answers.flatMap(({ rows = [] }) => rows), missing };
}
