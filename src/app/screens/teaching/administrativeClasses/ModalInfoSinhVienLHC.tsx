/*
 * Shows one student of a roster in a modal, after `memberOf` has turned the given member into the
 * record that the rows are read from. The rest of the props go to `PersonModal` untouched, so
 * opening and closing stay with the caller.
 */
import { memberOf } from '@/common/components/people/memberOf';
import { PersonModal } from '@/common/components/people/PersonModal';
import { translate } from '@/core/i18n/translate';
import { useAccount } from '@/core/store/useAccount';
import { avatarUser } from '@/core/utils/person';

import type { StudentDetails } from '../roster/ListStudent';

/** A student of an administrative class. Only staff see how to reach them. */
export function ModalInfoSinhVienLHC({ member, ...modal }: StudentDetails) {
  // For anyone but staff, `isStaff && …` leaves `false` in the list of rows in place of the phone
  // number and the email.
  const { isStaff } = useAccount();
  const student = memberOf(member);
  return (
    <PersonModal
      {...modal}
      title={translate('tavlo:Student_info')}
      name={student.ten}
      photo={avatarUser(student)}
      missing={translate('tavlo:Chua_cap_nhat')}
      rows={[
        { label: translate('tavlo:Fullname'), value: student.ten },
        { label: translate('tavlo:Gender'), value: student.gioiTinh },
        { label: translate('tavlo:Student_code'), value: student.ma },
        isStaff && { label: translate('tavlo:Phone_number'), value: student.soDienThoai },
        isStaff && { label: translate('tavlo:Email'), value: student.email },
      ]}
    />
  );
}
