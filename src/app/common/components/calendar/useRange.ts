import { useCallback, useDeferredValue, useRef, useState } from 'react';

import { getStartAndEndOfMonth } from '@/core/utils/dateRanges';
import type { Day } from '@/core/utils/days';
import { useLatest } from '@/core/utils/hooks';

import { type Load, useLoad } from '../load/useLoad';
import type { Range } from './loadCalendar';

type Answer = { /** What couldn't be loaded. */ missing?: readonly string[] };
type Options = { day: Day; isMonth?: boolean; /** Whatever else the answer depends on. */ filter?: string };

/**
 * Loads the week or month of a day, each once: a known one shows at once. `reload` and `renew` ask for all of them anew.
 * While an answer is on its way, `data` holds the earlier one, so that a week stays while its month opens. Only one from
 * before a change is `earlier`, too.
 */
export function useRange<T extends Answer>(
  { day, isMonth = false, filter }: Options,
  load: (range: Range) => Promise<T | undefined>,
): Load<T> {
  const range = getStartAndEndOfMonth(isMonth, day);
  const key = `${range.start} ${range.end} ${filter}`;
  const known = useRef(new Map<string, T>());
  // A moment later, so that the calendar turns at once: sending the requests would hold that up.
  const asked = useDeferredValue(key);

  const loaded = useLoad(async () => {
    const answers = known.current;
    const answer = answers.get(key) ?? (await load(range));
    // A week or month of which a part couldn't be loaded is asked for again when the person comes back to it.
    if (answer && !answer.missing?.length) answers.set(key, answer);
    return answer;
    // oxlint-disable-next-line react/exhaustive-deps -- it stands for the range and the filter, a moment later
  }, [asked]);

  const { reload, renew } = loaded;
  const reloadAll: typeof reload = useCallback(
    (options) => {
      // A new map, so that answers still on their way don't count as known.
      known.current = new Map();
      return reload(options);
    },
    [reload],
  );
  // oxlint-disable-next-line react/refs -- each new answer also passes through useLoad, which draws again
  const answer = known.current.get(key);
  const data = answer ?? loaded.data ?? loaded.earlier;

  const shown = useLatest(data);
  const [outdated, setOutdated] = useState<T>();
  const renewAll = useCallback(() => {
    known.current = new Map();
    setOutdated(shown.current);
    renew();
  }, [shown, renew]);

  const isLoading = !answer && (loaded.isLoading || asked !== key);
  const earlier = data === outdated ? data : undefined;
  return { ...loaded, data, earlier, isLoading, reload: reloadAll, renew: renewAll };
}
