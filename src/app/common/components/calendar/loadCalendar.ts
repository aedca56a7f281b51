import { LOAI_SU_KIEN } from '@/core/constants/calendar';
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

import type { Range } from './useRange';

type Call = (from: string, to: string) => Promise<ApiResult<{ data?: object[] }> | undefined>;
/** What is asked, the name for people, and the kind of its rows; events tell theirs themselves. */
type Source = { call: Call; name: string; kind?: string };

const { LICH_HOC, LICH_THI, CA_NHAN, CHUNG, HOP_LOP, LICH_GIANG_DAY, LICH_COI_THI, LICH_TUAN } = LOAI_SU_KIEN;
const types = [LICH_HOC, LICH_THI, CA_NHAN, CHUNG, HOP_LOP];
const of = (kind: string, call: Call): Source => ({ call, name: kind, kind });
const events: Source = { call: (from, to) => getLichSuKien({ types }, from, to), name: 'Sự kiện' };

const sources = {
  student: [of(LICH_HOC, getLichSVFromTo), of(LICH_THI, getLichKhaoThiSVFromTo), events],
  staff: [
    of(LICH_GIANG_DAY, getLichNVFromTo),
    of(LICH_COI_THI, getLichKhaoThiNVFromTo),
    events,
    of(LICH_TUAN, getLichTuanMe),
  ],
};

/** All that the gateway knows of a person's days. Only when every source fails is there no answer. */
export async function loadCalendar(isStaff: boolean, { start, end }: Range) {
  const asked = sources[isStaff ? 'staff' : 'student'];
  const answers = await Promise.all(asked.map(({ call }) => call(start, end)));
  const missing = asked.filter((_, i) => !answers[i]?.status).map(({ name }) => name);
  if (missing.length === asked.length) return undefined;
  const entries = answers.flatMap((answer, i) =>
    ((answer?.status && answer.data.data) || []).map((row) => ({
      ...row,
      ...(asked[i]?.kind && { loaiSuKien: asked[i].kind }),
    })),
  ) as CalendarItem[];
  return { entries, missing };
}
