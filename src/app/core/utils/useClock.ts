import { useSyncExternalStore } from 'react';

import { onAppReturn } from '@/platform/appReturns';

import { today } from './days';

const MINUTE = 60_000;

function subscribe(listener: () => void) {
  const stop = onAppReturn(listener);
  const timer = setInterval(listener, MINUTE);
  return () => {
    stop();
    clearInterval(timer);
  };
}

/** What `read` tells by the clock. Draws again once that is something else: phones keep the app open for days. */
export const useClock = <Told extends string | number | boolean>(read: () => Told) =>
  useSyncExternalStore(subscribe, read);

export const useToday = () => useClock(today);
/** The beginning of the minute, in milliseconds. */
export const useMinute = () => useClock(() => Math.floor(Date.now() / MINUTE) * MINUTE);
