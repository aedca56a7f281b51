import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { unbroken } from '@/platform/kit/unbroken';
import { VectorIcon } from '@/icons/VectorIcon';
import { isWeb } from '@/platform/device';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { Picture } from '@/platform/Picture';

import { CustomStatusBar } from './CustomStatusBar';

export type HeaderRealProps = {
  title: string;
  /** A smaller line below the title. */
  subTitle?: string;
  hideBack?: boolean;
  /** What the arrow does in place of leaving the screen. */
  onButton?: () => void;
  childrenRight?: ReactNode;
  numberOfLines?: number;
  isStatusBarAndroidVisible?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  innerContainerStyles?: StyleProp<ViewStyle>;
  titleViewStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** The bar at the top of a screen: the way back, the title and what the screen puts at the right. */
export function HeaderReal(props: HeaderRealProps) {
  const { title, subTitle, hideBack = false, onButton = leaveScreen, childrenRight, numberOfLines = 2 } = props;
  const { isStatusBarAndroidVisible, containerStyles, innerContainerStyles, titleViewStyle, titleStyle } = props;
  return (
    <View style={styles.header}>
      <Picture source={ThemeResources.images.bgLogo} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <CustomStatusBar lightBarStyle isStatusBarAndroidVisible={isStatusBarAndroidVisible} />
      <View style={[styles.bar, containerStyles]}>
        <View style={[styles.row, innerContainerStyles]}>
          {!hideBack && (
            <Pressable style={styles.back} onPress={onButton} accessibilityLabel={translate('tavlo:Go_back')}>
              <VectorIcon icon="arrow_left_1" size={WIDTH(28)} color={ThemeResources.colors.white} />
            </Pressable>
          )}
          <View style={[styles.titleBox, titleViewStyle]}>
            <Text
              accessibilityRole="header"
              fontSize="lg"
              fontWeight="600"
              color="white"
              numberOfLines={numberOfLines}
              textBreakStrategy="balanced"
              style={[styles.title, isWeb && numberOfLines > 1 && balanced, titleStyle]}
            >
              {unbroken(title)}
            </Text>
            {!!subTitle && (
              <Text fontSize="xs" fontWeight="500" color="white" numberOfLines={2} style={styles.subTitle}>
                {subTitle}
              </Text>
            )}
          </View>
          {childrenRight && <View style={styles.right}>{childrenRight}</View>}
        </View>
      </View>
    </View>
  );
}

// The arrow stands at the row's left end, level with the last line; the touch area around it reaches further.
const TOUCH_MARGIN = WIDTH(8);

// For browsers only, and not for a title that is to stay on one line: it would break that, too.
const balanced = { textWrap: 'balance' } as TextStyle;

const styles = StyleSheet.create({
  // The white title must be readable before the picture has come.
  header: { backgroundColor: ThemeResources.colors.colorMain },
  bar: {
    // On a small phone, two lines of title and one below them need more.
    minHeight: HEIGHT(90),
    justifyContent: 'flex-end',
    paddingHorizontal: WIDTH(16),
    paddingTop: 4,
    paddingBottom: HEIGHT(12),
  },
  row: { minHeight: WIDTH(28), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: -TOUCH_MARGIN, bottom: -TOUCH_MARGIN, padding: TOUCH_MARGIN, zIndex: 1 },
  subTitle: { textAlign: 'center' },
  titleBox: { width: WIDTH(260) + 16 },
  // Browsers let the dots of a title that was cut off hang over its edge.
  title: { textAlign: 'center', paddingHorizontal: 8 },
  right: {
    position: 'absolute',
    right: WIDTH(8),
    bottom: 0,
    height: WIDTH(28),
    flexDirection: 'row',
    alignItems: 'center',
    gap: WIDTH(16),
  },
});
