import { StyleSheet } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { useFieldNotes } from '@/platform/kit/fieldNotes';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';

type Props = {
  /** What is chosen, a chip for each part. */
  texts?: string[];
  /** Stands there until something is chosen. */
  placeholder?: string;
  isDisabled?: boolean;
  onPress: () => void;
};

/** Shows a date or its like beside the label of its field, and opens the choice. */
export function ChipButton({ texts, placeholder, isDisabled = false, onPress }: Props) {
  const shown = texts ?? [isDisabled ? '--' : placeholder || 'Chọn'];
  const { ref, isInvalid, notes } = useFieldNotes({ detail: shown.join(' '), canBeRequired: false });
  const backgroundColor = !texts && isDisabled ? colorOf('gray.200') : '#ABABAB66';
  return (
    <Pressable ref={ref} baseStyle={styles.display} isDisabled={isDisabled} {...notes} onPress={onPress}>
      {shown.map((text) => (
        <Text
          key={text}
          fontSize="xs"
          color="black"
          style={[styles.chip, { backgroundColor }, isInvalid && styles.wrong]}
        >
          {text}
        </Text>
      ))}
      <KitIcon name="chevronDown" size={WIDTH(22)} color={isDisabled ? 'gray.200' : 'black'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  display: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(6), minHeight: 36 },
  chip: { paddingHorizontal: WIDTH(8), lineHeight: 24, borderRadius: 4, overflow: 'hidden' },
  wrong: { borderWidth: 1, borderColor: 'rgb(255, 59, 48)' },
});
