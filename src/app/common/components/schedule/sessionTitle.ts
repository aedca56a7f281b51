import { formatDate, readDate } from '@/core/utils/dateText';
import type { ClassSession } from '@/network/records/classes';

type Session = Pick<ClassSession, 'ngay' | 'thoiGianBatDau' | 'nhom_lop_tin_chi_id'>;

/** What the screen of a class session is headed with: weekday, date and, for some, the practice group. */
export function sessionTitle({ ngay, thoiGianBatDau, nhom_lop_tin_chi_id: group }: Session) {
  const date = readDate(ngay ?? thoiGianBatDau) ?? new Date();
  const weekday = date.getDay();
  const day = weekday ? `Thứ ${weekday + 1}` : 'Chủ nhật';
  return `${day}, ngày ${formatDate(date)} ${group && group[1] ? `(Nhóm TH: ${group[1]})` : ''}`;
}
