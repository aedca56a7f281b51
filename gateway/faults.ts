/** What a test orders for the next calls whose path fits. */
export type Fault = {
  /** The path, with "*" for any text. */
  path: string;
  method?: string;
  /** How many calls it hits; all of them when absent. */
  times?: number;
  /** Milliseconds that the answer waits. */
  delay?: number;
  /** The answer waits for the order to `release` it. */
  isHeld?: boolean;
  status?: number;
  body?: unknown;
  /**
   * "page" sends a page about maintenance, "text" half a JSON text, "empty" nothing but the status 200; "connection"
   * hangs up, and "silence" never answers. "answer" does what was asked for before it hangs up, "proxy" before a proxy
   * says in its place that it got no answer.
   */
  broken?: 'page' | 'text' | 'empty' | 'connection' | 'silence' | 'answer' | 'proxy';
};

let faults: (Fault & { pattern: RegExp })[] = [];

export function orderFault(fault: Fault) {
  const pattern = fault.path.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*');
  faults.push({ ...fault, pattern: new RegExp(`^${pattern}$`) });
}

export function clearFaults() {
  release();
  faults = [];
}

let held: (() => void)[] = [];

export const untilReleased = () => new Promise<void>((resolve) => held.push(resolve));

/** A call that comes only now doesn't wait, but meets the rest of its fault. */
export function release() {
  for (const fault of faults) fault.isHeld = false;
  for (const goOn of held) goOn();
  held = [];
}

export function nextFault(method: string, path: string): Fault | undefined {
  const fault = faults.find((one) => one.pattern.test(path) && (!one.method || one.method === method));
  if (fault?.times !== undefined && --fault.times <= 0) faults = faults.filter((one) => one !== fault);
  return fault;
}
