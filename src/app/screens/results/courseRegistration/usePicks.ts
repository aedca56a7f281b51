import { useCallback, useEffect, useState } from 'react';

import { loadWholeList } from '@/common/components/list/useWholeList';
import { ETrangThaiLopHocPhan } from '@/core/constants/courseRegistration';
import { useLatest } from '@/core/utils/hooks';
import { rowsOf } from '@/network/calls/answers';
import { getDSChiTietHocPhan } from '@/network/calls/courseRegistration';
import type { PageQuery } from '@/network/http/types';
import { useIsInFront } from '@/platform/kit/useIsInFront';

import type { ChosenClass } from './plan';

type Change = (picks: ChosenClass[]) => ChosenClass[];

/**
 * The classes that the student has picked in a semester, which stay while the planner is open. They are asked for anew
 * whenever it comes to the front and with each new `plan`, since others take the seats.
 */
export function usePicks(semester = '', plan?: object) {
  const [picks, setPicks] = useState<Record<string, ChosenClass[]>>({});
  const change = useCallback(
    (edit: Change) => setPicks((before) => ({ ...before, [semester]: edit(before[semester] ?? []) })),
    [semester],
  );
  const ofSemester = picks[semester] ?? [];
  const latest = useLatest(ofSemester);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return;
    for (const pick of latest.current) {
      void offerOf(semester, pick).then((now) =>
        change((before) => before.map((one) => (one._id === pick._id ? { ...one, ...now } : one))),
      );
    }
  }, [semester, plan, isInFront, latest, change]);
  return [ofSemester, change] as const;
}

/** A page of a course's open classes. */
export const classesOf = (semester: string, programme: string, maHocPhan: string | undefined, page: PageQuery) =>
  rowsOf(
    getDSChiTietHocPhan(semester, programme, {
      ...page,
      sort: { soThuTuLop: 1 },
      condition: { maHocPhan, loai: 'C', trangThaiLop: ETrangThaiLopHocPhan.MO },
    }),
  );

/** What is known of a picked class now: it is closed when it isn't among the open ones any more. */
async function offerOf(semester: string, { _id, maHocPhan, maChuongTrinh = '' }: ChosenClass) {
  const open = await loadWholeList((page, limit) => classesOf(semester, maChuongTrinh, maHocPhan, { page, limit }));
  return open && (open.find((one) => one._id === _id) ?? { trangThaiLop: ETrangThaiLopHocPhan.DONG });
}
