import type { ClassSession, Course, CreditClass } from '@/network/records/classes';
import { inDays } from '../dates';
import { fullName, type Person, personNamed } from '../people';

type Slot = { day: number; period: number; room: string };

/** A credit class of this semester. `day` counts from today, so that something is always about to begin. */
type TaughtClass = {
  code: string;
  course: Required<Pick<Course, 'ten' | 'ma' | 'soTinChi'>>;
  lecturer: string;
  students: string[];
  slots: Slot[];
  /** Days from today until the exam. */
  exam: number;
};

const taught: TaughtClass[] = [
  {
    code: 'INT1340-01',
    course: { ten: 'Cơ sở dữ liệu', ma: 'INT1340', soTinChi: 3 },
    lecturer: 'gv001',
    students: ['sv001', 'cb001'],
    slots: [
      { day: 0, period: 7, room: 'A2-305' },
      { day: 3, period: 1, room: 'A2-305' },
    ],
    exam: 24,
  },
  {
    code: 'INT1332-02',
    course: { ten: 'Lập trình hướng đối tượng', ma: 'INT1332', soTinChi: 3 },
    lecturer: 'gv001',
    students: ['sv001'],
    slots: [
      { day: 1, period: 4, room: 'Phòng máy 3' },
      { day: 5, period: 4, room: 'Phòng máy 3' },
    ],
    exam: 5,
  },
  {
    code: 'BAS1227-04',
    course: { ten: 'Tiếng Anh chuyên ngành công nghệ thông tin', ma: 'BAS1227', soTinChi: 4 },
    lecturer: 'cb001',
    students: ['sv001'],
    slots: [{ day: 2, period: 1, room: 'A3-201' }],
    exam: 31,
  },
  {
    code: 'BAS1203-01',
    course: { ten: 'Giải tích 1', ma: 'BAS1203', soTinChi: 3 },
    lecturer: 'cb001',
    students: ['sv002'],
    slots: [
      { day: 0, period: 10, room: 'Hội trường B' },
      { day: 2, period: 4, room: 'B1-102' },
    ],
    exam: 12,
  },
  {
    code: 'BAS1221-03',
    course: { ten: 'Pháp luật đại cương', ma: 'BAS1221', soTinChi: 2 },
    lecturer: 'gv001',
    students: ['sv002'],
    slots: [{ day: 4, period: 7, room: 'B1-204' }],
    exam: 20,
  },
];

/** When a period of the day begins, as hour and minute. */
const startOf = (period: number): [number, number] => {
  const minutes = 7 * 60 + (period - 1) * 50 + Math.floor((period - 1) / 3) * 10;
  return [Math.floor(minutes / 60), minutes % 60];
};

const WEEKS = [-8, -7, -6, -5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5, 6, 7, 8];

const contact = (username: string) => {
  const person = personNamed(username) as Person;
  return {
    hoDem: person.familyName,
    ten: person.givenName,
    maCanBo: username.toUpperCase(),
    email: `${username}@vuxa.example`,
    sdtCaNhan: '0912 345 678',
    gioiTinh: person.male ? 'Nam' : 'Nữ',
  };
};

const classOf = ({ code, course }: TaughtClass): CreditClass => ({
  _id: `class-${code}`,
  ten: code,
  maLop: code,
  loai: 'LT',
  hocPhan: { ...course, deCuongHienTaiId: `syllabus-${course.ma}` },
  stc: course.soTinChi,
});

function sessionsOf(one: TaughtClass): ClassSession[] {
  return WEEKS.flatMap((week) =>
    one.slots.map(({ day, period, room }) => {
      const date = week * 7 + day;
      return {
        _id: `session-${one.code}-${inDays(date, 12).slice(0, 10)}`,
        ngay: inDays(date),
        thoiGianBatDau: inDays(date, ...startOf(period)),
        thoiGianKetThuc: inDays(date, ...startOf(period + 3)),
        tietBatDau: period,
        tietKetThuc: period + 2,
        phongHoc: room,
        loaiHinhHocTap: 'Trực tiếp',
        nhom_lop_tin_chi_id: false,
        trangThaiDiemDanh: date < 0 ? 'DA_DIEM_DANH' : 'CHUA_DIEM_DANH',
        trangThaiDiemDanhCaNhan: date < 0 ? 'CO_MAT' : 'CHUA_DIEM_DANH',
        tenLopHocPhan: one.code,
        lopHocPhan: classOf(one),
        giangVien: contact(one.lecturer),
        nhanSuSsoId: `sso-${one.lecturer}`,
        tenNhanSu: fullName(personNamed(one.lecturer) as Person),
      } satisfies ClassSession;
    }),
  );
}

export const studiedBy = ({ username }: Person) => taught.filter(({ students }) => students.includes(username));
export const taughtBy = ({ username }: Person) => taught.filter(({ lecturer }) => lecturer === username);
export const timetableOf = (classes: TaughtClass[]) => classes.flatMap(sessionsOf);

export const examsOf = (classes: TaughtClass[]) =>
  classes.map(({ code, course, exam }) => ({
    _id: `exam-${code}`,
    thoiGianBatDau: inDays(exam, 8, 0),
    thoiGianKetThuc: inDays(exam, 9, 30),
    danhSachHocPhan: [{ ten: course.ten }],
    phong: { ten: 'A2-401' },
  }));
