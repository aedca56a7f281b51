/*
 * Draws the head above a sheet: the period for scoring, the state, whether scoring is open, and
 * the total. It keeps no state and works everything out from its props at each render, so it
 * serves typed points as well as loaded ones. The period and the class show only when the points
 * are the student's own.
 */
import { StyleSheet, View } from 'react-native';

import { colorTrangThaiPhieuDiemRL } from '@/core/constants/conductScores';
import { ThemeResources } from '@/core/theme/resources';
import { isOpenNow } from '@/core/utils/dateRanges';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import type { ConductScoringRound, ScoreAnswer, SheetState } from '@/network/records/conductScores';
import { Badge } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';

import { classOf, totalOf } from './sheetRules';

type Props = {
  round: ConductScoringRound;
  state?: SheetState;
  /** None while they load. */
  points?: ScoreAnswer[];
  /** Whether the points are the student's own: then their class shows too, and when they can be given. */
  isOwn: boolean;
};

/** How far a sheet has got, and what its points come to. */
export function SheetHead({ round, state, points, isOwn }: Props) {
  // A round without a period is treated as one with neither start nor end, so both dates below
  // fall back to dashes.
  const period = round.thoiGianSVChamDiem ?? {};
  const isOpen = isOpenNow(period);
  // With a start but no end the line reads like "(start - --)"; the brackets and the dash between
  // stay.
  const from = formatDate(period.thoiGianBatDau, DATE_TIME) ?? '--';
  const to = formatDate(period.thoiGianKetThuc, DATE_TIME) ?? '--';
  // Stays undefined while there are no points, which keeps "not loaded" apart from a total of 0.
  // That is why the class is tested against undefined: a total of 0 still gets its class, while
  // missing points leave the sum blank.
  const total = points && totalOf(points);
  return (
    <View style={styles.head}>
      {isOwn && (
        <Text fontWeight="600" color="black" style={styles.period}>
          {`(${from} - ${to})`}
        </Text>
      )}
      <View style={styles.row}>
        <Text>Trạng thái:</Text>
        {state && <Badge scheme={colorTrangThaiPhieuDiemRL[state]}>{state}</Badge>}
        <Badge scheme={isOpen ? 'green' : 'red'}>
          {isOpen ? 'Trong thời gian chấm điểm' : 'Ngoài thời gian chấm điểm'}
        </Badge>
      </View>
      <View style={[styles.row, styles.sums]}>
        <Text fontWeight="600" color="black">
          {isOwn && total !== undefined && `Xếp loại: ${classOf(total)}`}
        </Text>
        <Text fontWeight="600" color="black">
          Tổng: {total}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    gap: 8,
    paddingVertical: HEIGHT(12),
    paddingHorizontal: WIDTH(16),
    backgroundColor: 'white',
    ...ThemeResources.themes.shadowOffset,
  },
  period: { textAlign: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  sums: { justifyContent: 'space-between' },
});
