import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { type FileRecord, showLink } from '@/core/utils/showLink';
import { WIDTH } from '@/core/utils/sizing';
import { Pressable, type PressableProps } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

type Props = Omit<PressableProps, 'children' | 'onPress'> & {
  content?: string | number | null;
  /** Opened by a press, in place of `onPress`. */
  link?: string | FileRecord;
  onPress?: () => void;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

/** The usual cell of a table. */
export function ItemInfor({ content, link, onPress, disabled = false, textStyle, ...props }: Props) {
  const press = link ? () => showLink(link) : onPress;
  const isPressable = Boolean(press ?? props.onLongPress);
  return (
    <Pressable
      accessibilityRole={link ? 'link' : isPressable ? 'button' : 'text'}
      hitSlop={ThemeResources.themes.hitSlop}
      baseStyle={styles.cell}
      isDisabled={disabled || !isPressable}
      onPress={press}
      {...props}
    >
      <Text fontSize="xs" fontWeight="500" color="black" style={[styles.text, link && styles.link, textStyle]}>
        {content}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: WIDTH(4),
  },
  text: { textAlign: 'center' },
  link: {
    color: 'rgba(129, 153, 215, 1)',
    fontWeight: '400',
    fontSize: 14,
    marginLeft: WIDTH(8),
    textDecorationLine: 'underline',
  },
});
