/*
 * Defines the kinds of research that can be declared, each with its form, its roles and its way of
 * giving the time. The table's keys serve both as the ids of the records and as the ResearchKind
 * type, so sample works can't name a kind that doesn't exist. researchTypes turns the table into
 * records at each call and adds the id, the creation date and a default search field. The sample
 * works in research.ts follow these codes, roles and options by hand, so a change here has to be
 * carried over there.
 */
import { EKieuDuLieu, ELoaiThoiGianThucHien, ELoaiTruongThongTinTinh } from '@/core/constants/formFields';
import { textOptions } from '@/core/constants/options';
import type { FormFieldConfig, ResearchType } from '@/network/records/forms';
import { inDays } from '../dates';

/**
 * The kinds of input a form field can have. A DANHMUC field takes its choices either from data,
 * written in place, or from maDanhMuc, which names one of the catalogues in services.ts.
 */
const { TEXT, NUMBER, BOOLEAN, DATE, FILE, TABLE, DANHMUC } = EKieuDuLieu;
/**
 * Blocks that exist outside cauHinhLoaiHinh: members, time and evidence. A kind lists one only to
 * change its label, whether it is displayed, or the field after which it stands.
 */
const { DANH_SACH_THANH_VIEN, MOC_THOI_GIAN, MINH_CHUNG_CHIA_GIO } = ELoaiTruongThongTinTinh;

/**
 * The code 'ten' is the default searchKey1 in researchTypes, so a form that starts with this field
 * needs no search key of its own. Only the review form goes without it.
 */
const title = (ten: string): FormFieldConfig => ({ ma: 'ten', ten, kieuDuLieu: TEXT, textDisplay: 'TEXT_AREA' });

/**
 * The id is left out because the key in kinds supplies it. Narrowing loai to two texts makes a
 * misspelt group a compile error.
 */
type Kind = Omit<ResearchType, '_id'> & { loai: 'Sản phẩm' | 'Hoạt động' };

/**
 * The order of the keys sets the creation dates: review is at place 0 and gets 700 days ago,
 * supervision at place 5 gets 695. The explicit undefined for searchKey1 in review is needed,
 * since spreading it overwrites the default 'ten'; with the line removed, review would be searched
 * by a field its form lacks. Where a field has truongThongTinLienQuan, that must be the code of
 * another field in the same form: isbn goes with coISBN being true, and tienDo of a supervision
 * with daBaoVe being false.
 */
const kinds = {
  // Has no time, no fixed fields, and no title by which similar ones are found.
  review: {
    loai: 'Hoạt động',
    ten: 'Phản biện bài báo, đề tài',
    searchKey1: undefined,
    danhSachVaiTroThanhVienKhaDung: ['Phản biện'],
    cauHinhLoaiHinh: [
      { ma: 'noiMoi', ten: 'Nơi mời phản biện', kieuDuLieu: TEXT },
      { ma: 'thuMoi', ten: 'Thư mời', kieuDuLieu: FILE },
    ],
  },
  article: {
    loai: 'Sản phẩm',
    ten: 'Bài báo khoa học',
    tinhDiem: true,
    loaiThoiGianThucHien: ELoaiThoiGianThucHien.THOIGIANCUTHE_MMYYYY,
    timelineLabel: 'Tháng xuất bản',
    danhSachVaiTroThanhVienKhaDung: ['Tác giả chính', 'Tác giả liên hệ', 'Đồng tác giả'],
    cauHinhLoaiHinh: [
      title('Tên bài báo'),
      { ma: 'tapChi', ten: 'Tên tạp chí', kieuDuLieu: TEXT },
      {
        ma: 'xepHang',
        ten: 'Xếp hạng tạp chí',
        kieuDuLieu: DANHMUC,
        data: textOptions(['Scopus Q1', 'Scopus Q2', 'Scopus Q3', 'Scopus Q4', 'Trong nước']),
      },
      { ma: 'toanVan', ten: 'Toàn văn bài báo', kieuDuLieu: FILE },
    ],
  },
  book: {
    loai: 'Sản phẩm',
    ten: 'Giáo trình, sách chuyên khảo',
    loaiThoiGianThucHien: ELoaiThoiGianThucHien.THOIGIANCUTHE_YYYY,
    timelineLabel: 'Năm xuất bản',
    danhSachVaiTroThanhVienKhaDung: ['Chủ biên', 'Thành viên'],
    danhSachCauHinhTruongThongTinTinh: [
      {
        loaiTruongThongTinTinh: MOC_THOI_GIAN,
        label: 'Năm xuất bản',
        display: true,
        maTruongThongTinDungSau: 'nhaXuatBan',
      },
    ],
    cauHinhLoaiHinh: [
      title('Tên sách'),
      { ma: 'nhaXuatBan', ten: 'Nhà xuất bản', kieuDuLieu: TEXT },
      { ma: 'coISBN', ten: 'Đã có mã ISBN', kieuDuLieu: BOOLEAN },
      {
        ma: 'isbn',
        ten: 'Mã ISBN',
        kieuDuLieu: TEXT,
        truongThongTinLienQuan: 'coISBN',
        giaTriLienQuan: true,
      },
      { ma: 'soTrang', ten: 'Số trang', kieuDuLieu: NUMBER },
    ],
  },
  patent: {
    loai: 'Sản phẩm',
    ten: 'Sáng chế, giải pháp hữu ích',
    tinhDiem: true,
    loaiThoiGianThucHien: ELoaiThoiGianThucHien.THOIGIANCUTHE_DDMMYYYY,
    timelineLabel: 'Ngày cấp bằng',
    danhSachVaiTroThanhVienKhaDung: ['Tác giả', 'Đồng tác giả'],
    danhSachCauHinhTruongThongTinTinh: [{ loaiTruongThongTinTinh: MINH_CHUNG_CHIA_GIO, display: false }],
    cauHinhLoaiHinh: [
      title('Tên sáng chế'),
      { ma: 'soBang', ten: 'Số bằng', kieuDuLieu: TEXT },
      { ma: 'linhVuc', ten: 'Ngành', kieuDuLieu: DANHMUC, maDanhMuc: 'NGANH' },
      { ma: 'banScan', ten: 'Bản chụp văn bằng', kieuDuLieu: FILE },
    ],
  },
  project: {
    loai: 'Hoạt động',
    ten: 'Đề tài nghiên cứu khoa học',
    tinhDiem: true,
    tinhTheoTungNam: true,
    loaiThoiGianThucHien: ELoaiThoiGianThucHien.THANGNAM,
    startLabel: 'Bắt đầu',
    endLabel: 'Kết thúc',
    danhSachVaiTroThanhVienKhaDung: ['Chủ nhiệm', 'Thư ký khoa học', 'Thành viên chính', 'Thành viên'],
    danhSachCauHinhTruongThongTinTinh: [{ loaiTruongThongTinTinh: DANH_SACH_THANH_VIEN, label: 'Nhóm thực hiện' }],
    cauHinhLoaiHinh: [
      title('Tên đề tài'),
      { ma: 'cap', ten: 'Cấp đề tài', kieuDuLieu: DANHMUC, data: textOptions(['Trường', 'Bộ', 'Nhà nước']) },
      { ma: 'kinhPhi', ten: 'Kinh phí (triệu đồng)', kieuDuLieu: NUMBER },
      {
        ma: 'tienDo',
        ten: 'Các giai đoạn',
        kieuDuLieu: TABLE,
        danhSachCot: [
          { ma: 'noiDung', ten: 'Nội dung', kieuDuLieu: TEXT },
          { ma: 'han', ten: 'Thời hạn', kieuDuLieu: DATE },
          { ma: 'ghiChu', ten: 'Ghi chú', kieuDuLieu: TEXT },
        ],
        danhSachCotHienThi: ['noiDung', 'han'],
      },
    ],
  },
  supervision: {
    loai: 'Hoạt động',
    ten: 'Hướng dẫn học viên cao học, nghiên cứu sinh',
    loaiThoiGianThucHien: ELoaiThoiGianThucHien.NGAYTHANGNAM,
    startLabel: 'Ngày giao đề tài',
    endLabel: 'Ngày bảo vệ',
    danhSachVaiTroThanhVienKhaDung: ['Hướng dẫn chính', 'Hướng dẫn phụ'],
    danhSachCauHinhTruongThongTinTinh: [
      {
        loaiTruongThongTinTinh: DANH_SACH_THANH_VIEN,
        label: 'Người hướng dẫn',
        display: true,
        maTruongThongTinDungSau: 'hocVien',
      },
    ],
    cauHinhLoaiHinh: [
      title('Tên luận văn, luận án'),
      { ma: 'hocVien', ten: 'Học viên', kieuDuLieu: TEXT },
      { ma: 'coSo', ten: 'Cơ sở đào tạo', kieuDuLieu: TEXT },
      { ma: 'daBaoVe', ten: 'Đã bảo vệ', kieuDuLieu: BOOLEAN },
      {
        ma: 'tienDo',
        ten: 'Tiến độ hiện nay',
        kieuDuLieu: TEXT,
        truongThongTinLienQuan: 'daBaoVe',
        giaTriLienQuan: false,
      },
    ],
  },
} satisfies Record<string, Kind>;

/**
 * A union of the six keys. It works because kinds is checked with satisfies, which keeps the
 * literal keys; an annotation as a Record would widen this type to string.
 */
export type ResearchKind = keyof typeof kinds;

/** The kinds of research that can be declared, each with its form. */
export const researchTypes = () =>
  Object.entries<Kind>(kinds).map(([_id, kind], place) => ({
    searchKey1: 'ten',
    ...kind,
    _id,
    createdAt: inDays(-700 + place),
  }));
