import type { ViewProps } from 'react-native';

import { isWeb } from '../device';

/**
 * Makes a view one stop of a phone's screen reader, which says this text: a value needs its label there. In a browser
 * people read on from one to the other.
 */
export const readAs = (text?: string): ViewProps | undefined =>
  isWeb ? undefined : { accessible: true, accessibilityLabel: text };
