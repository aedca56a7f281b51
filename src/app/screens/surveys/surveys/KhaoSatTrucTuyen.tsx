/*
 * Shows the survey rounds in two tabs, each a paged list. The screen holds the index of the chosen
 * tab and turns it into a kind, which the list below sends with its request and hands to each
 * card. A card also receives the list's `renew`, so it can have the rounds fetched again.
 */
import { useState } from 'react';

import { TotalSV } from '@/common/components/buttons/TotalSV';
import { ItemKhaoSatTrucTuyen, type SurveyTab } from '@/common/components/cards/ItemKhaoSatTrucTuyen';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarCustome } from '@/common/components/tabs/TabbarCustome';
import { translate } from '@/core/i18n/translate';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getKhaoSat } from '@/network/calls/surveys';

/**
 * Same order as the tab titles below, as the tab's index picks from here: index 1 gives
 * DA_DIEN_RA.
 */
const kinds: SurveyTab[] = ['DANG_DIEN_RA', 'DA_DIEN_RA'];

/** The survey rounds that are open, and those that have ended. */
export default function KhaoSatTrucTuyen() {
  const [tab, setTab] = useState(0);
  return (
    <ScreenFrame title={translate('tavlo:Online_survey')}>
      <TabbarCustome
        tabs={[{ title: translate('tavlo:Happening') }, { title: translate('tavlo:Happened') }]}
        onIndexChange={setTab}
      />
      <ListKhaoSat type={kinds[tab]!} />
    </ScreenFrame>
  );
}

function ListKhaoSat({ type }: { type: SurveyTab }) {
  // `type` is listed as a dependency because the request reads it; without it the list could keep
  // showing the rounds of the tab that was left.
  const rounds = usePagedList(
    (page, limit) =>
      rowsOf(
        recordIfAny(
          getKhaoSat({
            page,
            limit,
            sort: { thoiGianKetThuc: -1 },
            condition: { kichHoat: true },
            filters: [{ active: true, field: 'loai', operator: 'eq', values: ['BIEU_MAU'] }],
            thoiGian: type,
          }),
          page > 1,
        ),
      ),
    [type],
  );
  // The total counts the rows the list holds, falling back on the earlier ones while there is no
  // `data`.
  return (
    <PagedList
      list={rounds}
      contentContainerStyle={{ paddingTop: 0 }}
      ListHeaderComponent={<TotalSV total={(rounds.data ?? rounds.earlier)?.length} name="kết quả" />}
      renderItem={({ item }) => <ItemKhaoSatTrucTuyen item={item} type={type} refreshData={rounds.renew} />}
    />
  );
}
