import { StyleSheet, View } from 'react-native';

import { WIDTH } from '@/core/utils/sizing';
import { useFieldNotes } from '@/platform/kit/fieldNotes';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';
import { CLEAR_ROOM, useClearSign } from '@/platform/kit/useClearSign';

type Props = {
  /** What is chosen, a chip for each part. */
  texts?: string[];
  /** Stands there until something is chosen. */
  placeholder?: string;
  isDisabled?: boolean;
  onPress: () => void;
  /** Offers to take the choice back, unless the field around it is required. */
  onClear?: () => void;
};

/** Shows a date or its like beside the label of its field, and opens the choice. */
export function ChipButton({ texts, placeholder, isDisabled = false, onPress, onClear }: Props) {
  const shown = texts ?? [isDisabled ? '--' : placeholder || 'Chọn'];
  const { ref, isInvalid, notes } = useFieldNotes({ detail: shown.join(' '), canBeRequired: false });
  const clearSign = useClearSign({ onClear, isDisabled, chosen: texts?.join(' '), right: CHEVRON });
  const backgroundColor = !texts && isDisabled ? colorOf('gray.200') : '#ABABAB66';
  return (
    <View>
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
        {clearSign && <View style={styles.besideSign} />}
        <KitIcon name="chevronDown" size={CHEVRON} color={isDisabled ? 'gray.200' : 'black'} />
      </Pressable>
      {clearSign}
    </View>
  );
}

const CHEVRON = WIDTH(22);

const styles = StyleSheet.create({
  display: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(6), minHeight: 36 },
  chip: { paddingHorizontal: WIDTH(8), lineHeight: 24, borderRadius: 4, overflow: 'hidden' },
  besideSign: { width: CLEAR_ROOM - WIDTH(6) },
  wrong: { borderWidth: 1, borderColor: 'rgb(255, 59, 48)' },
});
