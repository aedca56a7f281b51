/*
 * Shows a class's students in a table with their bonus points and absences. Pressing a student
 * opens a details window, and pressing a total opens the window that gives a bonus point. The
 * columns are built once and reach the component's state through two setters, while the rows are
 * filtered on each render. A saved point calls list.renew, which brings the new totals into the
 * table.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TotalSV } from '@/common/components/buttons/TotalSV';
import { Loaded } from '@/common/components/load/Loaded';
import { PullToReload } from '@/common/components/load/PullToReload';
import type { Load } from '@/common/components/load/useLoad';
import { memberOf } from '@/common/components/people/memberOf';
import { PersonRow } from '@/common/components/people/PersonRow';
import { ItemInfor } from '@/common/components/table/ItemInfor';
import { type Column, Table } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';
import { matchesSearch } from '@/core/utils/text';
import type { ClassMember, KnownMember } from '@/network/records/classes';

import { ModalBonusPoint } from './ModalBonusPoint';
import { ModalInfoSinhVien } from './ModalInfoSinhVien';

type Props = {
  list: Load<ClassMember[]>;
  /** The name that is searched for. */
  typed: string;
  classId: string;
};

/** The students of a class as its lecturer sees them: bonus points and absences. */
export function RosterTable({ list, typed, classId }: Props) {
  const [shown, setShown] = useState<ClassMember>();
  // A KnownMember and not just a ClassMember, since a point is stored under sinhVienSsoId. Setting
  // it to undefined unmounts the window, so the next student starts with an empty form.
  const [rewarded, setRewarded] = useState<KnownMember>();
  // State setters keep their identity, so the empty dependency list is right and the table gets
  // the same columns on each render. If columnsOf came to use a prop, that prop would have to be
  // listed here.
  const columns = useMemo(() => columnsOf(setShown, setRewarded), []);
  return (
    <>
      <Loaded of={list}>
        {(students) => {
          // The total above the table counts the matches, not the whole class.
          const found = students.filter((member) => matchesSearch(memberOf(member).ten, typed));
          return (
            <>
              <View style={styles.count}>
                <TotalSV total={found.length} name={translate('tavlo:Student')} />
              </View>
              <Table fillsScreen columns={columns} rows={found} refreshControl={<PullToReload of={list} />} />
            </>
          );
        }}
      </Loaded>
      {shown && <ModalInfoSinhVien member={shown} isVisible closeButton={() => setShown(undefined)} />}
      {rewarded && (
        <ModalBonusPoint
          sinhVien={rewarded}
          idLHP={classId}
          closeButton={() => setRewarded(undefined)}
          onRefresh={list.renew}
        />
      )}
    </>
  );
}

type Open<Member> = (member: Member) => void;

/**
 * Stays outside the component and gets its two actions as arguments, so it holds no state of its
 * own.
 */
const columnsOf = (show: Open<ClassMember>, reward: Open<KnownMember>): Column<ClassMember>[] => [
  {
    title: translate('tavlo:Fullname'),
    width: 175,
    cell: (member) => {
      const { ten, ma, anhDaiDienUrl } = memberOf(member);
      return (
        <View style={styles.student}>
          <PersonRow isSmall name={ten} code={ma} photo={anhDaiDienUrl} onPress={() => show(member)} />
        </View>
      );
    },
  },
  {
    title: translate('tavlo:Total_point_add'),
    width: 120,
    cell: (member) => {
      // The dash stands in only for an undefined total. A total of 0 is shown as 0, unlike in the
      // absence columns, where 0 turns into a dash as well.
      const { sinhVienSsoId, diemCongTong: points = '--' } = member;
      // Without an account, the points would be nobody's.
      if (!sinhVienSsoId) return points;
      // The id is put back explicitly: the check above narrows the local constant but not member,
      // and reward needs a member whose id is certain. The label names the student, as a bare
      // number says little to a screen reader.
      return (
        <ItemInfor
          content={points}
          label={`${translate('tavlo:Total_point_add')} ${memberOf(member).ten}: ${points}`}
          textStyle={styles.bonus}
          onPress={() => reward({ ...member, sinhVienSsoId })}
        />
      );
    },
  },
  // Who was never away is easier to see among dashes than among zeros.
  { title: translate('tavlo:Absence_with_permission'), width: 120, cell: ({ vangCoPhep }) => vangCoPhep || '--' },
  {
    title: translate('tavlo:Absence_without_permission'),
    width: 120,
    cell: ({ vangKhongPhep }) => vangKhongPhep || '--',
  },
  { title: translate('tavlo:Back_early'), width: 120, cell: ({ muonVeSom }) => muonVeSom || '--' },
];

const styles = StyleSheet.create({
  count: { marginTop: HEIGHT(12), paddingHorizontal: WIDTH(16) },
  student: { alignSelf: 'stretch', paddingHorizontal: WIDTH(8) },
  bonus: { color: ThemeResources.colors.primaryColor },
});
