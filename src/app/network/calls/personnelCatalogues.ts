/*
 * Offers the lists from which fields of a personnel record are chosen. `catalogue` and
 * `catalogueBody` turn an endpoint into a function that takes an optional condition and fetches
 * the rows. The two differ in what they resolve to, so moving an entry from one to the other
 * changes where its callers must look for the rows. Districts and wards have functions of their
 * own, because they need a parent's code.
 */
import { API_ENDPOINTS } from '../endpoints';
import type { NamedRecord } from '../records/common';
import type {
  AdditionalAllowanceKind,
  AdministrativeUnit,
  AllowanceKind,
  CommendationDecision,
  CommendationForm,
  Country,
  DisciplineForm,
  EthnicGroup,
  ForeignLanguage,
  InnovationKind,
  ItLevel,
  LanguageLevel,
  LumpSumKind,
  RecruitmentRound,
  Religion,
  SalaryStep,
} from '../records/personnelCatalogues';
import { asResult, catalogue, catalogueBody, get, path } from './helpers';

/**
 * Nothing is requested on import: `catalogue` only returns a function, and each call of that
 * function sends a new request, as no result is kept here.
 */
export const hinhThucTuyenDung = catalogue<NamedRecord>(API_ENDPOINTS.HINH_THUC_TUYEN_DUNG);
export const getTinhTrangHonNhan = catalogue<NamedRecord>(API_ENDPOINTS.TINH_TRANG_HON_NHAN);
export const dotTuyenDung = catalogue<RecruitmentRound>(API_ENDPOINTS.DOT_TUYEN_DUNG);
export const ngachLuong = catalogue<NamedRecord>(API_ENDPOINTS.NGACH_LUONG);
export const loaiHopDong = catalogue<NamedRecord>(API_ENDPOINTS.LOAI_HOP_DONG);
export const getTrinhDoDTNS = catalogue<NamedRecord>(API_ENDPOINTS.TRINH_DO_DAO_TAO_NS);
/**
 * The type argument only describes the rows to the compiler; nothing checks at run time that the
 * answer has this shape.
 */
export const getBacLuong = catalogue<SalaryStep>(API_ENDPOINTS.BAC_LUONG);
export const getLoaiPhuCap = catalogue<AllowanceKind>(API_ENDPOINTS.LOAI_PHU_CAP);
export const getLoaiKhoan = catalogue<LumpSumKind>(API_ENDPOINTS.LOAI_KHOAN);
export const getLoaiPhuCapTangThem = catalogue<AdditionalAllowanceKind>(API_ENDPOINTS.LOAI_PHU_CAP_TANG_THEM);
export const getLoaiBoiDuong = catalogue<NamedRecord>(API_ENDPOINTS.LOAI_BOI_DUONG);
export const getBangCapChungChi = catalogue<NamedRecord>(API_ENDPOINTS.BANG_CAP_CHUNG_CHI);
export const getCapKhenThuong = catalogue<NamedRecord>(API_ENDPOINTS.CAP_KHEN_THUONG);
export const getLoaiKhenThuong = catalogue<NamedRecord>(API_ENDPOINTS.LOAI_KHEN_THUONG);
export const getPhuongThuocKhenThuong = catalogue<NamedRecord>(API_ENDPOINTS.PHUONG_THUC_KHEN_THUONG);
export const getHinhThucKhenThuong = catalogue<CommendationForm>(API_ENDPOINTS.HINH_THUC_KHEN_THUONG);
export const getQuyetDinhKhenThuong = catalogue<CommendationDecision>(API_ENDPOINTS.QUYET_DINH_KHEN_THUONG);
export const getCapKyLuat = catalogue<NamedRecord>(API_ENDPOINTS.CAP_KY_LUAT);
export const getHinhThucKyLuat = catalogue<DisciplineForm>(API_ENDPOINTS.HINH_THUC_KY_LUAT);
export const getCapSangKien = catalogue<NamedRecord>(API_ENDPOINTS.CAP_SANG_KIEN);
export const getLoaiSangKien = catalogue<InnovationKind>(API_ENDPOINTS.LOAI_SANG_KIEN);

// These resolve to the gateway's answer: their rows are in `data`, those of the others in `data.data`.
export const getHinhThucDaoTao = catalogueBody<NamedRecord>(API_ENDPOINTS.HINH_THUC_DAO_TAO);
/**
 * After a failure this resolves to nothing, so there is no `status` or message left to read, as
 * there would be with `catalogue`.
 */
export const getListTinHoc = catalogueBody<ItLevel>(API_ENDPOINTS.TIN_HOC_LIST);
export const getDSTrinhDoLyLuan = catalogueBody<NamedRecord>(API_ENDPOINTS.TRINH_DO_LY_LUAN_CHINH_TRI);
export const getDSTrinhDoQuanLyHC = catalogueBody<NamedRecord>(API_ENDPOINTS.TRINH_DO_QUAN_LY_HANH_CHINH);
export const getDSTrinhDoQuanLyNN = catalogueBody<NamedRecord>(API_ENDPOINTS.TRINH_DO_QUAN_LY_NHA_NUOC);
export const getDSNgoaiNgu = catalogueBody<ForeignLanguage>(API_ENDPOINTS.NGOAI_NGU_LIST);
export const getDSKhungNLNgoaiNgu = catalogueBody<LanguageLevel>(API_ENDPOINTS.KHUNG_NANG_LUC_NGOAI_NGU_LIST);
export const getDSChucDanh = catalogueBody<NamedRecord>(API_ENDPOINTS.CHUC_DANH);

// National catalogues; a district is found by its province, a ward by its district.
export const getQuocGia = catalogue<Country>(API_ENDPOINTS.GET_QUOC_GIA);
export const getDanToc = catalogue<EthnicGroup>(API_ENDPOINTS.GET_DAN_TOC);
export const getTonGiao = catalogue<Religion>(API_ENDPOINTS.GET_TON_GIAO);
/**
 * The first of three steps: a province's code goes to `getQuanHuyen`, and a district's code from
 * there to `getPhuongXa`.
 */
export const getTinhTP = catalogue<AdministrativeUnit>(API_ENDPOINTS.GET_TP);

/**
 * The code is part of the address, not a condition, so this can't be called before a province is
 * chosen.
 */
export const getQuanHuyen = (provinceCode: string) =>
  asResult<AdministrativeUnit[]>(get(path`${API_ENDPOINTS.GET_QUAN_HUYEN}/${provinceCode}`));

/**
 * Takes the district's code alone; the province isn't sent along. Like the districts, the wards
 * come as a plain list in `data.data`.
 */
export const getPhuongXa = (districtCode: string) =>
  asResult<AdministrativeUnit[]>(get(path`${API_ENDPOINTS.GET_PHUONG_XA}/${districtCode}`));
