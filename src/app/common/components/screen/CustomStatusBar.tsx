import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ThemeResources } from '@/core/theme/resources';

type Props = {
  /** False when the system draws its bar beside the app, not over it. */
  isStatusBarAndroidVisible?: boolean;
  backgroundColor?: string;
  lightBarStyle?: boolean;
};

/** Keeps a screen's content below the system's status bar, and sets the look of that bar. */
export function CustomStatusBar(props: Props) {
  const {
    isStatusBarAndroidVisible,
    backgroundColor = ThemeResources.colors.transparent,
    lightBarStyle = false,
  } = props;
  const height = useStatusBarHeight(isStatusBarAndroidVisible);
  return (
    <View style={{ height, backgroundColor }}>
      <StatusBar
        translucent
        networkActivityIndicatorVisible
        backgroundColor={backgroundColor}
        barStyle={lightBarStyle ? 'light-content' : 'dark-content'}
      />
    </View>
  );
}

/** How much of the window's top lies under the system's status bar. */
export function useStatusBarHeight(isStatusBarAndroidVisible = true) {
  const { top } = useSafeAreaInsets();
  return isStatusBarAndroidVisible ? top : 0;
}
