import type { ClassMember } from '@/network/records/classes';

const fields = ['ten', 'ma', 'email', 'anhDaiDienUrl', 'gioiTinh', 'soDienThoai'] as const;

/** A student of a class list. Some lists nest the student's fields in `sinhVien`, others have them on the row. */
export const memberOf = (row?: ClassMember): Pick<ClassMember, (typeof fields)[number]> =>
  Object.fromEntries(fields.map((field) => [field, row?.sinhVien?.[field] || row?.[field] || undefined]));
