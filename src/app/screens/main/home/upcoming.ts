/*
 * Gathers the calendar entries of the coming days from several services into one sorted list. The
 * role picks the sources, which are asked at the same time for the same range; their rows are then
 * labelled with a kind and merged.
 */
import dayjs from 'dayjs';

import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { compareFunction } from '@/core/utils/calendar';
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

type Call = (from: string, to: string) => Promise<ApiResult<{ data?: object[] }> | undefined>;
/** A call, and the kind that its rows are of; events tell theirs themselves. */
type Source = [call: Call, kind?: string];

const events: Source = [(from, to) => getLichSuKien({}, from, to)];
const sources: Record<'student' | 'staff', Source[]> = {
  student: [[getLichSVFromTo, LOAI_SU_KIEN.LICH_HOC], [getLichKhaoThiSVFromTo, LOAI_SU_KIEN.LICH_THI], events],
  staff: [
    [getLichNVFromTo, LOAI_SU_KIEN.LICH_GIANG_DAY],
    [getLichKhaoThiNVFromTo, LOAI_SU_KIEN.LICH_COI_THI],
    events,
    [getLichTuanMe, LOAI_SU_KIEN.LICH_TUAN],
  ],
};

const DAYS = 7;

/** The entries of the coming week, the next one first. A source that fails leaves out its own only. */
export async function loadUpcoming(isStaff = false): Promise<CalendarItem[] | undefined> {
  const now = dayjs();
  // Runs from this moment to the end of the seventh day after today: from Monday 10:00 to the
  // close of the next Monday.
  const range = [now.toISOString(), now.add(DAYS, 'day').endOf('day').toISOString()] as const;
  const answers = await Promise.all(
    sources[isStaff ? 'staff' : 'student'].map(async ([call, loaiSuKien]) => {
      const answer = await call(...range);
      // A failed answer leaves a falsy value, a good one an array, even if empty. Events have no
      // kind here, so nothing overwrites the one in their rows.
      return answer?.status && (answer.data.data ?? []).map((row) => ({ ...row, ...(loaiSuKien && { loaiSuKien }) }));
    }),
  );
  // An empty array is truthy, so undefined means that every source failed, while a free week gives
  // an empty list.
  if (!answers.some(Boolean)) return undefined;
  return (answers.flatMap((rows) => rows || []) as CalendarItem[]).sort(compareFunction);
}
