import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { translate } from '@/core/i18n/translate';
import type { ClassSession } from '@/network/records/classes';
import { Divider } from '@/platform/kit/Divider';
import { Text } from '@/platform/kit/Text';

import { RoomAndPeriods } from './RoomAndPeriods';

type Props = { infoCard: ClassSession; title: string; /** Goes before the session's own. */ tenHocPhan?: string };

/** Which session a screen is about. */
export function HeaderBuoiHoc({ infoCard, title, tenHocPhan }: Props) {
  const missing = translate('tavlo:Chua_cap_nhat');
  return (
    <Card style={styles.card}>
      <Text fontWeight="600" style={styles.centred}>
        {tenHocPhan || infoCard.lopHocPhan?.hocPhan?.ten || missing}
      </Text>
      <Text fontSize="sm" color="gray.500" style={styles.centred}>
        {title}
      </Text>
      <Divider width={64} alignSelf="center" />
      <RoomAndPeriods session={infoCard} noRoom={missing} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8 },
  centred: { textAlign: 'center' },
});
