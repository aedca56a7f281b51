import { AddPlus } from '@/common/components/buttons/AddPlus';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';

/** Leads to the registration form. Nobody should fill it in only to hear at its end that it can't be sent. */
export default function DangKyKyTucXa() {
  return (
    <ScreenFrame title={translate('tavlo:Dorm_register')}>
      <ItemTrong content="Nhà trường chưa nhận đăng ký ký túc xá qua ứng dụng" />
      <AddPlus onAdd={() => navigateScreen(APP_SCREEN.ADDDANGKYKYTUCXA)} />
    </ScreenFrame>
  );
}
