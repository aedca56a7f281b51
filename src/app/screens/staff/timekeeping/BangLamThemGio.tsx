import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { translate } from '@/core/i18n/translate';

import { CalendarWeek } from './CalendarWeek';
import { ThucTe } from './ThucTe';

/** The own overtime: what is planned, and what was worked. */
export default function BangLamThemGio() {
  return (
    <ScreenFrame title={translate('tavlo:Ot_table')}>
      <TabbarCustome
        tabs={[
          { title: 'Dự kiến', page: <CalendarWeek /> },
          { title: 'Thực tế', page: <ThucTe /> },
        ]}
      />
    </ScreenFrame>
  );
}
