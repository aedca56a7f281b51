import type { PersonnelRecord } from '@/core/store/types';
import type { ClassMember, ClassSession, CreditClass, LecturerContact } from '@/network/records/classes';
import type { CourseGrade, StudentMajors } from '@/network/records/results';
import { shared } from '../collections';
import { inDays, onDay } from '../dates';
import { picture } from '../pictures';
import { absencesOf, isTaken, stateOf } from './attendance';
import { digits } from './chance';
import type { HeldClass } from './classes';
import { examConditions } from './exams';
import { gradeOf } from './grades';
import { cohortCode, type Group, groupCode } from './groups';
import { contentOf } from './lessonContents';
import { birthday, fullName, type Person } from './people';
import { type Course, programme } from './programmes';
import { semester } from './semesters';
import { IN_THE_EVENING, type Lesson, PERIODS, startOf } from './timetable';
import { type UnitCode, units, usualPosition } from './units';

// People, classes and lessons as the app knows them.

export const codeOf = ({ username }: Person) => username.toUpperCase();
export const emailOf = ({ username }: Person) => `${username}@vuxa.example`;

/** The addresses of the photos that people uploaded today. */
const ownPhotos = shared(() => new Map<string, string>());

export const changePhoto = ({ username }: Person, address: string) => void ownPhotos().set(username, address);

/** Nearly everybody has one of the gateway's own, until they upload a picture. */
export const photoOf = ({ username, male, hasNoPhoto }: Person, origin: string) =>
  ownPhotos().get(username) ?? (hasNoPhoto ? undefined : picture(origin, male ? 'man' : 'woman', username));

export function phoneOf({ username }: Person) {
  const last = digits(`${username} phone`, 6);
  return `0912 ${last.slice(0, 3)} ${last.slice(3)}`;
}

/** What any record of a person says. */
const personal = (person: Person) => ({
  ssoId: person.ssoId,
  gioiTinh: person.male ? 'Nam' : 'Nữ',
  ngaySinh: `${birthday(person)}T00:00:00.000Z`,
  email: emailOf(person),
});

/** A member of staff, without the photo. */
export const staffRecord = (person: Person): PersonnelRecord => ({
  ...personal(person),
  _id: `staff-${person.username}`,
  maCanBo: codeOf(person),
  hoTen: fullName(person),
  hoDem: person.familyName,
  ten: person.givenName,
  sdtCaNhan: phoneOf(person),
  maDonViChinh: person.post?.unit,
  donViChinh: person.post && unitRecord(person.post.unit),
  donViViTri: { tenChucVu: person.post?.position },
  chucDanhNgheNghiep: person.post && usualPosition(person.post.unit),
  hocVi: person.post?.degree,
});

export const adminClassId = (group: Group) => `admin-class-${groupCode(group)}`;

/** A student, without the photo. */
export const studentRecord = (person: Person) => ({
  ...personal(person),
  _id: `student-${person.username}`,
  ma: codeOf(person),
  ten: fullName(person),
  soDienThoai: phoneOf(person),
  lopHanhChinhList: person.study?.group.semester
    ? [{ _id: adminClassId(person.study.group), ten: groupCode(person.study.group) }]
    : [],
});

export const contactOf = (person: Person, origin: string): LecturerContact => ({
  hoDem: person.familyName,
  ten: person.givenName,
  maCanBo: codeOf(person),
  email: emailOf(person),
  sdtCaNhan: phoneOf(person),
  gioiTinh: person.male ? 'Nam' : 'Nữ',
  urlAnhDaiDien: photoOf(person, origin),
});

export const unitRecord = (code: UnitCode) => ({ _id: `don-vi-${code}`, ten: units[code].name, maDonVi: code });

/** A student on a class list; on that of a credit class with the absences. */
export const member = (person: Person, origin: string, held?: HeldClass): ClassMember => ({
  ...(held && absenceCounts(held, person)),
  sinhVienSsoId: person.ssoId,
  sinhVien: {
    ten: fullName(person),
    ma: codeOf(person),
    email: emailOf(person),
    soDienThoai: phoneOf(person),
    gioiTinh: person.male ? 'Nam' : 'Nữ',
    anhDaiDienUrl: photoOf(person, origin),
  },
});

function absenceCounts(held: HeldClass, student: Person) {
  const { excused, unexcused, late } = absencesOf(held, student);
  return { vangCoPhep: excused, vangKhongPhep: unexcused, muonVeSom: late };
}

const major = (group: Group) => ({ ma: cohortCode(group), ten: programme(group.programme).name });

export const majorsOf = ({ study }: Person): StudentMajors => ({
  khoaNganhChinh: study && major(study.group),
  khoaNganhPhu: study?.second && major(study.second),
});

export const syllabusId = ({ code }: Pick<Course, 'code'>) => `syllabus-${code}`;

export const courseRecord = ({ code, name, english, credits }: Course) => ({
  ten: name,
  tenTiengAnh: english,
  ma: code,
  soTinChi: credits,
  deCuongHienTaiId: syllabusId({ code }),
});

/** A class or, with `loai` "TH", a practice group. The fields at the end are those that lists are asked by. */
export const creditClass = ({ id, code, course, ago, group }: HeldClass) =>
  ({
    _id: id,
    ten: code,
    maLop: code,
    loai: group ? 'TH' : 'C',
    soThuTuNhom: group?.number,
    hocPhan: courseRecord(course),
    deCuong: { deCuongId: syllabusId(course) },
    stc: course.credits,
    hocKy: { ma: semester(ago).code, ten: semester(ago).name },
    mon_hoc_ids: [course.code],
    maHocKy: semester(ago).code,
    tenCha: group?.of.code ?? null,
  }) satisfies CreditClass & { maHocKy: string; tenCha: string | null };

/** The major for which a student takes a class. */
export function majorOf({ programme: code }: HeldClass, { study }: Person) {
  const group = [study?.second, study?.group].find((one) => one?.programme === code);
  return group && cohortCode(group);
}

/** A student's marks in a class, with the weights of its parts. */
export function gradeRecord(held: HeldClass, student: Person): CourseGrade {
  const { marks, exam, firstExam, total, points, letter } = gradeOf(held, student);
  return {
    ...Object.fromEntries(
      marks.flatMap(({ form, weight, mark }) => [
        [`trongSo${form}`, weight],
        [`diemThanhPhan${form}`, mark],
      ]),
    ),
    trangThaiThi: examConditions(held, student).trangThai,
    diemThi1: firstExam ?? exam,
    diemThi2: firstExam && exam,
    diemKthp: exam,
    diemTongKet: total,
    diemThang4: points,
    diemChu: letter,
  };
}

/** A lesson as its class sees it or, when a student is given, with that student's own attendance. */
export function session(lesson: Lesson, origin: string, student?: Person): ClassSession {
  const { id, held, number, day, period, room } = lesson;
  const { group } = held;
  const isOnline = IN_THE_EVENING.includes(period) && number % 4 === 0;
  return {
    _id: id,
    ngay: onDay(day),
    thoiGianBatDau: inDays(day, ...startOf(period)),
    thoiGianKetThuc: inDays(day, ...startOf(period + PERIODS)),
    tietBatDau: period,
    tietKetThuc: period + PERIODS - 1,
    phongHoc: isOnline ? undefined : room,
    loaiHinhHocTap: isOnline ? 'Trực tuyến' : 'Trực tiếp',
    nhom_lop_tin_chi_id: group ? [group.number, group.number] : false,
    trangThaiDiemDanh: isTaken(lesson) ? 'DA_DIEM_DANH' : 'CHUA_DIEM_DANH',
    trangThaiDiemDanhCaNhan: student && stateOf(lesson, student),
    tenLopHocPhan: (group?.of ?? held).code,
    lopHocPhan: creditClass(held),
    giangVien: contactOf(held.lecturer, origin),
    nhanSuSsoId: held.lecturer.ssoId,
    ...contentOf(lesson, origin),
  };
}

/**
 * The same as the list of a class has it. There, the lecturer is a name, lessons of practice groups only tell their
 * start, and who was excused has no state beside the lesson's.
 */
export function listedSession(lesson: Lesson, origin: string, student?: Person): ClassSession {
  const { ngay, ...record } = session(lesson, origin, student);
  const named = { ...record, giangVien: undefined, tenNhanSu: fullName(lesson.held.lecturer) };
  const dated = lesson.held.group ? named : { ...named, ngay: `${ngay?.slice(0, 10)} 00:00:00` };
  return record.trangThaiDiemDanhCaNhan === 'VANG_CO_PHEP'
    ? { ...dated, trangThaiDiemDanh: 'VANG_CO_PHEP', trangThaiDiemDanhCaNhan: undefined }
    : dated;
}
