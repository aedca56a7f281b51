import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';

import { colorOf } from '@/platform/kit/theme';

import { ThemeResources } from '../theme/resources';
import { HEIGHT } from '../utils/sizing';
import { hideToast, toast, type ToastOptions } from './toastRef';

const SLIDE_TIME = 600;
const shown = { transform: [{ translateY: 0 }] };
const above = { transform: [{ translateY: -HEIGHT(200) }] };

/** The app's short notice, which slides down from the top edge. */
export function Toast() {
  const { isShown, interval, msg, type } = toast.useOverlay();

  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(hideToast, interval);
    return () => clearTimeout(timer);
  }, [isShown, interval]);

  if (!isShown) return null;
  return (
    <Animated.View
      entering={new Keyframe({ 0: above, 100: shown }).duration(SLIDE_TIME)}
      exiting={new Keyframe({ 0: shown, 100: above }).duration(SLIDE_TIME)}
      style={[styles.toast, { backgroundColor: colorOf(`${type}.50`), borderLeftColor: colorOf(`${type}.500`) }]}
      role="alert"
    >
      <StatusIcon type={type} />
      <Text style={styles.message}>{msg}</Text>
    </Animated.View>
  );
}

const StatusIcon = ({ type }: Required<Pick<ToastOptions, 'type'>>) => (
  <View style={[styles.icon, { backgroundColor: colorOf(`${type}.500`) }]}>
    {type === 'success' ? <View style={styles.tick} /> : <Text style={styles.mark}>!</Text>}
  </View>
);

const { colors, fonts, themes } = ThemeResources;

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    top: HEIGHT(50),
    width: '95%',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderLeftWidth: 4,
    borderRadius: 4,
    ...themes.shadowGray,
  },
  message: { flex: 1, color: colors.black0, fontFamily: fonts.BeVietnamProMedium, fontSize: 15, lineHeight: 24 },
  icon: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  tick: {
    width: 6,
    height: 11,
    marginBottom: 3,
    borderRightWidth: 2,
    borderBottomWidth: 2,
    borderColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  mark: { color: colors.white, fontFamily: fonts.BeVietnamProBold, fontSize: 15, lineHeight: 20 },
});
