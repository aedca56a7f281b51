import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { ThemeResources } from '@/core/theme/resources';
import { useDisableBackHandler } from '@/core/utils/hooks';

import { HeaderReal, type HeaderRealProps } from './HeaderReal';

type Props = Pick<HeaderRealProps, 'title' | 'hideBack' | 'numberOfLines'> & {
  /** At the right end of the header. */
  right?: ReactNode;
  /** Covers the content with a spinner. */
  loading?: boolean;
  /** What the header's arrow and the back key do in place of leaving the screen. */
  onBack?: () => void;
  /** Of the box below the header. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What nearly every screen stands in: header, background, safe area, loading cover and the way back. */
export function ScreenFrame({ right, loading = false, onBack, style, children, ...header }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      {onBack && <BackKey onBack={onBack} />}
      <HeaderReal {...header} onButton={onBack} childrenRight={right} />
      <View style={[styles.content, { paddingBottom: bottom }, style]}>
        {children}
        {loading && <LoadingComponent />}
      </View>
    </View>
  );
}

/** Screens further down the stack stay mounted, so only the one in front listens. */
function BackKey({ onBack }: { onBack: () => void }) {
  useDisableBackHandler(useIsFocused(), onBack);
  return null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeResources.colors.backgroundColorNew },
  content: { flex: 1 },
});
