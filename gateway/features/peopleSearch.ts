import { people, type Person, students } from '../data/people';
import { photoOf, staffRecord, studentRecord } from '../data/records';
import { pageOf } from '../query';
import type { Routes } from '../routes';

const staff = people.filter(({ post }) => post);

/** Half of the records have the degree and the title where older services keep them, and one has no phone. */
function staffRow(person: Person, place: number, origin: string) {
  const degree = person.post?.degree;
  const title = degree === 'Tiến sĩ' ? 'Phó giáo sư' : undefined;
  const isOlder = place % 2 > 0;
  return {
    ...staffRecord(person),
    ...(place === 1 && { sdtCaNhan: undefined }),
    ...(isOlder
      ? { hocVi: undefined, chatLuongNhanSu: degree, danhSachHocHam: title ? [{ danhHieu: title }] : [] }
      : { hocHam: title }),
    urlAnhDaiDien: photoOf(person, origin),
  };
}

/** A photo stands in either of two places. */
const studentRow = (person: Person, place: number, origin: string) => ({
  ...studentRecord(person),
  [place % 2 ? 'urlAnhDaiDien' : 'anhDaiDienUrl']: photoOf(person, origin),
});

export const routes: Routes = {
  'GET /tcns/thong-tin-nhan-su/page': (call) =>
    pageOf(
      staff.map((person, place) => staffRow(person, place, call.origin)),
      call,
    ),
  'GET /qldt/sinh-vien/page': (call) =>
    pageOf(
      students.map((person, place) => studentRow(person, place, call.origin)),
      call,
    ),
};
