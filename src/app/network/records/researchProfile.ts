/** What the research service knows of a person's works, activities and awards. */
export type ResearchWork = {
  _id: string;
  /** Name of the catalogue entry, such as "Đề tài/ nhiệm vụ KHCN". */
  danhMucNCKH?: string;
  tenSanPhamNCKH?: string;
  thoiGianThucHienBatDau?: string;
  thoiGianToChuc?: string;
  trangThaiNghiemThu?: { isNghiemThu?: boolean };
  namCap?: string | number;
};

export type ResearchActivity = {
  _id: string;
  danhMucNCKH?: string;
  tenSanPhamNCKH?: string;
  startDate?: string;
  endDate?: string;
};

export type ResearchAward = { _id: string; tenGiaiThuong?: string; loaiGiaiThuong?: string; capGiaiThuong?: string };
