import type { StyleProp, TextStyle } from 'react-native';

import { Button, type ButtonProps } from '@/platform/kit/Button';

import { ThemeResources } from '../theme/resources';
import { HEIGHT, WIDTH } from '../utils/sizing';

type Props = Omit<ButtonProps, 'children' | 'textStyle'> & {
  title?: string;
  hidden?: boolean;
  /** Style of the title. */
  text?: StyleProp<TextStyle>;
};

/** The app's standard button, in the middle of its row. */
export function BaseButtonNB({ title, hidden = false, text, ...button }: Props) {
  if (hidden) return null;
  return (
    <Button
      alignSelf="center"
      marginTop={HEIGHT(24)}
      // The main buttons of all forms are equally wide, whatever they say and also while they are at work.
      minWidth={WIDTH(140)}
      hitSlop={ThemeResources.themes.hitSlop}
      pressedStyle={ThemeResources.themes.pressed}
      textStyle={text}
      {...button}
    >
      {title}
    </Button>
  );
}
