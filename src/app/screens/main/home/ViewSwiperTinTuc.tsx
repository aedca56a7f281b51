/*
 * Shows the latest news on the home page as a swiper, under a heading that leads to the full news
 * screen. News and the list of saved articles load as two separate sections, so a failure of the
 * saved list doesn't hide the news. The value of `news` picks the view: rows give the swiper, an
 * empty list says there is no news, and undefined means still loading or failed.
 */
import { StyleSheet, View } from 'react-native';

import type { News } from '@/common/components/cards/newsTexts';
import { FailedView } from '@/common/components/screen/FailedView';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { MAX_NEWS_SWIPEHOME } from '@/core/constants/core';
import { translate } from '@/core/i18n/translate';
import { LoadingComponent } from '@/core/loading/LoadingComponent';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getTinTucByPage, loadNewsTopics, websiteCategoriesOf } from '@/network/calls/news';
import { listTinTucV2 } from '@/network/calls/outside';
import { getDSXemSauMany } from '@/network/calls/savedItems';

import { ItemTextBlue } from './ItemTextBlue';
import { useSection } from './refresh';
import { ShowSwiper } from './ShowSwiper';

export function ViewSwiperTinTuc() {
  // Both loaders are declared at module level because `useSection` needs the same function at
  // every drawing; an inline one would be a new function each time.
  const { data: news, isLoading, reload } = useSection(loadNews);
  // Falls back to an empty list, so until the saved articles arrive the swiper simply knows of
  // none.
  const { data: saved = [], reload: reloadSaved } = useSection(loadSaved);

  return (
    <>
      <ItemTextBlue label={translate('tavlo:News')} onPress={news?.length ? openNews : undefined} />
      <View style={styles.body}>
        {!!news?.length && <ShowSwiper data={news} listItemSaved={saved} onRefresh={() => reloadSaved()} />}
        {news?.length === 0 && <ItemTrong content="Không có tin tức" customStyle={styles.empty} />}
        {!news && (isLoading ? <LoadingComponent size="small" /> : <FailedView onRetry={reload} />)}
      </View>
    </>
  );
}

/**
 * Handed to the heading only when there is news, so an empty or failed section has no press
 * handler.
 */
const openNews = () => navigateScreen(APP_SCREEN.TINTUCV2);

/** Posts of the public web site when the university's news topics point there, else the app's own news. */
async function loadNews(): Promise<News[] | undefined> {
  const topics = await loadNewsTopics();
  const categories = websiteCategoriesOf(topics ?? []);
  if (categories.length > 0) {
    // Once the topics name a category of the web site, its answer is final: a failure here gives
    // undefined, not the app's own articles.
    const posts = await rowsOf(
      listTinTucV2({ page: 1, per_page: MAX_NEWS_SWIPEHOME, _embed: 'wp:featuredmedia', categories }),
    );
    return posts?.map((content) => ({ newsWP: true, content }));
  }
  // Newest first by `ngayDang`. This is reached when the topics name no category and also when
  // they failed to load.
  const articles = await rowsOf(getTinTucByPage({ limit: MAX_NEWS_SWIPEHOME, page: 1, sort: { ngayDang: -1 } }));
  // Without the topics, nobody knows whether the web site has any.
  if (!topics && !articles?.length) return undefined;
  // `newsWP` tells the swiper which of the two shapes `content` has.
  return articles?.map((content) => ({ newsWP: false, content }));
}

const loadSaved = () => rowsOf(getDSXemSauMany('TIN_TUC'));

const styles = StyleSheet.create({
  body: { minHeight: 188, marginTop: 20 },
  empty: { marginTop: 0 },
});
