import { changeChild } from '@/core/navigation/changeChild';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { openAfter } from '@/core/navigation/opening';
import { translate } from '@/core/i18n/translate';
import { STORAGE_KEY_SSOID_CON } from '@/core/storage/keys';
import { load } from '@/core/storage/storage';
import { getState } from '@/core/store/RXStore';
import { popupCancel } from '@/core/utils/interaction';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getLopTCByIdSV, svGetLopHC } from '@/network/calls/classes';
import { getChiTietThongBao } from '@/network/calls/notifications';
import { getThongTinChinhSuaDonHanhChinh } from '@/network/calls/processes';
import type { NotificationData } from '@/platform/types';

/**
 * A parent's phone gets what each child is told, but shows the chosen one's figures. Once the notification's screen is
 * open, this asks whether to choose another child where it isn't about that one.
 */
export function offerOtherChild(data: NotificationData, openAgain: () => void) {
  const child = load<string>(STORAGE_KEY_SSOID_CON);
  if (!child) return;
  void openAfter(isOfAnother(child, data), (isOther) => {
    if (!isOther) return;
    const name = getState('app').account?.fullname ?? 'con đang chọn';
    const question = `Thông báo này không phải của ${name}. Chọn con khác để xem?`;
    popupCancel(translate('tavlo:Notice_t'), question, () => changeChild(openAgain), leaveScreen);
  });
}

/** What can't be told counts as the chosen child's: its screen says what is missing. */
async function isOfAnother(child: string, { idLopTinChi, idLopHanhChinh, id, _id }: NotificationData) {
  if (idLopTinChi) {
    const students = (await recordOf(getLopTCByIdSV(idLopTinChi)))?.sinhVienList;
    return !!students && !students.some(({ sinhVienSsoId }) => sinhVienSsoId === child);
  }
  if (idLopHanhChinh) {
    const classes = await rowsOf(svGetLopHC({ page: 1, limit: 50 }));
    return !!classes && !classes.some((own) => own._id === idLopHanhChinh);
  }
  const record = id ? getThongTinChinhSuaDonHanhChinh(id) : _id ? getChiTietThongBao(_id) : undefined;
  return (await record)?.code === 404;
}
