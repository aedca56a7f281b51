import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** At the end of what scrolls down to the window's edge: lifts the last row above the phone's home indicator. */
export const EndRoom = () => <View style={{ height: useSafeAreaInsets().bottom }} />;
