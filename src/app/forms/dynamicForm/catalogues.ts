/*
 * Maps kinds of form element to functions that load their choices from the gateway. `catalogue`
 * joins a request with two rules, one for the label that shows and one for the value that is
 * stored, and gives back a loader that takes an optional query. Fields look up the loader by the
 * element's type, or by name when they narrow the list themselves. Nothing is loaded or kept here:
 * a request goes out when a loader is called.
 */
import { DVMC_TYPE } from '@/core/constants/formFields';
import { type ChoicePart, choicesOf, type OptionItem } from '@/core/constants/options';
import { withCode } from '@/core/utils/text';
import { rowsOf } from '@/network/calls/answers';
import {
  dotTuyenDung,
  getCapKhenThuong,
  getCapKyLuat,
  getCapSangKien,
  getDanToc,
  getDSChucDanh,
  getDSTrinhDoLyLuan,
  getDSTrinhDoQuanLyHC,
  getDSTrinhDoQuanLyNN,
  getHinhThucDaoTao,
  getHinhThucKhenThuong,
  getHinhThucKyLuat,
  getListTinHoc,
  getLoaiBoiDuong,
  getLoaiKhenThuong,
  getLoaiPhuCap,
  getLoaiSangKien,
  getPhuongThuocKhenThuong,
  getQuocGia,
  getTinhTrangHonNhan,
  getTonGiao,
  getTrinhDoDTNS,
  hinhThucTuyenDung,
  loaiHopDong,
  ngachLuong,
} from '@/network/calls/personnelCatalogues';
import { getDotKhaiBao } from '@/network/calls/research';
import { donViNhanSu, donViViTri } from '@/network/calls/staff';
import { getKyHocSinhVien, getMyCourse, getMyCredit, getMyYear, getNganh } from '@/network/calls/studentLookups';
import type { Answer, ApiResult, PageQuery } from '@/network/http/types';
import type { NamedRecord } from '@/network/records/common';
import type { OlderClass, OlderCourse } from '@/network/records/lookups';

import type { ElementKind } from './formElement';

/**
 * The requests differ in what they resolve to: an answer inside a result, a bare answer, or
 * nothing. `rowsOf` evens that out, so loaders needn't care.
 */
type Ask<Row> = (query?: PageQuery) => Promise<ApiResult<Answer<Row[]>> | Answer<Row[]> | undefined>;

/** A kind's choices, narrowed by the query if there is one; nothing after a failure. */
type Catalogue = (query?: PageQuery) => Promise<OptionItem[] | undefined>;

/**
 * `label` and `value` are each either a field's name or a function of the row. The query goes to
 * the request unchanged.
 */
const catalogue =
  <Row extends object>(ask: Ask<Row>, label: ChoicePart<Row>, value: ChoicePart<Row>): Catalogue =>
  async (query) => {
    const rows = await rowsOf(ask(query));
    // A failure stays undefined instead of becoming an empty list. An empty array is truthy and
    // still goes through `choicesOf`, so callers can tell "none" from "not loaded".
    return rows && choicesOf(rows, label, value);
  };

/**
 * For the common record, which shows its `ten` and is stored by its `_id`.
 */
const named = (ask: Ask<NamedRecord>) => catalogue(ask, 'ten', '_id');
/**
 * Serves as both label and value, so the stored answer is the whole text: 'Toán' with code 'T1' is
 * kept as 'Toán (T1)'. Changing this format would leave answers already stored without a matching
 * choice. Missing parts become empty text, not 'undefined'.
 */
const olderCourse = ({ ten_hoc_phan = '', ma_hoc_phan_moi = '' }: OlderCourse) =>
  `${ten_hoc_phan} (${ma_hoc_phan_moi})`;
/**
 * Label and value in one, like `olderCourse`, but with the class code in the brackets.
 */
const olderClass = ({ ten_hoc_phan = '', ma_lop = '' }: OlderClass) => `${ten_hoc_phan} (${ma_lop})`;

/** The kinds whose choices are a list of the gateway's. */
export const catalogues: { [Kind in ElementKind]?: Catalogue } = {
  [DVMC_TYPE.MY_SEMESTER]: catalogue(getKyHocSinhVien, 'ten', 'ma'),
  [DVMC_TYPE.MY_YEAR]: catalogue(getMyYear, 'ten', 'ten'),
  [DVMC_TYPE.MY_CREDIT]: catalogue(() => getMyCredit({}), olderCourse, olderCourse),
  [DVMC_TYPE.MY_COURSE]: catalogue(getMyCourse, olderClass, olderClass),
  [DVMC_TYPE.NGANH]: catalogue(getNganh, 'ten', 'ma'),
  [DVMC_TYPE.DOT_KHAI_BAO]: catalogue(getDotKhaiBao, ({ tenDotKhaiBao }) => tenDotKhaiBao ?? '--', '_id'),
  [DVMC_TYPE.QUOC_GIA]: catalogue(getQuocGia, 'tenQuocTich', '_id'),
  [DVMC_TYPE.DAN_TOC]: catalogue(getDanToc, 'tenDanToc', '_id'),
  [DVMC_TYPE.TON_GIAO]: catalogue(getTonGiao, 'tenTonGiao', '_id'),
  [DVMC_TYPE.HINH_THUC_DAO_TAO]: named(getHinhThucDaoTao),
  [DVMC_TYPE.TIN_HOC]: catalogue(getListTinHoc, 'trinhDoTinHoc', '_id'),
  [DVMC_TYPE.HINH_THUC_TUYEN_DUNG]: named(hinhThucTuyenDung),
  [DVMC_TYPE.TINH_TRANG_HON_NHAN]: named(getTinhTrangHonNhan),
  [DVMC_TYPE.TRINH_DO_QUAN_LY_HANH_CHINH]: named(getDSTrinhDoQuanLyHC),
  [DVMC_TYPE.TRINH_DO_LY_LUAN_CHINH_TRI]: named(getDSTrinhDoLyLuan),
  [DVMC_TYPE.TRINH_DO_QUAN_LY_NHA_NUOC]: named(getDSTrinhDoQuanLyNN),
  [DVMC_TYPE.TRINH_DO_DAO_TAO]: named(getTrinhDoDTNS),
  [DVMC_TYPE.LOAI_HOP_DONG]: named(loaiHopDong),
  [DVMC_TYPE.LOAI_PHU_CAP]: named(getLoaiPhuCap),
  [DVMC_TYPE.LOAI_BOI_DUONG]: named(getLoaiBoiDuong),
  [DVMC_TYPE.CAP_KHEN_THUONG]: named(getCapKhenThuong),
  [DVMC_TYPE.LOAI_KHEN_THUONG]: named(getLoaiKhenThuong),
  [DVMC_TYPE.PHUONG_THUC_KHEN_THUONG]: named(getPhuongThuocKhenThuong),
  [DVMC_TYPE.HINH_THUC_KHEN_THUONG]: named(getHinhThucKhenThuong),
  [DVMC_TYPE.CAP_KY_LUAT]: named(getCapKyLuat),
  [DVMC_TYPE.HINH_THUC_KY_LUAT]: named(getHinhThucKyLuat),
  [DVMC_TYPE.CAP_SANG_KIEN]: named(getCapSangKien),
  [DVMC_TYPE.LOAI_SANG_KIEN]: catalogue(getLoaiSangKien, 'tenSangKien', '_id'),
  [DVMC_TYPE.CHUC_DANH]: named(getDSChucDanh),
  [DVMC_TYPE.NGACH_LUONG]: catalogue(ngachLuong, ({ ten }) => ten ?? '--', '_id'),
  [DVMC_TYPE.DOT_TUYEN_DUNG]: catalogue(dotTuyenDung, (round) => withCode(round.tenDotTuyenDung, round.nam), '_id'),
  [DVMC_TYPE.DON_VI_NHAN_SU]: catalogue(donViNhanSu, ({ ten, maDonVi }) => withCode(ten, maDonVi), '_id'),
  [DVMC_TYPE.DON_VI_VI_TRI]: catalogue(donViViTri, ({ tenChucVu }) => tenChucVu ?? '--', '_id'),
};
