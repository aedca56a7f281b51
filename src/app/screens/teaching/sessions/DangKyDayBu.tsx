import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { formatDate, TIME } from '@/core/utils/dateText';
import type { ClassSession } from '@/network/records/classes';
import { Divider } from '@/platform/kit/Divider';
import { Text } from '@/platform/kit/Text';

import { MakeUpForm } from './MakeUpForm';
import { makeUpPeriods } from './makeUpPeriods';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DANGKYDAYBU: { dataBuoiHoc: ClassSession; /** The session's, as `sessionTitle` writes it. */ title: string };
  }
}

/** Asks for another time for a session that can't be held. */
export default function DangKyDayBu({ route: { params } }: ScreenProps<'DANGKYDAYBU'>) {
  const { dataBuoiHoc: session, title } = params;
  const periods = makeUpPeriods(session);
  return (
    <ScreenFrame title={translate('tavlo:Dang_ky_hoan_lich_day_bu')}>
      <FormScroll>
        <SessionCard session={session} title={title} />
        {periods ? (
          <MakeUpForm session={session} periods={periods} />
        ) : (
          <ItemTrong content="Buổi học chưa có tiết học nên chưa thể đăng ký dạy bù" />
        )}
      </FormScroll>
    </ScreenFrame>
  );
}

function SessionCard({ session, title }: { session: ClassSession; title: string }) {
  const { lopHocPhan, tenLopHocPhan, thoiGianBatDau, thoiGianKetThuc } = session;
  const missing = translate('tavlo:Chua_cap_nhat');
  return (
    <Card style={styles.card}>
      <Text fontWeight="600">{lopHocPhan?.hocPhan?.ten || missing}</Text>
      <Text fontSize="sm" color="gray.500">
        {tenLopHocPhan || missing}
      </Text>
      <Divider width={64} alignSelf="center" />
      <View style={styles.time}>
        <Text fontSize="sm" style={styles.title}>
          {title || missing}
        </Text>
        <Text fontSize="sm">
          {formatDate(thoiGianBatDau, TIME) ?? '--'} - {formatDate(thoiGianKetThuc, TIME) ?? '--'}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, marginBottom: 20 },
  time: { flexDirection: 'row', alignSelf: 'stretch', gap: 12 },
  title: { flex: 1 },
});
