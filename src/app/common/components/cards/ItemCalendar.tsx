/*
 * Draws a calendar entry as a line of times with a dot in it, above a card with the subject and
 * the place. The two dates and the current minute go to timeLine, which returns finished texts and
 * whether the entry is under way. The component only picks colours and fills gaps with a
 * translated text. Since timeLine is given the present time as an argument, it can be checked
 * without a clock.
 */
import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { type CalendarEntry, renderDiaDiemLT } from '@/core/utils/calendar';
import { type DateValue, formatDate, readDate, TIME } from '@/core/utils/dateText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { useMinute } from '@/core/utils/useClock';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Text } from '@/platform/kit/Text';

import { Card } from './Card';

type Props = {
  timeStart?: DateValue;
  timeEnd?: DateValue;
  /** What the entry is about. */
  noiDung?: string;
  diaDiem?: CalendarEntry['diaDiem'];
  /**
   * Colours the bar of the card only; the times and the dot take their colour from whether the
   * entry is under way.
   */
  color?: string;
  /** Shows the date beside the times, in a list that holds several days. */
  home?: boolean;
  onPress?: () => void;
};

const { colors, fonts, themes } = ThemeResources;

/** An entry of a calendar: its times above a card. They turn blue while it is under way. */
export function ItemCalendar(props: Props) {
  const { timeStart, timeEnd, noiDung, diaDiem, color = colors.blue, home = false, onPress } = props;
  const { before, after, isUnderWay } = timeLine(timeStart, timeEnd, home, new Date(useMinute()));
  // Only an object needs renderDiaDiemLT to become text; a place that is already text is shown as
  // it stands.
  const place = typeof diaDiem === 'object' ? renderDiaDiemLT({ diaDiem }) : diaDiem;
  // One colour for both times and the dot, so the whole line changes together.
  const ink = isUnderWay ? colors.blue : colors.secondaryColor;
  return (
    <View style={styles.entry}>
      <View style={styles.times}>
        {!!before && <Text style={[styles.time, { color: ink }]}>{before}</Text>}
        <View style={[themes.dot, { backgroundColor: ink }]} />
        {!!after && <Text style={[styles.time, { color: ink }]}>{after}</Text>}
      </View>
      <Card barColor={color} onPress={onPress}>
        <Text style={[styles.content, !noiDung && styles.missing]}>{noiDung || translate('tavlo:Chua_cap_nhat')}</Text>
        <View style={styles.place}>
          <ItemIconSVG title="Location" color={colors.colorABABAB} width={WIDTH(14)} height={WIDTH(14)} />
          <Text numberOfLines={2} style={[styles.placeText, !place && styles.missing]}>
            {place || translate('tavlo:Chua_cap_nhat')}
          </Text>
        </View>
      </Card>
    </View>
  );
}

/** What stands before and after the dot. Dates show when the entry ends on another day than it starts. */
export function timeLine(timeStart: DateValue, timeEnd: DateValue, home: boolean, now = new Date()) {
  const [start, end] = [readDate(timeStart), readDate(timeEnd)];
  // The defaults step in only where formatDate gives undefined, as it does for a missing date.
  // They keep "--" visible where a date is due but unknown.
  const [startDate = '--', endDate = '--'] = [formatDate(start), formatDate(end)];
  // Compares the written days, not the moments: 08:00 and 10:00 on 03/03/2025 count as one day,
  // while 10:00 on 04/03/2025 makes two.
  const hasTwoDays = !!start && !!end && startDate !== endDate;
  // Dropping false, undefined and empty texts before joining avoids a stray space when only the
  // time or only the date is there.
  const join = (...texts: (string | false | undefined)[]) => texts.filter(Boolean).join(' ');
  // Over two days each time carries its own date, whatever `home` says. On one day `home` puts the
  // start's date after the end time, as in "10:00 03/03/2025"; with no start that reads "10:00
  // --". Both bounds are strict, so an entry from 8 to 10 is not yet under way at exactly 8 and no
  // longer at exactly 10, and one that lacks an end or a start is not under way at all.
  return {
    before: join(formatDate(start, TIME), hasTwoDays && startDate),
    after: join(formatDate(end, TIME), hasTwoDays ? endDate : home && startDate),
    isUnderWay: !!start && !!end && start < now && now < end,
  };
}

/**
 * `missing` comes last in the style arrays that use it, so its grey and italic font win over the
 * normal text style.
 */
const styles = StyleSheet.create({
  entry: { gap: HEIGHT(6) },
  times: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  time: { fontSize: 13, fontFamily: fonts.BeVietnamProRegular },
  content: { color: colors.black0, fontFamily: fonts.BeVietnamProMedium },
  place: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(4), marginTop: HEIGHT(8) },
  placeText: { flex: 1, fontSize: 11, lineHeight: 16, color: colors.secondaryColor },
  missing: { color: '#B9B9B9', fontFamily: fonts.BeVietnamProItalic },
});
