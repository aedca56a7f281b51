import { leaveScreen } from '@/core/navigation/leaveScreen';
import { navigationRef, replaceScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type Opening, type ScreenKey } from '@/core/navigation/screens';

// A scanned code leads away from the scanner once it has been answered. By then the person may have left by hand, and
// whatever they are looking at must stay.
const isOpen = () => navigationRef.getCurrentRoute()?.name === APP_SCREEN.QRSCANNER;

export const leaveScanner = () => {
  if (isOpen()) leaveScreen();
};

export const leadOn = <Key extends ScreenKey>(screen: Key, ...params: Opening<Key>) => {
  if (isOpen()) replaceScreen(screen, ...params);
};
