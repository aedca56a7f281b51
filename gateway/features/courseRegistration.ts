/*
 * Answers what a student needs to register for classes: the period, whether they may take part,
 * the fees, the classes they have and those on offer. Registered and offered classes both pass
 * through `registrationClass`, so they have the same shape; `registration` first dresses a held
 * class as an offer and then adds why it was taken. Lessons go out twice, as single sessions and
 * folded by `patterns` into weekly entries. Nothing is stored here: each answer is worked out from
 * the data modules.
 */
import type {
  ClassRegistration,
  EncodedScheduleEntry,
  FeeRate,
  RegistrationClass,
  RegistrationPeriod,
  StudentPeriodStatus,
  TuitionFeeLevels,
} from '@/network/records/courseRegistration';
import { type HeldClass, isAgain, partsFor, studiedBy } from '../data/classes';
import { owes, PRICE } from '../data/fees';
import type { Group } from '../data/groups';
import { type Offer, offersOf, openCourses } from '../data/offers';
import { fullName, type Person } from '../data/people';
import { isElective } from '../data/programmes';
import { courseRecord, creditClass, majorOf, session } from '../data/records';
import { type Semester, semester } from '../data/semesters';
import { type Lesson, lessonsOf, PERIODS } from '../data/timetable';
import { DAYS_A_WEEK, inDays } from '../dates';
import { pageOf } from '../query';
import type { Routes } from '../routes';

const PERIOD = 'registration-now';

/** The weekly patterns of lessons, each with the weeks in which it holds. */
function patterns(lessons: Lesson[], { start }: Semester): EncodedScheduleEntry[] {
  // A map keeps the order in which keys came in, so the patterns follow the first lesson of each.
  const found = new Map<string, EncodedScheduleEntry>();
  for (const { day, period, room, held } of lessons) {
    // Counts from 1 for the weekday on which the semester starts, and needs lessons that don't lie
    // before it. With a start of -30, a lesson on day -19 is 11 days in: 11 % 7 + 1 gives weekday
    // 5, and the week below is floor(11 / 7) + 1 = 2.
    const weekday = ((day - start) % DAYS_A_WEEK) + 1;
    // Lessons fold together only if weekday, period, room and lecturer all agree. A class that
    // changes rooms halfway through gets a second pattern with the remaining weeks.
    const key = [weekday, period, room, held.lecturer.username].join(' ');
    const pattern = found.get(key) ?? {
      thu: weekday,
      tietBatDau: period,
      soTiet: PERIODS,
      danhSachTuan: [],
      // Older entries hold the name as one text.
      ...(weekday % 2
        ? { tenNhanSu: fullName(held.lecturer) }
        : { nhanSu: { hoDem: held.lecturer.familyName, ten: held.lecturer.givenName } }),
      phongHoc: room,
    };
    pattern.danhSachTuan?.push({ tuan: Math.floor((day - start) / DAYS_A_WEEK) + 1 });
    // Needed for a new pattern only; for a known one it puts the same object back, and its place
    // in the order stays.
    found.set(key, pattern);
  }
  return [...found.values()];
}

/** A class for which the university has registered the student, or one of its practice groups. */
function registration(held: HeldClass, student: Person, origin: string): ClassRegistration {
  // A practice group shows the number of the class it belongs to, so the code is read from the
  // whole class: one that ends in 07 gives 7. Students are still counted in the group itself.
  const whole = held.group?.of ?? held;
  const taken = held.students.length;
  // Seats equal the students taken, so a registered class looks full. `isUntimed` is left out, so
  // its times are shown.
  const offer = { held, number: Number(whole.code.slice(-2)), seats: taken, taken, lessons: lessonsOf(held) };
  return {
    lopHocPhanId: held.id,
    // Classes close once their grades are final.
    lopHocPhan: { ...registrationClass(offer, origin), trangThaiLop: held.ago > 1 ? 'Đóng' : 'Mở' },
    loai: isAgain(held, student) ? 'HocLai' : isElective(held) ? 'NhuCau' : 'TienTrinh',
    maKhoaNganh: majorOf(held, student),
  };
}

/**
 * The class record comes first, so that the fields after it replace its own. An untimed offer has
 * to lose its periods in both forms of the timetable, or one would still tell what the other
 * hides. The state given here is for offers; `registration` overrides it by the age of the class.
 */
const registrationClass = (
  { held, number, seats, taken, lessons, isUntimed }: Offer,
  origin: string,
): RegistrationClass => ({
  ...creditClass(held),
  hocPhan: { ...courseRecord(held.course), maNganh: held.programme },
  maHocPhan: held.course.code,
  maHocPhanHocKy: `${held.course.code}-${semester(held.ago).code}`,
  soThuTuLop: number,
  siSo: taken,
  siSoToiDa: seats,
  trangThaiLop: 'Mở',
  maHoaLichHoc: patterns(lessons, semester(held.ago)).map((pattern) =>
    isUntimed ? { ...pattern, tietBatDau: undefined, soTiet: undefined } : pattern,
  ),
  thoiKhoaBieuList: lessons.map((lesson) => ({
    ...session(lesson, origin),
    ...(isUntimed && { tietBatDau: undefined, tietKetThuc: undefined }),
  })),
});

/**
 * Taking a course again and improving a grade have the same factor.
 */
const rate = (group: Group): FeeRate => ({
  maNganh: group.programme,
  unitAmount: PRICE.credit,
  heSoTienTrinh: PRICE.plan,
  heSoHocLai: PRICE.again,
  heSoHocCaiThien: PRICE.again,
});

export const routes: Routes = {
  /** The running semester is the only one with a period. */
  'GET /qldt/dang-ky-tin-chi/validate/hoc-ky//:semester': ({ params }): RegistrationPeriod | null =>
    params.semester === semester(0).code
      ? {
          _id: PERIOD,
          ten: 'Đăng ký các lớp nửa sau học kỳ',
          thoiGianBatDau: inDays(-2, 8),
          thoiGianKetThuc: inDays(4, 17),
        }
      : null,
  'GET /qldt/dang-ky-tin-chi/dot-sinh-vien/me/dot/:period': ({ owner }): StudentPeriodStatus =>
    owes(owner)
      ? { trangThaiSvDangKyTinChi: 'Không được phép đăng ký', ghiChu: 'Sinh viên chưa hoàn thành học phí học kỳ này' }
      : { trangThaiSvDangKyTinChi: 'Được phép đăng ký' },
  'GET /qldt/muc-thu-hoc-phi/me/nam-hoc/:year': ({ owner: { study } }): TuitionFeeLevels => ({
    mucThuKhoaNganhChinh: study && rate(study.group),
    // Courses of a second major cost the same whenever they are taken.
    mucThuKhoaNganhPhu: study?.second && { maNganh: study.second.programme, unitAmount: PRICE.credit },
  }),

  'GET /qldt/dang-ky-tin-chi/lop-dang-ky/hoc-ky/:semester': ({ owner, params, origin }) =>
    studiedBy(owner)
      .filter(({ ago }) => semester(ago).code === params.semester)
      .flatMap((held) => partsFor(owner, held))
      .map((held) => registration(held, owner, origin)),
  'GET /qldt/dang-ky-tin-chi/sinh-vien/hoc-phan/hoc-ky/:semester/loai/:choice/page': (call) =>
    pageOf(openCourses(call.owner, call.params.choice ?? '').map(courseRecord), call),
  'GET /qldt/dang-ky-tin-chi/sinh-vien/lop-hoc-phan/hoc-ky/:semester/loai/:choice/page': (call) => {
    const { owner, params, query, origin } = call;
    const { maHocPhan } = (query.condition ?? {}) as { maHocPhan?: string };
    // The code is looked for only among the courses open to this student under this choice. Any
    // other code, or none, leads to an empty page and not to an error, as does an owner who
    // doesn't study.
    const asked = openCourses(owner, params.choice ?? '').find(({ code }) => code === maHocPhan);
    const offers = asked && owner.study ? offersOf(asked, owner.study.group.programme) : [];
    return pageOf(
      offers.map((offer) => registrationClass(offer, origin)),
      call,
    );
  },
};
