/*
 * Lists the posts of the public web site, both as a screen of its own and as WebsitePosts for use
 * elsewhere. usePagedList fetches the pages, and PagedList draws them as cards that carry the
 * saved marks. The scroll position decides whether a button for going back to the top is shown.
 */
import { useCallback, useRef, useState } from 'react';
import type { FlatList, ListRenderItem } from 'react-native';

import { AddPlus, endsAboveAddPlus } from '@/common/components/buttons/AddPlus';
import { NewsCard } from '@/common/components/cards/NewsCard';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { rowsOf } from '@/network/calls/answers';
import { listTinTucV2, type WebsiteCategory } from '@/network/calls/outside';
import type { WebsitePost } from '@/network/records/news';

import { useSavedMarks } from '../savedItems/useSavedMarks';

/**
 * Used both for the paging and for the drawn rows, so the two agree on which post is which.
 */
const keyOf = ({ id }: WebsitePost) => String(id);

/** All posts of the public web site. */
const DanhSachTinTucV2 = () => (
  <ScreenFrame title={translate('tavlo:News')} style={{ paddingTop: HEIGHT(16) }}>
    <WebsitePosts />
  </ScreenFrame>
);
export default DanhSachTinTucV2;

/**
 * The button to the top shows beyond this offset: at 300 it is still hidden, at 301 it is there.
 */
const SCROLLED_FAR = 300;
/** Every sixth card has a wide picture. */
const isBig = (index: number) => index % 6 === 5;

/** The posts of some of the public web site's categories, or of all. */
export function WebsitePosts({ categories = [] }: { categories?: WebsiteCategory[] }) {
  const marks = useSavedMarks('TIN_TUC');
  // Lets the button scroll the list, which is drawn beside it and not around it.
  const list = useRef<FlatList<WebsitePost>>(null);
  const [isFar, setIsFar] = useState(false);
  // The joined text stays equal while the categories do, even if the caller passes a new array, so
  // a mere redraw does not start the list over.
  const posts = usePagedList(
    (page, limit) => rowsOf(listTinTucV2({ page, per_page: limit, _embed: 'wp:featuredmedia', categories })),
    // oxlint-disable-next-line react/exhaustive-deps -- the list itself is made anew with each drawing
    [categories.join()],
    { keyOf },
  );
  // Kept the same until the marks change, so crossing the scroll limit does not hand the list a
  // new renderer. Counting from 0, the cards at 5, 11 and 17 are the big ones.
  const renderPost = useCallback<ListRenderItem<WebsitePost>>(
    ({ item, index }) => <NewsCard news={{ newsWP: true, content: item }} bigSize={isBig(index)} {...marks} />,
    [marks],
  );
  return (
    <>
      <PagedList
        ref={list}
        list={posts}
        contentContainerStyle={{ paddingTop: 0, ...endsAboveAddPlus }}
        keyExtractor={keyOf}
        onScroll={({ nativeEvent }) => setIsFar(nativeEvent.contentOffset.y > SCROLLED_FAR)}
        renderItem={renderPost}
      />
      <AddPlus
        visible={isFar}
        label="Lên đầu trang"
        customIcon={<VectorIcon icon="arrow_up" size={WIDTH(28)} color="white" />}
        onAdd={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
      />
    </>
  );
}
