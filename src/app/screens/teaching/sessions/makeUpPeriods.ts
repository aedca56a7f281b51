import type { ClassSession } from '@/network/records/classes';

/** Of the day. */
const LAST_PERIOD = 17;

/** In which periods a make-up can lie: it is as long as the session that it stands for. */
export function makeUpPeriods({ tietBatDau, tietKetThuc }: Pick<ClassSession, 'tietBatDau' | 'tietKetThuc'>) {
  if (!tietBatDau || !tietKetThuc) return undefined;
  const length = tietKetThuc - tietBatDau;
  return { latestStart: LAST_PERIOD - length, endOf: (start: number) => start + length };
}
