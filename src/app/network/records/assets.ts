/*
 * Describes assets and their inventory as compile-time shapes only, so nothing here checks what
 * the gateway really sends. An asset's type lists attribute definitions, while the values sit
 * apart in `thongTinTaiSan` of the same record. For an inventory, a room refers to its round
 * through `dotKiemKeTaiSanId`.
 */
import type { Period } from './common';

export type AssetTypeAttribute = { tenThuocTinh?: string; keyThuocTinh: string };

/**
 * Narrow it before use: 0, false and an empty text are values too, so only a comparison with
 * undefined tells that one is missing.
 */
export type AssetAttribute = string | number | boolean | (string | number)[] | undefined;

/** An asset of the university. Amounts are in đồng. */
export type AssetRecord = {
  _id?: string;
  ma?: string;
  ten?: string;
  soHieuTSCD?: string;
  loaiTaiSan?: { ten?: string; danhSachThuocTinhLoaiTaiSan?: AssetTypeAttribute[] };
  /** The values of the type's attributes. */
  thongTinTaiSan?: Record<string, AssetAttribute>;
  trangThaiMuon?: string;
  maTinhTrangSuDung?: string;
  maPhongDangSuDung?: string;
  anhMinhHoaUrl?: string;
  ngayBatDauSuDung?: string;
  ngayThanhLy?: string;
  namDuaVaoSuDung?: number;
  soTienMuaTaiSan?: number;
  nguyenGiaDauKy?: number;
  nguyenGiaCuoiKy?: number;
  luyKeKhauHaoDauKy?: number;
  luyKeKhauHaoCuoiKy?: number;
  giaTriConLaiDauKy?: number;
  giaTriConLaiCuoiKy?: number;
  phanTramDaHaoMon?: number;
  daHaoMonHet?: boolean;
  phanTramDaKhauHao?: number;
  daKhauHaoHet?: boolean;
};

export type UsageCondition = { ma: string; tinhTrangSuDung?: string };

export type AssetTransferEntry = {
  _id?: string;
  tenDonViChuyenDen?: string;
  thoiGianChuyenDen?: string;
  thoiGianChuyenDi?: string;
  ghiChu?: string;
};

export type AssetUsageEntry = {
  _id?: string;
  tenNguoiSuDung?: string;
  thoiGianBatDauSuDung?: string;
  thoiGianKetThucSuDung?: string;
  ghiChu?: string;
};

export type InventoryRound = Period & { _id: string; ten?: string; nam?: number };

export type InventoryRoom = {
  _id: string;
  dotKiemKeTaiSanId: string;
  phong?: { ten?: string };
  /**
   * Either count may be absent, and arithmetic on undefined gives NaN.
   */
  soLuongTaiSanDaKiemKe?: number;
  soLuongTaiSanDaGiao?: number;
};

/** An asset to check in a room. */
export type InventoryAssetRow = {
  _id: string;
  taiSan?: { ten?: string };
  maTaiSan?: string;
  maTinhTrangSuDung?: string;
};

/**
 * Unlike in `InventoryAssetRow`, the condition can't be left out: a row without one needs an
 * explicit null, which JSON keeps, whereas it drops undefined fields.
 */
export type InventoryCheckEntry = {
  _id: string;
  maTinhTrangSuDung: string | null;
  /** The condition is still the stored one. */
  giuNguyenHienTrang: boolean;
};
