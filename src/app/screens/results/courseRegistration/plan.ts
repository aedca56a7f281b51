import {
  ELoaiHocPhanDangKyTinChi,
  ETrangThaiDangKyTinChi,
  ETrangThaiLopHocPhan,
} from '@/core/constants/courseRegistration';
import type {
  ClassRegistration,
  FeeRate,
  RegistrationClass,
  TuitionFeeLevels,
} from '@/network/records/courseRegistration';

/** A class of the plan: the university has registered the student for it, or the student would like to take it. */
export type ChosenClass = RegistrationClass & { loai?: string; trangThai: string; maKhoaNganh?: string };

export const isPicked = ({ trangThai }: ChosenClass) => trangThai === ETrangThaiDangKyTinChi.CHUA_DANG_KY;

export const registeredClasses = (rows: ClassRegistration[]): ChosenClass[] =>
  rows.flatMap(({ lopHocPhan, lopHocPhanId, loai, maKhoaNganh }) =>
    lopHocPhan?.trangThaiLop === ETrangThaiLopHocPhan.MO
      ? {
          ...lopHocPhan,
          _id: lopHocPhanId ?? lopHocPhan._id,
          loai,
          maKhoaNganh,
          trangThai: ETrangThaiDangKyTinChi.DA_DANG_KY,
        }
      : [],
  );

/** The plan with one more class, in place of another one of the same course. */
export const withPick = (chosen: readonly ChosenClass[], picked: RegistrationClass): ChosenClass[] => [
  { ...picked, loai: ELoaiHocPhanDangKyTinChi.TIEN_TRINH, trangThai: ETrangThaiDangKyTinChi.CHUA_DANG_KY },
  ...chosen.filter(({ maHocPhanHocKy }) => maHocPhanHocKy !== picked.maHocPhanHocKy),
];

export const freeSeats = ({ siSo = 0, siSoToiDa = 0 }: RegistrationClass) => siSoToiDa - siSo;

/** Why a class can't be taken beside those of the plan, if so. What it would replace there isn't in its way. */
export function obstacleTo(offered: RegistrationClass, chosen: readonly ChosenClass[]) {
  if (freeSeats(offered) <= 0) return 'FULL_LOP';
  const others = chosen.filter((one) => !isPicked(one) || one.maHocPhanHocKy !== offered.maHocPhanHocKy);
  const taken = new Set(others.flatMap(periodsOf));
  return periodsOf(offered).some((period) => taken.has(period)) ? 'TRUNG_LICH' : undefined;
}

/** Every period of every day on which a class meets. */
const periodsOf = ({ thoiKhoaBieuList }: RegistrationClass) =>
  (thoiKhoaBieuList ?? []).flatMap(({ ngay, tietBatDau = 0, tietKetThuc = tietBatDau }) =>
    Array.from({ length: tietKetThuc - tietBatDau + 1 }, (_, i) => `${ngay?.slice(0, 10)} ${tietBatDau + i}`),
  );

/** What a class costs in đồng, by the price of its major or else that of the main one. */
export function tinhHocPhi({ hocPhan, loai }: ChosenClass, levels: TuitionFeeLevels = {}) {
  const ofMajor = Object.values(levels).find((rate) => rate?.maNganh && rate.maNganh === hocPhan?.maNganh);
  const rate = ofMajor ?? levels.mucThuKhoaNganhChinh ?? {};
  return (rate.unitAmount ?? 0) * (hocPhan?.soTinChi ?? 0) * factorOf(rate, loai);
}

function factorOf({ heSoTienTrinh, heSoHocLai, heSoHocCaiThien }: FeeRate, kind?: string) {
  if (kind === ELoaiHocPhanDangKyTinChi.CAI_THIEN) return heSoHocCaiThien ?? 1;
  return (kind === ELoaiHocPhanDangKyTinChi.HOC_LAI ? heSoHocLai : heSoTienTrinh) ?? 1;
}
