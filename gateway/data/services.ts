/*
 * Describes the services that students and staff can request, and expands them into full process
 * records. Each service is written in a short form, from which record() derives step and form
 * codes, the units involved, the display order and the cost. The records are built once at load
 * and keep the order of the short list, which servicesFor depends on. Periods are worked out at
 * each call instead, because they follow the running semester. Form fields refer to the catalogues
 * by code, and services refer to fees by id.
 */
import { EKieuDuLieu, LoaiDefaultValue } from '@/core/constants/formFields';
import type { FormCatalogue } from '@/core/store/types';
import type { FeeItem } from '@/network/records/finance';
import type { FormFieldConfig } from '@/network/records/forms';
import type { ProcessPeriod, ProcessStep, ServiceProcess } from '@/network/records/processes';
import { semester } from './semesters';
import { type UnitCode, units } from './units';

/**
 * Together the forms below use each of these input kinds, so dropping a field may leave a kind
 * without an example.
 */
const { TEXT, NUMBER, DECIMAL, BOOLEAN, DATE, HOUR, MONTH, FILE, TABLE, DANHMUC, DOAN_VAN_BAN } = EKieuDuLieu;
/**
 * Fields whose value is a person: the internship form asks for a member of staff and for a fellow
 * student.
 */
const { CAN_BO, SINH_VIEN } = EKieuDuLieu;

/** What paid services cost, by fee item. */
export const serviceFees: Record<string, FeeItem> = {
  'fee-card': { _id: 'fee-card', unitAmount: 50_000, khoanThu: { unitLabel: 'thẻ' } },
  'fee-copy': { _id: 'fee-copy', unitAmount: 10_000, khoanThu: { unitLabel: 'bản' } },
};

/**
 * Choices for the DANHMUC fields, found by maDanhMuc. The texts are themselves the values: the
 * confirmation form ties its lyDoKhac field to the exact text 'Lý do khác', so a change of wording
 * must be made in both places. NGANH also serves the patent form in researchTypes.
 */
export const catalogues: FormCatalogue[] = [
  {
    maDanhMuc: 'LY_DO_XAC_NHAN',
    danhSachGiaTri: [
      { value: 'Vay vốn ngân hàng chính sách xã hội' },
      { value: 'Tạm hoãn nghĩa vụ quân sự' },
      { value: 'Đăng ký tạm trú' },
      { value: 'Lý do khác' },
    ],
  },
  {
    maDanhMuc: 'VIEC_THUC_TAP',
    danhSachGiaTri: [{ value: 'Lập trình' }, { value: 'Kiểm thử' }, { value: 'Phân tích dữ liệu' }],
  },
  { maDanhMuc: 'NGANH', danhSachGiaTri: [{ value: 'Công nghệ thông tin' }, { value: 'Quản trị kinh doanh' }] },
];

/**
 * Put into the student forms by spreading. The spread copies the list but not the fields, so all
 * those forms share the same two objects and none may change them in place.
 */
const student: FormFieldConfig[] = [
  {
    ma: 'hoTen',
    ten: 'Họ và tên',
    kieuDuLieu: TEXT,
    readonly: true,
    loaiDefaultValue: LoaiDefaultValue.QLDT_SV_HO_TEN,
  },
  {
    ma: 'maSinhVien',
    ten: 'Mã sinh viên',
    kieuDuLieu: TEXT,
    readonly: true,
    loaiDefaultValue: LoaiDefaultValue.QLDT_SV_MA_SINH_VIEN,
  },
];

/**
 * The short form of a process. Steps carry their form directly, and record() gives out the codes
 * that link the two, so nobody has to keep them matched by hand.
 */
type Service = {
  /**
   * Becomes the process id and the start of its period ids, as in pause-20261.
   */
  id: string;
  name: string;
  /**
   * The unit in charge, which also handles every step. It is QLDT when left out.
   */
  unit?: UnitCode;
  /** One who works in an office takes a step without a form. */
  steps?: (Omit<ProcessStep, 'ma' | 'maFormKhaiBao'> & { form?: FormFieldConfig[] })[];
  /** A fee item. The price may be known only there, and old services have it as a text. */
  fee?: string;
  /**
   * How the cost is given: 'none' leaves the amount out, 'text' makes it a string, and without
   * this it is a number.
   */
  price?: 'none' | 'text';
  /**
   * May hold HTML markup, as the internship's note does.
   */
  note?: string;
  /**
   * Makes periodsOf return periods for this service and sets the source of periods in its record.
   */
  hasPeriods?: boolean;
  /**
   * Decides the group and the subsystem in the record, and for whom servicesFor returns it.
   */
  forStaff?: boolean;
};

/** A request of one step that asks one question. */
const asking = (question: FormFieldConfig): Service['steps'] => [{ ten: 'Nộp đơn', form: [...student, question] }];
/**
 * Five services share this one list of steps. record() copies the step objects, but the form
 * inside stays the same array in all five records.
 */
const copies = asking({ ma: 'soBan', ten: 'Số bản cần cấp', kieuDuLieu: NUMBER });
/**
 * Shared in the same way by the student card and the health insurance card.
 */
const replacement = asking({ ma: 'lyDo', ten: 'Lý do cấp lại', kieuDuLieu: TEXT });

/**
 * The order here is the order of display, and services and servicesFor match by the same index.
 * Fifteen services give the first one order 15 and the last one order 1.
 */
const offered: Service[] = [
  {
    id: 'confirmation',
    name: 'Giấy xác nhận sinh viên',
    steps: [
      {
        ten: 'Nộp đơn',
        ghiChu: 'Giấy xác nhận được trả tại <b>quầy một cửa</b> sau hai ngày làm việc.',
        form: [
          ...student,
          { ma: 'lyDo', ten: 'Lý do xin xác nhận', kieuDuLieu: DANHMUC, maDanhMuc: 'LY_DO_XAC_NHAN' },
          {
            ma: 'lyDoKhac',
            ten: 'Trình bày lý do',
            kieuDuLieu: TEXT,
            textDisplay: 'TEXT_AREA',
            truongThongTinLienQuan: 'lyDo',
            giaTriLienQuan: ['Lý do khác'],
          },
          { ma: 'ngayNhan', ten: 'Ngày hẹn nhận', kieuDuLieu: DATE },
        ],
      },
    ],
  },
  {
    id: 'pause',
    name: 'Nghỉ học tạm thời và bảo lưu kết quả học tập',
    hasPeriods: true,
    steps: [
      {
        ten: 'Nộp đơn',
        doiTuongDieuPhoi: 'Người dùng',
        cauHinhValidateDon: { isValidate: true },
        form: [
          {
            ma: 'huongDan',
            kieuDuLieu: DOAN_VAN_BAN,
            customDefaultValue: '<p>Mỗi khoá học được bảo lưu <b>tối đa hai học kỳ</b>.</p>',
          },
          ...student,
          { ma: 'tuThang', ten: 'Bảo lưu từ tháng', kieuDuLieu: MONTH },
          { ma: 'daNopHocPhi', ten: 'Đã nộp học phí học kỳ này', kieuDuLieu: BOOLEAN },
          { ma: 'minhChung', ten: 'Đơn có xác nhận của gia đình', kieuDuLieu: FILE },
        ],
      },
    ],
  },
  {
    id: 'change-major',
    name: 'Chuyển ngành đào tạo',
    steps: [
      {
        ten: 'Nộp đơn chuyển ngành',
        form: [
          ...student,
          { ma: 'nganhMoi', ten: 'Ngành muốn chuyển đến', kieuDuLieu: DANHMUC, maDanhMuc: 'NGANH' },
          { ma: 'lyDo', ten: 'Lý do', kieuDuLieu: TEXT, textDisplay: 'TEXT_AREA' },
        ],
      },
      { ten: 'Khoa tiếp nhận xét duyệt hồ sơ' },
      { ten: 'Xác nhận nhập học ngành mới', form: [{ ma: 'ngayNhapHoc', ten: 'Ngày nhập học', kieuDuLieu: DATE }] },
    ],
  },
  {
    id: 'internship',
    name: 'Giấy giới thiệu thực tập',
    note: 'Nộp đơn ít nhất <b>một tuần</b> trước ngày thực tập.',
    steps: [
      {
        ten: 'Nộp đơn',
        form: [
          ...student,
          { ma: 'noiThucTap', ten: 'Nơi thực tập', kieuDuLieu: TEXT, textarea: true },
          { ma: 'huongDan', ten: 'Giảng viên hướng dẫn', kieuDuLieu: CAN_BO },
          { ma: 'coBan', ten: 'Đi cùng bạn', kieuDuLieu: BOOLEAN },
          {
            ma: 'ban',
            ten: 'Bạn cùng thực tập',
            kieuDuLieu: SINH_VIEN,
            truongThongTinLienQuan: 'coBan',
            giaTriLienQuan: true,
          },
          { ma: 'congViec', ten: 'Công việc', kieuDuLieu: DANHMUC, maDanhMuc: 'VIEC_THUC_TAP', laDangMang: true },
          { ma: 'soThang', ten: 'Số tháng thực tập', kieuDuLieu: DECIMAL },
          { ma: 'henNhan', ten: 'Giờ hẹn nhận giấy', kieuDuLieu: HOUR },
          {
            ma: 'keHoach',
            ten: 'Kế hoạch',
            kieuDuLieu: TABLE,
            danhSachCot: [
              { ma: 'tuThang', ten: 'Từ tháng', kieuDuLieu: MONTH },
              { ma: 'noiDung', ten: 'Nội dung', kieuDuLieu: TEXT, textDisplay: 'TEXT_EDITOR' },
              { ma: 'deCuong', ten: 'Đề cương', kieuDuLieu: FILE },
            ],
            danhSachCotHienThi: [],
          },
        ],
      },
      { ten: 'Chọn nơi trả giấy', doiTuongDieuPhoi: 'Người dùng' },
    ],
  },
  { id: 'card', name: 'Cấp lại thẻ sinh viên', fee: 'fee-card', steps: replacement },
  { id: 'transcript', name: 'Cấp bảng điểm', fee: 'fee-copy', steps: copies },
  { id: 'transcript-english', name: 'Cấp bảng điểm tiếng Anh', fee: 'fee-copy', price: 'text', steps: copies },
  { id: 'loan', name: 'Xác nhận vay vốn', steps: copies },
  { id: 'bus', name: 'Xác nhận làm vé tháng xe buýt', steps: copies },
  { id: 'insurance', name: 'Cấp lại thẻ bảo hiểm y tế', steps: replacement },
  { id: 'diploma-copy', name: 'Cấp bản sao bằng tốt nghiệp', fee: 'fee-copy', price: 'none', steps: copies },
  {
    id: 'review',
    name: 'Phúc khảo bài thi',
    hasPeriods: true,
    steps: asking({ ma: 'hocPhan', ten: 'Học phần cần phúc khảo', kieuDuLieu: TEXT }),
  },
  {
    id: 'fee-relief',
    name: 'Miễn, giảm học phí',
    steps: asking({ ma: 'doiTuong', ten: 'Thuộc đối tượng', kieuDuLieu: TEXT }),
  },
  {
    id: 'leave',
    name: 'Xin nghỉ phép',
    forStaff: true,
    steps: [
      {
        ten: 'Nộp đơn',
        form: [
          { ma: 'tuNgay', ten: 'Từ ngày', kieuDuLieu: DATE },
          { ma: 'lyDo', ten: 'Lý do', kieuDuLieu: TEXT, textDisplay: 'TEXT_AREA' },
        ],
      },
    ],
  },
  {
    id: 'equipment',
    name: 'Đề nghị cấp thiết bị làm việc',
    unit: 'KHTC',
    forStaff: true,
    steps: [{ ten: 'Nộp đơn', form: [{ ma: 'thietBi', ten: 'Thiết bị cần cấp', kieuDuLieu: TEXT }] }],
  },
];

/**
 * A free service has no cost at all, while a paid one whose price is hidden still says that a fee
 * is due and names the fee item. For fee-copy the amount is 10000 for a transcript, "10000" for
 * the English one and undefined for the diploma copy. The fee must be a key of serviceFees, or
 * there is no amount to give.
 */
function costOf({ fee, price }: Service): ServiceProcess['cauTrucThanhToan'] {
  if (!fee) return undefined;
  const amount = serviceFees[fee]?.unitAmount;
  // All three forms are computed and one is picked by key, with 'number' standing in for a price
  // that isn't set.
  const soTien = { none: undefined, text: String(amount), number: amount }[price ?? 'number'];
  return { yeuCauTraPhi: true, soTien, currency: 'VNĐ', idMucThu: fee };
}

/**
 * Works as a callback of map, so place is the index in offered.
 */
function record(service: Service, place: number) {
  const { id, name, unit = 'QLDT', steps = [], note, hasPeriods, forStaff } = service;
  // Step and form codes use the same index, even where a step has no form: the change of major has
  // steps B1, B2 and B3 but only the forms F1 and F3. Numbering the forms after filtering would
  // break that link. The default doiTuongDieuPhoi stands before the spread so that a step can
  // replace it, while the codes stand after it. The Set keeps KHTC from appearing twice when it is
  // the unit in charge, as for equipment.
  return {
    _id: id,
    ten: name,
    linhVuc: forStaff ? 'Hành chính nội bộ' : 'Dịch vụ hành chính',
    phanHe: forStaff ? 'TO_CHUC_NHAN_SU' : 'QUAN_LY_DAO_TAO',
    active: true,
    order: offered.length - place,
    cauHinhDotQuyTrinh: { nguonDot: hasPeriods ? 'Theo đợt' : 'Không có đợt' },
    cauTrucThanhToan: costOf(service),
    ghiChu: note,
    boPhanChiuTrachNhiem: { ten: units[unit].name },
    danhSachBuocXuLy: steps.map(({ form, ...step }, i) => ({
      doiTuongDieuPhoi: 'Bộ phận xử lý',
      ...step,
      ma: `B${i + 1}`,
      maFormKhaiBao: form && `F${i + 1}`,
      maBoPhanXuLy: unit,
    })),
    danhSachFormKhaiBao: steps.flatMap(({ form }, i) => (form ? [{ ma: `F${i + 1}`, cauHinhLoaiHinh: form }] : [])),
    danhSachBoPhanXuLy: [...new Set<UnitCode>([unit, 'KHTC'])].map((ma) => ({ ma, ten: units[ma].name })),
  } satisfies ServiceProcess;
}

/**
 * Built once at load, which suits it because nothing in a record depends on the day.
 */
export const services = offered.map(record);
/**
 * The records don't carry forStaff, so the flag is read from offered at the same index. That holds
 * only while services is an unfiltered, unsorted map of offered. Staff get two services, the
 * others thirteen.
 */
export const servicesFor = (isStaff: boolean) => services.filter((_, i) => !!offered[i]?.forStaff === isStaff);

/**
 * One period for the running semester and one for the semester before it, newest first. An unknown
 * id gives an empty list, just like a service without periods.
 */
export const periodsOf = (processId: string): ProcessPeriod[] =>
  offered.find(({ id }) => id === processId)?.hasPeriods
    ? [0, 1].map((ago) => ({ _id: `${processId}-${semester(ago).code}`, ten: `Đợt ${semester(ago).name}` }))
    : [];
