import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { heedNextPress, heedMove } from './kit/ownPress';

/** While the page scrolls, iPhones go on telling where the finger is. Android says that the touch is over. */
export const GestureRoot = (props: ViewProps) => (
  <GestureHandlerRootView {...props} onTouchMove={heedMove} onTouchCancel={heedNextPress} />
);
