/*
 * Serves the administrative classes: a page of those that the caller studies in or advises, and a
 * single class with its students. All answers start from the same record, to which the lookup by
 * id adds the members for every class, while the pages carry them only for the branch campus.
 */
import type { AdminClass } from '@/network/records/classes';
import { cohortCode, type Group, groupCode, groups } from '../data/groups';
import { fullName, known, type Person, students } from '../data/people';
import { programme } from '../data/programmes';
import { adminClassId, contactOf, member } from '../data/records';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';

/**
 * Groups whose semester is 0 or less appear in no list and can't be found by id either.
 */
const all = Object.values(groups).filter(({ semester }) => semester > 0);

const membersOf = (group: Group, origin: string) =>
  students.filter((student) => isIn(student, group)).map((student) => member(student, origin));

/** The branch campus sends the students along, and the adviser's name in one piece; one class has no major code. */
const record = (group: Group, origin: string): AdminClass => ({
  _id: adminClassId(group),
  ten: groupCode(group),
  doiTuong: group.isBranch ? 'PH' : group.programme === 'HT' ? 'LK' : 'TC',
  nganh: { ma: group === groups.fourth ? undefined : cohortCode(group), ten: programme(group.programme).name },
  giangVien: {
    ...contactOf(known(group.adviser), origin),
    ...(group.isBranch && { hoDem: undefined, ten: fullName(known(group.adviser)) }),
  },
  ...(group.isBranch && { sinhVienList: membersOf(group, origin) }),
});

/**
 * Compares the objects themselves, so a copy of a group would have no members. A student may
 * belong to two classes, and somebody without studies belongs to none.
 */
const isIn = ({ study }: Person, group: Group) => study?.group === group || study?.second === group;

/**
 * An unknown id gives undefined, which the route for staff has to check before it reshapes the
 * rows.
 */
const withStudents = ({ params, origin }: Call) => {
  const group = all.find((one) => adminClassId(one) === params.id);
  if (!group) return undefined;
  return { ...record(group, origin), sinhVienList: membersOf(group, origin) };
};

export const routes: Routes = {
  'GET /qldt/lop-hanh-chinh/sinh-vien/page': (call) =>
    pageOf(
      all.filter((group) => isIn(call.owner, group)).map((group) => record(group, call.origin)),
      call,
    ),
  'GET /qldt/lop-hanh-chinh/nhan-su/page': (call) =>
    pageOf(
      all.filter(({ adviser }) => adviser === call.owner.username).map((group) => record(group, call.origin)),
      call,
    ),
  'GET /qldt/lop-hanh-chinh/:id/sinh-vien': withStudents,
  // Here the students' fields stand on the rows themselves.
  'GET /qldt/lop-hanh-chinh/:id/nhan-su': (call) => {
    // Each row's sinhVien is unpacked last, so where both have a field of the same name, the
    // student's value wins.
    const found = withStudents(call);
    return (
      found && { ...found, sinhVienList: found.sinhVienList.map(({ sinhVien, ...row }) => ({ ...row, ...sinhVien })) }
    );
  },
};
