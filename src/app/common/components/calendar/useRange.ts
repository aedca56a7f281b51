import { useCallback, useDeferredValue, useRef, useState } from 'react';

import { deepEqual } from '@/core/store/deepEqual';
import { getStartAndEndOfMonth } from '@/core/utils/dateRanges';
import type { Day } from '@/core/utils/days';
import { useLatest } from '@/core/utils/hooks';
import { type Notes, withNotes } from '@/network/calls/answers';

import { type Load, useLoad } from '../load/useLoad';
import { useRenewal } from '../load/useRenewal';
import type { Range } from './loadCalendar';

type Known<T> = { data: T; notes: Notes };
type Options = { day: Day; isMonth?: boolean; /** Whatever else the answer depends on. */ filter?: string };

/**
 * Loads the week or month of a day. A known one shows at once and is renewed silently, also for somebody who comes back
 * to it later. While an answer is on its way, `data` holds the earlier one, so that a week stays while its month opens.
 * Only one from before a change is `earlier`, too.
 */
export function useRange<T>(
  { day, isMonth = false, filter }: Options,
  load: (range: Range) => Promise<T | undefined>,
): Load<T> {
  const range = getStartAndEndOfMonth(isMonth, day);
  const key = `${range.start} ${range.end} ${filter}`;
  const known = useRef(new Map<string, Known<T>>());
  // A moment later, so that the calendar turns at once: sending the requests would hold that up.
  const asked = useDeferredValue(key);

  const loaded = useLoad(
    async () => {
      const answers = known.current;
      const before = answers.get(key);
      const { data: answer, notes } = await withNotes(() => load(range), before?.notes);
      if (!answer) return undefined;
      // What hasn't changed stays the same object, so that nothing is drawn anew.
      const data = before && deepEqual(answer, before.data) ? before.data : answer;
      answers.set(key, { data, notes });
      return data;
    },
    // oxlint-disable-next-line react/exhaustive-deps -- it stands for the range and the filter, a moment later
    [asked],
  );

  const newest = asked === key ? loaded.data : undefined;
  // oxlint-disable-next-line react/refs -- each new answer also passes through useLoad, which draws again
  const answer = newest ?? known.current.get(key)?.data;
  const data = answer ?? loaded.data ?? loaded.earlier;

  // Another week asks by itself, a moment later.
  const isTurning = asked !== key;
  const latest = useLatest({ data, isTurning });
  const [outdated, setOutdated] = useState<T>();
  const { renew } = loaded;
  const renewAll = useCallback(() => {
    // A new map, so that answers still on their way don't count as known.
    known.current = new Map();
    setOutdated(latest.current.data);
    if (!latest.current.isTurning) renew();
  }, [latest, renew]);
  const isWaiting = loaded.isLoading || isTurning;
  useRenewal({ ...loaded, isLoading: isWaiting });

  const isLoading = !answer && isWaiting;
  const earlier = data === outdated ? data : undefined;
  const hasFailed = loaded.hasFailed && !answer;
  return { ...loaded, data, earlier, isLoading, hasFailed, renew: renewAll };
}
