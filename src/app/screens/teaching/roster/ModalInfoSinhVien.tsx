/*
 * Shows a student's name, code, email and photo in the shared PersonModal. It takes the props that
 * ListStudent gives to its Details component, so it can be passed there as it is; visibility and
 * closing pass straight through.
 */
import { memberOf } from '@/common/components/people/memberOf';
import { PersonModal } from '@/common/components/people/PersonModal';
import { translate } from '@/core/i18n/translate';

import type { StudentDetails } from './ListStudent';

/** A student of a credit class. */
export function ModalInfoSinhVien({ member, ...modal }: StudentDetails) {
  // memberOf gives the same fields here as in the lists, so the window and the pressed row agree.
  const { ten, ma, email, anhDaiDienUrl } = memberOf(member);
  return (
    <PersonModal
      {...modal}
      title={translate('tavlo:Student_info')}
      name={ten}
      photo={anhDaiDienUrl}
      missing={translate('tavlo:Chua_cap_nhat')}
      rows={[
        { label: translate('tavlo:Fullname'), value: ten },
        { label: translate('tavlo:Student_code'), value: ma },
        { label: translate('tavlo:Email'), value: email },
      ]}
    />
  );
}
