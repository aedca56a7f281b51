import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { SearchItem } from '@/common/components/search/SearchItem';
import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { VectorIcon } from '@/icons/VectorIcon';
import { Box } from '@/platform/kit/Box';
import { Pressable } from '@/platform/kit/Pressable';

import { useHandBack } from '../useHandBack';
import { type People, PEOPLE_PER_PAGE } from './people';

type Props<Person> = {
  people: People<Person>;
  keyOf: (person: Person) => string;
  /** A row, which calls `pick` when it is pressed. */
  children: (person: Person, pick: () => void) => ReactNode;
  /** The screen then leaves. */
  onPick: (person: Person) => void;
};

/** A screen on which somebody is looked for by name, and picked. */
export function PersonSearch<Person>({ people, keyOf, children, onPick }: Props<Person>) {
  const [text, setText] = useState('');
  const [isTyping, setIsTyping] = useState(true);
  const list = usePagedList({
    fetchPage: (page) => people.withName(text, page),
    limit: PEOPLE_PER_PAGE,
    deps: [text],
    shortFirstPageEnds: false,
  });
  const handBack = useHandBack();
  const stopTyping = () => setIsTyping(false);

  return (
    <ScreenFrame
      title={translate('tavlo:Fullname')}
      right={
        <Pressable accessibilityLabel={translate('tavlo:Search')} hitSlop={12} onPress={() => setIsTyping(true)}>
          <VectorIcon icon="search_normal_1" size={WIDTH(24)} color="white" />
        </Pressable>
      }
    >
      <PagedList
        list={list}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <Box bg="white" style={styles.card}>
            {children(item, () => handBack(() => onPick(item)))}
          </Box>
        )}
      />
      <SearchItem
        visible={isTyping}
        defaultValue={text}
        placeholder={translate('tavlo:Enter_Fullname')}
        returnKeyType="search"
        onSubmitEditing={stopTyping}
        onChangeValue={setText}
        onClose={stopTyping}
        onCancel={() => {
          setText('');
          stopTyping();
        }}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: HEIGHT(8), paddingHorizontal: WIDTH(16), borderRadius: 8 },
});
