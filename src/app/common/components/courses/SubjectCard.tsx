import { StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { WIDTH } from '@/core/utils/sizing';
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
    <Card style={styles.card} onPress={onPress}>
      {classCode === undefined ? (
        <Badge scheme="blue">{`${credits || 0} ${translate('tavlo:Credits').toLowerCase()}`}</Badge>
      ) : (
        <Badge scheme="primary" variant="solid">
          {classCode}
        </Badge>
      )}
      <Text fontWeight="500" numberOfLines={3}>
        {name || '--'}
      </Text>
      {grades && <GradeFlags grades={grades} />}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { width: WIDTH(165), minHeight: 96, gap: 8 } });
