import type { NotificationData } from '@/platform/types';

import { TYPE_NOTIFICATION } from '../constants/core';
import { KEY_STORAGE } from '../storage/keys';
import { load } from '../storage/storage';
import type { Account } from '../store/types';
import type { navigateScreen } from './navigation';
import { APP_SCREEN } from './screens';

type Open = typeof navigateScreen;

/** How to open the screen that a notification is about; nothing when its text is all there is to see. */
export function targetOf({ notifType, idLopTinChi, id }: NotificationData): ((open: Open) => void) | undefined {
  const openClass = (open: Open) =>
    idLopTinChi ? open(APP_SCREEN.CHITIETLOPTINCHI, { idLopTinChi }) : open(APP_SCREEN.LOPTINCHI);
  switch (notifType) {
    case TYPE_NOTIFICATION.LOP_HANH_CHINH:
      // The session may not have been restored yet.
      return load<Account>(KEY_STORAGE.ACCOUNT)?.isGiaoVien
        ? (open) => open(APP_SCREEN.LOPHANHCHINHGV)
        : (open) => open(APP_SCREEN.LOPHANHCHINHSV);
    case TYPE_NOTIFICATION.LOP_TIN_CHI:
    case TYPE_NOTIFICATION.DIEM_DANH:
      return openClass;
    case TYPE_NOTIFICATION.DAILY_NOTIF_ALL:
      return idLopTinChi ? openClass : (open) => open(APP_SCREEN.THONGBAO);
    case TYPE_NOTIFICATION.LICH_TUAN:
      return (open) => open(APP_SCREEN.LICHTUANHOCVIEN);
    case TYPE_NOTIFICATION.DICH_VU_MOT_CUA:
      return id ? (open) => open(APP_SCREEN.CACBUOCKHAIBAO, { banGhiDon: { _id: id } }) : undefined;
    case undefined:
    default:
      return undefined;
  }
}
