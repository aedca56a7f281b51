import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { HEIGHT } from '@/core/utils/sizing';
import { VStack } from '@/platform/kit/Box';
import { Text } from '@/platform/kit/Text';

import { ModalChiTietNhanSu } from '../rows/ModalChiTietNhanSu';
import { gradeRows, type GradeRowsOptions } from './gradeRows';

type Props = GradeRowsOptions & {
  name?: string;
  credits?: number | null;
  /** The specialisation to which the course belongs. */
  specialisation?: string;
  isVisible: boolean;
  closeButton: () => void;
  children?: ReactNode;
};

/** What a course's grade is made of. */
export function GradeModal(props: Props) {
  const { name = '', credits, specialisation, isVisible, closeButton, children } = props;
  return (
    <ModalChiTietNhanSu
      title={name}
      head={
        <VStack alignItems="center" style={styles.head}>
          {!!credits && <Text>{`(${credits} ${translate('tavlo:Credits').toLowerCase()})`}</Text>}
          {!!specialisation && <Text italic>{translate('tavlo:Chuyen_nganh', { ten: specialisation })}</Text>}
        </VStack>
      }
      data={gradeRows(props)}
      isVisible={isVisible}
      closeButton={closeButton}
    >
      {children}
    </ModalChiTietNhanSu>
  );
}

const styles = StyleSheet.create({ head: { marginTop: -HEIGHT(16), marginBottom: HEIGHT(8) } });
