/*
 * Hands the route's parameters and a loader to the shared `TopicPicker`, which does the choosing.
 */
import { TopicPicker, type TopicFilterParams } from '@/common/components/filters/TopicPicker';
import { COMON_TOPIC } from '@/core/constants/news';
import type { ScreenProps } from '@/core/navigation/screens';
import { rowsOf } from '@/network/calls/answers';
import { getCommonTopic } from '@/network/calls/news';
import type { NewsTopic } from '@/network/records/news';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    FILTERCAUHOITHUONGGAP: TopicFilterParams<NewsTopic>;
  }
}

/** The topic whose questions show. */
export default function FilterCauHoiThuongGap({ route: { params } }: ScreenProps<'FILTERCAUHOITHUONGGAP'>) {
  return <TopicPicker {...params} load={loadTopics} />;
}

/**
 * Declared outside the component, so the picker gets the same function on each render.
 */
async function loadTopics() {
  const topics = await rowsOf(getCommonTopic({ condition: { type: COMON_TOPIC.CAU_HOI_THUONG_GAP } }));
  // A missing `order` counts as 0: orders 2, none, 1 become none, 1, 2. Without topics the result
  // stays undefined.
  return topics?.sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
}
