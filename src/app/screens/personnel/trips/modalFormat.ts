import type { DetailRow } from '@/common/components/rows/ModalChiTietNhanSu';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { knownVND } from '@/core/utils/numbers';
import type { Country } from '@/network/records/personnelCatalogues';
import type { TrainingProcessRecord } from '@/network/records/personnelHistory';

import { ABROAD, withId } from '../records/parts';
import { fileRow } from './parts';

/** All that is known of a training. */
export const modalFormat = (training: TrainingProcessRecord, countries?: Country[]): (DetailRow | false)[] => [
  { label: translate('tavlo:Ho_ten'), value: training.hoTen },
  { label: translate('tavlo:Unit'), value: training.thongTinNhanSu?.donViChinh?.ten },
  { label: translate('hoSoNhanSu:viTriChucDanh'), value: training.thongTinNhanSu?.donViViTri?.tenChucVu },
  { label: translate('hoSoNhanSu:loaiBoiDuong'), value: training.loaiBoiDuong?.ten },
  { label: translate('hoSoNhanSu:bangCapChungChi'), value: training.tenBangCapChungChi },
  { label: translate('tavlo:Country_study_in'), value: training.noiBoiDuong },
  training.noiBoiDuong === ABROAD && {
    label: translate('tavlo:Country'),
    value: withId(countries, training.quocGiaBoiDuongId)?.tenQuocTich,
  },
  { label: translate('tavlo:Forms_of_training'), value: training.hinhThucDaoTao?.ten },
  { label: translate('tavlo:Organizational_units'), value: training.donViToChuc },
  { label: translate('hoSoNhanSu:diaDiemToChuc'), value: training.diaDiemToChuc },
  {
    label: translate('hoSoNhanSu:chuDeDaoTaoBoiDuong'),
    value: training.khoaBoiDuongTapHuan,
    mutiline: true,
  },
  { label: translate('tavlo:Decision_date'), value: formatDate(training.ngayQuyetDinh) },
  { label: translate('tavlo:FromDate'), value: formatDate(training.tuNgay) },
  { label: translate('tavlo:ToDate'), value: formatDate(training.denNgay) },
  { label: translate('tavlo:Decision_number'), value: training.soQuyetDinh },
  { label: translate('tavlo:Extended_to'), value: formatDate(training.giaHanDenNgay) },
  { label: translate('tavlo:Expense_source'), value: training.nguonKinhPhi },
  { label: translate('tavlo:Expense'), value: knownVND(training.kinhPhi) },
  { label: translate('hoSoNhanSu:chungChi'), value: training.chungChi },
  { label: 'Căn cứ', value: training.canCu, isHtml: true },
  fileRow(translate('tavlo:Attach_work_result'), training.fileDinhKemKetQua),
  fileRow(translate('tavlo:Attach_decision_num'), training.fileDinhKemSoQuyetDinh),
];
