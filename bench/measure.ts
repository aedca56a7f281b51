/** What a part of the measurements found. */
export type Row = { what: string; value: string; aim?: string };

/** Phones are slower than this machine: the browser gets a quarter of its speed. */
export const SLOWDOWN = 4;
