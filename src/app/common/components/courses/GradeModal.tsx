/*
 * Shows the components, exams and totals of one course's grade in a modal, under the course's
 * name, credits and specialisation. The rows come from gradeRows; this component adds the state of
 * the forms' loading and whatever the caller puts below.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { HEIGHT } from '@/core/utils/sizing';
import type { AssessmentForm } from '@/network/records/syllabi';
import { VStack } from '@/platform/kit/Box';
import { Text } from '@/platform/kit/Text';

import type { Load } from '../load/useLoad';
import { ModalChiTietNhanSu } from '../rows/ModalChiTietNhanSu';
import { NotLoaded } from '../screen/NotLoaded';
import { gradeRows, type GradeRowsOptions } from './gradeRows';

/** What the components are called, as it was loaded. */
export type FormsLoad = Pick<Load<AssessmentForm[]>, 'data' | 'hasFailed'> & { reload: () => unknown };

/**
 * The forms come with the state of their loading instead of as a plain list, so that a failure can
 * be shown and tried again.
 */
type Props = Omit<GradeRowsOptions, 'forms'> & {
  forms: FormsLoad;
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
  const { forms, name = '', credits, specialisation, isVisible, closeButton, children } = props;
  // The whole props go to gradeRows for its grades, weights and missingWeight; forms must follow
  // the spread to replace the load with its list. Until that is there, only the exams and totals
  // are listed.
  return (
    <ModalChiTietNhanSu
      title={name}
      head={
        <VStack alignItems="center" style={styles.head}>
          {!!credits && <Text>{`(${credits} ${translate('tavlo:Credits').toLowerCase()})`}</Text>}
          {!!specialisation && <Text italic>{translate('tavlo:Chuyen_nganh', { ten: specialisation })}</Text>}
        </VStack>
      }
      data={gradeRows({ ...props, forms: forms.data ?? [] })}
      isVisible={isVisible}
      closeButton={closeButton}
    >
      {forms.hasFailed && <NotLoaded what="Điểm thành phần" onRetry={forms.reload} />}
      {children}
    </ModalChiTietNhanSu>
  );
}

const styles = StyleSheet.create({ head: { marginTop: -HEIGHT(16), marginBottom: HEIGHT(8) } });
