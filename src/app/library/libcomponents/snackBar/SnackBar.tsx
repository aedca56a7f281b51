import { useEffect, useState } from 'react';

import { SlideFromTop } from '@/platform/kit/SlideFromTop';

import { SnackItem } from './SnackItem';
import { snackBar } from './snackBarRef';

const DURATION_ANIMATED = 500;

/** Shows the queued messages one after the other. */
export function SnackBar() {
  const [message] = snackBar.useOverlay();
  const [leaving, setLeaving] = useState<number>();

  // The clock alone gives the next message its turn: an animation might never report its end.
  useEffect(() => {
    if (!message) return undefined;
    const leave = DURATION_ANIMATED + message.interval;
    const timers = [
      setTimeout(() => setLeaving(message.id), leave),
      setTimeout(() => snackBar.set((queue) => queue.slice(1)), leave + DURATION_ANIMATED),
    ];
    return () => timers.forEach(clearTimeout);
  }, [message]);

  return (
    <SlideFromTop isOpen={!!message && message.id !== leaving} duration={DURATION_ANIMATED}>
      {message && <SnackItem key={message.id} item={message} />}
    </SlideFromTop>
  );
}
