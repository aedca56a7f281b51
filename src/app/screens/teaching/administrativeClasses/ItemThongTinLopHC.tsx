import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import { translate } from '@/core/i18n/translate';
import { tenGiangVien } from '@/core/utils/person';
import type { AdminClass } from '@/network/records/classes';

import { ItemIconTitle } from '../classes/ItemIconTitle';
import { LecturerRow } from '../classes/LecturerRow';

type Props = {
  data: AdminClass;
  /** How many students there are; missing while they load. */
  sySo?: number;
};

/** An administrative class in short, with its adviser. */
export const ItemThongTinLopHC = ({ data: { ten, nganh, giangVien }, sySo }: Props) => (
  <Card style={styles.card}>
    <ItemIconTitle label={translate('tavlo:Class')} content={ten || '--'} />
    <ItemIconTitle label={translate('tavlo:Majors')} content={nganh?.ten || '--'} />
    <ItemIconTitle
      label={translate('tavlo:Number_of_students')}
      content={`${sySo} ${translate('tavlo:Student').toLowerCase()}`}
      isLoaded={sySo !== undefined}
    />
    {giangVien?.hoDem || giangVien?.ten ? (
      <LecturerRow name={tenGiangVien(giangVien)} contact={giangVien} />
    ) : (
      <ItemIconTitle label={translate('tavlo:Teacher')} content={translate('tavlo:No_information_found')} />
    )}
  </Card>
);

const styles = StyleSheet.create({ card: { gap: 16, paddingVertical: 16 } });
