/*
 * Declares the fields of a student's request, the catalogues its choice fields draw on, and one
 * research type. The parts are tied together by string codes, not references. A field's maDanhMuc
 * names a catalogue, and truongThongTinLienQuan names the ma of another field, with giaTriLienQuan
 * holding the value to compare: a list for lyDoKhac, a plain true for ngayTra. The table field
 * names its shown columns by ma too, three of the five it defines. Renaming a code means changing
 * both ends.
 */
import { EKieuDuLieu, LoaiDefaultValue } from '@/core/constants/formFields';
import type { FormFieldConfig, ResearchType } from '@/network/records/forms';

/**
 * Short names keep the field lists readable. Destructuring needs EKieuDuLieu to exist as an object
 * at run time, so it could not become a const enum.
 */
const { TEXT, NUMBER, DECIMAL, BOOLEAN, DATE, HOUR, MONTH, FILE, TABLE } = EKieuDuLieu;
/**
 * MULTI_CHOICES serves a single field, khongCoO, whose label says that its kind has no input yet.
 * That field is also marked as required.
 */
const { CAN_BO, SINH_VIEN, DANHMUC, DOAN_VAN_BAN, MULTI_CHOICES } = EKieuDuLieu;

/** A request to pause one's studies, with every kind of field. */
export const requestFields: FormFieldConfig[] = [
  {
    ma: 'huongDan',
    kieuDuLieu: DOAN_VAN_BAN,
    customDefaultValue:
      '<p>Sinh viên nộp đơn <b>trước khi học kỳ bắt đầu ít nhất 15 ngày</b>. Xem <a href="https://vuxa.example/quy-che">quy chế đào tạo</a>.</p><ul><li>Mỗi khoá học được bảo lưu tối đa hai học kỳ</li><li>Học phí đã đóng được chuyển sang học kỳ sau</li></ul>',
  },
  {
    ma: 'hoTen',
    ten: 'Họ và tên sinh viên',
    kieuDuLieu: TEXT,
    readonly: true,
    loaiDefaultValue: LoaiDefaultValue.QLDT_SV_HO_TEN,
  },
  { ma: 'soDienThoai', ten: 'Số điện thoại liên hệ', kieuDuLieu: NUMBER, batBuoc: true },
  {
    ma: 'lyDo',
    ten: 'Lý do xin nghỉ học tạm thời và bảo lưu kết quả học tập',
    kieuDuLieu: DANHMUC,
    maDanhMuc: 'LY_DO_NGHI',
    batBuoc: true,
  },
  {
    ma: 'lyDoKhac',
    ten: 'Trình bày lý do khác',
    kieuDuLieu: TEXT,
    textDisplay: 'TEXT_AREA',
    truongThongTinLienQuan: 'lyDo',
    giaTriLienQuan: ['Lý do khác'],
  },
  { ma: 'tuThang', ten: 'Bảo lưu từ tháng', kieuDuLieu: MONTH, batBuoc: true },
  { ma: 'diem.tichLuy', ten: 'Điểm trung bình tích luỹ', kieuDuLieu: DECIMAL },
  { ma: 'coNoHocPhi', ten: 'Còn nợ học phí hoặc tài liệu mượn của thư viện', kieuDuLieu: BOOLEAN, batBuoc: true },
  {
    ma: 'ngayTra',
    ten: 'Ngày hẹn thanh toán',
    kieuDuLieu: DATE,
    truongThongTinLienQuan: 'coNoHocPhi',
    giaTriLienQuan: true,
  },
  { ma: 'henGap', ten: 'Giờ hẹn làm việc với cố vấn học tập', kieuDuLieu: HOUR },
  { ma: 'coVan', ten: 'Cố vấn học tập', kieuDuLieu: CAN_BO, batBuoc: true },
  { ma: 'banHoc', ten: 'Sinh viên nhận bàn giao công việc của lớp', kieuDuLieu: SINH_VIEN },
  { ma: 'hoTro', ten: 'Cần nhà trường hỗ trợ', kieuDuLieu: DANHMUC, maDanhMuc: 'HO_TRO', laDangMang: true },
  {
    ma: 'hocPhan',
    ten: 'Các học phần đang học dở',
    kieuDuLieu: TABLE,
    batBuoc: true,
    danhSachCotHienThi: ['ten', 'soTinChi', 'deCuong'],
    danhSachCot: [
      { ma: 'ten', ten: 'Tên học phần', kieuDuLieu: TEXT, batBuoc: true },
      { ma: 'soTinChi', ten: 'Số tín chỉ', kieuDuLieu: NUMBER, batBuoc: true },
      { ma: 'daThi', ten: 'Đã thi giữa kỳ', kieuDuLieu: BOOLEAN },
      { ma: 'giangVien', ten: 'Giảng viên phụ trách', kieuDuLieu: CAN_BO },
      { ma: 'deCuong', ten: 'Bảng điểm thành phần', kieuDuLieu: FILE },
    ],
  },
  { ma: 'camKet', ten: 'Cam kết của sinh viên', kieuDuLieu: TEXT, textDisplay: 'TEXT_EDITOR' },
  { ma: 'minhChung', ten: 'Đơn có xác nhận của gia đình', kieuDuLieu: FILE, batBuoc: true },
  { ma: 'khongCoO', ten: 'Loại dữ liệu chưa có ô nhập', kieuDuLieu: MULTI_CHOICES, batBuoc: true },
];

/**
 * Each maDanhMuc here matches one in requestFields: LY_DO_NGHI for lyDo and HO_TRO for hoTro, the
 * field that sets laDangMang. Entries hold only a value, with no separate id. The text 'Lý do
 * khác' must stay identical to the one in lyDoKhac's giaTriLienQuan, because that string is the
 * only link between the choice and the field.
 */
export const catalogues = [
  {
    maDanhMuc: 'LY_DO_NGHI',
    danhSachGiaTri: [
      { value: 'Điều trị bệnh dài ngày theo xác nhận của cơ sở y tế' },
      { value: 'Thực hiện nghĩa vụ quân sự' },
      { value: 'Lý do khác' },
    ],
  },
  {
    maDanhMuc: 'HO_TRO',
    danhSachGiaTri: [
      { value: 'Giữ chỗ trong ký túc xá' },
      { value: 'Tư vấn tâm lý' },
      { value: 'Gia hạn thẻ bảo hiểm y tế cho cả thời gian nghỉ học' },
    ],
  },
];

/** A journal article with its members. */
export const researchType: ResearchType = {
  _id: 'article',
  ten: 'Bài báo khoa học',
  loaiThoiGianThucHien: 'Mốc thời gian bắt đầu - kết thúc (tháng/năm)',
  startLabel: 'Thời gian gửi bài',
  endLabel: 'Thời gian công bố',
  tinhDiem: true,
  danhSachVaiTroThanhVienKhaDung: ['Tác giả chính', 'Tác giả liên hệ', 'Đồng tác giả'],
  cauHinhLoaiHinh: [
    { ma: 'ten', ten: 'Tên bài báo', kieuDuLieu: TEXT, batBuoc: true },
    { ma: 'tapChi', ten: 'Tạp chí', kieuDuLieu: TEXT, batBuoc: true },
  ],
};
