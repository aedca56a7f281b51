import { push } from '@/platform/push';

import { KEY } from '../storage/keys';
import { load, save } from '../storage/storage';

/** Keeps notifications away from this phone for a while. */
export function mute(minutes: number) {
  save(KEY.MUTE_NOTI, String(Date.now() + minutes * 60_000));
  push.setDelivery(false);
}

export function unmute() {
  push.setDelivery(true);
  save(KEY.MUTE_NOTI, 'null');
}

/** Tells whether notifications are muted. Nobody else watches the time, so this also ends a muting that is over. */
export function isMuted() {
  const end = Number(load<string>(KEY.MUTE_NOTI)) || 0;
  if (end > 0 && end <= Date.now()) unmute();
  return end > Date.now();
}
