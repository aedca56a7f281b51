/*
 * Shows a message that opens and closes with a fade. HelperText remembers the last message that
 * wasn't empty and passes it to Message, which picks the colour and collapses the line according
 * to visible.
 */
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { ColorDefault, type ColorTheme, useThemeColor } from '@/core/theme/navigationTheme';
import { ThemeResources } from '@/core/theme/resources';
import { getFontSize, HEIGHT } from '@/core/utils/sizing';
import { Collapse } from '@/platform/kit/Collapse';

import { useTransition } from '../useTransition';

export type HelperTextProps = {
  id?: string;
  msg?: string;
  type?: 'error' | 'info';
  /**
   * A message alone isn't enough: without this the line stays closed.
   */
  visible?: boolean;
  colorThemeError?: ColorTheme;
  colorThemeInfo?: ColorTheme;
  customeStyle?: StyleProp<ViewStyle>;
};

/** The message line under a field. While it closes it still shows its last message. */
export const HelperText = memo(function HelperText(props: HelperTextProps) {
  const { id, msg = '', customeStyle } = props;
  const [shown, setShown] = useState(msg);
  // Setting state during rendering makes React render again at once with the new text, and the
  // comparison stops it from looping. After "Bắt buộc", an empty msg leaves shown as it was.
  if (msg && msg !== shown) setShown(msg);
  return (
    <View id={id} style={[styles.line, customeStyle]} aria-live="polite">
      {/* Most fields of a long form never have one. */}
      {!!shown && <Message {...props} msg={shown} />}
    </View>
  );
});

/**
 * Its hooks run only for fields that have had a message, since HelperText doesn't render it
 * before.
 */
function Message({ msg, type = 'info', visible = false, colorThemeError, colorThemeInfo }: HelperTextProps) {
  const themeColor = useThemeColor(type === 'error' ? colorThemeError : colorThemeInfo);
  const fade = useTransition('opacity', 250);
  const look = { color: themeColor ?? ColorDefault[type], opacity: visible ? 1 : 0 };
  return (
    <Collapse isOpen={visible}>
      <Animated.Text style={[styles.text, look, fade]}>{msg}</Animated.Text>
    </Collapse>
  );
}

const styles = StyleSheet.create({
  line: { width: '100%', marginTop: HEIGHT(4), overflow: 'hidden' },
  text: { fontFamily: ThemeResources.fonts.BeVietnamProRegular, fontSize: getFontSize(12) },
});
