/*
 * Lists what the person saved, with one tab for each of three kinds. Each tab loads its own pages,
 * and `SavedCard` picks the card that suits the item. All cards get the list's `renew` as
 * `onRefresh`, which lets a change to the saved mark bring the list up to date.
 */
import { Card } from '@/common/components/cards/Card';
import { NewsCard } from '@/common/components/cards/NewsCard';
import { type SavedMark, SaveLink } from '@/common/components/cards/SaveLink';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { TabbarLong } from '@/common/components/tabs/TabbarLong';
import { EDaLuu } from '@/core/constants/news';
import { translate } from '@/core/i18n/translate';
import { rowsOf } from '@/network/calls/answers';
import { getDSXemSau } from '@/network/calls/savedItems';
import type { NewsArticle, WebsitePost } from '@/network/records/news';
import type { SavedItem, SavedKind } from '@/network/records/savedItems';
import { Text } from '@/platform/kit/Text';

import { ItemVanBanHuongDan, TILE_WIDTH } from '../documents/ItemVanBanHuongDan';
import { ItemSuKien } from '../studentActivities/ItemSuKien';

/** What the person saved to read later, by kind. */
export default function DaLuu() {
  return (
    <ScreenFrame title={translate('tavlo:Saved')}>
      <TabbarLong
        tabs={[
          { title: EDaLuu.SU_KIEN, page: <TabDetail kind="SU_KIEN" /> },
          { title: EDaLuu.TIN_TUC, page: <TabDetail kind="TIN_TUC" /> },
          { title: EDaLuu.VBHD, page: <TabDetail kind="VBHD" /> },
        ]}
      />
    </ScreenFrame>
  );
}

/**
 * `kind` is both the condition of the request and the dependency of the list. Documents are laid
 * out as tiles in two columns, which is also why `SavedCard` hands on `index` and `GoneCard` takes
 * the width of a tile for that kind.
 */
function TabDetail({ kind }: { kind: SavedKind }) {
  const items = usePagedList(
    (page, limit) => rowsOf(getDSXemSau({ page, limit, condition: { loaiThongTin: kind } })),
    [kind],
  );
  return (
    <PagedList
      list={items}
      contentContainerStyle={{ paddingTop: 0 }}
      {...(kind === 'VBHD' && { numColumns: 2, columnWrapperStyle: { justifyContent: 'space-between' } })}
      renderItem={({ item, index }) => <SavedCard item={item} index={index} onRefresh={items.renew} />}
    />
  );
}

function SavedCard({ item, index, onRefresh }: { item: SavedItem; index: number; onRefresh: () => void }) {
  // Whatever is in this list is saved, so the mark is built from the item itself instead of being
  // looked up. `item._id` is the id of the saved entry; the content has its own, `sourceId`.
  const mark: SavedMark = { isSaved: true, idSaved: item._id, onRefresh };
  // Must come before the `switch`, whose cards need the content. An item without it still gets a
  // card, as otherwise there would be nothing to press to remove it.
  if (!item.thongTin) return <GoneCard item={item} {...mark} />;
  // Has no default: a new `SavedKind` needs its own case here and a tab above. `TIN_TUC` covers
  // two record types, told apart by `isArticle`.
  switch (item.loaiThongTin) {
    case 'SU_KIEN':
      return <ItemSuKien data={item.thongTin} {...mark} />;
    case 'VBHD':
      return <ItemVanBanHuongDan item={item.thongTin} index={index} {...mark} />;
    case 'TIN_TUC':
      return (
        <NewsCard
          news={isArticle(item.thongTin) ? { content: item.thongTin } : { newsWP: true, content: item.thongTin }}
          saved={[item]}
          onRefresh={onRefresh}
        />
      );
  }
}

/** Stands for what the university has deleted since, so that it can be taken off the list. */
const GoneCard = ({ item, ...mark }: SavedMark & { item: SavedItem }) => (
  <Card style={{ gap: 6, width: item.loaiThongTin === 'VBHD' ? TILE_WIDTH : undefined }}>
    <Text color="gray.500">Nội dung này không còn nữa</Text>
    <SaveLink {...mark} kind={item.loaiThongTin} sourceId={item.sourceId} content={undefined} />
  </Card>
);

/** The app's own news and posts of the web site are saved alike. */
const isArticle = (news: NewsArticle | WebsitePost): news is NewsArticle => 'tieuDe' in news;
