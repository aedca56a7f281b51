import {
  ELoaiHocPhanDangKyTinChi,
  ETrangThaiDangKyTinChi,
  ETrangThaiLopHocPhan,
} from '@/core/constants/courseRegistration';
import { dayOf } from '@/core/utils/days';
import { groupBy } from '@/core/utils/records';
import type { ClassSession } from '@/network/records/classes';
import type {
  ClassRegistration,
  FeeRate,
  RegistrationClass,
  TuitionFeeLevels,
} from '@/network/records/courseRegistration';

/** A class of the plan: the university has registered the student for it, or the student would like to take it. */
export type ChosenClass = PickedClass & { loai?: string; trangThai: string; maKhoaNganh?: string };

/** With the programme in whose courses it was found. */
export type PickedClass = RegistrationClass & { maChuongTrinh?: string };

export const isPicked = ({ trangThai }: ChosenClass) => trangThai === ETrangThaiDangKyTinChi.CHUA_DANG_KY;

/** The open classes for which the student is registered. */
export function registeredClasses(rows: ClassRegistration[]): ChosenClass[] {
  const open = rows.filter(({ lopHocPhan }) => lopHocPhan?.trangThaiLop === ETrangThaiLopHocPhan.MO);
  const courses = groupBy(open, ({ lopHocPhan, lopHocPhanId }) => lopHocPhan?.maHocPhanHocKy ?? lopHocPhanId);
  return [...courses.values()].map(chosenOf);
}

/** A class with its practice groups, for which students are registered apart: together they are one course. */
function chosenOf(parts: ClassRegistration[]): ChosenClass {
  const whole = parts.find(({ lopHocPhan }) => lopHocPhan?.loai !== 'TH') ?? parts[0]!;
  const { lopHocPhanId, loai, maKhoaNganh } = whole;
  const classes = parts.map(({ lopHocPhan }) => lopHocPhan!);
  return {
    ...whole.lopHocPhan!,
    _id: lopHocPhanId ?? whole.lopHocPhan!._id,
    thoiKhoaBieuList: classes.flatMap(({ thoiKhoaBieuList = [] }) => thoiKhoaBieuList),
    maHoaLichHoc: classes.flatMap(({ maHoaLichHoc = [] }) => maHoaLichHoc),
    loai,
    maKhoaNganh,
    trangThai: ETrangThaiDangKyTinChi.DA_DANG_KY,
  };
}

const isOfSameCourse = (one: RegistrationClass) => (other: RegistrationClass) =>
  one.maHocPhanHocKy === other.maHocPhanHocKy;

/** The picks with one more class, in place of another one of the same course. */
export const withPick = (picks: readonly ChosenClass[], picked: PickedClass): ChosenClass[] => [
  { ...picked, loai: ELoaiHocPhanDangKyTinChi.TIEN_TRINH, trangThai: ETrangThaiDangKyTinChi.CHUA_DANG_KY },
  ...picks.filter((pick) => !isOfSameCourse(pick)(picked)),
];

/** The picks and the registered classes. Whoever has been registered for a course meanwhile needs no pick of it. */
export const wholePlan = (picks: readonly ChosenClass[], registered: readonly ChosenClass[]) => [
  ...picks.filter((pick) => !registered.some(isOfSameCourse(pick))),
  ...registered,
];

const isFull = ({ siSo = 0, siSoToiDa = Infinity }: RegistrationClass) => siSo >= siSoToiDa;

/** Why a class can't be taken beside those of the plan, if so. What it would replace there isn't in its way. */
export function obstacleTo(offered: RegistrationClass, chosen: readonly ChosenClass[]) {
  if (offered.trangThaiLop === ETrangThaiLopHocPhan.DONG) return 'KHONG_DU_DK';
  if (isFull(offered)) return 'FULL_LOP';
  const others = chosen.filter((one) => !isPicked(one) || one.maHocPhanHocKy !== offered.maHocPhanHocKy);
  const taken = new Set(others.flatMap(periodsOf));
  return periodsOf(offered).some((period) => taken.has(period)) ? 'TRUNG_LICH' : undefined;
}

export const obstacleTexts: Record<NonNullable<ReturnType<typeof obstacleTo>>, string> = {
  KHONG_DU_DK: 'Lớp không còn mở đăng ký',
  FULL_LOP: 'Lớp đã hết chỗ',
  TRUNG_LICH: 'Trùng lịch với lớp khác đã chọn',
};

const knownPeriods = new WeakMap<RegistrationClass, string[]>();

/** Every period of every day on which a class meets. Reading hundreds of dates takes phones too long for each press. */
function periodsOf(held: RegistrationClass) {
  const periods = knownPeriods.get(held) ?? readPeriods(held);
  knownPeriods.set(held, periods);
  return periods;
}

/** As far as they are settled. */
const readPeriods = ({ thoiKhoaBieuList }: RegistrationClass) =>
  (thoiKhoaBieuList ?? []).flatMap((session) => {
    const { tietBatDau, tietKetThuc = tietBatDau } = session;
    const day = sessionDay(session);
    return day && tietBatDau && tietKetThuc
      ? Array.from({ length: tietKetThuc - tietBatDau + 1 }, (_, i) => `${day} ${tietBatDau + i}`)
      : [];
  });

export const sessionDay = ({ ngay, thoiGianBatDau }: ClassSession) => dayOf(ngay || thoiGianBatDau);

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
