import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { translate } from '@/core/i18n/translate';
import { useLatest } from '@/core/utils/hooks';
import { showToastWarn } from '@/core/utils/interaction';
import { type Notes, withNotes } from '@/network/calls/answers';

import { useNewestAnswer } from './useNewestAnswer';
import { useRetryOnline } from './useRetryOnline';
import { useStableDeps } from './useStableDeps';

export type Load<T> = {
  /** The answer to what `deps` ask for now. */
  data?: T;
  /** While `isLoading`, the answer from before the change of `deps`: to look at, never to work with. */
  earlier?: T;
  isLoading: boolean;
  /** The same question is asked again. */
  isRefreshing: boolean;
  /** There is nothing to show. After a failed reload the data stay, and a message says so. */
  hasFailed: boolean;
  /** Why, in the gateway's own words, if it said so. */
  reason?: string;
  /** When `data` came, in milliseconds. */
  loadedAt?: number;
  /** Some of `data` got lost, or is from before. */
  hasGaps: boolean;
  /** While an answer is on its way, maybe to a silent reload: since when, in milliseconds. */
  askedAt: Readonly<RefObject<number | undefined>>;
  /** Another one with the first answer after each change of `deps`: a list then starts at its top. */
  subject?: object;
  /** A silent one shows neither that it runs nor that it failed. */
  reload: (options?: { silent?: boolean }) => Promise<void>;
  /**
   * For whoever has changed something: what is shown becomes `earlier` until the answer is there. A form that started
   * from it would undo the change.
   */
  renew: () => void;
};

/** What another load can wait for, such as the choice that filters it. */
export type Awaited = Pick<Load<unknown>, 'isLoading' | 'hasFailed' | 'reason' | 'reload'>;

/** The newest answer and the question that it belongs to; one without data failed. */
type State<T> = {
  question?: { subject: object };
  data?: T;
  notes?: Notes;
  loadedAt?: number;
  isRefreshing?: boolean;
};

let change: Promise<unknown> | undefined;

/**
 * For whoever leaves before a change is answered: what `refresh` renews is asked for only then, or it would bring back what
 * was there before.
 */
export function renewAfter(answer: Promise<unknown>, refresh: () => void) {
  change = answer.catch(() => {});
  refresh();
  change = undefined;
}

/**
 * Loads when the screen opens and whenever a value of `deps` changes; `undefined` from `load` means that it failed.
 * `Loaded`, `LoadedPage` and `PagedList` draw the result.
 *
 * With `after` it waits for another load or choice. If that one fails, so does this, and `reload` tries that one again.
 */
export function useLoad<T>(
  load: () => Promise<T | undefined>,
  deps: readonly unknown[],
  { after }: { after?: Awaited } = {},
): Load<T> {
  const mustWait = !!(after?.isLoading || after?.hasFailed);
  const [changes, setChanges] = useState(0);
  // oxlint-disable-next-line react/exhaustive-deps, react/use-memo -- the caller names what the answer depends on
  const subject = useMemo(() => ({}), deps);
  // oxlint-disable-next-line react/exhaustive-deps -- the same question is asked anew
  const question = useMemo(() => ({ subject }), [subject, mustWait, changes]);
  useStableDeps(deps);
  const [answer, setAnswer] = useState<State<T>>({});
  const isAnswered = answer.question === question;
  const data = isAnswered ? answer.data : undefined;

  const latest = useLatest({ load, after, question, notes: data === undefined ? undefined : answer.notes });
  const takeNewest = useNewestAnswer();
  const askedAt = useRef<number>(undefined);
  const awaited = useRef<typeof change>(undefined);
  const reload = useCallback(
    async ({ silent = false } = {}) => {
      const { load, after, question, notes } = latest.current;
      if (after?.hasFailed) return after.reload();
      if (after?.isLoading) return undefined;

      setAnswer((shown) => {
        // What has no answer yet is drawn as loading already.
        if (shown.question !== question) return shown;
        if (silent || shown.isRefreshing) return shown;
        return shown.data === undefined ? {} : { ...shown, isRefreshing: true };
      });
      askedAt.current = Date.now();
      return takeNewest(
        () => {
          // Nobody has asked for a silent one: it takes away nothing that is known.
          const ask = () => withNotes(load, silent ? notes : undefined);
          return awaited.current ? awaited.current.then(ask) : ask();
        },
        (answer) => {
          askedAt.current = undefined;
          const { data, notes } = answer ?? {};
          const { notes: known, question: asked } = latest.current;
          if (data === undefined && known && asked === question && !silent) {
            showToastWarn(notes?.reason ?? translate('tavlo:Da_co_loi_xay_ra'));
          }
          setAnswer((shown) => {
            if (data === undefined && shown.question === question) return { ...shown, isRefreshing: false };
            return { question, data, notes, loadedAt: Date.now() };
          });
        },
      );
    },
    [latest, takeNewest],
  );

  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- asking is what this effect is for
    if (!mustWait) void reload();
  }, [question, mustWait, reload]);

  const hasOwnFailed = isAnswered && data === undefined;
  useRetryOnline(hasOwnFailed, reload);

  const isLoading = !isAnswered && !after?.hasFailed;
  return {
    data,
    earlier: isLoading ? answer.data : undefined,
    isLoading,
    isRefreshing: isAnswered && !!answer.isRefreshing,
    hasFailed: !!after?.hasFailed || hasOwnFailed,
    reason: after?.hasFailed ? after.reason : answer.notes?.reason,
    loadedAt: data === undefined ? undefined : answer.loadedAt,
    hasGaps: !!answer.notes?.hasGaps,
    askedAt,
    subject: answer.question?.subject,
    reload,
    renew: useCallback(() => {
      // One that was left earlier may still be under way.
      if (change) awaited.current = Promise.all([awaited.current, change]);
      setChanges((count) => count + 1);
    }, []),
  };
}

/** A load whose data, or else the earlier ones, were made into something else. */
export const converted = <T, U>({ data, earlier, ...load }: Load<T>, into: U | undefined): Load<U> => ({
  ...load,
  data: data === undefined ? undefined : into,
  earlier: earlier === undefined ? undefined : into,
});
