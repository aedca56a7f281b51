import { FlatlistItem } from '@/common/components/menu/FlatlistItem';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';

/** Leads to the year's plan and to how units carry it out. */
export default function KeHoachHoatDong() {
  return (
    <ScreenFrame title={translate('tavlo:Activity_plan')}>
      <FlatlistItem
        data={[{ title: translate('tavlo:Year_work_plan') }, { title: translate('tavlo:Activity_plan_list') }]}
      />
    </ScreenFrame>
  );
}
