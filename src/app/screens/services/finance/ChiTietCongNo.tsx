/*
 * Shows one bill, starting from the record in the route's params and reading it again through
 * loadBill. A single load feeds the title card, the way to pay, the lines and the history; where
 * lines or history are lacking, a notice with a retry stands in and the rest stays readable. The
 * page also calls the onRefreshList it was given, because what it learns about the amount left
 * concerns the list behind it too.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { useNewestTask } from '@/common/components/list/useWholeList';
import { LoadedPage } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TrangThaiTT } from '@/core/constants/payments';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { useMounted } from '@/core/utils/hooks';
import { getStatusPaymentColorByValue } from '@/core/utils/status';
import type { Bill } from '@/network/records/finance';
import { Badge } from '@/platform/kit/Badge';
import { Divider } from '@/platform/kit/Divider';
import { Text } from '@/platform/kit/Text';
import { unbroken } from '@/platform/kit/unbroken';
import { useIsInFront } from '@/platform/kit/useIsInFront';

import { PaidHistory } from './PaidHistory';
import { isSettled, type LoadedBill, loadBill } from './payment';
import { ThongKe } from './ThongKe';
import { ThongTinThanhToan } from './ThongTinThanhToan';
import { useAskOnReturn } from './useAskOnReturn';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    CHITIETCONGNO: { itemInfo: Bill; onRefreshList: () => void };
  }
}

/** One bill: what is to pay, its lines and the payments so far. */
export default function ChiTietCongNo({ route: { params } }: ScreenProps<'CHITIETCONGNO'>) {
  const begin = useNewestTask();
  // This holder keeps its identity as long as the params hold the same bill. It is a dependency of
  // the load below, which an object made anew on each render would change every time.
  const known = useMemo(() => ({ current: { bill: params.itemInfo } }), [params.itemInfo]);
  const loaded = useLoad(() => loadBill(known, begin()), [known, begin]);
  const refresh = () => {
    void loaded.reload({ silent: true });
    params.onRefreshList();
  };
  useAskOnReturn(loaded);
  // What is left to pay may have changed since the list was loaded.
  const { soTienConLai } = loaded.data?.bill ?? params.itemInfo;
  // Until the load has answered, the amount is the one from the params, so an unchanged bill
  // changes nothing here. If the list said 1,000,000 and the load says 400,000, the dependency
  // changes.
  useMounted(params.onRefreshList, [soTienConLai]);
  // Whoever comes back from the transfer may have paid meanwhile.
  const isInFront = useIsInFront();
  useMounted(() => {
    // Going out of front changes the dependency as well, and there is nothing to ask for then.
    if (!isInFront) return;
    // After a stay in another app the page has asked already.
    if (!loaded.askedAt.current) void loaded.reload({ silent: true });
    // Outside the condition above, since askedAt tells of this page's own load and not of the
    // list's.
    params.onRefreshList();
  }, [isInFront]);

  // A missing history gets the notice, while an empty one counts as loaded: PaidHistory then draws
  // nothing.
  return (
    <ScreenFrame title={translate('tavlo:Debt_Detail')}>
      <LoadedPage of={loaded}>
        {(found) => (
          <>
            <Title of={found} />
            {!isSettled(found.bill) && <ThongTinThanhToan of={found} onRefresh={refresh} onRetry={loaded.reload} />}
            {/* Where the button to pay would be: without the payments there is none. */}
            {!found.history && <NotLoaded what="Lịch sử thanh toán" onRetry={loaded.reload} />}
            {found.lines ? (
              <ThongKe lines={found.lines} />
            ) : (
              <NotLoaded what={translate('tavlo:Payment_Detail')} onRetry={loaded.reload} />
            )}
            {found.history && <PaidHistory transactions={found.history} />}
          </>
        )}
      </LoadedPage>
    </ScreenFrame>
  );
}

function Title({ of: { bill, isListed } }: { of: LoadedBill }) {
  // A badge needs a bill that is listed or settled, and a status that has a label in TrangThaiTT.
  // If either is lacking, state is falsy and the badge is left out.
  const { dotThu, status = '' } = bill;
  // What was to pay when the bill was last read may be paid by now.
  const state = (isListed || isSettled(bill)) && TrangThaiTT[status];
  // Replaces an empty name as well as an absent one (`||`), but a date only when formatDate gives
  // null or undefined (`??`).
  const missing = translate('tavlo:Chua_cap_nhat');
  return (
    <Card style={styles.card}>
      <Text fontSize="md" fontWeight="600" style={styles.name}>
        {unbroken(dotThu?.tenDot || missing)}
      </Text>
      <Divider width={60} alignSelf="center" />
      <View style={styles.period}>
        <Text fontSize="xs" color="gray.500">
          {translate('tavlo:From')}: {formatDate(dotThu?.thoiGianBatDau, DATE_TIME) ?? missing}
        </Text>
        <Text fontSize="xs" color="gray.500">
          {translate('tavlo:To')}: {formatDate(dotThu?.thoiGianKetThuc, DATE_TIME) ?? missing}
        </Text>
      </View>
      {state && (
        <Badge alignSelf="center" scheme={getStatusPaymentColorByValue(state)}>
          {state}
        </Badge>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10 },
  name: { textAlign: 'center' },
  period: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
});
