import type { NotificationRecord } from '@/network/records/notifications';

/** Without a sender, a notification is from the university itself. */
export const senderOf = ({ senderName }: NotificationRecord) => senderName || 'VUXA';
