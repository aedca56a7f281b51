/*
 * Offers the settings as a sheet of choices. A choice closes the sheet through the owner's
 * onClose, then opens the screen whose key is the chosen value.
 */
import { SelectActionSheet } from '@/common/components/picker/SelectActionSheet';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';

/** Time for the sheet to go. */
const CLOSING = 500;

const settings = [{ label: translate('tavlo:Thiet_lap_mau_lich'), value: APP_SCREEN.THIETLAPMAULICH }];

type Props = { isOpen: boolean; onClose: () => void };

export const SettingModal = ({ isOpen, onClose }: Props) => (
  <SelectActionSheet
    isOpen={isOpen}
    data={settings}
    onClose={onClose}
    onChange={(screen) => {
      onClose();
      // Waiting 500 ms keeps the navigation from starting while the sheet is still closing.
      setTimeout(() => navigateScreen(screen), CLOSING);
    }}
  />
);
