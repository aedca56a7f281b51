import { StyleSheet, View } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { Badge } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';

import { Card } from '../cards/Card';
import { GradeFlags } from './GradeFlags';

type Props = {
  name?: string | null;
  credits?: number | null;
  /** In place of the credits. */
  classCode?: string;
  /** The letter grades, one for each attempt; an empty list shows "--", none shows nothing. */
  grades?: readonly (string | null | undefined)[];
  onPress?: () => void;
};

/** A course, half as wide as the screen: two stand side by side. */
export function SubjectCard({ name, credits, classCode, grades, onPress }: Props) {
  return (
    <Card isMarked style={styles.card} onPress={onPress}>
      <View style={styles.corner}>
        <ItemIconSVG title="card-LTC-1" />
      </View>
      <View style={styles.head}>
        {classCode === undefined ? (
          <Badge scheme="blue" marginTop={TOP}>{`${credits || 0} ${translate('tavlo:Credits')}`}</Badge>
        ) : (
          <Badge scheme="primary" marginTop={TOP}>
            {classCode}
          </Badge>
        )}
        {grades && <GradeFlags grades={grades} />}
      </View>
      <Text fontWeight="500" numberOfLines={3}>
        {name || '--'}
      </Text>
    </Card>
  );
}

const TOP = HEIGHT(12);

const styles = StyleSheet.create({
  card: { width: WIDTH(165), minHeight: HEIGHT(90), paddingTop: 0, paddingLeft: WIDTH(14), paddingRight: WIDTH(10) },
  corner: { position: 'absolute', right: 0, bottom: 0, opacity: 0.5 },
  head: { flexDirection: 'row', gap: 4, marginBottom: HEIGHT(8) },
});
