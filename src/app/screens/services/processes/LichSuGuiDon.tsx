/*
 * Draws the list of requests that its parent loads, and opens the one that is pressed. The same
 * `requests.renew` goes to the opened screen and to the card, so a change made in either loads
 * this list again.
 */
import { PagedList } from '@/common/components/list/PagedList';
import type { PagedRows } from '@/common/components/list/usePagedList';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import type { ServiceRequest } from '@/network/records/processes';

import { ItemLichSuGuiDon } from './ItemLichSuGuiDon';

/** The requests that somebody has made. */
export function LichSuGuiDon({ requests }: { requests: PagedRows<ServiceRequest> }) {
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
