import { CAP_DON_VI_HANH_CHINH } from '../constants/formFields';

const parts = [
  'maTinh',
  'tenTinh',
  'maQuanHuyen',
  'tenQuanHuyen',
  'maPhuongXa',
  'tenPhuongXa',
  'soNhaTenDuong',
] as const;

/** A province, a district and a ward by code and name, and the house number with its street. */
export type AdministrativeAddress = { [Part in (typeof parts)[number]]?: string };

/** How many of the parts each level needs. */
const needed: Record<number, number> = {
  [CAP_DON_VI_HANH_CHINH.TINH]: 2,
  [CAP_DON_VI_HANH_CHINH.HUYEN]: 4,
  [CAP_DON_VI_HANH_CHINH.XA]: 6,
  [CAP_DON_VI_HANH_CHINH.SO_NHA]: 7,
};

/** Whether an address is filled in down to a level; an unknown level asks for the province alone. */
export const checkDVHC = (address: AdministrativeAddress | null | undefined, level: number) =>
  parts.slice(0, needed[level] ?? 2).every((part) => !!address?.[part]);
