/*
 * Draws one bill of the list as a card that opens it. The title is the bill's name, else that of
 * its period, else a text saying it isn't known yet; empty names are passed over too. The paid
 * amount is green once there is one, and gray when it is zero or absent.
 */
import { StyleSheet, View } from 'react-native';

import { ListCard } from '@/common/components/cards/ListCard';
import { SlideAnimatedItem } from '@/common/components/screen/SlideAnimatedItem';
import { translate } from '@/core/i18n/translate';
import { formatVND } from '@/core/utils/numbers';
import type { Bill } from '@/network/records/finance';
import { Text, type TextProps } from '@/platform/kit/Text';

type Props = { item: Bill; index: number; onNavigate: () => void };

/** A bill, with what is left of it and what is paid. */
export const ItemListCongNo = ({ item, index, onNavigate }: Props) => (
  <SlideAnimatedItem index={index}>
    <ListCard title={item.name || item.dotThu?.tenDot || translate('tavlo:Chua_cap_nhat')} onPress={onNavigate}>
      <Amount label={translate('tavlo:Remain')} amount={item.soTienConLai} color="primary.500" />
      <Amount
        label={translate('tavlo:Has_paid')}
        amount={item.soTienDaThu}
        color={item.soTienDaThu ? 'green.600' : 'gray.500'}
      />
    </ListCard>
  </SlideAnimatedItem>
);

/**
 * The default covers an amount that is undefined, which reads as zero; a null would not be
 * replaced.
 */
const Amount = ({ label, amount = 0, color }: { label: string; amount?: number } & Pick<TextProps, 'color'>) => (
  <View style={styles.row}>
    <Text fontSize="sm" color="gray.500">
      {label}:
    </Text>
    <Text fontWeight="700" color={color}>
      {formatVND(amount)}
    </Text>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 } });
