import { rowsOf } from '@/network/calls/answers';
import { getDSDotXayDungKeHoach } from '@/network/calls/workPlans';
import type { AnnualPlan } from '@/network/records/workPlans';

/** The rounds in which the year's plan is built. */
export const loadRounds = () => rowsOf(getDSDotXayDungKeHoach());

/** As in "Tháng 3 - 6". */
export const monthsOf = (plan?: AnnualPlan) => `Tháng ${plan?.tuThang ?? '--'} - ${plan?.denThang ?? '--'}`;

/** How many plans carry out an entry of the year's plan; 0 unless the person's own unit leads it. */
export const ownPlansOf = ({ donViDauMoi, danhSachKeHoachHoatDong }: AnnualPlan, unit?: string | null) =>
  unit && donViDauMoi?.maDonVi === unit ? (danhSachKeHoachHoatDong?.length ?? 0) : 0;
