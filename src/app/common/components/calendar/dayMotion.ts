import type { Day } from '@/core/utils/days';

/** What a list of days is doing: on its way to a day, in the person's hand, or at rest. */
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
  | { state: 'grabbed'; at?: Day }
  | {
      state: 'resting';
      /** The day at the top. */
      at?: Day;
      /** The calendar led it there: days that are drawn late don't push it away. */
      isHeld?: boolean;
      y: number;
      /** How far days that were drawn late may have moved it since. Only the person moves it further. */
      slack?: number;
    }
);

type Event =
  /** The calendar shows this day. */
  | { type: 'asked'; day: Day; isNew?: boolean }
  /** The person takes hold of the list, to go elsewhere. */
  | { type: 'grabbed' }
  /** A day turned out higher or lower than expected. */
  | { type: 'measured'; day: Day; by: number }
  /** Nothing has moved for a moment. The place is that of the day where it should be, if that holds anything. */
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
      return { state: 'grabbed', at: isGoing ? undefined : now.at, isNew };
    case 'measured':
      if (isGoing) return { ...now, sentTo: undefined };
      // What stands below the day at the top moves nothing.
      if (now.state === 'grabbed' || (now.at && event.day > now.at)) return now;
      return { ...now, slack: (now.slack ?? 0) + Math.abs(event.by) };
    case 'still': {
      const { y, top, place } = event;
      if (now.state === 'grabbed') return { state: 'resting', at: top, y };
      if (now.state === 'resting') {
        if (Math.abs(y - now.y) > (now.slack ?? 0) + 1) return { state: 'resting', at: top, y };
        if (!now.isHeld || !now.at) return { ...now, y, slack: 0 };
        return moved({ state: 'going', to: now.at, isNew }, event);
      }
      // A day that holds nothing leaves the list where it is.
      if (!place) return { state: 'resting', isNew, y };
      if (!place.isMeasured) return now;
      // Sent to the same place once more, nothing would change: the list ends here.
      const isThere = Math.abs(place.offset - y) <= 1 || place.offset === now.sentTo;
      return isThere ? { state: 'resting', at: now.to, isHeld: true, isNew, y } : { ...now, sentTo: place.offset };
    }
  }
}
