import type { Page } from '../http/types';

/** The push that came with a notification: it names the screen and the record to open. */
export type SentPush = { notifType?: string; idLopTinChi?: string; idLopHanhChinh?: string; id?: string };

export type NotificationRecord = {
  _id: string;
  title?: string;
  description?: string;
  /** HTML. */
  content?: string;
  senderName?: string;
  createdAt?: string;
  read?: boolean;
  imageUrl?: string;
  /** The news article that the notification announces. */
  idTinTuc?: string;
  thongTinKhac?: { idKhaoSat?: string };
  taiLieuDinhKem?: string[];
  thoiGianHieuLuc?: string;
  oneSignalData?: SentPush;
};

/** `unread` counts all unread notifications, whatever the page holds. */
export type NotificationPage = Page<NotificationRecord> & { unread?: number };

/** A survey, as far as a notification that announces it needs to know. */
export type AnnouncedSurvey = { kichHoat?: boolean; daTraLoi?: boolean };
