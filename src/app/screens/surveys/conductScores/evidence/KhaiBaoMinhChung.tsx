/*
 * Lists the kinds of evidence open to students and leads from each to its declarations. The loaded
 * kinds are narrowed down at each render, first to those that name SINH_VIEN among who may enter
 * them, then to those whose name matches the typed search. A kind that names nobody is left out.
 */
import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { FunctionRow } from '@/common/components/menu/FunctionRow';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { matchesSearch } from '@/core/utils/text';
import { rowsOf } from '@/network/calls/answers';
import { getDanhSachMinhChung } from '@/network/calls/conductScores';

/** The kinds of evidence that students can declare for their conduct score. */
export default function KhaiBaoMinhChung() {
  const search = useListSearch(translate('tavlo:Title_of_doc'));
  // The search is not among the dependencies: typing filters the kinds already loaded and asks for
  // nothing new. Until they are there, the filter works on an empty list.
  const kinds = useLoad(() => rowsOf(getDanhSachMinhChung()), []);
  return (
    <ScreenFrame title={translate('tavlo:Khai_minh_chung')} search={search}>
      <PagedList
        list={kinds}
        data={(kinds.data ?? []).filter(
          ({ doiTuongNhap, tenMinhChung }) =>
            doiTuongNhap?.includes('SINH_VIEN') && matchesSearch(tenMinhChung, search.typed),
        )}
        // The rows bring their own gap.
        ItemSeparatorComponent={null}
        renderItem={({ item }) => (
          <FunctionRow
            content={item.tenMinhChung ?? ''}
            icon="Đơn điểm rèn luyện"
            onPress={() => navigateScreen(APP_SCREEN.DANHSACHMINHCHUNG, { item })}
          />
        )}
      />
    </ScreenFrame>
  );
}
