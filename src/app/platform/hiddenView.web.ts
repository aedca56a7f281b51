import type { ViewStyle } from 'react-native';

// Taken out of the layout, a view would be laid out anew when it comes back, and play its entry once more. Content that
// has entered with a motion says itself that it is visible, so hiding the view alone would let it shine through and
// keep presses from what lies below.
export const hiddenView = { visibility: 'hidden', contentVisibility: 'hidden', pointerEvents: 'none' } as ViewStyle;
