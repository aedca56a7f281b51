import { catalogues, entries } from '../data/personnelCatalogues';
import { programmes } from '../data/programmes';
import { semester } from '../data/semesters';
import { selected } from '../query';
import type { Call, Routes } from '../routes';

/** This school year and those before it. */
const years = () => Array.from({ length: 5 }, (_, i) => semester(0).year - i);

export const routes: Routes = {
  ...Object.fromEntries(
    Object.keys(catalogues()).map((list) => [
      `GET /tcns/${list}/many`,
      ({ query }: Call) => selected(catalogues()[list]!, query),
    ]),
  ),
  'GET /tcns/dot-tuyen-dung/many': () =>
    years().map((nam) => ({ _id: `dot-${nam}`, tenDotTuyenDung: 'Tuyển dụng viên chức', nam })),
  'GET /core/dm-quoc-tich/many': () => entries('quoc-tich', 'tenQuocTich', ['Việt Nam', 'Lào', 'Nhật Bản', 'Pháp']),
  'GET /core/dm-dan-toc/many': () => entries('dan-toc', 'tenDanToc', ['Kinh', 'Tày', 'Thái', 'Mường', 'Khmer']),
  'GET /core/dm-ton-giao/many': () => entries('ton-giao', 'tenTonGiao', ['Không', 'Phật giáo', 'Công giáo']),
  'GET /qldt/nam-hoc/many': () => years().map((year) => ({ ten: `${year} - ${year + 1}` })),
  'GET /qldt/nganh/many': () => Object.values(programmes).map(({ major, name }) => ({ ma: major, ten: name })),
  'GET /qlkh/quan-ly-khcn/dot-khai-bao-khcn/many': () =>
    years().map((year) => ({ _id: year, tenDotKhaiBao: `Đợt khai báo năm ${year}` })),
  'POST /qlkh/quan-ly-khcn/ly-lich': ({ body }) => ({ ...body, _id: `ly-lich-${Date.now()}` }),
};
