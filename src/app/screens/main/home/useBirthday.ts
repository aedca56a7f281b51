/*
 * Decides when the birthday greeting opens, and remembers in storage the years already greeted.
 * The check waits until `loading` is false and runs again when the date changes.
 */
import { useEffect, useState } from 'react';

import { KEY_STORAGE } from '@/core/storage/keys';
import { load, save } from '@/core/storage/storage';
import type { Account } from '@/core/store/types';
import { formatDate } from '@/core/utils/dateText';
import { useToday } from '@/core/utils/useClock';

const DAY = 'DD/MM';
const OPENS_AFTER = 500;

/** Whether to congratulate: on the person's birthday, once a year. */
export function useBirthday(account: Account | null, loading: boolean) {
  const [isOpen, setIsOpen] = useState(false);
  const birthday = formatDate(account?.ngaySinh, DAY);
  const today = useToday();

  useEffect(() => {
    // Compares day and month only, so the year of birth plays no part.
    if (loading || birthday !== formatDate(today, DAY)) return;
    const years = load<number[]>(KEY_STORAGE.BIRTH_DAY) ?? [];
    const year = Number(today.slice(0, 4));
    if (years.includes(year)) return;
    // Stored before the greeting opens, so a later run of the effect in the same year stops at the
    // check above.
    save(KEY_STORAGE.BIRTH_DAY, [...years, year]);
    setTimeout(() => setIsOpen(true), OPENS_AFTER);
  }, [birthday, today, loading]);

  return { isOpen, close: () => setIsOpen(false) };
}
