/** What the identity provider's sign-in gave; kept to refresh the token and to end the session. */
export type SsoSession = {
  accessToken: string;
  refreshToken?: string;
  idToken?: string;
  /** The client that signed in: only it can refresh and end this session. */
  clientId: string;
};

/** The claims of the identity provider's userinfo answer. */
export type SsoUserInfo = {
  family_name?: string;
  given_name?: string;
  preferred_username?: string;
  realm_access?: { roles?: string[] };
};

/** An entry of the permission list; `rsname` names the resource, two of which are portals. */
export type PortalRole = { rsid?: string; rsname: string };

/** One kind of calendar entry and the colour that the person gave it. */
export type CalendarColorSetting = { loaiLich: string; maMau: string };

/** The choices of the form fields that name this catalogue. */
export type FormCatalogue = { maDanhMuc?: string; danhSachGiaTri?: { value: string }[] };

type Fields<Names extends string, Value = string> = { [Name in Names]?: Value | null };
type Named = { ten?: string } | null;

/** Codes and names of province, district and ward, such as `noiOThanhPhoMa` and `noiOXaTen`. */
type PlaceFields<Place extends string> = Fields<`${Place}${'ThanhPho' | 'Quan' | 'Xa'}${'Ma' | 'Ten'}`>;

type PersonalFields = Fields<
  | 'hoTen'
  | 'hoDem'
  | 'ten'
  | 'tenGoiKhac'
  | 'ngaySinh'
  | 'gioiTinh'
  | 'cccdCMND'
  | 'ngayCap'
  | 'noiCap'
  | 'urlAnhDaiDien'
  | 'email'
  | 'emailCanBo'
  | 'sdtCaNhan'
  | 'quocTichId'
  | 'tenQuocTich'
  | 'danTocId'
  | 'tenDanToc'
  | 'tenTonGiao'
  | 'tonGiaoId'
  | 'maTonGiao'
  | 'tinhTrangHonNhanId'
  | 'hoKhauSoNha'
  | 'noiOSoNha'
  | 'lichSuBanThanKhaiRo'
  | 'lichSuBanThanThamGia'
  | 'lichSuBanThanCoThanNhan'
  | 'nhomMau'
  | 'tinhTrangSucKhoe'
  | 'tenNganHang'
  | 'chiNhanh'
  | 'soTaiKhoan'
  | 'maSoThue'
> &
  Fields<'chieuCao' | 'canNang', number> &
  PlaceFields<'noiSinh' | 'queQuan' | 'hoKhau' | 'noiO'>;

type WorkFields = Fields<
  | 'maCanBo'
  | 'donViChinhId'
  | 'maDonViChinh'
  | 'chucVuChinhId'
  | 'chucDanhNgheNghiep'
  | 'hocHam'
  | 'hocVi'
  | 'trinhDoDaoTao'
  | 'trinhDoDaoTaoId'
  | 'chatLuongNhanSu'
  | 'nganh'
  | 'trinhDoGiaoDucPhoThongId'
  | 'soTruongCongTac'
  | 'trangThai'
  | 'loaiCanBoGiangVien'
  | 'soHieuVienChuc'
  | 'soSoBHXH'
  | 'ngayTuyenDung'
  | 'ngayBatDauLamViecTaiTruong'
  | 'donViTuyenDungId'
  | 'tenDonViTuyenDung'
  | 'donViViTriTuyenDungId'
  | 'tenDonViViTriTuyenDung'
  | 'hinhThucTuyenDungId'
  | 'dotTuyenDungId'
  | 'soBaoDanh'
  | 'ngayVaoNganh'
> &
  Fields<'tinhNghiPhep' | 'isNganSach' | 'isThuocDienKeKhaiHangNam', boolean>;

type MembershipFields = Fields<
  | 'soTheDang'
  | 'noiVaoDang'
  | 'ngayVaoDangDuBi'
  | 'ngayChinhThuc'
  | 'noiVaoDoan'
  | 'ngayVaoDoan'
  | 'ngayNhapNgu'
  | 'ngayXuatNgu'
  | 'donViQuanDoi'
  | 'chucVuQuanDoi'
  | 'ngayKetNapDanQuanTuVe'
  | 'ngayHoanThanhNghiaVu'
  | 'chucDanhDanQuanTuVe'
  | 'soQuyetDinhHoanThanh'
  | 'nguoiKyQuyetDinh'
>;

type Unit = { ten?: string; maDonVi?: string } | null;
type Position = { tenChucVu?: string } | null;

/** The staff member's personnel record. Dates are ISO 8601 texts. */
export type PersonnelRecord = PersonalFields &
  WorkFields &
  MembershipFields & {
    _id?: string;
    ssoId?: string;
    donViChinh?: Unit;
    chucVuChinh?: Named;
    donViViTri?: Position;
    danhSachDonViCanBoViTri?: { donViId?: string; donVi?: Unit; chucVuId?: string; donViViTri?: Position }[];
    danhSachHocHam?: { danhHieu?: string }[];
    tinhTrangHonNhan?: Named;
    donViTuyenDung?: Unit;
    donViViTriTuyenDung?: Position;
    hinhThucTuyenDung?: Named;
    dotTuyenDung?: { tenDotTuyenDung?: string; nam?: string | number } | null;
  };

/** A student's own record. Dates are ISO 8601 texts. */
export type StudentProfile = Fields<
  | 'ma'
  | 'ten'
  | 'gioiTinh'
  | 'ngaySinh'
  | 'danToc'
  | 'queQuan'
  | 'email'
  | 'soDienThoai'
  | 'anhDaiDienUrl'
  | 'faceRegImgUrl'
  | 'cccd'
  | 'ngayCapCccd'
  | 'noiCapCccd'
  | 'hoKhauThuongTru'
  | 'soNhaTenDuongThuongTru'
  | 'xaPhuongThuongTru'
  | 'quanHuyenThuongTru'
  | 'tinhTpThuongTru'
  | 'trangThaiHoc'
> & {
  _id?: string;
  ssoId?: string;
  needUpdateFaceReg?: boolean;
  lopHanhChinhList?: { ten?: string }[];
  nganh?: Named;
  khoaSinhVien?: Named;
};

/** Who is signed in, and in which portal. */
type Identity = {
  token?: string;
  accessToken?: string;
  username?: string;
  /** Shown with `displayName`. */
  fullname?: string;
  /** The gateway's user record, as earlier builds have stored it. */
  data?: { fullname?: string };
  HoVaTen?: string;
  /** The portal's resource name, and what the person is there. */
  vai_tro?: string;
  role?: string;
  vaiTro?: string;
  ChucVu?: string;
  isCanBo?: boolean;
  /** Selects the staff variant of screens and calls. */
  isGiaoVien?: boolean;
  isPhuHuynh?: boolean;
  language?: string;
};

/** The signed-in person: built at sign-in, then completed with the gateway's record of the student or staff member. */
export type Account = Identity & StudentProfile & Omit<PersonnelRecord, keyof StudentProfile>;
