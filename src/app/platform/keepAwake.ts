import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let works = 0;

/** Keeps the screen on until the work has ended. A phone or browser that can't do so goes on as ever. */
export async function keepScreenOn(work: Promise<unknown>) {
  // Each has a tag of its own, or the first work to end would let the screen go off during the others.
  const tag = `work ${works++}`;
  await activateKeepAwakeAsync(tag).catch(() => {});
  await work;
  await deactivateKeepAwake(tag).catch(() => {});
}
