import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AlertBar } from '@/platform/kit/AlertBar';
import { SlideFromTop } from '@/platform/kit/SlideFromTop';

import { ThemeResources } from '../theme/resources';
import { HEIGHT } from '../utils/sizing';
import { hideToast, toast } from './toastRef';

/** The app's short notice, which slides down from the top edge. */
export function Toast() {
  const { isShown, isCovered, interval, turn, count, msg, type } = toast.useOverlay();

  useEffect(() => {
    if (!isShown || isCovered) return undefined;
    const timer = setTimeout(hideToast, interval);
    return () => clearTimeout(timer);
  }, [isShown, isCovered, interval, turn]);

  return (
    <SlideFromTop isOpen={isShown} style={styles.panel}>
      {/* It lies over the header, whose signs can be pressed all the same. */}
      <AlertBar
        // Browsers announce what is new, also where it says the same.
        key={count}
        pointerEvents="none"
        status={type}
        width="95%"
        alignSelf="center"
        style={ThemeResources.themes.shadowGray}
      >
        <Text style={styles.message}>{msg}</Text>
      </AlertBar>
    </SlideFromTop>
  );
}

const styles = StyleSheet.create({
  panel: { paddingTop: HEIGHT(50) },
  message: {
    flex: 1,
    color: ThemeResources.colors.black0,
    fontFamily: ThemeResources.fonts.BeVietnamProMedium,
    fontSize: 15,
    lineHeight: 24,
  },
});
