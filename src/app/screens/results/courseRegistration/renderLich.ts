/*
 * Turns a class's weekly slots into text, one comma-separated line for each, sorted on a copy so
 * that the record keeps its order.
 */
import { tenGiangVien } from '@/core/utils/person';
import type { EncodedScheduleEntry, RegistrationClass } from '@/network/records/courseRegistration';

/** When a class meets: one line for each weekly slot. */
export const renderLich = ({ maHoaLichHoc }: RegistrationClass) =>
  maHoaLichHoc?.length
    ? [...maHoaLichHoc]
        .sort((a, b) => (a.thu ?? 0) - (b.thu ?? 0))
        .map(slotText)
        .join('\n')
    : undefined;

function slotText(slot: EncodedScheduleEntry) {
  const { thu = 0, tietBatDau, soTiet, danhSachTuan, nhanSu, tenNhanSu, phongHoc } = slot;
  // Mapping makes a new array, so sorting in place is harmless here.
  const weeks = (danhSachTuan ?? []).map(({ tuan }) => tuan ?? 0).sort((a, b) => a - b);
  // Absent parts are falsy and get filtered out. Three periods from the 4th end at 4 + 3 - 1 = 6:
  // "tiết 4-6".
  return [
    thu < 7 ? `Thứ ${thu + 1}` : 'Chủ nhật',
    tietBatDau && soTiet && `tiết ${tietBatDau}-${tietBatDau + soTiet - 1}`,
    `${weeks.length} tuần (${weeks.join(',')})`,
    nhanSu?.hoDem ? tenGiangVien(nhanSu) : tenNhanSu,
    phongHoc && (/^phòng /i.test(phongHoc) ? phongHoc : `phòng ${phongHoc}`),
  ]
    .filter(Boolean)
    .join(', ');
}

export const NO_SCHEDULE = 'Không có thông tin lịch học';
