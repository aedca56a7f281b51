/*
 * Lists guidance documents, narrowed by audience and by the typed title, and leads to the files of
 * the pressed one. Staff and students share the screen, and `isStaff` changes just one value of a
 * filter. That flag and the search text are dependencies of the list, so it follows a change of
 * either, whereas the visit is tracked when the screen mounts.
 */
import { useEffect } from 'react';

import { PictureCard } from '@/common/components/cards/PictureCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { useAccount } from '@/core/store/useAccount';
import { rowsOf } from '@/network/calls/answers';
import { getDsVanBan } from '@/network/calls/news';
import type { GuidanceDocument } from '@/network/records/news';
import { Text } from '@/platform/kit/Text';

/** The guidance documents for students or for staff, with those for everybody. */
export default function VanBanHuongDanM3() {
  const { isStaff } = useAccount();
  const search = useListSearch(translate('tavlo:Title_of_doc'));
  // With 'thi' typed by a student, two filters are sent: `ten` contains 'thi', and `doiTuong` is
  // 'Tất cả' or 'Sinh viên'. With no text the first is left out and the audience filter stands
  // alone.
  const documents = usePagedList(
    (page, limit) =>
      rowsOf(
        getDsVanBan({
          limit,
          page,
          filters: [
            ...(search.typed ? [{ values: [search.typed], field: 'ten', operator: 'contain' }] : []),
            { active: true, field: 'doiTuong', values: ['Tất cả', isStaff ? 'Cán bộ' : 'Sinh viên'], operator: 'in' },
          ],
        }),
      ),
    [isStaff, search.typed],
  );
  useEffect(() => trackEvent(MixPanelEvent.XEM_VAN_BAN_HUONG_DAN), []);

  return (
    <ScreenFrame title={translate('tavlo:Guidelines_doc')} search={search}>
      <PagedList list={documents} renderItem={({ item }) => <ItemListDocument item={item} />} />
    </ScreenFrame>
  );
}

/**
 * The count comes from the files inside the record, and a missing list counts as 0. The same
 * record is handed to the next screen, which takes the name and files from it and doesn't load
 * them again.
 */
function ItemListDocument({ item }: { item: GuidanceDocument }) {
  const count = item.danhSachTep?.length ?? 0;
  return (
    <PictureCard onPress={() => navigateScreen(APP_SCREEN.DSCHITIETVANBANHUONGDAN, { item })}>
      <Text fontWeight="600" numberOfLines={3}>
        {item.ten || translate('tavlo:No_title_doc')}
      </Text>
      <Text fontSize="xs" color="gray.500">
        {translate('tavlo:Num_of_doc')}: <Text color={count ? 'primary.500' : 'black'}>{count}</Text>
      </Text>
    </PictureCard>
  );
}
