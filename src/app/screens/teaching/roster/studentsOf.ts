import type { ClassMember } from '@/network/records/classes';

/**
 * Who is in a class that was read by `recordOf`, or who was known before where the record has no students. As there, only
 * a failure gives `undefined`.
 */
export const studentsOf = (record?: { sinhVienList?: ClassMember[] } | null, known: ClassMember[] = []) =>
  record === undefined ? undefined : (record?.sinhVienList ?? known);
