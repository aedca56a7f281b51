/*
 * Wraps the shared topic picker for two routes that take the same params, and gives it a loader
 * that drops the topics flagged `isTinTucWP`.
 */
import { type TopicFilterParams, TopicPicker } from '@/common/components/filters/TopicPicker';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { loadNewsTopics } from '@/network/calls/news';
import type { NewsTopic } from '@/network/records/news';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    FILTERTINTUC: TopicFilterParams<NewsTopic>;
    FILTERTINTUCV2: TopicFilterParams<NewsTopic>;
  }
}

/** Chooses a topic of the app's own news. */
export default function FilterTinTuc({ route: { params } }: ScreenProps<'FILTERTINTUC' | 'FILTERTINTUCV2'>) {
  // `load` comes after the spread, so the route params can't replace the filtered loader, while a
  // `title` among them would win over the default.
  return <TopicPicker title={translate('tavlo:News')} {...params} load={loadOwnTopics} />;
}

const loadOwnTopics = async () => (await loadNewsTopics())?.filter(({ isTinTucWP }) => !isTinTucWP);
