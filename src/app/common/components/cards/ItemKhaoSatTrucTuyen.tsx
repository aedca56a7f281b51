import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { translate } from '@/core/i18n/translate';
import { selectAppConfig } from '@/core/store/selectors';
import { ThemeResources } from '@/core/theme/resources';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { SurveyRound } from '@/network/records/surveys';
import { Text } from '@/platform/kit/Text';

import { openSurvey } from './openSurvey';
import { PressableCard } from './PressableCard';
import { ViewStatus } from './ViewStatus';

export type SurveyTab = 'DANG_DIEN_RA' | 'DA_DIEN_RA';

type Props = {
  item: SurveyRound;
  /** Whether the list shows rounds that are open or those that have ended. */
  type: SurveyTab;
  /** Asked to load the list again once answers were sent. */
  refreshData?: () => void;
};

const { colors, fonts } = ThemeResources;

/** A survey round; a press opens its form. */
export function ItemKhaoSatTrucTuyen({ item, type, refreshData }: Props) {
  const isStaff = useSelector(selectAppConfig).account?.isGiaoVien;
  const from = formatDate(item.thoiGianBatDau, DATE_TIME);
  const to = formatDate(item.thoiGianKetThuc, DATE_TIME);
  return (
    <PressableCard
      style={styles.card}
      onPress={() => openSurvey(item, { isReadOnly: type === 'DA_DIEN_RA', isStaff, refreshData })}
    >
      <ViewStatus trangThai={item.daLam} />
      <Text style={styles.name}>{item.ten}</Text>
      <View style={styles.times}>
        {from && to ? (
          <>
            <Time label={translate('tavlo:From')} time={from} />
            <Time label={translate('tavlo:To')} time={to} />
          </>
        ) : (
          <Text fontSize="xs" style={styles.time}>
            {translate('tavlo:No_time_limit')}
          </Text>
        )}
      </View>
    </PressableCard>
  );
}

const Time = ({ label, time }: { label: string; time: string }) => (
  <Text fontSize="xs" color="gray.500">
    {label} <Text style={styles.time}>{time}</Text>
  </Text>
);

const styles = StyleSheet.create({
  card: { width: WIDTH(343), marginBottom: HEIGHT(12), padding: WIDTH(16) },
  name: { color: colors.black0, fontFamily: fonts.BeVietnamProMedium },
  times: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: WIDTH(4),
    marginTop: HEIGHT(8),
  },
  time: { color: colors.grayText },
});
