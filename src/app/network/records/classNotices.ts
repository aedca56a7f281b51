import type { NotificationRecord } from './notifications';

/** A notice that was sent to a class. Notices of the older service have their body in `htmlContent`. */
export type ClassNotice = NotificationRecord & { htmlContent?: string };

/** A notice to send; `content` is HTML, `taiLieuDinhKem` holds the addresses of the attached files. */
export type NewClassNotice = { content: string; description: string; title: string; taiLieuDinhKem?: string[] };
