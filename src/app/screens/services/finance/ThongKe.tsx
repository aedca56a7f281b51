/*
 * Lists the lines of a bill in a table and puts their sum beneath it. Both come from the same
 * `lines`: the cells pick one text per column, while `totalOf` does the adding. Each cell passes
 * through `inStateColor`, so a line has one look across its whole row. Nothing is loaded or kept
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { ItemInfor } from '@/common/components/table/ItemInfor';
import { type Column, Table } from '@/common/components/table/Table';
import { ETrangThaiTT, TrangThaiTT } from '@/core/constants/payments';
import { translate } from '@/core/i18n/translate';
import { formatVND } from '@/core/utils/numbers';
import { getStatusPaymentColorByValue } from '@/core/utils/status';
import type { BillItem } from '@/network/records/finance';
import { Text } from '@/platform/kit/Text';
import { colorOf } from '@/platform/kit/theme';
import { unbroken } from '@/platform/kit/unbroken';

import { Caption } from './Caption';
import { totalOf } from './payment';

/** The lines of a bill and what they come to. */
export const ThongKe = ({ lines }: { lines: BillItem[] }) => (
  <View>
    <Caption>{translate('tavlo:Payment_Detail')}</Caption>
    <Table columns={columns} rows={lines} />
    <View style={styles.total}>
      <Text fontWeight="700">{translate('tavlo:Sum')}</Text>
      <Text fontWeight="700" color="primary.500">
        {formatVND(totalOf(lines))}
      </Text>
    </View>
  </View>
);

/**
 * Has to stand above `columns`, which calls it while the module loads. `styles` may stand below,
 * since it is read only when a cell renders.
 */
const inStateColor = (textOf: (line: BillItem) => string | number | undefined, textAlign?: 'left') =>
  function Cell(line: BillItem) {
    const scheme = getStatusPaymentColorByValue(TrangThaiTT[line.status ?? '']);
    // `totalOf` counts no price for a closed line, so its amount is struck through.
    const isVoid = line.status === ETrangThaiTT.CLOSED;
    return (
      <ItemInfor
        content={textOf(line)}
        textStyle={[
          scheme !== 'default' && { color: colorOf(`${scheme}.700`) },
          isVoid && styles.void,
          textAlign && { textAlign, alignSelf: 'stretch' },
        ]}
      />
    );
  };

/**
 * The amount is the price of one unit, not the product: 3 units at 200 show as `3 x ` and the
 * formatted 200. Without a quantity, or with 0, the price stands alone. The factor has its own
 * column.
 */
const columns: Column<BillItem>[] = [
  {
    title: translate('tavlo:Category'),
    width: 180,
    cell: inStateColor(({ ten }) => unbroken(ten || translate('tavlo:Chua_cap_nhat')), 'left'),
  },
  { title: translate('tavlo:HeSo'), width: 80, cell: inStateColor(({ heSo }) => heSo) },
  {
    title: translate('tavlo:Amount_of_money'),
    width: 120,
    cell: inStateColor(({ quantity, unitAmount = 0 }) => `${quantity ? `${quantity} x ` : ''}${formatVND(unitAmount)}`),
  },
  {
    title: translate('tavlo:Discount'),
    width: 103,
    cell: inStateColor(({ amountDiscount = 0 }) => formatVND(amountDiscount)),
  },
];

const styles = StyleSheet.create({
  total: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 12 },
  void: { textDecorationLine: 'line-through' },
});
