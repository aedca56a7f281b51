/*
 * Draws one service as a card to press, with its name, the department responsible and, at the
 * lower right, its fee or else an arrow. What `feeOf` returns decides between these two, and also
 * whether the red badge appears: it marks a service that asks for payment but has no amount to
 * show.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { EDonViTienTe } from '@/core/constants/payments';
import { translate } from '@/core/i18n/translate';
import { formatVND } from '@/core/utils/numbers';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import type { ServiceProcess } from '@/network/records/processes';
import { Badge } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';

type Props = { data: ServiceProcess; onPress: () => void };

/** A service to ask for: who is responsible for it, and what it costs. */
export function ItemKhaiBaoQuyTrinh({ data, onPress }: Props) {
  const { ten, cauTrucThanhToan, boPhanChiuTrachNhiem } = data;
  // A service may come without any payment details. The empty object lets `feeOf` take its fields
  // apart all the same, and the result is undefined.
  const fee = feeOf(cauTrucThanhToan ?? {});
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.row}>
        <Text fontWeight="500" numberOfLines={3} style={styles.text}>
          {ten?.trim() || translate('tavlo:Chua_cap_nhat')}
        </Text>
        {cauTrucThanhToan?.yeuCauTraPhi && !fee && <Badge scheme="red">{translate('tavlo:Tra_phi')}</Badge>}
      </View>
      <View style={[styles.row, styles.below]}>
        <Text fontSize="xs" color="gray.500" style={styles.text}>
          {boPhanChiuTrachNhiem?.ten}
        </Text>
        {fee ? (
          <Text fontWeight="700" color="primary.500">
            {fee}
          </Text>
        ) : (
          <ItemIconSVG title="Arrow-Right" />
        )}
      </View>
    </Card>
  );
}

/**
 * A missing amount becomes NaN and a zero stays 0. Both are falsy, so neither is shown as a fee.
 * An amount of 50000 in VND goes through `formatVND`, while 20 with the currency `USD` becomes `20
 * USD`.
 */
function feeOf({ yeuCauTraPhi, soTien, currency }: NonNullable<ServiceProcess['cauTrucThanhToan']>) {
  const amount = Number(soTien);
  if (!yeuCauTraPhi || !amount) return undefined;
  return currency === EDonViTienTe.VND ? formatVND(amount) : `${soTien} ${currency ?? ''}`;
}

const styles = StyleSheet.create({
  card: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  below: { alignItems: 'center' },
  text: { flex: 1 },
});
