/*
 * Builds the business trips and the trainings of a member of staff. Each record is put together
 * from shared parts: who it is about, its days, and texts that depend on the person's work. Apart
 * from those texts, the name and the units, the trips are the same for everybody. Where two parts
 * set the same field, the later one wins, so the order of the spreads matters.
 */
import type { BusinessTripRecord, TrainingProcessRecord } from '@/network/records/personnelHistory';
import { dateText, onDay } from '../dates';
import { fullName, type Person } from './people';
import { type Rows, trainingCourses } from './qualifications';
import { staffRecord } from './records';
import { workOf } from './work';

// Where members of staff were sent, and what they want to attend.

const who = (owner: Person) => {
  const { donViChinh, donViViTri } = staffRecord(owner);
  // The units can be null in the staff record; here they become undefined instead.
  return {
    hoTen: fullName(owner),
    thongTinNhanSu: { donViChinh: donViChinh ?? undefined, donViViTri: donViViTri ?? undefined },
  };
};

/** Days, counted from today. */
const trip = (decided: number, from: number, to: number) => ({
  tuNgay: onDay(from),
  tuNgayFormat: dateText(from),
  denNgay: onDay(to),
  denNgayFormat: dateText(to),
  ngayQuyetDinhFormat: dateText(decided),
});

/**
 * The first trip was decided 125 days ago and lasted from 100 to 94 days ago. The last record has
 * neither days nor units, so whoever reads these must cope without them. Its cost of 0 is a value,
 * unlike the second trip's, which is missing.
 */
export const businessTrips = (owner: Person): Rows<BusinessTripRecord> => [
  {
    ...who(owner),
    ...trip(-125, -100, -94),
    ...workOf(owner).trip,
    soQuyetDinh: '455/QĐ-VUXA',
    loaiQuyetDinh: 'Cử đi công tác nước ngoài',
    loaiCongTac: 'Nước ngoài',
    quocGiaCongTacId: 'quoc-tich-3',
    donViCongTac: 'Đại học Kyoto',
    diaChi: 'Yoshida-honmachi, Sakyo-ku, Kyoto',
    kinhPhi: 42_500_000,
    canCu: '<p>Căn cứ <b>thư mời</b> của ban tổ chức hội nghị.</p>',
    fileDinhKemSoQuyetDinh: 'Quyết định cử đi công tác',
    ketQuaCongTac: true,
    fileDinhKemKetQuaCongTac: 'Báo cáo kết quả công tác',
  },
  {
    ...who(owner),
    ...trip(-454, -437, -434),
    noiDungCongTac: 'Hội thảo quốc gia về công nghệ thông tin',
    loaiCongTac: 'Trong nước',
    donViCongTac: 'Đại học Đà Nẵng',
    soQuyetDinh: '430/QĐ-VUXA',
    nguonKinhPhi: 'Ngân sách trường',
  },
  {
    // Decided, but not planned yet, to a country that the catalogue lacks.
    hoTen: fullName(owner),
    noiDungCongTac: 'Trao đổi về liên kết đào tạo',
    loaiCongTac: 'Nước ngoài',
    quocGiaCongTacId: 'quoc-tich-9',
    soQuyetDinh: '98/QĐ-VUXA',
    kinhPhi: 0,
  },
];

/**
 * Both lists of trainings spread this. In sentTrainings it comes after the course, so it replaces
 * any certificate that the course names itself.
 */
const certificate = { bangCapChungChiId: 'bang-cap-chung-chi-2', tenBangCapChungChi: 'Chứng chỉ' };

/** The courses of the record, the newest first. The oldest is from before there were approvals. */
export const sentTrainings = (owner: Person): Rows<TrainingProcessRecord> =>
  trainingCourses(owner)
    .map((course, i) => ({ ...course, ...who(owner), ...certificate, trangThaiDuyet: i ? 'Duyệt' : undefined }))
    .toReversed();

/**
 * One training for each state of approval, a year apart: they start on days 60, -305, -670 and
 * -1035 and last 90 days. Changing the order of the states therefore also changes their dates.
 */
export const ownTrainings = (owner: Person): Rows<TrainingProcessRecord> =>
  ['Chờ xử lý', 'Yêu cầu chỉnh sửa lại', 'Từ chối', 'Duyệt'].map((trangThaiDuyet, i) => {
    // The first one is still to come.
    const start = 60 - 365 * i;
    // The numbers of the training forms go 4, 3, 2 and 4 again. Only the last two records, the
    // refused and the approved one, have a file with the result.
    return {
      ...who(owner),
      ...certificate,
      trangThaiDuyet,
      noiBoiDuong: 'Trong nước',
      hinhThucDaoTaoId: `hinh-thuc-dao-tao-${4 - (i % 3)}`,
      loaiBoiDuongId: 'loai-boi-duong-2',
      tuNgay: onDay(start),
      denNgay: onDay(start + 90),
      donViToChuc: 'Trung tâm Ngoại ngữ, Đại học Quốc gia Hà Nội',
      diaDiemToChuc: 'Hà Nội',
      khoaBoiDuongTapHuan: workOf(owner).languageCourse,
      kinhPhi: 6_500_000,
      canCu: '<p>Kế hoạch bồi dưỡng của đơn vị</p>',
      fileDinhKemKetQua: i > 1 ? 'Chứng chỉ' : undefined,
    };
  });
