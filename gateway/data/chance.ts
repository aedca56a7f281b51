/** A number from 0 up to 1 that looks random and always is the same for the same text. */
export function chance(text: string): number {
  let hash = 2166136261;
  for (const byte of Buffer.from(text)) hash = Math.imul(hash ^ byte, 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  hash = Math.imul(hash ^ (hash >>> 13), 3266489909);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
}

/** A number for papers and accounts. */
export const digits = (text: string, length: number) =>
  String(Math.floor(chance(text) * 10 ** length)).padStart(length, '0');

/** The entry of the list that the text decides on. */
export const oneOf = <Entry>(list: readonly Entry[], text: string) =>
  list[Math.floor(chance(text) * list.length)] as Entry;

/** The list, beginning where the text decides. */
export function turned<Entry>(list: readonly Entry[], text: string): Entry[] {
  const start = Math.floor(chance(text) * list.length);
  return [...list.slice(start), ...list.slice(0, start)];
}
