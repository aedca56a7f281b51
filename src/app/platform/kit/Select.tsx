import { type ReactElement, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ActionSheet } from './ActionSheet';
import { useFieldNotes } from './fieldNotes';
import { KitIcon } from './icons';
import { Input } from './Input';
import { heedNextPress } from './ownPress';
import { Pressable } from './Pressable';
import { Text } from './Text';
import { unbroken } from './unbroken';
import { CLEAR_ROOM, useClearSign } from './useClearSign';
import { useTicks } from './useTicks';

export type Choice<Value> = { label: string; value: Value; isDisabled?: boolean };

type FieldProps<Value> = {
  choices: readonly Choice<Value>[];
  placeholder?: string;
  /** Stands in the sheet when there is nothing to choose. */
  emptyText?: string;
  /** Greys the field. Its choices, if there are any, can still be looked at, but not taken. */
  isDisabled?: boolean;
  isInvalid?: boolean;
  /** What the field is about; the chosen text is read after it. */
  accessibilityLabel?: string;
  /** Offers to take the choice back, unless the field around it is required. */
  onClear?: () => void;
};

export type SelectProps<Value> = FieldProps<Value> & { value?: Value; onChange: (value: Value) => void };

export function Select<Value>({ value, onChange, ...props }: SelectProps<Value>) {
  const chosen = props.choices.find((choice) => choice.value === value);
  return (
    <ChoiceField
      {...props}
      text={chosen?.label}
      isChosen={(choice) => choice === chosen}
      onChoose={(choice) => choice !== chosen && onChange(choice.value)}
    />
  );
}

export type MultiSelectProps<Value> = FieldProps<Value> & {
  values: readonly Value[];
  /** Stands for two or more choices. */
  summary: string;
  /** Gets all chosen values, in the order in which they were taken. */
  onChange: (values: Value[]) => void;
  /** Adds a field above the list. The caller then changes the choices to those that fit. */
  search?: Search;
};

type Search = { placeholder: string; onChange: (text: string) => void };

/** The same for any number of choices: the list stays open until it is closed. */
export function MultiSelect<Value>({ values, summary, onChange, ...props }: MultiSelectProps<Value>) {
  const isChosen = ({ value }: Choice<Value>) => values.includes(value);
  const change = useTicks(values, onChange);
  return (
    <ChoiceField
      {...props}
      isMultiple
      text={values.length > 1 ? summary : props.choices.find(isChosen)?.label}
      isChosen={isChosen}
      onChoose={({ value }) =>
        change((chosen) => (chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value]))
      }
    />
  );
}

type ChoiceFieldProps<Value> = FieldProps<Value> & {
  /** What is chosen. */
  text?: string;
  isMultiple?: boolean;
  search?: Search;
  isChosen: (choice: Choice<Value>) => boolean;
  onChoose: (choice: Choice<Value>) => void;
};

function ChoiceField<Value>(props: ChoiceFieldProps<Value>) {
  const { choices, text, isMultiple = false, search, isChosen, onChoose, ...field } = props;
  const { placeholder, emptyText, isDisabled = false, isInvalid: isWrong, accessibilityLabel, onClear } = field;
  const { ref, isInvalid, notes } = useFieldNotes({ name: accessibilityLabel, placeholder, isInvalid: isWrong });
  const clearSign = useClearSign({ onClear, isDisabled, chosen: text, right: 30 });
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    setIsOpen(false);
    // It will be empty when the list opens again.
    search?.onChange('');
  };

  const row = ({ item }: { item: Choice<Value> }) => (
    <ChoiceRow
      // A choice that comes to the place of another is another thing to press.
      key={String(item.value)}
      role={isMultiple ? 'checkbox' : 'radio'}
      label={item.label}
      isChosen={isChosen(item)}
      isDisabled={isDisabled || item.isDisabled}
      onPress={() => {
        if (!isMultiple) close();
        onChoose(item);
      }}
    />
  );

  return (
    <>
      <View>
        <Pressable
          ref={ref}
          accessibilityRole="combobox"
          {...notes}
          accessibilityValue={{ text: text ?? placeholder }}
          aria-expanded={isOpen}
          isDisabled={isDisabled && !choices.length}
          bg={isDisabled ? 'gray.200' : 'white'}
          borderColor={isInvalid ? 'red.600' : 'gray.300'}
          baseStyle={styles.field}
          onPress={() => setIsOpen(true)}
        >
          <Text
            color={text === undefined ? 'gray.500' : 'gray.900'}
            style={[styles.text, clearSign && styles.besideSign]}
          >
            {unbroken(text ?? placeholder ?? '')}
          </Text>
          <KitIcon name={isOpen ? 'chevronUp' : 'chevronDown'} size={22} color={isDisabled ? 'gray.400' : 'gray.600'} />
        </Pressable>
        {clearSign}
      </View>
      <ActionSheet isOpen={isOpen} onClose={close} scrolls={false}>
        {search && (
          <Input
            accessibilityLabel={search.placeholder}
            placeholder={search.placeholder}
            style={styles.search}
            onChangeText={(typed) => {
              // Who is found may come up in the place of the last one who was chosen.
              heedNextPress();
              search.onChange(typed);
            }}
          />
        )}
        <View style={[styles.list, search && styles.searched]}>
          {choices.length ? (
            <ChoiceList choices={choices} first={choices.findIndex(isChosen)} renderItem={row} />
          ) : (
            <Text color="gray.500" style={styles.empty}>
              {emptyText}
            </Text>
          )}
        </View>
      </ActionSheet>
    </>
  );
}

type ChoiceListProps<Value> = {
  choices: readonly Choice<Value>[];
  /** The place of the first one that is chosen. */
  first: number;
  renderItem: (info: { item: Choice<Value> }) => ReactElement;
};

/** A long list opens at what is chosen. */
function ChoiceList<Value>({ choices, first, renderItem }: ChoiceListProps<Value>) {
  const list = useRef<FlatList<Choice<Value>>>(null);
  const [start] = useState(first);
  // Whether the list has been scrolled to what is chosen. It happens only once: after a search, other rows stand there.
  const hasOpened = useRef(false);
  const showStart = () => {
    const count = list.current?.props.data?.length ?? 0;
    if (start < 1 || start >= count || hasOpened.current) return;
    hasOpened.current = true;
    list.current?.scrollToIndex({ index: start, viewPosition: 0.5, animated: false });
  };
  const tryAgain = () => {
    hasOpened.current = false;
    setTimeout(showStart);
  };
  return (
    <FlatList
      ref={list}
      data={choices}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(_, i) => String(i)}
      renderItem={renderItem}
      // Rows differ in height, so those above must be there to tell where it stands.
      initialNumToRender={start + 20}
      onLayout={showStart}
      onScrollToIndexFailed={tryAgain}
    />
  );
}

type ChoiceRowProps = {
  role: 'radio' | 'checkbox';
  label: string;
  isChosen: boolean;
  isDisabled?: boolean;
  onPress: () => void;
};

function ChoiceRow({ role, label, isChosen, isDisabled, onPress }: ChoiceRowProps) {
  const color = isChosen ? 'white' : isDisabled ? 'gray.400' : 'gray.900';
  return (
    <Pressable
      accessibilityRole={role}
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
  text: { flex: 1, minWidth: 0 },
  besideSign: { marginRight: CLEAR_ROOM },
  search: { marginHorizontal: 16, marginBottom: 8 },
  list: { flexShrink: 1 },
  // Whatever is found: the text field above would jump at each letter.
  searched: { height: 600 },
  empty: { padding: 16, textAlign: 'center' },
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
