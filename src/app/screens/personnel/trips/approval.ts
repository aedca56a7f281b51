import { valueTable } from '@/core/constants/valueTable';

/** How far a request for a training has got. */
const approval = valueTable({
  CHUA_DUYET: { value: 'Chờ xử lý', scheme: 'blue' },
  KHONG_DUYET: { value: 'Từ chối', scheme: 'red' },
  DUYET: { value: 'Duyệt', scheme: 'green' },
  YEU_CAU_CHINH_SUA_LAI: { value: 'Yêu cầu chỉnh sửa lại', scheme: 'yellow' },
});
export const ETrangThaiDuyetDTBD = approval.values;
export const MapColorTrangThaiDuyetDTBD = approval.column('scheme');
