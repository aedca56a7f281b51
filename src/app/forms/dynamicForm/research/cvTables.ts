import { DVMC_TYPE } from '@/core/constants/formFields';
import { DATE, type DateValue, formatDate } from '@/core/utils/dateText';
import { translate } from '@/core/i18n/translate';

import { elementOf, type ElementKind, type FormElement } from '../formElement';

/** A row of a table of the scientific CV. Its other fields are those of its kind. */
export type CvTableRow = { idType?: string; [field: string]: unknown };

type CvTable = {
  /** What its two columns show: a field, or a text made of some. */
  shown: (string | ((row: CvTableRow) => string | undefined))[];
  /** The form of a row. Without one, rows come only from the person's own works, and can't be opened. */
  form?: FormElement[];
};

const { TEXT_INPUT, TEXT_AREA, INPUT_NUMBER, DATE_PICKER, DROP_LIST_SINGLE, RADIO_BUTTON } = DVMC_TYPE;
const required = (type: ElementKind, _id: string, label: string, more?: Partial<FormElement>) =>
  elementOf(type, _id, label, { isRequired: true, ...more });
const labels = (texts: readonly string[]) => texts.map((label) => ({ label }));

/** A table of trainings has a row for each level, in this order. */
const LEVELS = ['Đại học', 'Thạc sỹ', 'Tiến sỹ', 'Thực tập sinh khoa học'];
const ACCEPTED = 'Đã nghiệm thu';
const NOT_ACCEPTED = 'Chưa nghiệm thu';

const period = ({ thoiGianBatDau, thoiGianKetThuc }: CvTableRow) => {
  const [start, end] = [thoiGianBatDau, thoiGianKetThuc].map((date) => formatDate(date as DateValue, DATE));
  return start && end && `${start} - ${end}`;
};
const periodForm = [
  required(DATE_PICKER, 'thoiGianBatDau', 'Thời gian bắt đầu'),
  required(DATE_PICKER, 'thoiGianKetThuc', 'Thời gian kết thúc'),
];

const projects: CvTable = {
  shown: ['tenCongTrinh', period],
  form: [
    required(TEXT_AREA, 'tenCongTrinh', 'Tên công trình'),
    elementOf(TEXT_AREA, 'thuocChuongTrinh', 'Thuộc chương trình (nếu có)'),
    ...periodForm,
    required(RADIO_BUTTON, 'daNghiemThu', 'Tình trạng đề tài', { dataSource: labels([ACCEPTED, NOT_ACCEPTED]) }),
  ],
};

const tables: Record<string, CvTable | undefined> = {
  congTrinhChuYeu: {
    shown: ['tenSanPhamNCKH', ({ thoiGianToChuc }) => formatDate(thoiGianToChuc as DateValue, 'MM/YYYY')],
  },
  noiDungVanBang: {
    shown: ['tenVaNoiDung', 'namCap'],
    form: [
      required(TEXT_INPUT, 'tenVaNoiDung', 'Tên và nội dung văn bằng'),
      required(INPUT_NUMBER, 'namCap', 'Năm cấp'),
    ],
  },
  quaTrinhCongTac: {
    shown: ['viTriCongTac', 'toChucCongTac'],
    form: [
      required(INPUT_NUMBER, 'tuNam', 'Công tác từ năm'),
      required(INPUT_NUMBER, 'denNam', 'Công tác đến năm'),
      required(TEXT_INPUT, 'viTriCongTac', 'Vị trí công tác'),
      required(TEXT_INPUT, 'toChucCongTac', 'Tổ chức công tác'),
      required(TEXT_INPUT, 'diaChiToChuc', translate('tavlo:Dia_chi_to_chuc')),
    ],
  },
  quaTrinhDaoTao: {
    shown: ['tenTrinhDo', 'namTotNghiep'],
    form: [
      elementOf(DROP_LIST_SINGLE, 'tenTrinhDo', 'Bậc đào tạo', { disabled: true, dataSource: labels(LEVELS) }),
      elementOf(INPUT_NUMBER, 'namTotNghiep', 'Năm tốt nghiệp'),
      elementOf(TEXT_INPUT, 'noiDaoTao', 'Nơi đào tạo'),
      elementOf(TEXT_INPUT, 'chuyenMon', 'Chuyên môn'),
    ],
  },
  congTrinhApDung: {
    shown: ['tenCongTrinh', period],
    form: [
      required(TEXT_INPUT, 'tenCongTrinh', 'Tên công trình'),
      required(TEXT_INPUT, 'hinhThucQuyMo', 'Hình thức, quy mô, địa chỉ áp dụng'),
      ...periodForm,
    ],
  },
  duAnChuTri: projects,
  duAnThamGia: projects,
  giaiThuong: {
    shown: ['hinhThucVaNoiDung', 'namTangThuong'],
    form: [
      required(TEXT_AREA, 'hinhThucVaNoiDung', 'Hình thức và nội dung giải thưởng'),
      required(INPUT_NUMBER, 'namTangThuong', 'Năm tặng thưởng'),
    ],
  },
  hoatDongKhac: { shown: ['tenSanPhamNCKH', period] },
};

export const hasRowForm = (kind: string) => !!tables[kind]?.form;

/** What a table shows of a row, in its two columns. */
export function displayTable(row: CvTableRow) {
  const columns = tables[row.idType ?? '']?.shown ?? [];
  return columns.map((column) => {
    const shown = typeof column === 'function' ? column(row) : row[column];
    return (shown as string | number | undefined) || undefined;
  });
}

type Preset = (row?: CvTableRow, index?: number) => unknown;

const presets: Record<string, Preset | undefined> = {
  tenTrinhDo: (row, index = -1) => LEVELS[index] ?? row?.tenTrinhDo,
  // Works that were taken over from the research service hold true or false here, others a text.
  daNghiemThu: (row) => (!row || row.daNghiemThu === true || row.daNghiemThu === ACCEPTED ? ACCEPTED : NOT_ACCEPTED),
};

/** The form of a row, new or as it is at its place in the table. */
export const formThemMoi = (kind: string, row?: CvTableRow, index?: number): FormElement[] =>
  (tables[kind]?.form ?? []).map((element) => ({
    ...element,
    value: (presets[element._id] ?? (() => row?.[element._id]))(row, index),
  }));
