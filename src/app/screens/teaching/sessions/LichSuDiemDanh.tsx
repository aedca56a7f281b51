import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { ItemLabel } from '@/common/components/rows/ItemLabel';
import { TextLabelTCNS } from '@/common/components/rows/TextLabelTCNS';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { formatDate, readDate, TIME } from '@/core/utils/dateText';
import { Text } from '@/platform/kit/Text';

type AbsenceRecord = {
  ngay_bd?: string;
  /** When the session began. */
  ngay_gio_hoc?: string;
  trang_thai?: string;
};

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    LICHSUDIEMDANH: {
      data: { /** Without permission. */ soBuoiVang?: AbsenceRecord[]; soBuoiVangCoPhep?: AbsenceRecord[] };
    };
  }
}

/** The sessions that a student has missed, the latest first. */
export default function LichSuDiemDanh({ route: { params } }: ScreenProps<'LICHSUDIEMDANH'>) {
  const unexcused = params.data.soBuoiVang ?? [];
  const excused = params.data.soBuoiVangCoPhep ?? [];
  const timeOf = ({ ngay_bd }: AbsenceRecord) => readDate(ngay_bd)?.getTime() ?? 0;
  const absences = [...unexcused, ...excused].sort((a, b) => timeOf(b) - timeOf(a));
  return (
    <ScreenFrame title="Lịch sử vắng">
      <PageScroll>
        <TextLabelTCNS label={translate('tavlo:Info_creater').toUpperCase()} />
        <Card>
          <ItemLabel label={translate('tavlo:Absence_with_permission')} value={excused.length} />
          <ItemLabel label={translate('tavlo:Absence_without_permission')} value={unexcused.length} isLast />
        </Card>
        <TextLabelTCNS label="LỊCH SỬ VẮNG" />
        {absences.map((absence, i) => (
          <AbsenceCard key={i} absence={absence} />
        ))}
        {!absences.length && <ItemTrong content="Bạn chưa vắng buổi nào" />}
      </PageScroll>
    </ScreenFrame>
  );
}

const AbsenceCard = ({ absence: { ngay_bd, ngay_gio_hoc, trang_thai } }: { absence: AbsenceRecord }) => (
  <Card style={styles.card}>
    <Line label="Ngày" value={formatDate(ngay_bd)} />
    <Line label="Thời gian" value={formatDate(ngay_gio_hoc, TIME)} />
    <Line label={translate('tavlo:Status')} value={trang_thai} />
  </Card>
);

const Line = ({ label, value = '' }: { label: string; value?: string }) => (
  <Text fontSize="sm">
    {label}:{' '}
    <Text color={value === translate('tavlo:Absence_with_permission') ? colors.green : colors.redColor}>{value}</Text>
  </Text>
);

const { colors } = ThemeResources;

const styles = StyleSheet.create({ card: { gap: 6 } });
