/** Tabs share what is stored. They do such work one after the other, unless the page's address is one without locks. */
export function inOneTab<T>(name: string, work: () => Promise<T>): Promise<T> {
  const { locks } = navigator as { locks?: LockManager };
  return locks ? (locks.request(name, work) as Promise<T>) : work();
}
