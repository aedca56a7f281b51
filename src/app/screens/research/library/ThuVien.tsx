/*
 * Shows a list of library visits for a span of days, the newest entries first. The picked days and
 * part of the day live in one partial filter; what is missing there is filled in on render, turned
 * into a query by conditionOf and sent page by page. BoLoc sends back just what changed, which is
 * merged into the filter, and a new span or part makes the list start over.
 */
import { useState } from 'react';
import type { ListRenderItem } from 'react-native';

import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { WIDTH } from '@/core/utils/sizing';
import { useToday } from '@/core/utils/useClock';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { rowsOf } from '@/network/calls/answers';
import { getHistoryThuVien } from '@/network/calls/library';
import type { LibraryVisit } from '@/network/records/library';
import { IconButton } from '@/platform/kit/IconButton';

import { BoLoc } from './BoLoc';
import { ItemLichSu } from './ItemLichSu';
import { conditionOf, type VisitFilter } from './visitFilter';

/** When somebody was in the library. */
export default function ThuVien() {
  const now = useToday();
  // As long as no days were picked, they are today, also on the next morning.
  const [filter, setFilter] = useState<Partial<VisitFilter>>({});
  // A default takes the place of a missing or undefined end, so if today is 2024-03-05 and just
  // from is picked as 2024-03-01, the span runs from 2024-03-01 to 2024-03-05.
  const { from = now, to = now, part } = filter;
  const visits = usePagedList(
    (page, limit) =>
      rowsOf(getHistoryThuVien({ page, limit, cond: conditionOf({ from, to, part }), sort: { createdAt: -1 } })),
    [from, to, part],
  );
  // The scanner gets this list's renew, so that it can have the visits loaded again.
  const scan = () => navigateScreen(APP_SCREEN.QRSCANNER, { onRefresh: visits.renew });
  return (
    <ScreenFrame
      title={translate('tavlo:Library_history')}
      right={
        <IconButton
          icon={<ItemIconSVG title="QRScanner" width={WIDTH(20)} height={WIDTH(20)} />}
          accessibilityLabel="Quét mã"
          backgroundColor="white"
          style={{ width: 36, height: 36 }}
          onPress={scan}
        />
      }
    >
      <BoLoc filter={{ from, to }} onChange={(change) => setFilter((before) => ({ ...before, ...change }))} />
      <PagedList list={visits} renderItem={renderVisit} />
    </ScreenFrame>
  );
}

/** The same function for every page, which spares the rows that are there. */
const renderVisit: ListRenderItem<LibraryVisit> = ({ item }) => <ItemLichSu item={item} />;
