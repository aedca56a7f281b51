import { useCallback, useState } from 'react';

import { type Day, today } from '@/core/utils/days';
import { useToday } from '@/core/utils/useClock';

/** The selected day of a calendar: today, also once that is another day, until somebody selects a different one. */
export function useChosenDay() {
  const now = useToday();
  const [chosen, setChosen] = useState<Day>();
  const choose = useCallback((day: Day) => setChosen(day === today() ? undefined : day), []);
  return [chosen ?? now, choose] as const;
}
