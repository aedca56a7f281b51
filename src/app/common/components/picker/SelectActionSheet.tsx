import { StyleSheet, View } from 'react-native';

import type { OptionItem } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ActionSheet } from '@/platform/kit/ActionSheet';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { ItemTrong } from '../screen/ItemTrong';

export type SheetChoice<Value> = {
  label: string;
  value: Value;
  /** Of a small square before the label, such as the colour that these entries have in a calendar. */
  color?: string;
};

type Props<Value> = {
  isOpen: boolean;
  /** The sheet never closes by itself, not even after a choice. */
  onClose: () => void;
  title?: string;
  /** What else to know before choosing. */
  note?: string;
  data?: readonly SheetChoice<Value>[];
  onChange: (value: Value) => void;
  /** The label of the choice that stands out. */
  value?: string;
  /** There is nobody to choose from. */
  isEmpty?: boolean;
};

/** A few choices in a sheet from below. */
export function SelectActionSheet<Value = OptionItem['value']>(props: Props<Value>) {
  const { isOpen, onClose, title, note, data = [], onChange, value, isEmpty = false } = props;
  return (
    <ActionSheet isOpen={isOpen} onClose={onClose}>
      {!!title && (
        <Text accessibilityRole="header" fontSize="md" fontWeight="600" style={styles.title}>
          {title}
        </Text>
      )}
      {!!note && (
        <Text fontSize="sm" color="gray.500" style={styles.note}>
          {note}
        </Text>
      )}
      {isEmpty ? (
        <ItemTrong content={translate('tavlo:No_info_giang_vien')} customStyle={styles.empty} />
      ) : (
        data.map((choice, i) => (
          <Pressable
            key={i}
            hitSlop={0}
            bg={choice.label === value ? 'gray.200' : undefined}
            accessibilityRole="radio"
            aria-checked={choice.label === value}
            style={styles.row}
            onPress={() => onChange(choice.value)}
          >
            {choice.color && <View style={[styles.square, { backgroundColor: choice.color }]} />}
            <Text color="black" style={styles.label}>
              {choice.label}
            </Text>
          </Pressable>
        ))
      )}
    </ActionSheet>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  note: { marginBottom: 8, paddingHorizontal: WIDTH(12), textAlign: 'center' },
  empty: { marginTop: HEIGHT(16) },
  row: {
    width: WIDTH(343),
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: WIDTH(12),
    paddingVertical: 10,
    borderRadius: 8,
  },
  square: { width: 8, height: 8 },
  label: { flexShrink: 1, fontFamily: ThemeResources.fonts.BeVietnamProMedium },
});
