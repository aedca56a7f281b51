/*
 * Holds the two event lists side by side in tabs and renews them together. The lists live here,
 * above the tabs, so that a code or survey sent in one tab reaches the other.
 */
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';

import { EventList, useEvents } from './EventList';

/** The events that somebody registered for, and those attended. */
export default function SuKienDaThamGia({ route: { params } }: ScreenProps<'SUKIENDATHAMGIA'>) {
  const registered = useEvents('Đăng ký');
  const attended = useEvents('Tham gia');
  // A check-in also shows among the registrations.
  const renew = () => {
    registered.renew();
    attended.renew();
  };
  // `isThamGia` is used directly as the tab's index, so the order of the tabs matters: 0 for
  // registrations, 1 for attendances.
  return (
    <ScreenFrame title={translate('tavlo:Su_kien_da_tham_gia')}>
      <TabbarCustome
        lazy={false}
        index={params.isThamGia}
        tabs={[
          { title: 'Đã đăng ký', page: <EventList kind="Đăng ký" events={registered} renew={renew} /> },
          { title: 'Đã tham gia', page: <EventList kind="Tham gia" events={attended} renew={renew} /> },
        ]}
      />
    </ScreenFrame>
  );
}
