import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { useLoad } from '@/common/components/load/useLoad';
import { CODE_TIME_OUT, ERROR_NETWORK_CODE } from '@/core/constants/core';
import { useLatest } from '@/core/utils/hooks';
import { rowsOf } from '@/network/calls/answers';
import { diemDanhNguoiDay, getChiTietDSDiemDanh } from '@/network/calls/sessions';
import type { ApiResult } from '@/network/http/types';
import type { AttendanceEntry, AttendanceState } from '@/network/records/classes';

/** What was pressed for a student. */
type Mark = {
  state: AttendanceState;
  /** It couldn't be sent at once, and is tried again. */
  isLate?: boolean;
  /** When the gateway had it. */
  sentAt?: number;
};

/** A student of the session, and the state that the gateway doesn't show yet. */
export type MarkedEntry = AttendanceEntry & { sending?: AttendanceState };

/** Milliseconds between two tries. */
const PAUSE = 2000;
const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE));

/**
 * The attendance of a session as the gateway has it. `mark` sends one student's state, again and again while the
 * connection is gone, and the list is read anew after each: only then does a row show its new state.
 */
export function useAttendance(sessionId: string) {
  const readAt = useRef(0);
  const list = useLoad(async () => {
    const askedAt = performance.now();
    const entries = await rowsOf(getChiTietDSDiemDanh(sessionId));
    if (entries) readAt.current = askedAt;
    return entries && { entries, askedAt };
  }, [sessionId]);

  const marks = useRef<Record<string, Mark>>({});
  const [shownMarks, showMarks] = useState<Record<string, Mark>>({});
  const keep = useCallback((id: string, mark: Mark) => {
    marks.current = { ...marks.current, [id]: mark };
    showMarks(marks.current);
  }, []);

  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  // One reading at a time: somebody who presses faster than the gateway answers sees the states all the same.
  const isReading = useRef(false);
  const { reload } = list;
  const readAgain = useCallback(async () => {
    if (isReading.current) return;
    isReading.current = true;
    const isOutdated = () => Object.values(marks.current).some(({ sentAt = 0 }) => sentAt > readAt.current);
    while (isOpen.current && isOutdated()) {
      const before = readAt.current;
      await reload({ silent: true });
      if (readAt.current === before) await pause();
    }
    isReading.current = false;
  }, [reload]);

  const latestEntries = useLatest(list.data?.entries);
  const mark = useCallback(
    async (id: string, state: AttendanceState) => {
      const entry = latestEntries.current?.find(({ idUser }) => idUser === id);
      if (!entry) return;
      const before = marks.current[id];
      keep(id, { state });
      // One request at a time for each student, or the older state could arrive last.
      if (before && !before.sentAt) return;

      for (let isAgain = false; isOpen.current; isAgain = true) {
        const sent = marks.current[id]!;
        const answer = await diemDanhNguoiDay(sessionId, { ...entry, trangThai: sent.state }, { silent: isAgain });
        const isNewest = marks.current[id] === sent;
        if (isNewest && !isUnheard(answer)) {
          keep(id, { ...sent, sentAt: performance.now() });
          return void readAgain();
        }
        if (isNewest) {
          keep(id, { ...sent, isLate: true });
          await pause();
        }
      }
    },
    [sessionId, keep, readAgain, latestEntries],
  );

  const { data } = list;
  const entries = useMemo(
    () =>
      data?.entries.map((entry): MarkedEntry => {
        const { state, sentAt = Infinity } = shownMarks[entry.idUser] ?? { sentAt: 0 };
        return sentAt > data.askedAt ? { ...entry, sending: state } : entry;
      }),
    [data, shownMarks],
  );
  const lateCount = Object.values(shownMarks).filter(({ isLate, sentAt }) => isLate && !sentAt).length;
  return { list: { ...list, data: entries }, mark, lateCount };
}

export type Attendance = ReturnType<typeof useAttendance>;

/** Nobody has answered but, at most, a proxy on the way. A refusal is an answer: the list then shows what holds. */
const isUnheard = (answer?: ApiResult) =>
  !!answer && [ERROR_NETWORK_CODE, CODE_TIME_OUT, 502, 503, 504].includes(answer.code);
