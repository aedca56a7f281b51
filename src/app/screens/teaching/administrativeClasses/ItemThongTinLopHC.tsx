/*
 * Draws a card that sums up one administrative class: its name, its major, how many students it
 * has and who advises it. The class record arrives complete, while the number of students hangs on
 * a load of its own, so only that row shows a placeholder while it waits. An adviser with neither
 * part of a name gives way to a line saying that nothing was found.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import type { Load } from '@/common/components/load/useLoad';
import { translate } from '@/core/i18n/translate';
import { tenGiangVien } from '@/core/utils/person';
import type { AdminClass } from '@/network/records/classes';

import { ItemIconTitle } from '../classes/ItemIconTitle';
import { LecturerRow } from '../classes/LecturerRow';

type Props = {
  data: AdminClass;
  /**
   * Only the length is read, so the rows may be of any type. An empty list counts as 0 students,
   * while '--' means that there is no list.
   */
  students: Pick<Load<unknown[]>, 'data' | 'isLoading'>;
};

/** An administrative class in short, with its adviser. */
export const ItemThongTinLopHC = ({ data: { ten, nganh, giangVien }, students }: Props) => (
  <Card style={styles.card}>
    <ItemIconTitle label={translate('tavlo:Class')} content={ten || '--'} />
    <ItemIconTitle label={translate('tavlo:Majors')} content={nganh?.ten || '--'} />
    <ItemIconTitle
      label={translate('tavlo:Number_of_students')}
      content={students.data ? `${students.data.length} ${translate('tavlo:Student').toLowerCase()}` : '--'}
      isLoaded={!students.isLoading}
    />
    {giangVien?.hoDem || giangVien?.ten ? (
      <LecturerRow name={tenGiangVien(giangVien)} contact={giangVien} />
    ) : (
      <ItemIconTitle label={translate('tavlo:Teacher')} content={translate('tavlo:No_information_found')} />
    )}
  </Card>
);

const styles = StyleSheet.create({ card: { gap: 16, paddingVertical: 16 } });
