/*
 * Lists the declarations of one type of research for a chosen academic year. The year comes from
 * useResearchYear, starting with the one in the route if there is one, and the works load after
 * it. If the years fail, a notice with a retry stands above the list, which still fills. The cards
 * and the form for a new declaration share one refresh, which loads the works again after a
 * change.
 */
import { ChoiceFilter } from '@/common/components/filters/ChoiceFilter';
import { PagedList } from '@/common/components/list/PagedList';
import { useWholeList } from '@/common/components/list/useWholeList';
import { evenWithout } from '@/common/components/load/allOf';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN, type ScreenProps } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getSanPhamNCKH } from '@/network/calls/research';
import type { ResearchType } from '@/network/records/forms';

import { ItemKhaiBao } from './ItemKhaiBao';
import { useResearchYear } from './useResearchYear';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    DANHSACHKHAIBAONCKH: { dataLoaiHinh: ResearchType; /** The academic year to begin with. */ dotId?: string };
  }
}

/** What somebody has declared of one type of research, by academic year. */
export default function DanhSachKhaiBaoNCKH({ route: { params } }: ScreenProps<'DANHSACHKHAIBAONCKH'>) {
  const { dataLoaiHinh } = params;
  const year = useResearchYear(params.dotId);
  // Type and year are the list's key, since the request reads both: another year loads another
  // list. With no year, dotId is undefined and the condition narrows by type alone.
  const works = useWholeList(
    (page, limit) =>
      rowsOf(getSanPhamNCKH({ page, limit, condition: { loaiHinhNckhId: dataLoaiHinh._id, dotId: year.value } })),
    [dataLoaiHinh._id, year.value],
    // Without the years, those of all years show.
    { after: evenWithout(year) },
  );
  const refresh = works.renew;
  // No data goes along, which tells the form to make a new declaration. The button that calls this
  // needs a year, so dotId is set here.
  const add = () => navigateScreen(APP_SCREEN.VIEWRENDERNCKH, { dataLoaiHinh, dotId: year.value, onRefresh: refresh });
  return (
    <ScreenFrame
      title={dataLoaiHinh.ten || translate('tavlo:Scientific_and_technological_results')}
      // Without its year, a declaration would be in no list.
      right={!!year.value && <HeaderButton icon="add" label={translate('tavlo:Add')} onPress={add} />}
    >
      <ChoiceFilter choice={year} name={translate('tavlo:School_year')} />
      {year.hasFailed && <NotLoaded atEdge what={translate('tavlo:School_year')} onRetry={year.reload} />}
      <PagedList
        list={works}
        renderItem={({ item }) => (
          <ItemKhaiBao data={item} dataLoaiHinh={dataLoaiHinh} dotId={year.value} onRefresh={refresh} />
        )}
      />
    </ScreenFrame>
  );
}
