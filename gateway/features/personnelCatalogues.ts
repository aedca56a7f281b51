/*
 * Serves the lists that personnel forms choose from. Most routes are generated, one for each key
 * of catalogues(); the others have paths or shapes of their own.
 */
import { catalogues, ethnicGroups, lastYears, majors, nationalities, religions } from '../data/personnelCatalogues';
import { selected } from '../query';
import type { Call, Routes } from '../routes';

/**
 * The paths are fixed on loading, but catalogues() is called again for each request. A posted
 * record is returned with a new _id and isn't kept.
 */
export const routes: Routes = {
  ...Object.fromEntries(
    Object.keys(catalogues()).map((list) => [
      `GET /tcns/${list}/many`,
      ({ query }: Call) => selected(catalogues()[list]!, query),
    ]),
  ),
  'GET /core/dm-quoc-tich/many': () => nationalities,
  'GET /core/dm-dan-toc/many': () => ethnicGroups,
  'GET /core/dm-ton-giao/many': () => religions,
  'GET /qldt/nam-hoc/many': () => lastYears().map((year) => ({ ten: `${year} - ${year + 1}` })),
  'GET /qldt/nganh/many': () => majors,
  'GET /qlkh/quan-ly-khcn/dot-khai-bao-khcn/many': () =>
    lastYears().map((year) => ({ _id: year, tenDotKhaiBao: `Đợt khai báo năm ${year}` })),
  'POST /qlkh/quan-ly-khcn/ly-lich': ({ body }) => ({ ...body, _id: `ly-lich-${Date.now()}` }),
};
