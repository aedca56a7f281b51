import type { ViewStyle } from 'react-native';

// Taken out of the layout, a view would be laid out anew when it comes back, and play its entry once more.
export const hiddenView = { visibility: 'hidden' } as ViewStyle;
