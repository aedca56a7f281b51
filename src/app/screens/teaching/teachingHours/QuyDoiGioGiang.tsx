/*
 * Lists the conversion periods in a table and opens the details of the one pressed, passing its
 * whole record along. The sort state drives the flow: pressing the name header moves it on, which
 * changes the request and loads the list again, and also rebuilds the columns. Sorting is left to
 * the gateway; this screen doesn't reorder the rows it gets.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWholeList } from '@/common/components/list/useWholeList';
import { Loaded } from '@/common/components/load/Loaded';
import { PullToReload } from '@/common/components/load/PullToReload';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { roundNumberWith2DigitsAfterComma } from '@/core/utils/numbers';
import { WIDTH } from '@/core/utils/sizing';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { rowsOf } from '@/network/calls/answers';
import { getDotQuyDoiGioGiang } from '@/network/calls/teachingHours';
import type { HourConversionPeriod } from '@/network/records/teachingHours';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { ListHeaderTable } from './ListHeaderTable';

/** By name upwards, downwards, or as the gateway orders them. */
type Sort = 1 | -1 | 0;

/**
 * Each press moves one step round the cycle 0, 1, -1 and back to 0, so the third press restores
 * the gateway's own order.
 */
const nextSort = { 0: 1, 1: -1, [-1]: 0 } as const;

/** The periods in which teaching is converted into standard hours. */
export default function QuyDoiGioGiang() {
  const [sort, setSort] = useState<Sort>(0);
  // With sort at 0 the spread adds nothing, so the request carries no sort key; at -1 it carries {
  // tenDotQuyDoi: -1 }. The dependency list makes a change of sort load the list again.
  const periods = useWholeList(
    (page, limit) =>
      rowsOf(getDotQuyDoiGioGiang({ page, limit, condition: {}, ...(sort && { sort: { tenDotQuyDoi: sort } }) })),
    [sort],
  );

  // Must depend on sort: the header's handler closes over it, and a stale one would keep choosing
  // the same next step.
  const columns = useMemo(
    (): Column<HourConversionPeriod>[] => [
      {
        title: <HeaderTenQuyDoi sort={sort} onPress={() => setSort(nextSort[sort])} />,
        width: 192,
        cell: ({ tenDotQuyDoi }) => tenDotQuyDoi,
      },
      {
        title: 'Tổng giờ chuẩn',
        width: 108,
        cell: ({ tongGioChuan }) => roundNumberWith2DigitsAfterComma(tongGioChuan),
      },
    ],
    [sort],
  );

  // While there is no data, the count falls back on the earlier rows, and on 0 without those.
  return (
    <ScreenFrame title={translate('tavlo:Quy_doi_gio_giang')}>
      <View style={styles.head}>
        <ListHeaderTable
          quantity={(periods.data ?? periods.earlier)?.length ?? 0}
          onReload={() => void periods.reload()}
        />
      </View>
      <Loaded of={periods}>
        {(rows) => (
          <Table
            fillsScreen
            columns={columns}
            rows={rows}
            refreshControl={<PullToReload of={periods} />}
            onPress={(data) => navigateScreen(APP_SCREEN.CHITIETGIOGIANG, { data })}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}

function HeaderTenQuyDoi({ sort, onPress }: { sort: Sort; onPress: () => void }) {
  // Both directions look the same; only the unsorted state is black and without the underline.
  const color = sort ? 'primary.500' : 'black';
  return (
    <Pressable hitSlop={12} style={styles.cell} onPress={onPress}>
      <Text fontSize="sm" color={color} style={!!sort && styles.sorted}>
        Tên đợt
      </Text>
      <ItemIconSVG title="Điều hướng" color={color} width={WIDTH(18)} height={WIDTH(18)} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: WIDTH(16) },
  cell: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  sorted: { textDecorationLine: 'underline' },
});
