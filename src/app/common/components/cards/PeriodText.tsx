/*
 * Turns the two dates of a period into labelled texts that share a row and wrap when it is too
 * narrow. Both dates pass through formatDate with the same format, and what comes back decides
 * which parts are drawn.
 */
import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import type { AnyPeriod } from '@/core/utils/dateRanges';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { Text } from '@/platform/kit/Text';

type Props = { period?: AnyPeriod; format?: string; color?: string };

/** From when to when something is open. Without an end it has no limit; without a start the end still counts. */
export function PeriodText({ period, format = DATE_TIME, color }: Props) {
  // A missing period is read like one without dates, so it too gives the text for no limit.
  const from = formatDate(period?.thoiGianBatDau, format);
  // The end is what decides: a start alone, such as 08:00 01/03/2026, is formatted but not shown.
  const to = formatDate(period?.thoiGianKetThuc, format);
  return (
    <View style={styles.ends}>
      {to ? (
        <>
          {from && <End label={translate('tavlo:From')} time={from} color={color} />}
          <End label={translate('tavlo:To')} time={to} color={color} />
        </>
      ) : (
        <Text fontSize="xs" color="gray.500">
          {translate('tavlo:No_time_limit')}
        </Text>
      )}
    </View>
  );
}

/**
 * A colour from the caller replaces both greys, so label and time then look the same.
 */
const End = ({ label, time, color }: { label: string; time: string; color?: string }) => (
  <Text fontSize="xs" color={color ?? 'gray.500'}>
    {label}: <Text color={color ?? 'gray.700'}>{time}</Text>
  </Text>
);

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
});
