/*
 * Lists the person's feedback, newest first, under three tabs: all, unanswered and answered. The
 * tabs differ only in the condition sent to the server. Changing the tab sets the index, the index
 * picks the condition, and the one paged list loads again with it. Pressing an entry opens its
 * details with the record that the list already has.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { DATE_TIME, formatDate } from '@/core/utils/dateText';
import { rowsOf } from '@/network/calls/answers';
import { getPhanHoi } from '@/network/calls/feedback';
import type { FeedbackItem } from '@/network/records/feedback';
import { Badge } from '@/platform/kit/Badge';
import { Text } from '@/platform/kit/Text';

/**
 * The position counts: the tab bar reports an index, and the same index picks the condition here.
 * An empty condition filters nothing out.
 */
const tabs = [
  { title: translate('tavlo:All'), condition: {} },
  { title: translate('tavlo:Not_ans'), condition: { daTraLoiPhanHoi: false } },
  { title: translate('tavlo:Ans'), condition: { daTraLoiPhanHoi: true } },
];

/** What somebody has written to the university's units, and whether it was answered. */
export default function PhanHoiM3() {
  // Has to stay a valid index into `tabs`, as the lookup below asserts that there is an entry. It
  // starts at 0, the tab for everything.
  const [tab, setTab] = useState(0);
  // One for all tabs: a question can be answered while another tab shows.
  const items = usePagedList(
    (page, limit) => rowsOf(getPhanHoi({ page, limit, sort: { createdAt: -1 }, condition: tabs[tab]!.condition })),
    [tab],
  );
  // One element that every tab gets as its page, so the tabs show the same list and differ only in
  // what is loaded into it.
  const page = (
    <PagedList
      list={items}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => <ItemListPhanHoi item={item} />}
    />
  );
  // `onIndexChange` is what makes the list follow the tabs; without it each tab would go on
  // showing the entries of the first.
  return (
    <ScreenFrame title="Lịch sử phản hồi">
      <TabbarCustome tabs={tabs.map(({ title }) => ({ title, page }))} onIndexChange={setTab} />
    </ScreenFrame>
  );
}

/**
 * A record without `daTraLoiPhanHoi` counts as unanswered. Text and colour of the badge hang on
 * the same flag, so they can't disagree.
 */
const ItemListPhanHoi = ({ item }: { item: FeedbackItem }) => (
  <Card style={styles.card} onPress={() => navigateScreen(APP_SCREEN.THONGTINPHANHOI, { item })}>
    <Text fontWeight="500" numberOfLines={3}>
      {item.noiDungPhanHoi?.trim()}
    </Text>
    <View style={styles.row}>
      <Text fontSize="xs" color="gray.500">
        {formatDate(item.createdAt, DATE_TIME)}
      </Text>
      <Badge scheme={item.daTraLoiPhanHoi ? 'success' : 'error'}>
        {translate(item.daTraLoiPhanHoi ? 'tavlo:Ans' : 'tavlo:Not_ans')}
      </Badge>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  list: { paddingTop: 0 },
  card: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
