/*
 * Lists frequent questions whose answers unfold on a press. The questions are loaded together, and
 * the search and the topic filter then work on the loaded rows, without another request. The topic
 * is chosen on a screen of its own, which gets the current topic and the state's setter, so a
 * choice there redraws the list here. `PagedList` gets the load itself as well as the filtered
 * rows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { HtmlText } from '@/common/components/html/HtmlText';
import { PagedList } from '@/common/components/list/PagedList';
import { useLoad } from '@/common/components/load/useLoad';
import { HeaderButton } from '@/common/components/screen/HeaderButton';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';
import { navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { matchesSearch } from '@/core/utils/text';
import { ItemIconSVG } from '@/icons/ItemIconSVG';
import { rowsOf } from '@/network/calls/answers';
import { getCauHoiThuongGap } from '@/network/calls/feedback';
import type { FaqQuestion } from '@/network/records/feedback';
import type { NewsTopic } from '@/network/records/news';
import { Collapse } from '@/platform/kit/Collapse';
import { Divider } from '@/platform/kit/Divider';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

/** What people often ask, with the answers. */
export default function CauHoiThuongGap() {
  const title = translate('tavlo:Frequently_asked_questions');
  const search = useListSearch(translate('tavlo:Input_question'));
  // Undefined means no filter. The whole topic is kept because the header button shows its name
  // and the list compares its `_id`.
  const [topic, setTopic] = useState<NewsTopic>();
  const questions = useLoad(() => rowsOf(getCauHoiThuongGap()), []);
  // Searched but not yet filtered by topic, as the list needs to know which of the two left it
  // empty. If 3 questions match the search and none has the topic, `found.length` is 3 and the
  // filter is blamed; if none matches the search, `emptyText` shows.
  const found = (questions.data ?? []).filter(({ cauHoi }) => matchesSearch(cauHoi, search.typed));
  const filter = () =>
    navigateScreen(APP_SCREEN.FILTERCAUHOITHUONGGAP, { title, chuDeChoose: topic, onFilter: setTopic });
  // The `key` makes React build a new list for another topic, which drops the old one's state;
  // typing in the search keeps it. A question without `_id` is keyed by topic and text, so two
  // such questions with the same topic and text would clash.
  return (
    <ScreenFrame
      title={title}
      search={search}
      right={<HeaderButton icon="filter" label={translate('tavlo:Filter')} chosen={topic?.name} onPress={filter} />}
    >
      <PagedList
        key={topic?._id}
        list={questions}
        data={found.filter(({ idTopic }) => !topic || idTopic === topic._id)}
        isFiltered={found.length > 0}
        emptyText={translate('tavlo:No_question')}
        keyExtractor={({ _id, idTopic, cauHoi }) => _id ?? `${idTopic} ${cauHoi}`}
        renderItem={({ item }) => <Question item={item} />}
      />
    </ScreenFrame>
  );
}

/**
 * Each question keeps its own `isOpen`, so several can be open at once, and each starts closed.
 */
function Question({ item: { topic, cauHoi, cauTraLoi } }: { item: FaqQuestion }) {
  const [isOpen, setIsOpen] = useState(false);
  // A name made only of spaces is trimmed to an empty string, and its line is then left out.
  const topicName = topic?.name?.trim();
  return (
    <Card style={styles.card}>
      <Pressable aria-expanded={isOpen} hitSlop={0} style={styles.question} onPress={() => setIsOpen(!isOpen)}>
        <ItemIconSVG
          title={translate('tavlo:Frequently_asked_questions')}
          width={WIDTH(21)}
          height={WIDTH(21)}
          color={ThemeResources.colors.primaryColor}
        />
        <View style={styles.texts}>
          {!!topicName && (
            <Text fontSize="xs" color="orange.600" numberOfLines={1}>
              {topicName}
            </Text>
          )}
          <Text fontWeight="500" color="black">
            {cauHoi}
          </Text>
        </View>
        <KitIcon name={isOpen ? 'chevronUp' : 'chevronDown'} />
      </Pressable>
      <Collapse isOpen={isOpen}>
        <Divider />
        <View style={styles.answer}>
          <HtmlText html={cauTraLoi?.trim() ?? ''} width={WIDTH(311)} />
        </View>
      </Collapse>
    </Card>
  );
}

/**
 * The vertical padding belongs to the pressable row and not to the card, so a press near the
 * card's edge also opens the answer.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  question: { flexDirection: 'row', alignItems: 'center', gap: WIDTH(12), paddingVertical: HEIGHT(14) },
  texts: { flex: 1, gap: 2 },
  answer: { paddingVertical: HEIGHT(8) },
});
