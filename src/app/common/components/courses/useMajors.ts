import { useState } from 'react';

import { useAccount } from '@/core/store/useAccount';
import { recordOf } from '@/network/calls/answers';
import { getKhoaNganh } from '@/network/calls/results';
import type { CodedName } from '@/network/records/common';

import { type Awaited, useLoad } from '../load/useLoad';

export type Majors = Awaited & {
  /** None while they load, and for staff. */
  chosen?: CodedName;
  isSecond: boolean;
  /** Changes to the other major; missing for those who study one only. */
  change?: () => void;
};

/** The major of the signed-in student that a screen shows: the main one at the start. */
export function useMajors(): Majors {
  const { isStaff } = useAccount();
  const { data, ...load } = useLoad(async () => (isStaff ? null : recordOf(getKhoaNganh())), [isStaff]);
  const [isSecond, setIsSecond] = useState(false);
  return {
    ...load,
    isSecond,
    chosen: isSecond ? data?.khoaNganhPhu : data?.khoaNganhChinh,
    change: data?.khoaNganhPhu && (() => setIsSecond(!isSecond)),
  };
}
