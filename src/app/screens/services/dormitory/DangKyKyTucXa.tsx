import { AddPlus } from '@/common/components/buttons/AddPlus';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';

/** Leads to the registration form. */
export default function DangKyKyTucXa() {
  return (
    <ScreenFrame title={translate('tavlo:Dorm_register')}>
      <AddPlus onAdd={() => navigateScreen(APP_SCREEN.ADDDANGKYKYTUCXA)} />
    </ScreenFrame>
  );
}
