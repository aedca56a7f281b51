/*
 * Shows a menu of two personnel entries, the second disabled, and below them the button that leads
 * to the evaluation of oneself or of the unit.
 */
import { FlatlistItem } from '@/common/components/menu/FlatlistItem';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';

import { ButtonThiDua } from './ButtonThiDua';

/**
 * The titles are translated once, when the module is loaded, and not again at each render.
 */
const functions = [{ title: translate('tavlo:HR_records') }, { title: translate('tavlo:Contract'), disabled: true }];

/** The menu of what concerns a member of staff's employment. */
export default function ToChucNhanSu() {
  return (
    <ScreenFrame title={translate('tavlo:Personnel_organization')}>
      <FlatlistItem
        data={functions}
        ListFooterComponent={
          <ButtonThiDua
            disabled
            onCaNhan={() => navigateScreen(APP_SCREEN.DANHGIACANHAN)}
            onDonVi={() => navigateScreen(APP_SCREEN.DANHGIADONVI)}
          />
        }
      />
    </ScreenFrame>
  );
}
