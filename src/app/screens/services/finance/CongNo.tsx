/*
 * Lists the student's bills under two tabs and shows one total above them. The chosen tab decides
 * which states are asked for, which field of a bill is added up, and the label and colour of the
 * sum. List and total come from the same loaded bills, so they can't disagree. A press on a bill
 * opens its page with the record and the list's renew, through which that page can have the list
 * read again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PagedList } from '@/common/components/list/PagedList';
import { useWholeList } from '@/common/components/list/useWholeList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { ETrangThaiTT } from '@/core/constants/payments';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { formatVND, sum } from '@/core/utils/numbers';
import { WIDTH } from '@/core/utils/sizing';
import { SkeletonText } from '@/platform/kit/Skeleton';
import { Text } from '@/platform/kit/Text';

import { codeOf, pagesOfBills } from './bills';
import { ItemListCongNo } from './ItemListCongNo';
import { useAskOnReturn } from './useAskOnReturn';

const { OPEN, UNDERPAID, PAID } = ETrangThaiTT;

/**
 * `as const` keeps each amount a literal field name, so that `bill[tab.amount]` type-checks. The
 * states arrays are made once, which lets them serve as a dependency that changes only with the
 * tab.
 */
const tabs = [
  {
    title: translate('tavlo:chua_nop'),
    states: [OPEN, UNDERPAID],
    total: translate('tavlo:tong_chua_thanh_toan'),
    amount: 'soTienConLai',
    color: 'primary.500',
  },
  {
    title: translate('tavlo:da_nop'),
    states: [PAID],
    total: translate('tavlo:tong_da_thanh_toan'),
    amount: 'soTienDaThu',
    color: 'green.600',
  },
] as const;

/** The student's bills: those to pay, and those that are paid. */
export default function CongNo() {
  const [tab, setTab] = useState<(typeof tabs)[number]>(tabs[0]);
  // The total needs the whole list: a sum over the first page alone would be too low.
  const bills = useWholeList((page, limit) => pagesOfBills(tab.states)(page, limit), [tab.states], { keyOf: codeOf });
  useAskOnReturn(bills);
  // A refresh hides the old sum too, until the new bills are there.
  const isWaiting = bills.isLoading || bills.isRefreshing;
  // A bill without the field counts as 0: 1,000,000, nothing and 500,000 make 1,500,000.
  const total = sum((bills.data ?? []).map((bill) => bill[tab.amount] ?? 0));

  return (
    <ScreenFrame title={translate('tavlo:Debt')}>
      <TabbarCustome tabs={tabs} onIndexChange={(index) => setTab(tabs[index]!)} />
      <View style={styles.total}>
        {isWaiting ? (
          <SkeletonText lines={1} width="60%" />
        ) : (
          bills.data && (
            <Text fontSize="sm" color="gray.600">
              {tab.total}:{' '}
              <Text fontSize="lg" fontWeight="700" color={tab.color}>
                {formatVND(total)}
              </Text>
            </Text>
          )
        )}
      </View>
      <PagedList
        list={bills}
        keyExtractor={codeOf}
        renderItem={({ item, index }) => (
          <ItemListCongNo
            item={item}
            index={index}
            onNavigate={() => navigateScreen(APP_SCREEN.CHITIETCONGNO, { itemInfo: item, onRefreshList: bills.renew })}
          />
        )}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  // As high as its text, so that the list stays where it is while the amount is on its way.
  total: { minHeight: 27, marginHorizontal: WIDTH(16), alignItems: 'flex-end', justifyContent: 'center' },
});
