/*
 * Builds three sample records as lists of form elements: a personnel file, a scientific CV and a
 * book. Each element is made from a kind, an id, a label and optional settings. Nested elements
 * hang from relatedElement, whose shape depends on the kind: the check box keys them by state, a
 * drop list puts them on a single option, and a table lists its columns. In the book's member
 * table the same key holds plain labels, the roles to choose from.
 */
import { CAP_DON_VI_HANH_CHINH, DVMC_TYPE as KIND } from '@/core/constants/formFields';
import { elementOf as el, type FormElement } from '@/forms/dynamicForm/formElement';

/**
 * Exists so that settings can use the shorthand { isRequired }. Changing it would flip every
 * element that uses the shorthand; an optional element simply leaves the key out.
 */
const isRequired = true;
/**
 * Wraps each text in an object, so labels('Nam', 'Nữ') gives [{ label: 'Nam' }, { label: 'Nữ' }].
 * The options carry no separate value, so a preset value has to repeat a label letter for letter,
 * as 'Nữ' does for gioiTinh and the first skill does for kyNang.
 */
const labels = (...texts: string[]) => texts.map((label) => ({ label }));

/** A staff member's record, with every kind of element that isn't about research. */
const personnelRecord: FormElement[] = [
  el(KIND.TEXT_BLOCK, 'phanMot', 'Phần một: Thông tin chung của viên chức, người lao động'),
  el(KIND.TEXT_INPUT, 'hoTen', 'Họ và tên khai sinh', { isRequired, value: 'Trần Thị Bình' }),
  el(KIND.INPUT_NUMBER, 'cccd', 'Số căn cước công dân', { isRequired, max: 12 }),
  el(KIND.DATE_PICKER, 'ngaySinh', 'Ngày sinh', { isRequired, value: '1985-04-12T00:00:00.000Z' }),
  el(KIND.RADIO_BUTTON, 'gioiTinh', 'Giới tính', { value: 'Nữ', dataSource: labels('Nam', 'Nữ') }),
  el(KIND.DAN_TOC, 'danToc', 'Dân tộc', { isRequired, value: 'dan-toc-1' }),
  el(KIND.TINH_TRANG_HON_NHAN, 'honNhan', 'Tình trạng hôn nhân'),
  el(KIND.DON_VI_HANH_CHINH, 'hoKhau', 'Nơi đăng ký hộ khẩu thường trú', {
    isRequired,
    level: CAP_DON_VI_HANH_CHINH.SO_NHA,
  }),
  el(KIND.TEST, 'donViViTri', '', { isRequired }),
  el(KIND.BAC_LUONG, 'bacLuong', 'Bậc lương hiện hưởng', { value: { bacLuongId: 'bac-luong-1-3', heSo: 3 } }),
  el(KIND.MONTH_YEAR, 'vaoNganh', 'Tháng bắt đầu tham gia công tác trong ngành giáo dục', { isRequired }),
  el(KIND.YEAR_PICKER, 'totNghiep', 'Năm tốt nghiệp', { minDate: 1980 }),
  el(KIND.CHECKLIST, 'kyNang', 'Kỹ năng công nghệ thông tin và truyền thông', {
    value: ['Soạn bài giảng điện tử'],
    dataSource: labels(
      'Soạn bài giảng điện tử',
      'Quản lý lớp học trên hệ thống học tập trực tuyến của trường',
      'Lập trình',
    ),
  }),
  el(KIND.CHECK_BOX, 'daKetNap', 'Đã được kết nạp vào Đảng Cộng sản Việt Nam', {
    relatedElement: { checked: [el(KIND.DATE_PICKER, 'ngayKetNap', 'Ngày kết nạp', { isRequired })] },
  }),
  el(KIND.DROP_LIST_SINGLE, 'khenThuong', 'Khen thưởng trong ba năm gần đây', {
    dataSource: [
      { label: 'Không có' },
      {
        label: 'Có',
        relatedElement: [
          el(KIND.LOAI_KHEN_THUONG, 'loaiKhenThuong', 'Loại khen thưởng', { isRequired }),
          el(KIND.HINH_THUC_KHEN_THUONG, 'hinhThuc', 'Hình thức khen thưởng', { isRequired }),
        ],
      },
    ],
  }),
  el(KIND.TABLE, 'giaDinh', 'Quan hệ gia đình', {
    isRequired,
    relatedElement: [
      el(KIND.TEXT_INPUT, 'hoTenNguoiThan', 'Họ và tên', { isRequired }),
      el(KIND.DROP_LIST_SINGLE, 'quanHe', 'Mối quan hệ', {
        isRequired,
        dataSource: labels('Bố, mẹ', 'Vợ, chồng', 'Con'),
      }),
      el(KIND.YEAR_PICKER, 'namSinh', 'Năm sinh'),
      el(KIND.UPLOAD_MULTI, 'giayTo', 'Giấy khai sinh hoặc giấy đăng ký kết hôn', { fileType: ['image', 'pdf'] }),
    ],
  }),
  el(KIND.HTML, 'tuNhanXet', 'Tự nhận xét', { value: '<p>Hoàn thành <b>tốt</b> nhiệm vụ được giao.</p>' }),
  el(KIND.TEXT_AREA, 'ghiChu', 'Ghi chú'),
  el(KIND.UPLOAD_SINGLE, 'quyetDinh', 'Quyết định tuyển dụng có dấu của đơn vị ban hành', { isRequired }),
];

/**
 * Makes one CV table. The arguments second and third are only column headings, placed after the
 * fixed 'STT'; rows may hold more fields than the three columns name. Each row is copied and
 * stamped with the table's own id, so the rows of quaTrinhDaoTao get idType 'quaTrinhDaoTao'. The
 * stamp comes after the spread and therefore overrides an idType already in the row. With no rows
 * given, the value is an empty array, not undefined.
 */
const cvTable = (_id: string, label: string, second: string, third: string, value: object[] = []) =>
  el(KIND.TABLE_LY_LICH, _id, label, {
    tableHeader: ['STT', second, third],
    hasAdd: true,
    hasAddFromLib: true,
    value: value.map((row) => ({ ...row, idType: _id })),
  });

/**
 * Two tables have rows and three are empty, so both cases are covered. The second degree leaves
 * out noiDaoTao and chuyenMon, which means that a reader of these rows cannot count on either
 * field. Years are strings here, unlike the numeric minDate in the personnel record.
 */
const scientificCv = [
  cvTable('quaTrinhDaoTao', 'Quá trình đào tạo', 'Bậc đào tạo', 'Năm tốt nghiệp', [
    { tenTrinhDo: 'Đại học', namTotNghiep: '2007', noiDaoTao: 'Trường Đại học Bách khoa', chuyenMon: 'Tin học' },
    { tenTrinhDo: 'Thạc sỹ', namTotNghiep: '2010' },
  ]),
  cvTable('quaTrinhCongTac', 'Quá trình công tác', 'Vị trí', 'Tổ chức', [
    {
      tuNam: '2008',
      denNam: '2024',
      viTriCongTac: 'Giảng viên, Phó Trưởng bộ môn Khoa học máy tính',
      toChucCongTac: 'Khoa Công nghệ thông tin',
      diaChiToChuc: 'Hà Nội',
    },
  ]),
  cvTable('congTrinhChuYeu', 'Các công trình khoa học và công nghệ chủ yếu', 'Tên công trình', 'Thời gian'),
  cvTable('duAnChuTri', 'Đề tài, dự án đã chủ trì', 'Tên đề tài', 'Thời gian'),
  cvTable('giaiThuong', 'Giải thưởng', 'Hình thức và nội dung', 'Năm'),
];

/** A book with its members, their chapters and the evidence for it. */
const book: FormElement[] = [
  el(KIND.TEXT_INPUT, 'tenSach', 'Tên sách', { isRequired }),
  el(KIND.NHAN_SU, 'chuBien', 'Chủ biên', { isRequired, value: 'GV103' }),
  el(KIND.TABLE_NHAN_SU, 'thanhVien', 'Thành viên tham gia biên soạn', {
    isRequired,
    relatedElement: labels('Chủ biên', 'Đồng tác giả', 'Người phản biện'),
    value: [
      {
        loai: 0,
        email: 'an.le@example.org',
        diaChiCongTac: 'Viện Khoa học và Công nghệ Việt Nam',
        vaiTroKhcn: 'Đồng tác giả',
        nguoiKhaiBao: { _id: 'ly-lich-1', hoVaTen: 'Lê Hoàng Thiên An', hocHam: '', hocVi: 'Tiến sỹ' },
      },
    ],
  }),
  el(KIND.TABLE_CHUONG_SACH, 'chuongSach', 'Các chương sách', {
    value: [{ tenChuong: 'Mở đầu về học máy', loaiChuongSach: 'Viết mới', danhSachDongTacGia: [{ _id: 'ly-lich-1' }] }],
  }),
  el(KIND.TABLE_MINH_CHUNG, 'minhChung', 'Minh chứng', {
    value: [{ tenMinhChung: 'Trang giới thiệu sách của nhà xuất bản', url: 'https://example.org', isFile: false }],
  }),
];

/**
 * The keys are display names as well as lookup keys, so renaming one also changes how a caller
 * finds that record.
 */
export const records = { 'Hồ sơ': personnelRecord, 'Lý lịch': scientificCv, Sách: book };
