import type { NamedRecord } from './common';

type Texts<Names extends string> = { [Name in Names]?: string };

/** A labour contract, with both sides as they were when it was signed. Fields ending in `Format` come ready for display. */
export type LabourContract = Texts<
  | 'trangThaiHopDong'
  | 'soHopDong'
  | 'soQuyetDinh'
  | 'tuNgay'
  | 'denNgay'
  | 'tuNgayFormat'
  | 'denNgayFormat'
  // The employer's side.
  | 'daiDienChoDonVi'
  | 'diaChi'
  // The employee's.
  | 'hoTen'
  | 'ngaySinhFormat'
  | 'sdtCaNhan'
  | 'gioiTinh'
  | `${'noiSinh' | 'hoKhau' | 'noiO'}${'ThanhPhoTen' | 'QuanTen' | 'XaTen'}`
  | 'hoKhauDiaChiCuThe'
  | 'noiODiaChiCuThe'
  | 'trinhDoDaoTao'
  | 'nganh'
  | 'nganhId'
  | 'soTaiKhoan'
  | 'nganHang'
  | 'cccdCMND'
  | 'ngayCapFormat'
  | 'noiCap'
  | 'maSoThueThuNhapCaNhan'
  // The terms; the first two may hold HTML.
  | 'cheDoLamViec'
  | 'congViec'
  | 'donViLamViec'
  | 'viTriChucDanh'
  | 'diaDiemLamViec'
  | 'loaiLuong'
  | 'ngachLuong'
> & {
  _id: string;
  loaiHopDong?: NamedRecord;
  /** Who signs for the employer. */
  thongTinNhanSuBenA?: Texts<'hoTen' | 'maCanBo' | 'sdtCaNhan'> & { donViViTri?: { tenChucVu?: string } };
  bacLuong?: number;
  heSoLuong?: number;
  phanTramHuong?: number;
  fileDinhKem?: string[];
};
