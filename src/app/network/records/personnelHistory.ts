/*
 * Describes the records that make up a staff member's history, from relatives and positions to
 * pay, awards, contracts and trips. The types build on one another by intersection: a small base
 * with the ids, then shared layers for studies, payments and decisions, then the single kinds of
 * record. A field added to a layer therefore reaches each type built on it. Apart from `_id`, the
 * fields written out here are optional, so a reader has to cope with a missing value.
 */
import type { Period } from './common';
import type {
  AdditionalAllowanceKind,
  AllowanceKind,
  ForeignLanguage,
  ItLevel,
  LanguageLevel,
  LumpSumKind,
  SalaryStep,
} from './personnelCatalogues';

// The history of a personnel record. What a record refers to by id (`capKhenThuongId`) the gateway also returns whole
// (`capKhenThuong`). Dates and the addresses of attached files are texts.

type HistoryRecord = { _id: string; thongTinNhanSuId?: string };
/**
 * Carries the text to show and no id; to refer to the entry, use the `...Id` field beside it.
 */
type Name = { ten?: string };

/** A relative. The birth date is known as a whole, by month and year, or by year alone. */
export type FamilyRelation = HistoryRecord & {
  hoVaTen?: string;
  moiQuanHe?: string;
  /**
   * Day, month and year are separate numbers, unlike the text dates elsewhere. When only the year
   * is known, `namSinh` is 1960, say, and the other two are missing.
   */
  ngaySinh?: number;
  thangSinh?: number;
  namSinh?: number;
  soDienThoai?: string;
  cccdCMND?: string;
  ngayCap?: string;
  noiCap?: string;
  /**
   * The address parts go in pairs, a code (`Ma`) and a name (`Ten`). Nothing in the type ties them
   * together, so a change of one needs a change of the other.
   */
  hoKhauThanhPhoMa?: string;
  hoKhauThanhPhoTen?: string;
  hoKhauQuanMa?: string;
  hoKhauQuanTen?: string;
  hoKhauXaMa?: string;
  hoKhauXaTen?: string;
  hoKhauSoNha?: string;
  /** The whole address as one text. */
  noiThuongTru?: string;
  ngheNghiep?: string;
  noiCongTac?: string;
  noiDung?: string;
  nguoiPhuThuoc?: boolean;
};

/** A position held or planned. */
export type PositionRecord = HistoryRecord & {
  donViId?: string;
  donVi?: Name;
  donViViTriId?: string;
  /**
   * The title is under `tenChucVu`, not `ten`, so `Name` does not fit here.
   */
  donViViTri?: { tenChucVu?: string };
  loaiQuyetDinh?: string;
  ngayQuyetDinh?: string;
  soQuyetDinh?: string;
  hieuLucTuNgay?: string;
  hieuLucDenNgay?: string;
  /**
   * Stored apart from `hieuLucDenNgay`; the type does not make the two agree.
   */
  conHieuLuc?: boolean;
  laDonViChinh?: boolean;
  isBoMonChinh?: boolean;
  urlFileUpload?: string;
};

export type AcademicTitleRecord = HistoryRecord & {
  danhHieu?: string;
  nam?: number;
  /**
   * The key really contains the letter Đ, as does `ngayQĐ`. Code that reads `soQuyetDinh` from
   * other records finds nothing here.
   */
  soQĐ?: string;
  loaiQuyetDinh?: string;
  ngayQĐ?: string;
  ngayCoHieuLuc?: string;
  noiDung?: string;
  fileDinhKem?: string;
};

type StudyRecord = HistoryRecord &
  Period & {
    hinhThucDaoTaoId?: string;
    hinhThucDaoTao?: Name;
    vanBangChungChi?: string;
    fileDinhKem?: string;
  };

export type DegreeRecord = StudyRecord & {
  nuocDaoTao?: string;
  noiDaoTao?: string;
  trinhDoDaoTaoId?: string;
  trinhDoDaoTao?: Name;
  maNganh?: string;
  nganh?: string;
  namTotNghiep?: number;
};

/**
 * Built on the study layer directly, so it has no `apDung` mark, unlike the qualifications below.
 */
export type DefenceTrainingRecord = StudyRecord & { coSoDaoTao?: string };

/** `apDung` marks the person's main level of this kind. */
type QualificationRecord = StudyRecord & { coSoDaoTao?: string; apDung?: boolean };

export type PoliticalTheoryRecord = QualificationRecord & {
  trinhDoLyLuanChinhTriId?: string;
  trinhDoLyLuanChinhTri?: Name;
};

export type PublicAdministrationRecord = QualificationRecord & {
  trinhDoQuanLyHanhChinhId?: string;
  trinhDoQuanLyHanhChinh?: Name;
};

export type StateManagementRecord = QualificationRecord & {
  trinhDoQuanLyNhaNuocId?: string;
  trinhDoQuanLyNhaNuoc?: Name;
};

export type LanguageRecord = QualificationRecord & {
  ngoaiNguId?: string;
  /**
   * Neither catalogue entry has a `ten`: the language is read from `tenNgonNgu` and the level from
   * `khungNangLuc`.
   */
  ngoaiNgu?: ForeignLanguage;
  khungNangLucNgoaiNguId?: string;
  khungNangLucNgoaiNgu?: LanguageLevel;
};

export type ItRecord = QualificationRecord & { tinHocId?: string; tinHoc?: ItLevel };

/** A training or refresher course. */
export type TrainingCourseRecord = HistoryRecord & {
  loaiBoiDuongId?: string;
  loaiBoiDuong?: Name;
  noiBoiDuong?: string;
  quocGiaBoiDuongId?: string;
  /**
   * The country arrives as a plain text next to its id, not as a whole catalogue entry.
   */
  tenQuocTich?: string;
  donViToChuc?: string;
  hinhThucDaoTaoId?: string;
  hinhThucDaoTao?: Name;
  diaDiemToChuc?: string;
  khoaBoiDuongTapHuan?: string;
  soQuyetDinh?: string;
  ngayQuyetDinh?: string;
  tuNgay?: string;
  denNgay?: string;
  giaHanDenNgay?: string;
  nguonKinhPhi?: string;
  kinhPhi?: number;
  chungChi?: string;
  ngayCap?: string;
  fileDinhKemKetQua?: string;
  fileDinhKemSoQuyetDinh?: string;
};

/** Training that the school sent the person to, or that the person asks for. */
export type TrainingProcessRecord = TrainingCourseRecord & {
  trangThaiDuyet?: string;
  hoTen?: string;
  thongTinNhanSu?: { donViChinh?: Name; donViViTri?: { tenChucVu?: string } };
  bangCapChungChiId?: string;
  tenBangCapChungChi?: string;
  maQuocTich?: string;
  isCaNhan?: boolean;
  /** HTML. */
  canCu?: string;
};

export type SalaryRecord = HistoryRecord & {
  loaiLuong?: string;
  ngachLuongId?: string;
  ngachLuong?: Name;
  bacLuongId?: string;
  /**
   * The whole step, not its number: the number is `bacLuong.bacLuong`. The step also has a `heSo`
   * of its own beside the record's.
   */
  bacLuong?: SalaryStep;
  heSo?: number;
  phanTramHuong?: number;
  phuCapVuotKhung?: number;
  tuNgay?: string;
  denNgay?: string;
  soQuyetDinh?: string;
  ngayQuyetDinh?: string;
  /** When the next raise is considered. */
  mocXetNangLuong?: string;
  fileDinhKem?: string;
};

/**
 * The part that the three kinds of payment share; each adds its kind, its level and its social
 * insurance flag.
 */
type PaymentRecord = HistoryRecord & {
  heSo?: number;
  mucHuong?: number;
  tuNgay?: string;
  denNgay?: string;
  fileDinhKem?: string;
};

export type AllowanceRecord = PaymentRecord & {
  loaiPhuCapId?: string;
  loaiPhuCap?: AllowanceKind;
  mucPhuCapId?: string;
  /**
   * Gives only the level's name. The amounts by level are in `loaiPhuCap.danhSachMucPhuCap`.
   */
  mucPhuCap?: Name;
  /**
   * The catalogue calls its flag `phuCapBHXH`, so copying it from the chosen kind needs a rename.
   * The other two payments use one name on both sides.
   */
  phuCapTinhBHXH?: boolean;
  /**
   * Separate from the `heSo` that comes with the payment layer.
   */
  heSoPhuCap?: number;
};

export type AdditionalAllowanceRecord = PaymentRecord & {
  loaiPhuCapTangThemId?: string;
  loaiPhuCapTangThem?: AdditionalAllowanceKind;
  mucPhuCapTangThemId?: string;
  mucPhuCapTangThem?: Name;
  phuCapTangThemTinhBHXH?: boolean;
};

export type LumpSumRecord = PaymentRecord & {
  loaiKhoanId?: string;
  loaiKhoan?: LumpSumKind;
  mucKhoanId?: string;
  mucKhoan?: Name;
  khoanTinhBHXH?: boolean;
};

export type WorkHistoryRecord = HistoryRecord & {
  loaiQuyetDinh?: string;
  /** The start; the gateway spells it so. */
  tuThagNam?: string;
  denThangNam?: string;
  donViCongTac?: string;
  chucDanh?: string;
  chucVu?: string;
  noiDung?: string;
  fileDinhKem?: string;
};

/**
 * Has the same five decision fields as `CommendationDecision`, plus `noiDung`, so values carry
 * over under the same names.
 */
type DecisionRecord = HistoryRecord & {
  soQuyetDinh?: string;
  coQuanQuyetDinh?: string;
  ngayQuyetDinh?: string;
  nguoiKy?: string;
  ngayKy?: string;
  noiDung?: string;
};

export type CommendationRecord = DecisionRecord & {
  capKhenThuongId?: string;
  capKhenThuong?: Name;
  loaiKhenThuongId?: string;
  loaiKhenThuong?: Name;
  phuongThucKhenThuongId?: string;
  phuongThucKhenThuong?: Name;
  hinhThucKhenThuongId?: string;
  hinhThucKhenThuong?: Name;
  idQuyetDinhKhenThuong?: string;
  anhHuongThoiGianKhenThuong?: boolean;
  /** By how many months the next raise comes earlier. */
  thoiGianDieuChinh?: number;
  daXetDieuChinhTangLuong?: boolean;
  ssoId?: string;
  urlFileQuyetDinh?: string;
  urlFileHoSoDeXuat?: string;
  urlFileBangKhen?: string;
  urlFileCacTaiLieuKhac?: string;
  urlFileUpload?: string;
};

export type DisciplinaryRecord = DecisionRecord & {
  capKyLuatId?: string;
  capKyLuat?: Name;
  hinhThucKyLuatId?: string;
  /**
   * The form holds its own effect on the raise, and the record repeats both fields below. The two
   * sets can differ.
   */
  hinhThucKyLuat?: Name & { anhHuongThoiGianKyLuat?: boolean; thoiGianDieuChinh?: number };
  anhHuongThoiGianKyLuat?: boolean;
  thoiGianDieuChinh?: number;
  daXetDieuChinhTangLuong?: boolean;
  ssoId?: string;
  urlFileUpload?: string;
};

export type InnovationRecord = DecisionRecord & {
  /**
   * Only the id is declared for this level, with no whole entry to take a name from.
   */
  capSangKienId?: string;
  sangKienId?: string;
  tenSangKien?: string;
  linhVuc?: string;
};

export type PolicyBeneficiaryRecord = HistoryRecord & {
  doiTuongChinhSach?: string;
  tuNgay?: string;
  denNgay?: string;
  ghiChu?: string;
  urlFileUpload?: string;
};

/** A labour contract as a record of the history; `tapSu` marks a probation. */
export type ContractRecord = HistoryRecord & {
  /**
   * The contract kind is likewise known by id alone; its name has to be looked up.
   */
  loaiHopDongId?: string;
  soHopDong?: string;
  trangThaiHopDong?: string;
  soQuyetDinh?: string;
  ngayQuyetDinh?: string;
  coQuanQuyetDinh?: string;
  nguoiKyQuyetDinh?: string;
  chucVuNguoiKyQuyetDinh?: string;
  ngayHieuLuc?: string;
  ngayBatDau?: string;
  ngayKetThuc?: string;
  tapSu?: boolean;
  /**
   * The probation has its own dates, apart from the contract's `ngayBatDau` and `ngayKetThuc`.
   */
  ngayBatDauTapSu?: string;
  ngayKetThucTapSu?: string;
};

/** A business trip. The dates ending in `Format` come ready for display. */
export type BusinessTripRecord = HistoryRecord & {
  hoTen?: string;
  thongTinNhanSu?: { donViChinh?: Name; donViViTri?: { tenChucVu?: string } };
  chucVuCongTac?: string;
  noiDungCongTac?: string;
  soQuyetDinh?: string;
  loaiQuyetDinh?: string;
  /** Sent under this spelling. */
  ngayQuyeDinh?: string;
  ngayQuyetDinhFormat?: string;
  loaiCongTac?: string;
  /**
   * Unlike a training course, a trip brings no country name with this id.
   */
  quocGiaCongTacId?: string;
  donViCongTac?: string;
  diaChi?: string;
  tuNgay?: string;
  tuNgayFormat?: string;
  denNgay?: string;
  denNgayFormat?: string;
  giaHanDenNgay?: string;
  giaHanDenNgayFormat?: string;
  nguonKinhPhi?: string;
  kinhPhi?: number;
  /** HTML. */
  canCu?: string;
  fileDinhKemSoQuyetDinh?: string;
  /**
   * A yes or no, not the text of a result; the attached file is in `fileDinhKemKetQuaCongTac`.
   */
  ketQuaCongTac?: boolean;
  fileDinhKemKetQuaCongTac?: string;
  urlFileUpload?: string;
};
