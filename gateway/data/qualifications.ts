/*
 * Makes up the rows of a personnel record about further training, titles and certificates, dated
 * in years back from the current school year. Most tables are the same for everybody; only
 * academic titles and training courses look at the person. The helper course fills the fields that
 * certificates share, and each table adds its own. Rows come without ids, which their user has to
 * add.
 */
import type {
  AcademicTitleRecord,
  DefenceTrainingRecord,
  ItRecord,
  LanguageRecord,
  PoliticalTheoryRecord,
  PublicAdministrationRecord,
  StateManagementRecord,
  TrainingCourseRecord,
} from '@/network/records/personnelHistory';
import type { Person } from './people';
import { semester } from './semesters';
import { workOf } from './work';

// What a person learned besides the degrees, as tables of the personnel record.

/** Of a table, before they have their ids. */
export type Rows<Row> = Omit<Row, '_id'>[];

/** The school year that many years ago. */
export const year = (ago: number) => semester(0).year - ago;

/**
 * Spread first in the rows below, so a field named after it replaces the shared one.
 */
const course = (ago: number) => ({
  thoiGianBatDau: `${year(ago)}-03-01T00:00:00.000Z`,
  thoiGianKetThuc: `${year(ago)}-06-30T00:00:00.000Z`,
  hinhThucDaoTaoId: 'hinh-thuc-dao-tao-2',
  vanBangChungChi: 'Chứng chỉ',
  coSoDaoTao: 'Trường Đại học VUXA',
  fileDinhKem: 'Chứng chỉ',
});

/**
 * Only a doctor has a title. A person without a post has no degree either and gets an empty table.
 */
export const academicTitles = ({ post }: Person): Rows<AcademicTitleRecord> =>
  post?.degree !== 'Tiến sĩ'
    ? []
    : [
        {
          danhHieu: 'Phó giáo sư',
          nam: year(2),
          soQĐ: '57/QĐ-HĐGSNN',
          loaiQuyetDinh: 'Công nhận',
          ngayQĐ: `${year(2)}-11-08T00:00:00.000Z`,
          ngayCoHieuLuc: `${year(2)}-12-01T00:00:00.000Z`,
          fileDinhKem: 'Quyết định công nhận Phó giáo sư',
        },
      ];

/**
 * apDung marks the row that counts at present, here the later of the two.
 */
export const politicalTheory = (): Rows<PoliticalTheoryRecord> => [
  { ...course(6), trinhDoLyLuanChinhTriId: 'trinh-do-ly-luan-chinh-tri-1' },
  { ...course(3), trinhDoLyLuanChinhTriId: 'trinh-do-ly-luan-chinh-tri-2', apDung: true },
];

export const publicAdministration = (): Rows<PublicAdministrationRecord> => [
  { ...course(4), trinhDoQuanLyHanhChinhId: 'trinh-do-quan-ly-hanh-chinh-1', apDung: true },
];

export const stateManagement = (): Rows<StateManagementRecord> => [
  { ...course(5), trinhDoQuanLyNhaNuocId: 'trinh-do-quan-ly-nha-nuoc-1', apDung: true },
];

/**
 * The row that counts is the older one here, and the last has neither dates nor certificate, so
 * readers must not rely on them.
 */
export const languages = (): Rows<LanguageRecord> => [
  { ...course(7), ngoaiNguId: 'ngoai-ngu-1', khungNangLucNgoaiNguId: 'khung-nang-luc-3', apDung: true },
  { ...course(2), ngoaiNguId: 'ngoai-ngu-2', khungNangLucNgoaiNguId: 'khung-nang-luc-4' },
  { hinhThucDaoTaoId: 'hinh-thuc-dao-tao-3', ngoaiNguId: 'ngoai-ngu-1', coSoDaoTao: 'Trung tâm Ngoại ngữ Hà Đông' },
];

export const itSkills = (): Rows<ItRecord> => [{ ...course(8), tinHocId: 'tin-hoc-3', apDung: true }];

export const defenceTrainings = (): Rows<DefenceTrainingRecord> => [course(9), course(4)];

/**
 * The person's own course at the same index is spread over the fixed training and wins where
 * fields coincide. Index 0 gets decision 410 from three years ago, index 1 gets 411 from two years
 * ago; each decision is dated before its course starts.
 */
export const trainingCourses = (owner: Person): Rows<TrainingCourseRecord> =>
  [
    { noiBoiDuong: 'Trong nước', donViToChuc: 'Trường Đại học VUXA' },
    {
      noiBoiDuong: 'Nước ngoài',
      quocGiaBoiDuongId: 'quoc-tich-3',
      tenQuocTich: 'Nhật Bản',
      donViToChuc: 'Đại học Kyoto',
      kinhPhi: 45_000_000,
    },
  ].map((training, i) => ({
    ...training,
    ...workOf(owner).courses[i],
    hinhThucDaoTaoId: 'hinh-thuc-dao-tao-4',
    soQuyetDinh: `${410 + i}/QĐ-VUXA`,
    ngayQuyetDinh: `${year(3 - i)}-01-10T00:00:00.000Z`,
    tuNgay: `${year(3 - i)}-02-01T00:00:00.000Z`,
    denNgay: `${year(3 - i)}-04-30T00:00:00.000Z`,
    fileDinhKemSoQuyetDinh: 'Quyết định cử đi bồi dưỡng',
  }));
