import { StyleSheet, View } from 'react-native';

import type { OptionItem } from '@/core/constants/options';
import { ThemeResources } from '@/core/theme/resources';
import { getFontSize, HEIGHT, WIDTH } from '@/core/utils/sizing';
import { DropDown } from '@/library/libcomponents/dropDown/DropDown';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';

type Props = {
  label?: string;
  subtitle?: string;
  visileSubtitle?: boolean;
  data?: OptionItem[];
  /** A text; choices whose values are numbers start with none. */
  defaultValue?: OptionItem['value'];
  placeHolder?: string;
  /** Also called at the start: first with an empty value at position -1, then with the choice that shows. */
  onChange?: (value: string, position: number) => void;
  /** The last row of a card has no rule below it. */
  isLast?: boolean;
};

const { colors, fonts } = ThemeResources;

/** A row of a card of filters. */
export function FilterLHP(props: Props) {
  const { label = '', subtitle, visileSubtitle = false, data = [], placeHolder, onChange, isLast = false } = props;
  const { defaultValue = data[0]?.value } = props;
  return (
    <View style={[styles.row, !isLast && styles.rule]}>
      <View style={styles.labels}>
        <Text color="black">{label}</Text>
        {visileSubtitle && (
          <Text fontSize="xs" style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
      </View>
      <DropDown
        data={data}
        defaultValue={typeof defaultValue === 'string' ? defaultValue : undefined}
        placeHolder={placeHolder}
        onChangeItem={onChange}
        disabled={!data.length}
        accessibilityLabel={label}
        arrowColor={colorOf('gray.400')}
        containerDropDownStyle={styles.dropDown}
        containerStyle={styles.field}
        placeholderStyle={styles.choice}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WIDTH(8),
    paddingVertical: HEIGHT(16),
    paddingRight: WIDTH(16),
    backgroundColor: colors.white,
  },
  rule: { borderBottomWidth: 1, borderBottomColor: colorOf('gray.200') },
  labels: { flexShrink: 0 },
  subtitle: { marginTop: HEIGHT(4), color: colors.blueLight },
  dropDown: { flex: 1 },
  field: { height: HEIGHT(36) },
  choice: {
    textAlign: 'right',
    color: colors.gray6B,
    fontSize: getFontSize(14),
    lineHeight: 18,
    fontFamily: fonts.BeVietnamProRegular,
  },
});
