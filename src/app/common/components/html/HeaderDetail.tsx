import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { SurveyRound } from '@/network/records/surveys';
import { Divider } from '@/platform/kit/Divider';
import { Text } from '@/platform/kit/Text';

import { ViewStatus } from '../cards/ViewStatus';

type Props = {
  title?: string;
  subTitle?: ReactNode;
  visible?: boolean;
  /** The evaluation of one lesson has no line below its title. */
  isTietHoc?: boolean;
  /** Adds whether the person has answered, and from when to when one can. */
  isKhaoSat?: boolean;
  record?: Pick<SurveyRound, 'daLam' | 'thoiGianBatDau' | 'thoiGianKetThuc'>;
};

/** The head of an article, a notice or a survey. */
export function HeaderDetail(props: Props) {
  const { title, subTitle, visible = true, isTietHoc = false, isKhaoSat = false, record } = props;
  if (!visible) return null;
  return (
    <View style={styles.box}>
      <Text fontSize="md" fontWeight="600" color="black" style={styles.title}>
        {title || translate('tavlo:Chua_cap_nhat')}
      </Text>
      {isKhaoSat && (
        <>
          <View style={styles.status}>
            <ViewStatus trangThai={record?.daLam ?? false} />
          </View>
          <Period from={record?.thoiGianBatDau} to={record?.thoiGianKetThuc} />
        </>
      )}
      {!isTietHoc && subTitle && (
        <>
          <Divider style={styles.divider} />
          {isValidElement(subTitle) ? subTitle : <Text style={styles.subTitle}>{subTitle}</Text>}
        </>
      )}
    </View>
  );
}

type Moment = SurveyRound['thoiGianBatDau'];

function Period({ from, to }: { from: Moment; to: Moment }) {
  const ends = [
    ['Từ', from],
    ['Đến', to],
  ].flatMap(([word, moment]) => {
    const text = formatDate(moment, DATE_TIME);
    return text ? `${word}: ${text}` : [];
  });
  return (
    <View style={styles.period}>
      {(ends.length ? ends : [translate('tavlo:No_time_limit')]).map((text) => (
        <Text key={text} fontSize="xs" color={ThemeResources.colors.secondaryColor}>
          {text}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    padding: WIDTH(16),
    backgroundColor: ThemeResources.colors.white,
    ...ThemeResources.themes.shadowOffset,
  },
  title: { textAlign: 'center' },
  status: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: HEIGHT(12),
    ...ThemeResources.themes.borderBottomDefault,
  },
  period: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
    marginTop: HEIGHT(12),
  },
  divider: { width: '100%', marginVertical: HEIGHT(16) },
  subTitle: {
    alignSelf: 'stretch',
    color: ThemeResources.colors.grayText,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'justify',
  },
});
