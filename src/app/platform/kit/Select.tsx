import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { ActionSheet } from './ActionSheet';
import type { BoxStyleProps } from './boxStyle';
import { KitIcon } from './icons';
import { Pressable } from './Pressable';
import { Text } from './Text';

export type Choice<Value> = { label: string; value: Value; isDisabled?: boolean };

export type SelectProps<Value> = BoxStyleProps & {
  choices: readonly Choice<Value>[];
  value?: Value;
  onChange: (value: Value) => void;
  placeholder?: string;
  /** Greys the field. Its choices can still be looked at, but not taken. */
  isDisabled?: boolean;
  isInvalid?: boolean;
  /** What the field is about; the chosen text is read after it. */
  accessibilityLabel?: string;
};

export function Select<Value>(props: SelectProps<Value>) {
  const {
    choices,
    value,
    onChange,
    placeholder,
    isDisabled = false,
    isInvalid = false,
    accessibilityLabel,
    ...box
  } = props;
  const [isOpen, setIsOpen] = useState(false);
  const chosen = choices.find((choice) => choice.value === value);
  const close = () => setIsOpen(false);

  const row = ({ item }: { item: Choice<Value> }) => (
    <ChoiceRow
      label={item.label}
      isChosen={item === chosen}
      isDisabled={isDisabled || item.isDisabled}
      onPress={() => {
        close();
        onChange(item.value);
      }}
    />
  );

  return (
    <>
      <Pressable
        accessibilityRole="combobox"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text: chosen?.label ?? placeholder }}
        aria-expanded={isOpen}
        bg={isDisabled ? 'gray.200' : 'white'}
        borderColor={isInvalid ? 'red.600' : 'gray.300'}
        baseStyle={styles.field}
        {...box}
        onPress={() => setIsOpen(true)}
      >
        <Text color={chosen ? 'gray.900' : 'gray.500'} numberOfLines={2} style={styles.text}>
          {chosen?.label ?? placeholder}
        </Text>
        <KitIcon name={isOpen ? 'chevronUp' : 'chevronDown'} size={22} color={isDisabled ? 'gray.400' : 'gray.600'} />
      </Pressable>
      <ActionSheet isOpen={isOpen} onClose={close} scrolls={false}>
        <FlatList data={choices} keyExtractor={(_, i) => String(i)} renderItem={row} initialNumToRender={20} />
      </ActionSheet>
    </>
  );
}

type ChoiceRowProps = { label: string; isChosen: boolean; isDisabled?: boolean; onPress: () => void };

function ChoiceRow({ label, isChosen, isDisabled, onPress }: ChoiceRowProps) {
  const color = isChosen ? 'white' : isDisabled ? 'gray.400' : 'gray.900';
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      isDisabled={isDisabled}
      hitSlop={0}
      bg={isChosen ? 'primary.500' : undefined}
      onPress={onPress}
      baseStyle={styles.row}
    >
      <Text color={color} fontWeight={isChosen ? '500' : '400'} style={styles.text}>
        {label}
      </Text>
      {isChosen && <KitIcon name="check" color="white" />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingLeft: 12,
    paddingRight: 8,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    marginHorizontal: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
  },
});
