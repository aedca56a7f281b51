/*
 * Shows news page by page, in descending order of `ngayDang`, with the total above. The chosen
 * topic lives in this screen's state: the header button opens the picker screen with `setTopic` as
 * its callback. A new topic changes the dependency of the list, whose requests then carry that
 * topic as their condition.
 */
import { useState } from 'react';

import { TotalSV } from '@/common/components/buttons/TotalSV';
import { PagedList } from '@/common/components/list/PagedList';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { recordOf } from '@/network/calls/answers';
import { getTinTucByPage } from '@/network/calls/news';
import type { NewsTopic } from '@/network/records/news';

import { useCountedList } from '../useCountedList';
import { useArticleRow } from './useArticleRow';

/** All of the app's own news, or those of the topic that was chosen on a screen of its own. */
export default function TinTucSK() {
  const [topic, setTopic] = useState<NewsTopic>();
  const renderArticle = useArticleRow();
  const { list, total } = useCountedList(
    (page, limit) => {
      // Without a topic this is undefined and nothing narrows the request; a topic with the `_id`
      // 't1' gives `{ idTopic: 't1' }`.
      const condition = topic && { idTopic: topic._id };
      return recordOf(getTinTucByPage({ limit, page, sort: { ngayDang: -1 }, condition }));
    },
    [topic],
  );
  const chooseTopic = () => navigateScreen(APP_SCREEN.FILTERTINTUC, { onFilter: setTopic, chuDeChoose: topic });
  return (
    <ScreenFrame
      title={translate('tavlo:News')}
      right={
        <HeaderButton icon="filter" label={translate('tavlo:Filter')} chosen={topic?.name} onPress={chooseTopic} />
      }
    >
      <PagedList
        list={list}
        isFiltered={!!topic}
        ListHeaderComponent={<TotalSV total={total} name={translate('tavlo:News')} />}
        renderItem={renderArticle}
      />
    </ScreenFrame>
  );
}
