import { StyleSheet, View } from 'react-native';

import { type TextName, translate } from '@/core/i18n/translate';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import type { ClassSession } from '@/network/records/classes';
import { Text } from '@/platform/kit/Text';

type Props = { session: ClassSession; /** Stands for a room that isn't known. */ noRoom?: string };

/** Where and at what time of the day a session is held. */
export const RoomAndPeriods = ({ session, noRoom = '--' }: Props) => (
  <View style={styles.row}>
    <Fact icon="Address" text={session.phongHoc || noRoom} />
    <Fact
      icon="time"
      text={`${translate('tavlo:Tiet')} ${session.tietBatDau || '--'} - ${session.tietKetThuc || '--'}`}
    />
  </View>
);

const Fact = ({ icon, text }: { icon: TextName; text: string }) => (
  <View style={styles.fact}>
    {/* Beside a long room, a picture by itself shrinks in browsers. */}
    <View>
      <ItemIconSVG title={translate(`tavlo:${icon}`)} width={14} height={14} />
    </View>
    <Text fontSize="xs" color="gray.700" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16, rowGap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
