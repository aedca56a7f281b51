import { translate } from '../i18n/translate';
import { valueTable } from './valueTable';

/** The tabs of the administrative services. */
export const EKhaiBaoQuyTrinh = {
  DON_DICH_VU: translate('tavlo:Register_don'),
  LICH_SU_GUI_DON: translate('tavlo:History_don'),
};

const STATUS_COLOR = {
  OK: '#399500',
  PROCESSING: '#0158FF',
  PENDING: '#FFAF0B',
  NOT_OK: '#9B0000',
  DEFAULT: '#0158FF',
} as const;

/** How a step of a request was received, with its badge and its icon: a glyph of the icon font on a coloured ground. */
const tiepNhanDon = valueTable({
  DUYET: { value: 'Duyệt', color: 'success', icon: { content: 'tick_circle', backgroundColor: STATUS_COLOR.OK } },
  KHONG_DUYET: {
    value: 'Không duyệt',
    color: 'error',
    icon: { content: 'close_circle', backgroundColor: STATUS_COLOR.NOT_OK },
  },
  CHINH_SUA_LAI: {
    value: 'Chỉnh sửa lại',
    color: 'warning',
    icon: { content: 'refresh_2', backgroundColor: STATUS_COLOR.NOT_OK },
  },
  DA_CHINH_SUA_LAI: {
    value: 'Đã chỉnh sửa lại',
    color: 'info',
    icon: { content: 'tick_circle', backgroundColor: STATUS_COLOR.OK },
  },
  CHUA_CO: {
    value: 'Chưa có kết quả tiếp nhận',
    color: 'info',
    icon: { content: 'clock', backgroundColor: STATUS_COLOR.PENDING },
  },
  CHUA_CAP_NHAT: {
    value: 'Chưa cập nhật',
    color: 'warning',
    icon: { content: 'timer', backgroundColor: STATUS_COLOR.PENDING },
  },
});
export const TrangThaiTiepNhanDon = tiepNhanDon.values;
export const MapColorTrangThaiTiepNhanDon = tiepNhanDon.column('color');
export const MapIconTrangThaiTiepNhanDon = tiepNhanDon.column('icon');

/** Who handles the next step: a person, or a unit that the applicant chooses. */
export const EDoiTuongDieuPhoi = { NGUOI_CU_THE: 'Người dùng', TO_CHUC: 'Bộ phận xử lý' } as const;
