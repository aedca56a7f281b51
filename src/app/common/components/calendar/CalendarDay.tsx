import { memo, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { getDayOfWeek } from '@/core/utils/calendar';
import { type Day, dayText, weekday } from '@/core/utils/days';
import { isWeb } from '@/platform/device';
import { PlainPressable } from '@/platform/kit/Pressable';

export const PRIMARY = ThemeResources.colors.primaryColor;
/** The height of a week. */
export const ROW = 44;

type Props = {
  ref?: Ref<View>;
  day: Day;
  dots: readonly string[];
  isSelected: boolean;
  isToday: boolean;
  /** Of the month before or after the one in view. */
  isOther: boolean;
  onPress: (day: Day) => unknown;
};

/** There are up to 126 of them, so each is as little as can be. */
export const CalendarDay = memo(function CalendarDay({ ref, day, dots, isSelected, isToday, isOther, onPress }: Props) {
  const name = [
    getDayOfWeek(weekday(day)),
    dayText(day),
    isToday && translate('tavlo:toDay'),
    dots.length && 'có lịch',
  ];
  return (
    <PlainPressable
      ref={ref}
      role="radio"
      aria-checked={isSelected}
      aria-label={name.filter(Boolean).join(', ')}
      // In a browser the arrow keys lead to the other days.
      tabIndex={isWeb && !isSelected ? -1 : 0}
      style={styles.cell}
      onPress={() => onPress(day)}
    >
      <Text
        // More would break the number in two.
        maxFontSizeMultiplier={1.2}
        style={[styles.number, isOther && styles.other, isToday && styles.today, isSelected && styles.selected]}
      >
        {Number(day.slice(8))}
      </Text>
      {dots.length > 0 && (
        <View style={styles.dots}>
          {dots.map((color, i) => (
            <View key={i} style={[styles.dot, { backgroundColor: isSelected ? 'white' : color }]} />
          ))}
        </View>
      )}
    </PlainPressable>
  );
});

const styles = StyleSheet.create({
  cell: { flex: 1, height: ROW, alignItems: 'center', justifyContent: 'center' },
  number: {
    width: 38,
    height: 38,
    borderRadius: 19,
    lineHeight: 32,
    textAlign: 'center',
    fontSize: 15,
    fontFamily: ThemeResources.fonts.BeVietnamProMedium,
    color: 'black',
  },
  other: { color: '#8E8E8E' },
  today: { color: PRIMARY, backgroundColor: '#BC221B1A' },
  selected: { color: 'white', backgroundColor: PRIMARY },
  dots: { position: 'absolute', bottom: 9, flexDirection: 'row', gap: 2 },
  dot: { width: 4, height: 4, borderRadius: 2 },
});
