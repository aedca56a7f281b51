import { Dimensions, Platform, useWindowDimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

export const isIos = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';
export const isWeb = Platform.OS === 'web';

const { width, height } = Dimensions.get('window');

/** The window as it was at start. */
export const windowMetrics = { width, height, topInset: initialWindowMetrics?.insets.top ?? 0 };

/** The width that the app has now: a phone that unfolds gives it more. */
export const useAppWidth = () => useWindowDimensions().width;
