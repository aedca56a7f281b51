/*
 * Holds the two tabs of the administrative services and what they share: the search, the list of
 * requests and the tab shown. The list is loaded here, above both tabs, so that making a request
 * in the first can renew what the second shows.
 */
import { useState } from 'react';

import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { EKhaiBaoQuyTrinh } from '@/core/constants/services';
import { translate } from '@/core/i18n/translate';
import { rowsOf } from '@/network/calls/answers';
import { getLichSuKhaiBao } from '@/network/calls/processes';

import { DonDichVu } from './DonDichVu';
import { LichSuGuiDon } from './LichSuGuiDon';

/** The administrative services, and the requests that somebody has made. */
export default function KhaiBaoQuyTrinh() {
  const [tab, setTab] = useState(0);
  const requests = usePagedList((page, limit) => rowsOf(getLichSuKhaiBao({ page, limit, condition: {} })), []);
  const search = useListSearch(translate('tavlo:Enter_here'), { hasSign: false });
  // Serves as the `key` of the history: a new number makes React mount that tab afresh, without
  // the state it had before.
  const [changes, setChanges] = useState(0);
  // Called when a form was sent. A press on a tab goes to `setTab` alone and so loads nothing
  // again.
  const showAnew = (index: number) => {
    setTab(index);
    setChanges((count) => count + 1);
    requests.renew();
  };
  return (
    <ScreenFrame title={translate('tavlo:Administrative_service')} search={search}>
      <TabbarCustome
        index={tab}
        onIndexChange={setTab}
        tabs={[
          {
            title: EKhaiBaoQuyTrinh.DON_DICH_VU,
            page: <DonDichVu search={search} onIndexChange={showAnew} onRequestsChange={requests.renew} />,
          },
          { title: EKhaiBaoQuyTrinh.LICH_SU_GUI_DON, page: <LichSuGuiDon key={changes} requests={requests} /> },
        ]}
      />
    </ScreenFrame>
  );
}
