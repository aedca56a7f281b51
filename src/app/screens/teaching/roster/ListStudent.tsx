/*
 * Lists the students whose name matches a search, under an optional head and a count, and opens a
 * details window for the one that is pressed. The caller supplies both the load and the Details
 * component, so the same list serves different windows. The pressed member is the only state.
 */
import { type ComponentType, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TotalSV } from '@/common/components/buttons/TotalSV';
import { Card } from '@/common/components/cards/Card';
import { PagedList } from '@/common/components/list/PagedList';
import type { Load } from '@/common/components/load/useLoad';
import { ContactButton } from '@/common/components/people/ContactButton';
import { memberOf } from '@/common/components/people/memberOf';
import { PersonRow } from '@/common/components/people/PersonRow';
import { translate } from '@/core/i18n/translate';
import { matchesSearch } from '@/core/utils/text';
import type { ClassMember } from '@/network/records/classes';

/**
 * The contract for a Details component. It is mounted only while a student is shown, so isVisible
 * is true whenever it renders here.
 */
export type StudentDetails = { member: ClassMember; isVisible: boolean; closeButton: () => void };

type Props = {
  list: Load<ClassMember[]>;
  /** The name that is searched for. */
  typed?: string;
  /** Above the students. */
  head?: ReactElement;
  /** What a press on a student shows. */
  Details: ComponentType<StudentDetails>;
};

/** The students of a class. */
export function ListStudent({ list, typed = '', head, Details }: Props) {
  // Undefined means that no window is open; closing sets it back to that, which unmounts Details.
  const [shown, setShown] = useState<ClassMember>();
  // Falls back on the earlier students while there is no current data. With neither, found stays
  // undefined rather than empty, so the total is not given as 0. Otherwise the total counts the
  // matches, not the whole class.
  const found = (list.data ?? list.earlier)?.filter((member) => matchesSearch(memberOf(member).ten, typed));
  return (
    <>
      <PagedList
        list={list}
        data={found}
        keyExtractor={({ sinhVienSsoId }) => sinhVienSsoId}
        ListHeaderComponent={
          <View style={styles.head}>
            {head}
            <TotalSV total={found?.length} name={translate('tavlo:Student')} />
          </View>
        }
        renderItem={({ item }) => <StudentCard member={item} onPress={() => setShown(item)} />}
      />
      {shown && <Details member={shown} isVisible closeButton={() => setShown(undefined)} />}
    </>
  );
}

/**
 * The mail button appears only for a student with an email address, as it would have nowhere to
 * write to without one.
 */
function StudentCard({ member, onPress }: { member: ClassMember; onPress: () => void }) {
  const { ten, ma, email, anhDaiDienUrl } = memberOf(member);
  return (
    <Card isMarked>
      <PersonRow name={ten} code={ma} photo={anhDaiDienUrl} onPress={onPress}>
        {!!email && <ContactButton way="mail" to={email} name={ten} />}
      </PersonRow>
    </Card>
  );
}

const styles = StyleSheet.create({ head: { gap: 16 } });
