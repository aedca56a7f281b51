import type { LOAI_LOP } from '@/core/constants/classes';
import type { ValueOf } from '@/core/constants/valueTable';
import type { AdminClass, CreditClass } from '@/network/records/classes';
import type { GuidanceDocument, NewsArticle, WebsitePost } from '@/network/records/news';
import type { NotificationRecord } from '@/network/records/notifications';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    THONGBAO: NotificationListParams;
    CHITIETTHONGBAO: NotificationDetailParams;
    THONGBAOGV: ClassNoticesParams;
    CHITIETTINTUC: NewsArticleParams;
    CHITIETTINTUCV2: WebsitePostParams;
    DSCHITIETVANBANHUONGDAN: GuidanceDocumentParams;
  }
}

type NotificationListParams = {
  /** Called whenever notifications were read. */
  getAmountUnread?: () => void;
};

/** Either the notification itself or the id by which it is loaded. */
type NotificationDetailParams = {
  item?: NotificationRecord;
  idNoti?: string;
  /** Leaves out the link to what the notification is about. */
  hideDetailBtn?: boolean;
  /** Called once when the screen closes. */
  funGoBack?: () => void;
};

type ClassNoticesParams = { loaiLop: ValueOf<typeof LOAI_LOP>; infoClass?: AdminClass | CreditClass };

/** Either the article or, from a notification, the id by which it is loaded. */
type NewsArticleParams =
  | { isFromNoticeScreen?: false; content: NewsArticle }
  | {
      isFromNoticeScreen: true;
      idTinTuc: string;
      /** What announced it, and stands in for an article that is gone. */
      notice: NotificationRecord;
      content?: { funGoBack?: () => void };
    };

type WebsitePostParams = { content?: WebsitePost };

type GuidanceDocumentParams = { item: GuidanceDocument };
