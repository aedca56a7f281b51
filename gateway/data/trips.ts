import type { BusinessTripRecord, TrainingProcessRecord } from '@/network/records/personnelHistory';
import { fullName, type Person } from './people';
import { staffRecord } from './records';
import { semester } from './semesters';

// Where members of staff were sent, and what they want to attend.

type Rows<Row> = Omit<Row, '_id'>[];

const who = (owner: Person) => {
  const { donViChinh, donViViTri } = staffRecord(owner);
  return {
    hoTen: fullName(owner),
    thongTinNhanSu: { donViChinh: donViChinh ?? undefined, donViViTri: donViViTri ?? undefined },
  };
};

const date = (ago: number, day: string) => `${semester(0).year - ago}-${day}T00:00:00.000Z`;
const written = (moment: string) => moment.slice(0, 10).split('-').reverse().join('/');

const trip = (decided: string, from: string, to: string) => ({
  tuNgay: from,
  tuNgayFormat: written(from),
  denNgay: to,
  denNgayFormat: written(to),
  ngayQuyetDinhFormat: written(decided),
});

export const businessTrips = (owner: Person): Rows<BusinessTripRecord> => [
  {
    ...who(owner),
    ...trip(date(0, '08-20'), date(0, '09-14'), date(0, '09-20')),
    chucVuCongTac: 'Báo cáo viên',
    noiDungCongTac: 'Hội nghị quốc tế về hệ thống thông tin, trình bày hai bài báo của nhóm nghiên cứu',
    soQuyetDinh: '455/QĐ-VUXA',
    loaiQuyetDinh: 'Cử đi công tác nước ngoài',
    loaiCongTac: 'Nước ngoài',
    quocGiaCongTacId: 'quoc-tich-3',
    donViCongTac: 'Đại học Kyoto',
    diaChi: 'Yoshida-honmachi, Sakyo-ku, Kyoto',
    nguonKinhPhi: 'Đề tài cấp Bộ',
    kinhPhi: 42_500_000,
    canCu: '<p>Căn cứ <b>thư mời</b> của ban tổ chức hội nghị.</p>',
    fileDinhKemSoQuyetDinh: 'Quyết định cử đi công tác',
    ketQuaCongTac: true,
    fileDinhKemKetQuaCongTac: 'Báo cáo kết quả công tác',
  },
  {
    ...who(owner),
    ...trip(date(1, '09-25'), date(1, '10-12'), date(1, '10-15')),
    noiDungCongTac: 'Hội thảo quốc gia về công nghệ thông tin',
    loaiCongTac: 'Trong nước',
    donViCongTac: 'Đại học Đà Nẵng',
    soQuyetDinh: '430/QĐ-VUXA',
    nguonKinhPhi: 'Ngân sách trường',
  },
];

const training = (owner: Person, ago: number) => ({
  ...who(owner),
  noiBoiDuong: 'Trong nước',
  hinhThucDaoTaoId: 'hinh-thuc-dao-tao-4',
  bangCapChungChiId: 'bang-cap-chung-chi-2',
  tenBangCapChungChi: 'Chứng chỉ',
  tuNgay: date(ago, '02-01'),
  denNgay: date(ago, '04-30'),
});

export const sentTrainings = (owner: Person): Rows<TrainingProcessRecord> => [
  {
    ...training(owner, 1),
    trangThaiDuyet: 'Duyệt',
    loaiBoiDuongId: 'loai-boi-duong-3',
    noiBoiDuong: 'Nước ngoài',
    quocGiaBoiDuongId: 'quoc-tich-3',
    donViToChuc: 'Đại học Kyoto',
    khoaBoiDuongTapHuan: 'Thiết kế bài giảng số',
    soQuyetDinh: '411/QĐ-VUXA',
    ngayQuyetDinh: date(1, '01-10'),
    kinhPhi: 45_000_000,
    fileDinhKemSoQuyetDinh: 'Quyết định cử đi bồi dưỡng',
  },
  {
    ...training(owner, 3),
    trangThaiDuyet: 'Duyệt',
    loaiBoiDuongId: 'loai-boi-duong-1',
    donViToChuc: 'Trường Đại học VUXA',
    khoaBoiDuongTapHuan: 'Phương pháp giảng dạy đại học',
  },
];

export const ownTrainings = (owner: Person): Rows<TrainingProcessRecord> =>
  ['Chờ xử lý', 'Yêu cầu chỉnh sửa lại', 'Từ chối', 'Duyệt'].map((trangThaiDuyet, i) => ({
    // The first one is still to come.
    ...training(owner, i - 1),
    trangThaiDuyet,
    loaiBoiDuongId: 'loai-boi-duong-2',
    donViToChuc: 'Trung tâm Ngoại ngữ, Đại học Quốc gia Hà Nội',
    diaDiemToChuc: 'Hà Nội',
    khoaBoiDuongTapHuan: 'Tiếng Anh học thuật cho giảng viên',
    kinhPhi: 6_500_000,
    canCu: '<p>Kế hoạch bồi dưỡng của bộ môn</p>',
    fileDinhKemKetQua: i > 1 ? 'Chứng chỉ' : undefined,
  }));
