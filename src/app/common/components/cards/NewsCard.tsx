import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import type { SavedItem } from '@/network/records/savedItems';

import type { News } from './newsTexts';
import { markOf } from './SaveLink';
import { TypeNew } from './TypeNew';

type Props = {
  news: News;
  /** The person's reading list. */
  saved?: SavedItem[];
  /** After the reading list has changed. */
  onRefresh?: () => unknown;
  bigSize?: boolean;
  /** In place of opening the article. */
  onPress?: () => void;
};

/** A news item in a list. */
export function NewsCard({ news, saved = [], onPress = () => openArticle(news), ...props }: Props) {
  return (
    <TypeNew
      {...news}
      {...props}
      title={news.newsWP ? news.content.title?.rendered : news.content.tieuDe}
      {...markOf(saved, news.content.id)}
      onPress={onPress}
    />
  );
}

const openArticle = (news: News) =>
  news.newsWP
    ? navigateScreen(APP_SCREEN.CHITIETTINTUCV2, { content: news.content })
    : navigateScreen(APP_SCREEN.CHITIETTINTUC, { content: news.content });
