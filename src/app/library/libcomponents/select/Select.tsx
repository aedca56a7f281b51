/*
 * Draws a pressable field and, in a modal sheet, the list from which its text is picked. Pressing
 * the field opens the sheet; a press on a row goes through `pick`, which closes the sheet, puts
 * the row's text in the field and tells the caller. Only the shown text and the open flag are kept
 * here, so a caller who needs the picked item must keep it from `onPress`.
 */
import { type ReactNode, useState } from 'react';
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { translate } from '@/core/i18n/translate';

import type { SheetOption } from '../actionSheet/ActionSheet';
import { Button } from '../button/Button';
import { fromBottom } from '../modal/fromBottom';
import { Modal } from '../modal/Modal';
import { Text } from '../text/Text';
import { SelectItem } from './SelectItem';

/** A longer list scrolls. */
const MAX_HEIGHT = 250;

export type SelectProps<Option extends Partial<SheetOption>> = Omit<FlatListProps<Option>, 'data' | 'renderItem'> & {
  data?: Option[];
  onPress?: (item: Option, index: number) => void;
  /** The field's text until something is picked. */
  defaultSelect?: string;
  /** Stands beside the field's text. */
  rightChildren?: ReactNode;
  /** Replaces the text of a row. */
  customItem?: (item: Option, index: number) => ReactNode;
  textItemStyle?: StyleProp<TextStyle>;
  /**
   * Unless false, the bottom safe-area inset is added as padding, which counts towards
   * `MAX_HEIGHT`.
   */
  useBottomInset?: boolean;
};

/** A field that shows the picked text and offers its list in a sheet. */
export function Select<Option extends Partial<SheetOption>>(props: SelectProps<Option>) {
  // Whatever is left goes to the `FlatList`, where it can replace the index keys but not `data` or
  // `renderItem`, which are set after it.
  const {
    data,
    onPress,
    defaultSelect,
    rightChildren,
    customItem,
    textItemStyle,
    useBottomInset = true,
    ...list
  } = props;
  // The default is read on the first render only; a later change of `defaultSelect` leaves the
  // field's text as it is.
  const [label, setLabel] = useState(defaultSelect ?? translate('dialog:select'));
  const [isShown, setIsShown] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const hide = () => setIsShown(false);

  const pick = (item: Option, index: number) => {
    hide();
    // An option without text empties the field and doesn't bring the default back.
    setLabel(item.text ?? '');
    onPress?.(item, index);
  };
  return (
    <>
      <Button activeOpacity={0.68} aria-expanded={isShown} style={styles.field} onPress={() => setIsShown(true)}>
        <Text style={styles.label}>{label}</Text>
        {rightChildren}
      </Button>
      <Modal {...fromBottom} isVisible={isShown} onBackButtonPress={hide} onBackdropPress={hide}>
        <View style={[styles.list, useBottomInset && { paddingBottom: bottom }]}>
          <FlatList
            keyExtractor={(_, index) => String(index)}
            {...list}
            data={data}
            renderItem={({ item, index }) => (
              <SelectItem {...{ item, index, customItem, textItemStyle }} onPress={pick} />
            )}
          />
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 5, backgroundColor: 'white' },
  label: { flex: 1 },
  list: { maxHeight: MAX_HEIGHT, backgroundColor: 'white', overflow: 'hidden' },
});
