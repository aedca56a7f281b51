import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getLichSuKhaiBao } from '@/network/calls/processes';

import { ItemLichSuGuiDon } from './ItemLichSuGuiDon';

/** The requests that somebody has made. They are loaded anew with each change to one of them. */
export function LichSuGuiDon({ changes }: { changes: number }) {
  // oxlint-disable-next-line react/exhaustive-deps -- each change makes it ask anew
  const requests = usePagedList((page, limit) => rowsOf(getLichSuKhaiBao({ page, limit, condition: {} })), [changes]);
  return (
    <PagedList
      list={requests}
      contentContainerStyle={{ paddingTop: 0 }}
      renderItem={({ item }) => (
        <ItemLichSuGuiDon
          data={item}
          onPress={() => navigateScreen(APP_SCREEN.CACBUOCKHAIBAO, { banGhiDon: item, refreshLichSu: requests.renew })}
          onRefresh={requests.renew}
        />
      )}
    />
  );
}
