/*
 * Draws a pressable button in one of three looks, with icons, a title and a state for work under
 * way. The look comes from a table by variant; the caller's props override it, and the disabled
 * colours override both.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Pressable, type PressableProps } from './Pressable';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { type ColorToken, colorOf } from './theme';

type Variant = 'solid' | 'outline' | 'ghost';

/**
 * A title has to be one string: "Save {count}" in JSX arrives as an array and gets no Text around
 * it, so use a template string.
 */
export type ButtonProps = Omit<PressableProps, 'children'> & {
  /** A text becomes the title; anything else is drawn as it is. */
  children?: ReactNode;
  variant?: Variant;
  /** Keeps presses away and shows a spinner, with this text if there is one. */
  isLoading?: boolean;
  isLoadingText?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
};

type Look = { box: Pick<PressableProps, 'backgroundColor' | 'borderColor'>; text: ColorToken };

const looks: Record<Variant, Look> = {
  solid: { box: { backgroundColor: 'primary.500' }, text: 'white' },
  outline: { box: { backgroundColor: 'white', borderColor: 'primary.500' }, text: 'primary.500' },
  ghost: { box: {}, text: 'primary.500' },
};
/**
 * Not used for ghost, which would otherwise gain a box when disabled; there only the title turns
 * grey.
 */
const disabledBox: Look['box'] = { backgroundColor: 'gray.200', borderColor: 'gray.200' };

export function Button(props: ButtonProps) {
  const { children, variant = 'solid', isLoading = false, isLoadingText, leftIcon, rightIcon, ...rest } = props;
  const { textStyle, isDisabled = false, ...pressable } = rest;
  const { box, text } = looks[variant];
  // Without isLoadingText the spinner stands alone. The accessibility label still comes from
  // children, so the button keeps its name meanwhile.
  const title = isLoading ? isLoadingText : children;

  // The order of the spreads decides which colours win. Loading blocks presses as isDisabled does,
  // but keeps the variant's colours and only fades the button to 0.8.
  return (
    <Pressable
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      aria-busy={isLoading}
      baseStyle={[styles.button, isLoading && styles.busy]}
      {...box}
      {...pressable}
      {...(isDisabled && variant !== 'ghost' && disabledBox)}
      isDisabled={isDisabled || isLoading}
    >
      {isLoading ? <Spinner color={text} /> : leftIcon}
      {typeof title === 'string' ? (
        <Text
          fontSize="md"
          fontWeight="500"
          color={text}
          style={[styles.title, textStyle, isDisabled && { color: colorOf('gray.500') }]}
        >
          {title}
        </Text>
      ) : (
        title
      )}
      {!isLoading && rightIcon}
    </Pressable>
  );
}

/**
 * The title may shrink, so a long one wraps instead of pushing the icons out.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 10,
    // Also where none is seen, so that all buttons are equally high.
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  title: { flexShrink: 1, textAlign: 'center' },
  busy: { opacity: 0.8 },
});
