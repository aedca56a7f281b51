import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AnyPeriod } from '@/core/utils/dateRanges';
import { Badge, type BadgeScheme } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';
import { unbroken } from '@/platform/kit/unbroken';

import { WrittenText } from '../html/WrittenText';
import { Card } from './Card';
import { PeriodText } from './PeriodText';

/**
 * A text of its own, or a label with its value ("--" where there is none). Conditions may stand among the lines: what is
 * empty is left out. Long ones are cut off, unless they are marked as whole: a note, for one, that can be read nowhere
 * else.
 */
type CardLine = string | readonly [label: string, value: ReactNode, length?: 'whole'] | false | null | undefined;

export type ListCardProps = {
  /** No badge without a text. */
  status?: { text?: string | null; scheme?: BadgeScheme };
  title?: string | null;
  lines?: readonly CardLine[];
  /** From when to when; `periodFormat` can leave out the time of day. */
  period?: AnyPeriod;
  periodFormat?: string;
  /** Adds a bar in this colour at the left. */
  barColor?: string;
  onPress?: () => unknown;
  /** At the right, such as how far a task has got. */
  aside?: ReactNode;
  /** Below all else. */
  children?: ReactNode;
};

/** A record in a list. */
export function ListCard(props: ListCardProps) {
  const { status, title, lines = [], period, periodFormat, barColor, onPress, aside, children } = props;
  const content = (
    <>
      {!!status?.text && <Badge scheme={status.scheme}>{status.text}</Badge>}
      {!!title && (
        <Text fontWeight="500" numberOfLines={3}>
          {unbroken(title)}
        </Text>
      )}
      {lines.map((line, i) => line && <Line key={i} line={line} />)}
      {period && <PeriodText period={period} format={periodFormat} />}
      {children}
    </>
  );
  return (
    <Card barColor={barColor} style={aside ? styles.row : styles.card} onPress={onPress}>
      {aside ? <View style={[styles.card, styles.besideAside]}>{content}</View> : content}
      {aside}
    </Card>
  );
}

function Line({ line }: { line: Exclude<CardLine, false | null | undefined> }) {
  const [label, value, length] = typeof line === 'string' ? [line] : line;
  return (
    <Text fontSize="xs" color="gray.500" numberOfLines={length === 'whole' ? undefined : 2}>
      {label}
      {typeof line !== 'string' && (
        <>
          :{' '}
          {length === 'whole' && typeof value === 'string' && value ? (
            <WrittenText color="gray.700">{value}</WrittenText>
          ) : (
            <Text color="gray.700">{(value ?? '') === '' ? '--' : value}</Text>
          )}
        </>
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  besideAside: { flex: 1 },
});
