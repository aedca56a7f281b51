import type { ViewStyle } from 'react-native';

/** Hides a view that is to come back as it was. */
export const hiddenView: ViewStyle = { display: 'none' };
