import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { ThemeResources } from '@/core/theme/resources';
import { type FileRecord, showLink } from '@/core/utils/showLink';
import { WIDTH } from '@/core/utils/sizing';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

type Props = {
  content?: string | number | null;
  /** Opened by a press, in place of `onPress`. */
  link?: string | FileRecord;
  onPress?: () => void;
  /** Of what can be pressed, where the content alone says too little. */
  label?: string;
  textStyle?: StyleProp<TextStyle>;
};

/** A cell's text. A table draws plain ones by itself: this is for those with a colour, a link or a press of their own. */
export function ItemInfor({ content, link, onPress, label, textStyle }: Props) {
  const press = link ? () => showLink(link) : onPress;
  const text = (
    <Text fontSize="xs" fontWeight="500" color="black" style={[styles.text, link && styles.link, textStyle]}>
      {content}
    </Text>
  );
  if (!press) return text;
  return (
    <Pressable
      accessibilityRole={link ? 'link' : 'button'}
      accessibilityLabel={label}
      hitSlop={ThemeResources.themes.hitSlop}
      style={styles.cell}
      onPress={press}
    >
      {text}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'center' },
  text: { paddingHorizontal: WIDTH(4), textAlign: 'center' },
  link: {
    color: 'rgba(129, 153, 215, 1)',
    fontWeight: '400',
    fontSize: 14,
    textDecorationLine: 'underline',
  },
});
