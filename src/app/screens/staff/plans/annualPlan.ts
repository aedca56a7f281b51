import { rowsOf } from '@/network/calls/answers';
import { getDSDotXayDungKeHoach } from '@/network/calls/workPlans';
import type { AnnualPlan } from '@/network/records/workPlans';

/** The rounds in which the year's plan is built. */
export const loadRounds = () => rowsOf(getDSDotXayDungKeHoach());

/** As in "Tháng 3 - 6". */
export const monthsOf = (plan?: AnnualPlan) => `Tháng ${plan?.tuThang ?? '--'} - ${plan?.denThang ?? '--'}`;

/**
 * Whether plans of the person's own unit carry out an entry of the year's plan. An empty list says that there are none. A
 * missing one says nothing.
 */
export const hasOwnPlans = ({ donViDauMoi, danhSachKeHoachHoatDong }: AnnualPlan, unit?: string | null) =>
  !!unit && donViDauMoi?.maDonVi === unit && danhSachKeHoachHoatDong?.length !== 0;
