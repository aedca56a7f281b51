import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { EMapColorTrangThaiLamNgoaiGio, TrangThaiLamNgoaiGio } from '@/core/constants/weeklySchedule';
import { Text } from '@/platform/kit/Text';

type Props = {
  /** Stands for the kind of what was recorded; white without one. */
  color?: string;
  title?: string;
  lines: readonly (readonly [label: string, value: string | number | undefined])[];
};

/** Kinds whose colours are too pale for white texts. */
const PALE = [TrangThaiLamNgoaiGio.CUOI_TUAN, TrangThaiLamNgoaiGio.DEM];
const paleColors = ['white', ...PALE.map((kind) => String(EMapColorTrangThaiLamNgoaiGio[kind]))];

/** What was recorded of a day, in the colour of its dot. */
export function ColorCard({ color = 'white', title, lines }: Props) {
  const ink = paleColors.includes(color) ? 'black' : 'white';
  return (
    <Card style={[styles.card, { backgroundColor: color }]}>
      <Text fontWeight="600" color={ink}>
        {title}
      </Text>
      {lines.map(([label, value]) => (
        <Text key={label} color={ink}>
          {label}: {value}
        </Text>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 4 } });
