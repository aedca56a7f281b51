import { use } from 'react';
import { StyleSheet } from 'react-native';

import { FieldNotes, useEnterField } from './fieldNotes';
import { KitIcon } from './icons';
import { Pressable } from './Pressable';

type Options = {
  /** Missing where nothing can be taken back. */
  onClear?: () => void;
  isDisabled?: boolean;
  /** What is chosen. */
  chosen?: string;
  /** Points from the right edge of the field's button, which leaves `CLEAR_ROOM` free there. */
  right: number;
};

export const CLEAR_ROOM = 28;

/**
 * A cross that takes back the choice in a field, unless an answer is required. It lies over the field's button: screen
 * readers find none inside another one.
 */
export function useClearSign({ onClear, isDisabled, chosen, right }: Options) {
  const field = use(FieldNotes);
  const enterField = useEnterField();
  if (!onClear || isDisabled || !chosen || field?.required) return undefined;
  const clear = () => {
    onClear();
    // The sign goes, and with it would the keyboard.
    enterField();
  };
  return (
    <Pressable
      accessibilityLabel={['Bỏ chọn', field?.name, chosen].filter(Boolean).join(' ')}
      hitSlop={0}
      baseStyle={[styles.sign, { right }]}
      onPress={clear}
    >
      <KitIcon name="cross" size={16} color="gray.500" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  sign: { position: 'absolute', top: 0, bottom: 0, width: 36, alignItems: 'center', justifyContent: 'center' },
});
