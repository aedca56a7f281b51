import { useRef, useState } from 'react';
import { StyleSheet, type Text as NativeText, View } from 'react-native';

import { NewsCard } from '@/common/components/cards/NewsCard';
import { Loaded } from '@/common/components/load/Loaded';
import { useLoad } from '@/common/components/load/useLoad';
import { NotLoaded } from '@/common/components/screen/NotLoaded';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { useMounted, useOnClose } from '@/core/utils/hooks';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { rowsOf } from '@/network/calls/answers';
import { getTinTucNoiBat, loadAnnouncedArticle } from '@/network/calls/news';
import { unlessBroken } from '@/network/http/refusals';
import type { NewsArticle } from '@/network/records/news';
import type { NotificationRecord } from '@/network/records/notifications';
import { enterControl } from '@/platform/kit/browserKeyboard';
import { Heading } from '@/platform/kit/Text';

import { NoticePage } from '../notifications/NoticeText';
import { useSavedMarks } from '../savedItems/useSavedMarks';
import { ArticlePage } from './ArticlePage';

/** An article of the app's own news. */
export default function ChiTietTinTuc({ route: { params } }: ScreenProps<'CHITIETTINTUC'>) {
  useOnClose(params.isFromNoticeScreen ? params.content?.funGoBack : undefined);
  return (
    <ScreenFrame title={translate('tavlo:Detail_t')}>
      {params.isFromNoticeScreen ? (
        <AnnouncedArticle id={params.idTinTuc} notice={params.notice} />
      ) : (
        <ArticleWithHotNews content={params.content} />
      )}
    </ScreenFrame>
  );
}

/** A notification tells only which article it is. Without that, there is what the notification itself says. */
function AnnouncedArticle({ id, notice }: { id: string; notice: NotificationRecord }) {
  const article = useLoad(() => unlessBroken(() => loadAnnouncedArticle(id), 'missing' as const), [id]);
  if (article.data === null) return <NoticePage notice={notice} />;
  return (
    <Loaded of={article}>
      {(content) =>
        content === 'missing' ? (
          <>
            <NotLoaded atEdge what="Bài viết" onRetry={article.reload} />
            <NoticePage notice={notice} />
          </>
        ) : (
          <ArticleWithHotNews content={content} />
        )
      }
    </Loaded>
  );
}

const MOST_HOT_NEWS = 5;

/** Pressed hot news take the article's place, so that the way back leads out of the news at once. */
function ArticleWithHotNews({ content }: { content: NewsArticle }) {
  const [shown, setShown] = useState(content);
  const title = useRef<NativeText>(null);
  useMounted(() => enterControl(title.current!), [shown]);
  const marks = useSavedMarks('TIN_TUC');
  const { data: hotNews = [] } = useLoad(() => rowsOf(getTinTucNoiBat()), []);
  const others = hotNews.filter(({ _id }) => _id !== shown._id).slice(0, MOST_HOT_NEWS);
  return (
    // With a key of its own, each article is read from its top.
    <ArticlePage
      key={shown._id}
      title={shown.tieuDe}
      titleRef={title}
      time={shown.ngayDang}
      // Short news are sometimes written as a description only, of which a list shows one line.
      content={shown.noiDung?.trim() || shown.moTa}
      nguoiGui={shown.nguoiDang?.hoTen}
    >
      {others.length > 0 && (
        <View style={styles.hotNews}>
          <Heading fontSize="md">{translate('tavlo:Hot_news')}</Heading>
          {others.map((article) => (
            <NewsCard key={article._id} news={{ content: article }} {...marks} onPress={() => setShown(article)} />
          ))}
        </View>
      )}
    </ArticlePage>
  );
}

const styles = StyleSheet.create({
  hotNews: { gap: HEIGHT(16), marginTop: HEIGHT(12), paddingHorizontal: WIDTH(16) },
});
