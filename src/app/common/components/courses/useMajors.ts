import { useState } from 'react';

import { useAccount } from '@/core/store/useAccount';
import { recordOf } from '@/network/calls/answers';
import { getKhoaNganh } from '@/network/calls/results';

import { useLoad } from '../load/useLoad';

/** The signed-in student's majors and the one that a screen shows: the main one at the start. Staff have none. */
export function useMajors() {
  const { isStaff } = useAccount();
  const { data, isLoading } = useLoad(async () => (isStaff ? null : recordOf(getKhoaNganh())), [isStaff]);
  const [isSecond, setIsSecond] = useState(false);
  return {
    /** None while it loads, and when it couldn't be loaded. */
    chosen: (isSecond ? data?.khoaNganhPhu : data?.khoaNganhChinh) ?? undefined,
    isLoading,
    /** Changes to the other major; missing for those who study one only. */
    change: data?.khoaNganhPhu ? () => setIsSecond(!isSecond) : undefined,
  };
}

export type Majors = ReturnType<typeof useMajors>;
