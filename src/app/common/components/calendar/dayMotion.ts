import type { Day } from '@/core/utils/days';

/** What a list of days is doing: on its way to a day, or at rest. */
export type Motion = {
  /** Opened with new sections: their first heading stands at the top and needs no label. */
  isNew?: boolean;
} & (
  | {
      /** The days that it passes on the way don't count as read. */
      state: 'going';
      to: Day;
      /** Where it was sent anew, after days on the way had turned out higher than expected. */
      sentTo?: number;
    }
  | {
      state: 'resting';
      /** The day at the top. */
      at?: Day;
      /** The calendar led it there: days that are drawn late don't push it away. */
      isHeld?: boolean;
    }
);

type Event =
  /** The calendar shows this day. */
  | { type: 'asked'; day: Day; isNew?: boolean }
  /** The person takes hold of the list, to go elsewhere. */
  | { type: 'grabbed' }
  | { type: 'scrolled' }
  /** A day turned out higher or lower than expected. */
  | { type: 'measured' }
  /** Nothing has moved for a moment. The place is that of the day which it goes to, if that holds anything. */
  | { type: 'still'; y: number; top?: Day; place?: { offset: number; isMeasured: boolean } };

export function moved(now: Motion, event: Event): Motion {
  const { isNew } = now;
  const isGoing = now.state === 'going';
  switch (event.type) {
    case 'asked':
      // The calendar has only followed the list, which shows that day already.
      if (!isGoing && now.at === event.day) return now;
      return { state: 'going', to: event.day, isNew: event.isNew };
    case 'grabbed':
      return isGoing ? { state: 'resting', isNew } : now;
    case 'scrolled':
      return isGoing ? now : { state: 'resting', at: now.at };
    case 'measured':
      if (isGoing) return { ...now, sentTo: undefined };
      return now.isHeld && now.at ? { state: 'going', to: now.at, isNew } : now;
    case 'still': {
      const { y, top, place } = event;
      if (!isGoing) return { state: 'resting', at: top };
      // A day that holds nothing leaves the list where it is.
      if (!place) return { state: 'resting', isNew };
      if (!place.isMeasured) return now;
      // Sent to the same place once more, nothing would change: the list ends here.
      const isThere = Math.abs(place.offset - y) <= 1 || place.offset === now.sentTo;
      return isThere ? { state: 'resting', at: now.to, isHeld: true, isNew } : { ...now, sentTo: place.offset };
    }
  }
}
