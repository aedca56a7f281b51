/*
 * Draws one pressable row of a function menu and leaves to its callers what a press does.
 * `ItemChucNang` hands on its caller's `onPress`, while `ItemChucNangApp` opens the screen that
 * belongs to `content`. The look is kept here, so a change shows in both.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { VectorIcon } from '@/icons/VectorIcon';
import { Text } from '@/platform/kit/Text';

import { Card } from '../cards/Card';

export type FunctionRowProps = {
  /**
   * Shown as the title and also read out as the label of the card, by which tests find the row.
   */
  content: string;
  /** The title whose drawing is shown. */
  icon?: unknown;
  /**
   * The primary colour if left out; a disabled row is gray whatever is given here.
   */
  colorIcon?: string;
  disabled?: boolean;
  /**
   * Comes after the row's own style, so it wins where both set the same thing.
   */
  customStyle?: StyleProp<ViewStyle>;
};

/**
 * `picture` replaces the drawing unless it is null or undefined; `icon` then goes unused.
 */
type Props = FunctionRowProps & {
  /** In place of the drawing. */
  picture?: ReactNode;
  /** Below the title. */
  children?: ReactNode;
  onPress?: () => void;
};

const { colors, fonts } = ThemeResources;

/** The look of every row that opens a function: icon, title, chevron. */
export function FunctionRow(props: Props) {
  const {
    content,
    icon,
    colorIcon = colors.primaryColor,
    disabled = false,
    customStyle,
    picture,
    children,
    onPress,
  } = props;
  return (
    <Card accessibilityLabel={content} isDisabled={disabled} style={[styles.row, customStyle]} onPress={onPress}>
      <View style={styles.icon}>
        {picture ?? (
          <ItemIconSVG
            title={String(icon)}
            width={WIDTH(21)}
            height={WIDTH(21)}
            color={disabled ? colors.backGray : colorIcon}
          />
        )}
      </View>
      <View style={styles.texts}>
        <Text fontSize="md" style={[styles.title, disabled && { color: colors.textGray }]}>
          {content}
        </Text>
        {children}
      </View>
      <VectorIcon icon="arrow_right_1" size={WIDTH(24)} color="#848A95" />
    </Card>
  );
}

/**
 * The icon's box is 24 wide around a drawing of 21, so the titles of all rows start at the same
 * place.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WIDTH(16),
    marginBottom: HEIGHT(12),
    paddingVertical: HEIGHT(16),
    paddingHorizontal: WIDTH(16),
  },
  icon: { width: WIDTH(24), alignItems: 'center' },
  texts: { flex: 1 },
  title: { color: colors.black0, fontFamily: fonts.BeVietnamProMedium },
});
