import { StyleSheet } from 'react-native';
import { useState } from 'react';

import { translate } from '@/core/i18n/translate';
import { goBack } from '@/core/navigation/navigation';
import { HEIGHT } from '@/core/utils/sizing';
import { KitIcon } from '@/platform/kit/icons';
import { Pressable } from '@/platform/kit/Pressable';
import { Text } from '@/platform/kit/Text';

import { PagedList } from '../list/PagedList';
import { useLoad } from '../load/useLoad';
import { ScreenFrame } from '../screen/ScreenFrame';

type Topic = { _id: string; name?: string };

/** What the list opens its topic screen with. */
export type TopicFilterParams<Chosen extends Topic> = {
  title?: string;
  /** The topic that is chosen already. */
  chuDeChoose?: Chosen;
  /** Gets the topic, or nothing for all of them. */
  onFilter: (topic?: Chosen) => void;
};

type Props<Chosen extends Topic> = TopicFilterParams<Chosen> & {
  /** Must stay the same function from one drawing to the next: another one loads the topics anew. */
  load: () => Promise<Chosen[] | undefined>;
};

/** A screen on which one topic of a list is chosen, or none. "Filter" hands it back. */
export function TopicPicker<Chosen extends Topic>({ title = '', chuDeChoose, onFilter, load }: Props<Chosen>) {
  const topics = useLoad(load, [load]);
  const [chosen, setChosen] = useState(chuDeChoose);
  const filter = () => {
    onFilter(chosen);
    goBack();
  };
  return (
    <ScreenFrame
      title={title}
      right={
        <Pressable hitSlop={12} onPress={filter}>
          <Text color="white" fontWeight="600">
            {translate('tavlo:Filter')}
          </Text>
        </Pressable>
      }
    >
      <PagedList
        list={topics}
        ItemSeparatorComponent={null}
        renderItem={({ item }) => {
          const isChosen = item._id === chosen?._id;
          return (
            <Pressable
              accessibilityRole="radio"
              aria-checked={isChosen}
              hitSlop={0}
              style={styles.row}
              onPress={() => setChosen(isChosen ? undefined : item)}
            >
              <Text color="black" style={styles.name}>
                {item.name}
              </Text>
              {isChosen && <KitIcon name="check" size={20} color="#399500" />}
            </Pressable>
          );
        }}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: HEIGHT(19),
    borderBottomWidth: 0.5,
    borderBottomColor: '#ABABAB',
  },
  name: { flex: 1 },
});
