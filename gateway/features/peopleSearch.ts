import { people, students } from '../data/people';
import { photoOf, staffRecord, studentRecord } from '../data/records';
import { pageOf } from '../query';
import type { Routes } from '../routes';

const staff = people.filter(({ post }) => post);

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
