import { people } from '../data/people';
import { photoOf, staffRecord, studentRecord } from '../data/records';
import { pageOf } from '../query';
import type { Routes } from '../routes';

const staff = people.filter(({ post }) => post);
const students = people.filter(({ study }) => study);

export const routes: Routes = {
  'GET /tcns/thong-tin-nhan-su/page': (call) =>
    pageOf(
      staff.map((person) => ({ ...staffRecord(person), urlAnhDaiDien: photoOf(person, call.origin) })),
      call,
    ),
  'GET /qldt/sinh-vien/page': (call) =>
    pageOf(
      students.map((person) => ({ ...studentRecord(person), anhDaiDienUrl: photoOf(person, call.origin) })),
      call,
    ),
};
