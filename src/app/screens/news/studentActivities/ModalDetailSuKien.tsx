/*
 * Shows the details of one activity as labelled rows in a dialog. The activity is given whole;
 * only the semesters are loaded, to turn its semester code into a name.
 */
import { useLoad } from '@/common/components/load/useLoad';
import { ModalChiTietNhanSu } from '@/common/components/rows/ModalChiTietNhanSu';
import { translate } from '@/core/i18n/translate';
import { type DateValue, formatDate } from '@/core/utils/dateText';
import { rowsOf } from '@/network/calls/answers';
import { getDSKyHoc } from '@/network/calls/courseRegistration';
import type { StudentActivity } from '@/network/records/events';

type Props = { item: StudentActivity; isVisible: boolean; closeButton: () => void };

/**
 * Shared with `ItemSuKien`, so card and dialog write times alike.
 */
export const timeText = (time: DateValue) => formatDate(time, 'HH:mm DD-MM-YYYY') ?? '--';

/** All about an activity. Until the semesters are known, its own shows by its code. */
export function ModalDetailSuKien({ item, ...modal }: Props) {
  const { ten, loai, maHocKy, soLuongThamGia, thoiGianBatDau, thoiGianKetThuc, diaDiem } = item.hoatDongCtsv ?? {};
  // Loaded once per mounting. The empty default lets the rows show before the answer, or without
  // one.
  const { data: semesters = [] } = useLoad(
    () => rowsOf(getDSKyHoc({ condition: { active: true }, sort: { ma: -1 } })),
    [],
  );
  // Only active semesters are asked for, so an activity from another one may find no match. The
  // row then keeps the code `maHocKy`.
  const semester = semesters.find(({ ma }) => ma === maHocKy)?.ten;
  return (
    <ModalChiTietNhanSu
      {...modal}
      missing="--"
      data={[
        { label: translate('tavlo:Ten_hoat_dong'), value: ten },
        { label: translate('tavlo:Loai'), value: loai },
        { label: translate('tavlo:Semester'), value: semester || maHocKy },
        { label: translate('tavlo:So_luong_tham_gia'), value: soLuongThamGia ? `${soLuongThamGia} người` : undefined },
        { label: translate('tavlo:Time_start'), value: timeText(thoiGianBatDau) },
        { label: translate('tavlo:Time_end'), value: timeText(thoiGianKetThuc) },
        { label: translate('tavlo:Location'), value: diaDiem },
      ]}
    />
  );
}
