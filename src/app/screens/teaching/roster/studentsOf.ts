import type { ClassMember } from '@/network/records/classes';

/** Who is in a class that was read by `recordOf`. As there, only a failure gives `undefined`. */
export const studentsOf = (record?: { sinhVienList?: ClassMember[] } | null) =>
  record === undefined ? undefined : (record?.sinhVienList ?? []);
