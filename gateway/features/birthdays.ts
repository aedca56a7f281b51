/*
 * Lists the staff born in the month asked for, whatever the year, by comparing the month's digits
 * in the birthday as text, so `03` finds March.
 */
import type { StaffBirthday } from '@/network/records/staff';
import { birthday, people } from '../data/people';
import { codeOf, unitRecord } from '../data/records';
import type { Routes } from '../routes';

/**
 * Worked out once, when the module loads; people without a post are left out.
 */
const staff = people.filter(({ post }) => post);

export const routes: Routes = {
  /** The month has two digits. */
  'GET /tcns/thong-tin-nhan-su/sinh-nhat/thang/:month': ({ params }) =>
    staff
      .filter((person) => birthday(person).slice(5, 7) === params.month)
      .map((person): StaffBirthday => ({
        hoDem: person.familyName,
        ten: person.givenName,
        ngaySinh: `${birthday(person)}T00:00:00.000Z`,
        maCanBo: codeOf(person),
        // New staff have none on record yet.
        chucVuChinh: person.post?.isNew ? undefined : { ten: person.post?.position },
        donViChinh: person.post && unitRecord(person.post.unit),
      })),
};
