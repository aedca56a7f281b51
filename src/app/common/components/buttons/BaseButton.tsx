import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Button } from '@/platform/kit/Button';

type Props = {
  title: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Style of the title. */
  text?: StyleProp<TextStyle>;
  /** Stands before the title. */
  icon?: ReactNode;
  testID?: string;
  disabled?: boolean;
  /** Shows a spinner and takes no presses. */
  loading?: boolean;
  hidden?: boolean;
};

/** The filled button of forms, as wide as its title. */
export function BaseButton({ title, text, icon, testID = `${title}_`, disabled, loading, hidden, ...props }: Props) {
  if (hidden) return null;
  return (
    <Button
      alignSelf="center"
      testID={testID}
      leftIcon={icon}
      textStyle={text}
      isDisabled={disabled}
      isLoading={loading}
      {...props}
    >
      {title}
    </Button>
  );
}
