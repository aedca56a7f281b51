import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { type FileRecord, showLink } from '@/core/utils/showLink';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { LightBox } from '@/library/libcomponents/lightBox/LightBox';
import { hasAddress } from '@/platform/html/addresses';
import { readAs } from '@/platform/kit/readAs';
import { SkeletonText } from '@/platform/kit/Skeleton';
import { Text } from '@/platform/kit/Text';
import type { PictureSource } from '@/platform/types';

import { HtmlText } from '../html/HtmlText';
import { WrittenText } from '../html/WrittenText';

export type ItemLabelProps = {
  label?: ReactNode;
  /** Marks a text label with a star. */
  isRequired?: boolean;
  /** Shown as it is, but a list only tells how many documents there are. */
  value?: ReactNode | readonly unknown[];
  /** The last row of a list has no rule below it. */
  isLast?: boolean;
  /** Of the label. */
  numberOfLines?: number;
  /** The value stands below the label. */
  multiLine?: boolean;
  /** The value stands below the label, and HTML in it is drawn. */
  typeHTML?: boolean;
  link?: string | FileRecord | null;
  /** Goes before `link`. */
  onPress?: () => void;
  /** The value is an element of its own, such as a badge. */
  badge?: boolean;
  /** Shown below the row; a press opens it over the whole window. */
  image?: PictureSource;
  /** What stands around the row is pressed, and read, as a whole. */
  inPressable?: boolean;
  loading?: boolean;
  /** Draws nothing. */
  nullItem?: boolean;
  style?: StyleProp<ViewStyle>;
  textLabel?: StyleProp<TextStyle>;
  textValue?: StyleProp<TextStyle>;
};

/** A label and its value: the row of which read-only records are made. */
export function ItemLabel(props: ItemLabelProps) {
  const { label, isRequired = false, isLast = false, numberOfLines = 1, image, style, textLabel } = props;
  const { loading = false, nullItem = false, inPressable = false, value, link, onPress, typeHTML } = props;
  const isColumn = Boolean(props.multiLine || typeHTML);
  if (nullItem) return null;
  if (loading) {
    return (
      <View style={[styles.row, styles.beside, !isLast && styles.rule]}>
        <SkeletonText lines={1} width="30%" />
        <SkeletonText lines={1} width="50%" />
      </View>
    );
  }
  // A short value, such as an amount, stays whole. With large text it moves below a label that needs its room.
  const isShort = isText(value) && String(value).length <= SHORT;
  const [labelWidth, valueWidth] = isShort ? [styles.rest, styles.whole] : [styles.half, styles.rest];
  const isPressed = Boolean(link || onPress || inPressable);
  const isPlain = isText(label) && isText(value) && !isPressed && !typeHTML && !hasAddress(String(value));
  return (
    <View style={[!isLast && styles.rule]}>
      <View
        {...(isPlain && readAs(`${label}: ${value}`))}
        style={[styles.row, isColumn ? styles.column : styles.beside, !!image && styles.aboveImage, style]}
      >
        {isText(label) ? (
          <Text
            color="#161616"
            numberOfLines={numberOfLines}
            style={[styles.label, isColumn ? styles.labelAbove : labelWidth, textLabel]}
          >
            {label}
            {isRequired && <Text color={ThemeResources.colors.redColor}> *</Text>}
          </Text>
        ) : (
          label
        )}
        <View style={isColumn ? styles.valueBelow : [styles.valueBeside, valueWidth]}>
          <Value {...props} />
        </View>
      </View>
      {image && (
        <View style={styles.image}>
          <LightBox source={image} />
        </View>
      )}
    </View>
  );
}

function Value({ value, badge, typeHTML, ...props }: ItemLabelProps) {
  if (typeHTML && typeof value === 'string' && MARKUP.test(value)) return <HtmlText html={value} width={WIDTH(300)} />;
  if (badge) return value as ReactNode;
  if (isText(value)) return <TextValue {...props} multiLine={props.multiLine || typeHTML} value={String(value)} />;
  if (Array.isArray(value)) return value.map((_, i) => <TextValue key={i} value={`Tài liệu ${i + 1}`} />);
  return isValidElement(value) ? value : null;
}

function TextValue({
  value,
  label,
  multiLine,
  link,
  onPress,
  inPressable,
  textValue,
}: ItemLabelProps & { value: string }) {
  const press = onPress ?? (link ? () => showLink(link, isText(label) ? String(label) : '') : undefined);
  const Draw = press || inPressable ? Text : WrittenText;
  return (
    <Draw
      accessibilityRole={press && 'link'}
      onPress={press}
      style={[
        styles.value,
        !multiLine && styles.right,
        value === translate('tavlo:Chua_cap_nhat') && styles.missing,
        press && styles.link,
        textValue,
      ]}
    >
      {value}
    </Draw>
  );
}

const isText = (part: unknown): part is string | number => typeof part === 'string' || typeof part === 'number';
const MARKUP = /<[^>]*>|&#?\w+;/;
/** The letters that have room beside any label on a narrow phone. */
const SHORT = 18;

const styles = StyleSheet.create({
  rule: { borderBottomWidth: 0.5, borderBottomColor: 'rgba(171, 171, 171, 0.4)' },
  row: { paddingVertical: HEIGHT(16) },
  beside: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: WIDTH(16),
  },
  column: { alignItems: 'flex-start' },
  label: { lineHeight: 18 },
  labelAbove: { marginBottom: HEIGHT(12) },
  half: { maxWidth: '50%' },
  rest: { flexGrow: 1, flexShrink: 1, flexBasis: '30%' },
  whole: { maxWidth: '100%', marginLeft: 'auto' },
  valueBeside: { flexDirection: 'row', justifyContent: 'flex-end' },
  valueBelow: { alignSelf: 'stretch', alignItems: 'flex-start' },
  aboveImage: { paddingBottom: HEIGHT(8) },
  image: { width: WIDTH(165), height: WIDTH(165), alignSelf: 'center', marginBottom: HEIGHT(16) },
  // Long addresses break too.
  value: { flexShrink: 1, minWidth: 0, lineHeight: 24, color: ThemeResources.colors.grayText },
  right: { textAlign: 'right' },
  missing: { fontStyle: 'italic', color: '#B9B9B9' },
  // The touch area reaches beyond the text without moving it.
  link: { margin: -10, padding: 10, color: 'rgba(129, 153, 215, 1)', textDecorationLine: 'underline' },
});
