import { PERIOD } from '@/common/components/fields/PeriodFields';
import { chairKind, ELoaiChuTri, LoaiDoiTuongChuTri } from '@/core/constants/weeklySchedule';
import type { Account, PersonnelRecord } from '@/core/store/types';
import { renderDiaDiemLT } from '@/core/utils/calendar';
import type { CalendarItem } from '@/network/records/calendar';
import type { FileItem, UploadedFile } from '@/network/records/files';
import type { OrganisationUnit } from '@/network/records/staff';
import type {
  PositionFlags,
  Room,
  ScheduleChair,
  SchedulePerson,
  ScheduleUnit,
  UnitHead,
  WeeklyScheduleEntry,
} from '@/network/records/weeklySchedule';

/** The form of a meeting. Fields that don't show for the chosen kind of schedule keep their values. */
export type MeetingValues = {
  noiDungCongViec: string;
  thoiGianBatDau: string | Date;
  thoiGianKetThuc: string | Date;
  loaiLich: string;
  /** Codes of the units that chair, and whoever else does. */
  chuTriPhongBan: string[];
  chuTriKhac: string;
  /** Id of the head or deputy who chairs. */
  chuTri: string;
  tatCaCanBo: boolean;
  thanhPhanThamDu: string[];
  thanhPhanNguoiThamDu: SchedulePerson[];
  thanhPhanThamDuKhac: string;
  /** Whether everybody may read the documents. */
  congKhai: boolean;
  taiLieu: FileItem[];
  location: string;
  sucChua: string | number;
  phongHop: string;
  diaDiemKhac: string;
  vanBan: FileItem[];
  ghiChu: string;
};

/** The stored meeting that is changed. */
export type Meeting = Omit<WeeklyScheduleEntry, 'diaDiem'> & Pick<CalendarItem, 'diaDiem'>;

/** What the form offers, and who writes it. */
export type Offers = {
  flags: PositionFlags;
  units: OrganisationUnit[];
  rooms: Room[];
  heads: UnitHead[];
  account: Account | null;
};

const { CHUNG, DON_VI, LANH_DAO, TRUONG_DON_VI } = LoaiDoiTuongChuTri;
export const PLACES = { INSIDE: 'Trong học viện', OTHER: 'Khác' } as const;

/** Whose meetings somebody may enter. Some of the staff belong to no unit. */
export const hostTypes = ({ flags, account }: Offers) => [
  flags.isBanGiamDoc ? LANH_DAO : TRUONG_DON_VI,
  CHUNG,
  ...(account?.donViChinh?.maDonVi ? [DON_VI] : []),
];

export const hasParticipants = (type?: string) => type === CHUNG || type === DON_VI;

function usualType({ isBanGiamDoc, isTruongPhongPhoPhong }: PositionFlags) {
  if (isBanGiamDoc) return LANH_DAO;
  return isTruongPhongPhoPhong ? TRUONG_DON_VI : CHUNG;
}

/** Common meetings and those of a unit are chaired by units. */
export const peopleChairing = (entry?: Meeting) => (hasParticipants(entry?.loaiDoiTuong) ? [] : (entry?.chuTri ?? []));

const areAllPublic = ({ taiLieu = [] }: Meeting) => taiLieu.length > 0 && taiLieu.every((file) => file.public);

/** Calendars show a single room in place of any other, and so does the form. */
const placeOf = (entry?: Meeting) =>
  entry?.diaDiemKhac && renderDiaDiemLT(entry).endsWith(entry.diaDiemKhac) ? PLACES.OTHER : PLACES.INSIDE;

export function startOf(flags: PositionFlags, entry?: Meeting) {
  const { chuTri = [], thanhPhanThamDu = [] } = entry ?? {};
  return {
    noiDungCongViec: entry?.noiDungCongViec,
    thoiGianBatDau: entry?.thoiGianBatDau,
    thoiGianKetThuc: entry?.thoiGianKetThuc,
    loaiLich: entry?.loaiDoiTuong ?? usualType(flags),
    chuTriPhongBan: chuTri.flatMap((chair) => (isUnit(chair) && chair.maDonVi) || []),
    chuTriKhac: chuTri.find(isOther)?.ten,
    chuTri: peopleChairing(entry)[0]?.ssoId,
    tatCaCanBo: entry?.tatCaCanBo ?? false,
    thanhPhanThamDu: thanhPhanThamDu.flatMap(({ maDonVi }) => maDonVi ?? []),
    thanhPhanNguoiThamDu: entry?.thanhPhanNguoiThamDu,
    thanhPhanThamDuKhac: entry?.thanhPhanThamDuKhac,
    congKhai: !!entry && areAllPublic(entry),
    taiLieu: (entry?.taiLieu ?? []).flatMap(({ url }) => (url ? { url } : [])),
    location: placeOf(entry),
    sucChua: entry?.sucChua,
    diaDiemKhac: entry?.diaDiemKhac,
    vanBan: (entry?.vanBan ?? []).map((url) => ({ url })),
    ghiChu: entry?.ghiChu,
  } satisfies Partial<MeetingValues>;
}

export const isUnit = (chair: ScheduleChair) => chairKind(chair) === ELoaiChuTri.DON_VI;
const isOther = (chair: ScheduleChair) => chairKind(chair) === ELoaiChuTri.KHAC;

/** Who chairs. People whom the stored meeting names stay as they are there, since the lists may no longer hold them. */
export function chairsOf(values: Partial<MeetingValues>, offers: Offers, entry?: Meeting): ScheduleChair[] {
  const before = entry?.chuTri ?? [];
  if (values.loaiLich === CHUNG) {
    // Beside units, the form has a field for one other only.
    const isUnshown = (chair: ScheduleChair) => !isUnit(chair) && chair !== before.find(isOther);
    const unshown = entry?.loaiDoiTuong === CHUNG ? before.filter(isUnshown) : [];
    return [...chairingUnits(values, offers, before), ...otherChair(values, before), ...unshown];
  }
  const isOtherHead = values.loaiLich === TRUONG_DON_VI && values.chuTri !== before[0]?.ssoId;
  if (entry?.loaiDoiTuong === values.loaiLich && before.length && !isOtherHead) return before;
  if (values.loaiLich === TRUONG_DON_VI) {
    const known = peopleChairing(entry).find(({ ssoId }) => ssoId && ssoId === values.chuTri);
    return [known ?? headOf(offers.heads.find(({ ssoId }) => ssoId === values.chuTri))];
  }
  const { donViChinh, maCanBo, ssoId, hoTen } = offers.account ?? {};
  const { maDonVi = '', ten = '' } = donViChinh ?? {};
  if (values.loaiLich === DON_VI) return [{ maDonVi, ssoId: maDonVi, ten, tenVietTat: '' }];
  return [{ maDinhDanh: maCanBo ?? '', maDonVi, ssoId: ssoId ?? '', ten: hoTen ?? '', tenDonVi: ten }];
}

const chairingUnits = ({ chuTriPhongBan = [] }: Partial<MeetingValues>, { units }: Offers, before: ScheduleChair[]) =>
  chuTriPhongBan.map((code): ScheduleChair => ({
    maDonVi: code,
    ten: units.find(({ maDonVi }) => maDonVi === code)?.ten ?? '',
    ...before.find((chair) => isUnit(chair) && chair.maDonVi === code),
    // A meeting of one unit is stored without it; a common one isn't.
    loaiChuTri: ELoaiChuTri.DON_VI,
  }));

function otherChair({ chuTriKhac: ten }: Partial<MeetingValues>, before: ScheduleChair[]) {
  if (!ten?.trim()) return [];
  const known = before.find((chair) => isOther(chair) && chair.ten === ten);
  return [known ?? { id: -1, loaiChuTri: ELoaiChuTri.KHAC, maDinhDanh: '', ten, tenDonVi: '', tenGoi: '' }];
}

const headOf = (head?: UnitHead): ScheduleChair => ({
  maDinhDanh: head?.maCanBo ?? '',
  maDonVi: head?.donViChinh?.maDonVi ?? '',
  ssoId: head?.ssoId ?? '',
  ten: head?.hoTen ?? '',
  tenDonVi: head?.donViChinh?.ten ?? '',
  tenVietTat: head?.ten ?? '',
});

/** The unit stands in a record of its own, or on the person's. */
type StaffRow = PersonnelRecord & Pick<SchedulePerson, 'maDonVi' | 'tenDonVi'>;

export const personOf = ({ maCanBo, donViChinh, ssoId, hoTen, ten, ...row }: StaffRow): SchedulePerson => ({
  maDinhDanh: maCanBo ?? '',
  maDonVi: donViChinh?.maDonVi ?? row.maDonVi ?? '',
  ssoId: ssoId ?? '',
  ten: hoTen ?? '',
  tenDonVi: donViChinh?.ten ?? row.tenDonVi ?? '',
  tenVietTat: ten ?? '',
});

/** What is still wrong with a meeting whose fields are filled in. */
export function problemOf(values: Partial<MeetingValues>, chairs: ScheduleChair[]) {
  const { loaiLich, tatCaCanBo } = values;
  if (loaiLich === CHUNG && !chairs.length) return 'Vui lòng điền đơn vị thực hiện';
  const { thanhPhanThamDu = [], thanhPhanNguoiThamDu = [], thanhPhanThamDuKhac = '' } = values;
  const isAnybodyAsked = thanhPhanThamDu.length + thanhPhanNguoiThamDu.length > 0 || !!thanhPhanThamDuKhac.trim();
  return hasParticipants(loaiLich) && !tatCaCanBo && !isAnybodyAsked ? 'Vui lòng điền thành phần tham dự' : undefined;
}

export type Files = Record<'taiLieu' | 'vanBan', UploadedFile[]>;

/** The entry to send. What was not changed goes back as it came. */
export function entryOf(values: Partial<MeetingValues>, files: Files, offers: Offers, entry?: Meeting) {
  const { sucChua, thanhPhanThamDu = [], phongHop, location } = values;
  const room = location === PLACES.INSIDE && offers.rooms.find(({ _id }) => _id === phongHop);
  const hasLeftRoom = location === PLACES.OTHER && placeOf(entry) === PLACES.INSIDE && !!entry?.diaDiem;
  // A meeting can have both public and other documents. Each stays what it is until somebody touches the tick.
  const isPublic = values.congKhai ?? false;
  const isUntouched = !!entry && isPublic === areAllPublic(entry);
  const documents = files.taiLieu.map(
    ({ url }) => (isUntouched && entry.taiLieu?.find((known) => known.url === url)) || { public: isPublic, url },
  );
  const attachments = files.vanBan.map(({ url }) => url);
  return {
    noiDungCongViec: values.noiDungCongViec ?? '',
    thoiGianBatDau: values.thoiGianBatDau,
    thoiGianKetThuc: values.thoiGianKetThuc,
    loaiDoiTuong: values.loaiLich,
    // Emptied for a meeting inside, or the calendars would go on showing its former place outside.
    diaDiemKhac: (location === PLACES.OTHER && values.diaDiemKhac) || '',
    ghiChu: values.ghiChu ?? '',
    tatCaCanBo: values.tatCaCanBo,
    // What was emptied or left must replace what the record has.
    ...((sucChua || entry?.sucChua !== undefined) && { sucChua: sucChua ? Number(sucChua) : null }),
    chuTri: chairsOf(values, offers, entry),
    thanhPhanThamDu: thanhPhanThamDu.map((code) => participatingUnit(code, offers.units, entry)),
    thanhPhanNguoiThamDu: values.thanhPhanNguoiThamDu ?? [],
    thanhPhanThamDuKhac: values.thanhPhanThamDuKhac ?? '',
    diaDiem: room ? [{ value: room.ten }] : hasLeftRoom ? [] : (entry?.diaDiem as WeeklyScheduleEntry['diaDiem']),
    ...((documents.length || entry?.taiLieu?.length) && { taiLieu: documents }),
    ...((attachments.length || entry?.vanBan?.length) && { vanBan: attachments }),
  };
}

/** The edit of a stored meeting. */
export const editOf = (opened: Meeting, offers: Offers) => ({
  opened,
  bodyOf(meeting: Meeting) {
    const values = startOf(offers.flags, meeting);
    return entryOf(values, values, offers, meeting);
  },
  // Who chairs depends on whose meeting it is, and a room goes when it takes place elsewhere.
  together: [PERIOD, ['loaiDoiTuong', 'chuTri'], ['diaDiem', 'diaDiemKhac']],
});

function participatingUnit(code: string, units: OrganisationUnit[], entry?: Meeting): ScheduleUnit {
  const before = entry?.thanhPhanThamDu?.find(({ maDonVi }) => maDonVi === code);
  if (before) return before;
  const unit = units.find(({ maDonVi }) => maDonVi === code);
  return { maDonVi: code, id: unit?._id ?? '', tenDonVi: unit?.ten ?? '', tenVietTat: unit?.tenVietTat ?? '' };
}
