/*
 * Keeps the states of tasks, of their progress and of activity plans together with how they look.
 * One table serves each kind, and the exports are taken from it, so a state and its badge or
 * colour are changed in one place.
 */
import { valueTable } from '@/core/constants/valueTable';

const congViec = valueTable({
  CHUA_THUC_HIEN: { value: 'CHUA_THUC_HIEN', badge: { text: 'Chưa thực hiện', scheme: 'orange' } },
  DANG_THUC_HIEN: { value: 'DANG_THUC_HIEN', badge: { text: 'Đang thực hiện', scheme: 'blue' } },
  DA_HOAN_THANH: { value: 'DA_HOAN_THANH', badge: { text: 'Đã hoàn thành', scheme: 'green' } },
});
export const ETrangThaiCongViec = congViec.values;
export const taskBadges = congViec.column('badge');

/**
 * Kept apart from the state of the work itself: a task can be in progress and late at once.
 */
const tienDo = valueTable({
  DUNG_TIEN_DO: { value: 'DUNG_TIEN_DO', badge: { text: 'Đúng tiến độ', scheme: 'green' } },
  CHAM_TIEN_DO: { value: 'CHAM_TIEN_DO', badge: { text: 'Chậm tiến độ', scheme: 'red' } },
});
export const ETrangThaiTienDo = tienDo.values;
export const progressBadges = tienDo.column('badge');

/** Dark enough to be read as text. */
const keHoach = valueTable({
  DU_THAO: { value: 'Dự thảo', color: 'yellow.700' },
  CHO_DUYET: { value: 'Chờ duyệt', color: '#0052CC' },
  PHONG_TAI_CHINH_DUYET: { value: 'Phòng tài chính duyệt', color: 'orange.600' },
  LANH_DAO_DUYET: { value: 'Lãnh đạo duyệt', color: 'cyan.600' },
  DA_DUYET: { value: 'Đã duyệt', color: '#00875A' },
});
export const colorTrangThaiKeHoachHoatDong = keHoach.column('color');
