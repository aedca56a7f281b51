import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';

import { converted, useLoad } from '@/common/components/load/useLoad';
import { allNew, rowsOf } from '@/network/calls/answers';
import { getChiTietDSDiemDanh } from '@/network/calls/sessions';
import type { AttendanceEntry, AttendanceState } from '@/network/records/classes';

import { lateCountOf, marksOf, pauseAfter, studentOf } from './marks';

/** A student of the session, and the pressed state that the gateway doesn't show yet or didn't take. */
export type MarkedEntry = AttendanceEntry & { sending?: AttendanceState; refused?: AttendanceState };

/** Milliseconds between two lists while students scan the code. */
const SCANNING = 10_000;

/**
 * The attendance of a session as the gateway has it. The list is read anew after each mark: only then does a row show
 * its new state. With `isScanned` it also follows what students do by themselves.
 */
export function useAttendance(sessionId: string, isScanned: boolean) {
  const marks = useMemo(() => marksOf(sessionId), [sessionId]);
  const pressed = useSyncExternalStore(marks.subscribe, marks.read);
  const [failedAt, setFailedAt] = useState(0);
  const list = useLoad(async () => {
    const askedAt = performance.now();
    const entries = await allNew(() => rowsOf(getChiTietDSDiemDanh(sessionId)));
    if (entries) marks.compare(entries, askedAt);
    else setFailedAt(askedAt);
    return entries && { entries, askedAt };
  }, [marks, sessionId]);
  const { data, reload } = list;

  // One reading at a time: somebody who presses faster than the gateway answers sees the states all the same.
  const isOlderThan = (time: number) => !!data && data.askedAt < time;
  const allAnsweredAt = useSyncExternalStore(marks.subscribe, marks.allAnsweredAt);
  const isAllOutdated = isOlderThan(allAnsweredAt);
  const [countedAt, setCountedAt] = useState(0);
  const answers = [...pressed.values()].map(({ answeredAt = 0 }) => answeredAt);
  const changedAt = Math.max(allAnsweredAt, countedAt, ...answers);
  const isBehind = isOlderThan(changedAt);
  const [scannedAt, setScannedAt] = useState(0);
  const isOutdated = isBehind || isOlderThan(scannedAt);
  useEffect(() => {
    if (!isScanned || !data) return undefined;
    const next = data.askedAt + SCANNING;
    const timer = setTimeout(() => setScannedAt(performance.now()), next - performance.now());
    return () => clearTimeout(timer);
  }, [isScanned, data]);
  useEffect(() => {
    if (!isOutdated) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const read = async (turn: number) => {
      await reload({ silent: true });
      if (!isOver) timer = setTimeout(() => void read(turn + 1), pauseAfter(turn));
    };
    void read(1);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
    // Once a mark is answered, or somebody asks for the counts, the pause is over.
  }, [isOutdated, isBehind, countedAt, data, reload]);

  const entries = useMemo(
    () =>
      data?.entries.map((entry): MarkedEntry => {
        const mark = pressed.get(studentOf(entry));
        if (!mark) return entry;
        const { step, answeredAt = Infinity } = mark;
        const state = mark.entry.trangThai;
        if (step === 'refused') return state === entry.trangThai ? entry : { ...entry, refused: state };
        return answeredAt > data.askedAt ? { ...entry, sending: state } : entry;
      }),
    [data, pressed],
  );
  return {
    list: converted(list, entries),
    marks,
    lateCount: lateCountOf(pressed),
    /** The list doesn't show yet what was done for everybody at once. */
    isAllOutdated,
    /** Before the states are counted: some may have changed since the list was read. */
    readToCount: () => setCountedAt(performance.now()),
    /** What was pressed is still being sent, or the list that shows it is being read. Nobody waits for more than one try. */
    isBehind: (isBehind && failedAt < changedAt) || [...pressed.values()].some(({ step }) => step === 'sending'),
    /** The list doesn't show yet what was pressed, or isn't fresh enough to be counted. It is tried again until it is. */
    isUncounted: isBehind,
  };
}

export type Attendance = ReturnType<typeof useAttendance>;
