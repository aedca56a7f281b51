import { memo } from 'react';
import { useSelector } from 'react-redux';

import { LOAI_SU_KIEN } from '@/core/constants/calendar';
import { colorLoaiDoiTuongChuTri } from '@/core/constants/weeklySchedule';
import { selectAppConfig } from '@/core/store/selectors';
import { renderCalendar } from '@/core/utils/calendar';
import type { CalendarItem } from '@/network/records/calendar';

import { ItemCalendar } from '../cards/ItemCalendar';

type Props = {
  entry: CalendarItem;
  /** Shows the date too. */
  home?: boolean;
  onPress?: (entry: CalendarItem) => void;
};

/** A calendar's entry, in the colour that the person has chosen for its kind. */
export const EntryCard = memo(function EntryCard({ entry, home, onPress }: Props) {
  const { colorCalendar = [] } = useSelector(selectAppConfig);
  const { loaiSuKien, loaiDoiTuong = '' } = entry;
  const color =
    loaiSuKien === LOAI_SU_KIEN.LICH_LAM_VIEC_TUAN
      ? colorLoaiDoiTuongChuTri[loaiDoiTuong]
      : colorCalendar.findLast(({ loaiLich }) => loaiLich === loaiSuKien)?.maMau;
  return (
    <ItemCalendar
      home={home}
      timeStart={entry.thoiGianBatDau}
      timeEnd={entry.thoiGianKetThuc}
      {...renderCalendar(entry)}
      color={color}
      onPress={onPress && (() => onPress(entry))}
    />
  );
});
