/*
 * Draws the two sorts of card on the page of graduation conditions: a study condition with its
 * figure against a target, and a kind of certificate that can be pressed for details. Both end in
 * State, which words and colours the outcome, and they share the colours and styles kept here.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import type { OutputStandardStatus } from '@/network/records/results';
import { Text } from '@/platform/kit/Text';

import type { StudyCondition } from './conditions';

/**
 * `text` also colours the line in State; `ground` is only for the pill behind a study condition's
 * figure.
 */
const MET = { text: '#389500', ground: '#d8eacb' };
const UNMET = { text: '#9b0000', ground: '#ffedef' };

/**
 * A value of 0 is a real figure and is shown, but a target of 0 counts as none: 0 credits with 0
 * planned reads "0 / --".
 */
export function StudyConditionCard({ condition }: { condition: StudyCondition }) {
  // `missing` is filled in even for a condition that is met: 135 credits of 130 give "Còn thiếu -5
  // tín chỉ". It must therefore be passed on only while `hoanThanh` is false, as State's text is
  // below.
  const { title, value, chuanDauRa, hoanThanh, missing = 'Chưa đạt' } = condition;
  const { text, ground } = hoanThanh ? MET : UNMET;
  return (
    <Card style={styles.card}>
      <View style={[styles.pill, { backgroundColor: ground }]}>
        <Text fontSize="xl" fontWeight="600" color={text}>
          {value ?? '--'}
          <Text fontSize="sm" fontWeight="400" color="black">
            {` / ${chuanDauRa || '--'}`}
          </Text>
        </Text>
      </View>
      <Text fontSize="sm" color="black" style={styles.title}>
        {title}
      </Text>
      <State isMet={hoanThanh} text={hoanThanh ? undefined : missing} />
    </Card>
  );
}

/** Leads to the certificates of its kind: those that count, and those that the student has. */
export function CertificateCard({ certificate }: { certificate: OutputStandardStatus }) {
  // A certificate whose outcome is absent counts as not met.
  const isMet = !!certificate.datChuanDauRa;
  return (
    <Card
      style={[styles.card, !isMet && styles.unmet]}
      onPress={() => navigateScreen(APP_SCREEN.CHITIETCDR, { data: certificate })}
    >
      <ItemIconSVG title={isMet ? 'Hoàn thành' : 'Chưa hoàn thành'} />
      <Text fontSize="sm" color={isMet ? 'black' : UNMET.text} style={styles.title}>
        {certificate.loaiChungChi?.ten ?? '--'}
      </Text>
      <State isMet={isMet} />
    </Card>
  );
}

/**
 * The default also applies when `text` is passed as undefined, which is how StudyConditionCard
 * gets 'Đã đạt' for a condition that is met.
 */
const State = ({ isMet, text = isMet ? 'Đã đạt' : 'Chưa đạt' }: { isMet: boolean; text?: string }) => (
  <Text fontSize="xs" color={isMet ? MET.text : UNMET.text} style={styles.title}>
    {text}
  </Text>
);

/**
 * The cards have a fixed width, so titles of more than one line are centred as well.
 */
const styles = StyleSheet.create({
  card: { width: WIDTH(165), alignItems: 'center', gap: HEIGHT(8) },
  unmet: { backgroundColor: '#f8eded' },
  pill: { paddingVertical: HEIGHT(4), paddingHorizontal: WIDTH(12), borderRadius: 100 },
  title: { textAlign: 'center' },
});
