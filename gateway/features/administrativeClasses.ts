import type { AdminClass } from '@/network/records/classes';
import { cohortCode, type Group, groupCode, groups } from '../data/groups';
import { known, type Person, students } from '../data/people';
import { programme } from '../data/programmes';
import { adminClassId, contactOf, member } from '../data/records';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';

const all = Object.values(groups).filter(({ semester }) => semester > 0);

const record = (group: Group, origin: string): AdminClass => ({
  _id: adminClassId(group),
  ten: groupCode(group),
  doiTuong: group.isBranch ? 'PH' : 'TC',
  nganh: { ma: cohortCode(group), ten: programme(group.programme).name },
  giangVien: contactOf(known(group.adviser), origin),
});

const isIn = ({ study }: Person, group: Group) => study?.group === group || study?.second === group;

const withStudents = ({ params, origin }: Call) => {
  const group = all.find((one) => adminClassId(one) === params.id);
  if (!group) return undefined;
  const members = students.filter((student) => isIn(student, group));
  return { ...record(group, origin), sinhVienList: members.map((student) => member(student, origin)) };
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
  'GET /qldt/lop-hanh-chinh/:id/nhan-su': withStudents,
};
