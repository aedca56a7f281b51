/*
 * Lists the declaration periods as cards, which usePagedList obtains through fetchPeriods. A card
 * shows the approval status as text and picks its colours by looking that same text up in a map,
 * with an empty key when there is none. Pressing a card passes the whole period to the detail
 * screen, together with the list's own renew as onRefresh.
 */
import { ListCard } from '@/common/components/cards/ListCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { MapKeyColorTrangThaiDuyetKeKhaiTaiSan } from '@/core/constants/staffReviews';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { DATE } from '@/core/utils/dateText';

import { fetchPeriods } from './declaration';

/** The periods in which the person declares assets and income. */
export default function KeKhaiTaiSan() {
  const periods = usePagedList(fetchPeriods, []);
  return (
    <ScreenFrame title={translate('tavlo:Asset_declaration')}>
      <PagedList
        list={periods}
        renderItem={({ item }) => {
          // The approval's note stands in only when ghiChu is null or undefined. An empty ghiChu
          // still wins, and the line is then left out because of the !!note test below.
          const note = item.ghiChu ?? item.ghiChuPheDuyet;
          return (
            <ListCard
              status={{
                text: item.trangThaiDuyet,
                scheme: MapKeyColorTrangThaiDuyetKeKhaiTaiSan[item.trangThaiDuyet ?? ''],
              }}
              title={item.tenDot}
              lines={[[translate('tavlo:Loai'), item.loai], !!note && [translate('tavlo:Note'), note, 'whole']]}
              period={item}
              periodFormat={DATE}
              onPress={() => navigateScreen(APP_SCREEN.DETAILKEKHAI, { data: item, onRefresh: periods.renew })}
            />
          );
        }}
      />
    </ScreenFrame>
  );
}
