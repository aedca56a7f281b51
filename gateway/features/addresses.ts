/*
 * Answers the three address lists that depend on each other: provinces, the districts of a
 * province and the wards of a district. Codes aren't stored but follow from the order of the names
 * in the table, and a code begins with that of its parent, so a district's code alone is enough to
 * find its wards.
 */
import type { AdministrativeUnit } from '@/network/records/personnelCatalogues';
import type { Routes } from '../routes';

/** Provinces with some of their districts, and those with some of their wards. */
const country: Record<string, Record<string, string[]>> = {
  'Thành phố Hà Nội': {
    'Quận Hà Đông': ['Phường Mộ Lao', 'Phường Văn Quán', 'Phường Yên Nghĩa'],
    'Quận Cầu Giấy': ['Phường Dịch Vọng', 'Phường Dịch Vọng Hậu', 'Phường Nghĩa Đô'],
    'Huyện Thanh Trì': ['Thị trấn Văn Điển', 'Xã Tam Hiệp'],
  },
  'Thành phố Hồ Chí Minh': {
    'Thành phố Thủ Đức': ['Phường Linh Trung', 'Phường Hiệp Phú', 'Phường Tăng Nhơn Phú A'],
    'Quận 1': ['Phường Bến Nghé', 'Phường Nguyễn Thái Bình'],
  },
  'Thành phố Đà Nẵng': { 'Quận Liên Chiểu': ['Phường Hoà Khánh Bắc', 'Phường Hoà Khánh Nam'] },
  'Tỉnh Nghệ An': { 'Thành phố Vinh': ['Phường Hưng Dũng', 'Xã Nghi Phú'], 'Huyện Nam Đàn': ['Xã Kim Liên'] },
  'Tỉnh Bà Rịa - Vũng Tàu': { 'Huyện Côn Đảo': [] },
};

/**
 * Places count from 0 and codes from 1, so place 0 with length 3 gives "001". A name put in the
 * middle of the table changes the codes of those after it.
 */
const code = (position: number, length: number) => String(position + 1).padStart(length, '0');

/** Codes grow from level to level: "01", "01001", "0100100001". */
const units = (names: string[], parent = '', length = 2): AdministrativeUnit[] =>
  names.map((tenDonVi, position) => ({ ma: parent + code(position, length), tenDonVi }));

const provinces = units(Object.keys(country));

/**
 * A missing or unknown code gives an empty list.
 */
function districtsOf(province?: string) {
  const name = provinces.find(({ ma }) => ma === province)?.tenDonVi;
  return name ? units(Object.keys(country[name] ?? {}), province, 3) : [];
}

/**
 * For "01001" the first two digits lead to Hà Nội and the whole code to Quận Hà Đông, whose first
 * ward becomes "0100100001". Unknown codes end in an empty list, as does Côn Đảo, which has no
 * wards in the table.
 */
function wardsOf(district = '') {
  const province = provinces.find(({ ma }) => ma === district.slice(0, 2))?.tenDonVi ?? '';
  const name = districtsOf(district.slice(0, 2)).find(({ ma }) => ma === district)?.tenDonVi ?? '';
  return units(country[province]?.[name] ?? [], district, 5);
}

export const routes: Routes = {
  'GET /core/don-vi-hanh-chinh/tinh': () => provinces,
  'GET /core/don-vi-hanh-chinh/quan-huyen/maTinh/:province': ({ params }) => districtsOf(params.province),
  'GET /core/don-vi-hanh-chinh/xa-phuong/ma-quan-huyen/:district': ({ params }) => wardsOf(params.district),
};
