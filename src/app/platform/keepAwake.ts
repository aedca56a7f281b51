import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let works = 0;
const underWay = new Set<string>();

/** Keeps the screen on until the work has ended. A phone or browser that can't do so goes on as ever. */
export async function keepScreenOn(work: Promise<unknown>) {
  // Each has a tag of its own, or the first work to end would let the screen go off during the others.
  const tag = `work ${works++}`;
  underWay.add(tag);
  await activateKeepAwakeAsync(tag).catch(() => {});
  await work;
  await end(tag);
}

/** For whoever restarts the script: the phone would keep the screen on for work that nobody ends any more. */
export const letScreenOff = () => Promise.all([...underWay].map(end));

function end(tag: string) {
  underWay.delete(tag);
  return deactivateKeepAwake(tag).catch(() => {});
}
