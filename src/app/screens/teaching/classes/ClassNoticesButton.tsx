import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenParams } from '@/core/navigation/screens';

/** The bell in the header of a class, which opens what was announced there. */
export const ClassNoticesButton = (notices: ScreenParams['THONGBAOGV']) => (
  <HeaderButton
    icon="notification"
    label={translate('tavlo:Notice_t')}
    onPress={() => navigateScreen(APP_SCREEN.THONGBAOGV, notices)}
  />
);
