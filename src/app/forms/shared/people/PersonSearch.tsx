/*
 * Joins a search field to a paged list of people. The typed text goes into `people.withName`, the
 * answers become cards drawn by the caller, and a press on one runs `onPick` and then leaves the
 * screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { PagedList } from '@/common/components/list/PagedList';
import { usePagedList } from '@/common/components/list/usePagedList';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { useListSearch } from '@/common/components/search/useListSearch';
import { translate } from '@/core/i18n/translate';

import { useHandBack } from '../useHandBack';
import { type People, PEOPLE_PER_PAGE } from './people';

type Props<Person> = {
  people: People<Person>;
  /**
   * Serves the hook and the drawn list alike, so both tell people apart by the same key.
   */
  keyOf: (person: Person) => string;
  /** A row, which calls `pick` when it is pressed. */
  children: (person: Person, pick: () => void) => ReactNode;
  /** The screen then leaves. */
  onPick: (person: Person) => void;
};

/** A screen on which somebody is looked for by name, and picked. */
export function PersonSearch<Person>({ people, keyOf, children, onPick }: Props<Person>) {
  const search = useListSearch(translate('tavlo:Enter_Fullname'), { startsOpen: true });
  // The typed text is among the dependencies, so a change of it asks anew. The limit is the
  // constant that `people` asks with; a different number here wouldn't match the size of its
  // pages.
  const list = usePagedList((page) => people.withName(search.typed, page), [people, search.typed], {
    limit: PEOPLE_PER_PAGE,
    keyOf,
  });
  // One for the whole screen, not one for each row: after a pick, a press on another row does
  // nothing either.
  const handBack = useHandBack();

  return (
    <ScreenFrame title={translate('tavlo:Fullname')} search={search}>
      <PagedList
        list={list}
        keyExtractor={keyOf}
        renderItem={({ item }) => <Card style={styles.card}>{children(item, () => handBack(() => onPick(item)))}</Card>}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 4 } });
