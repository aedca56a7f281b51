/** Data stays fresh: every date is told from today, in the time of the machine that runs the gateway. */
export function inDays(days: number, hour = 0, minute = 0): string {
  const date = new Date();
  date.setDate(date.getDate() + days);
  date.setHours(hour, minute, 0, 0);
  return date.toISOString();
}

export const today = (hour = 0, minute = 0) => inDays(0, hour, minute);
