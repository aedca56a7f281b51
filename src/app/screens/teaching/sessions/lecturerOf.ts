import { knownName } from '@/core/utils/person';
import type { ClassSession } from '@/network/records/classes';

/** Who holds a session: lists of classes tell the name, calendars the lecturer's record. */
export const lecturerOf = ({ tenNhanSu, giangVien }: ClassSession) => tenNhanSu || knownName(giangVien);
