import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { translate } from '@/core/i18n/translate';
import { HEIGHT } from '@/core/utils/sizing';
import type { CourseGrade } from '@/network/records/results';
import type { AssessmentForm, AssessmentWeights } from '@/network/records/syllabi';
import { VStack } from '@/platform/kit/Box';
import { Text } from '@/platform/kit/Text';

import { ModalChiTietNhanSu } from '../rows/ModalChiTietNhanSu';
import { scoreRows } from './scoreRows';

type Props = {
  name?: string;
  credits?: number | null;
  /** The specialisation to which the course belongs. */
  specialisation?: string;
  forms: readonly AssessmentForm[];
  /** The grades' own unless a syllabus is given. */
  weights?: AssessmentWeights;
  grades?: CourseGrade;
  /** Whether 0 is a score like any other. Elsewhere it says that there is none yet. */
  showsZero?: boolean;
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

function gradeRows({ forms, grades, weights = grades, showsZero = false }: Props) {
  const shown = (value?: number | string | null) => String((showsZero ? value : value || null) ?? '--');
  const all = scoreRows(forms, weights, grades).toReversed();
  const weighted = all.filter(({ weight }) => weight);
  const row = (key: string, value?: number | string) => ({ label: translate(`tavlo:${key}`), value: shown(value) });
  return [
    ...(weighted.length ? weighted : all).map(({ name, weight, score }) => ({
      label: `${name} (${weight ?? (showsZero ? 0 : '--')}%)`,
      value: shown(score),
    })),
    row(grades?.diemThi2 ? 'Point_1' : 'Point', grades?.diemThi1),
    !!grades?.diemThi2 && row('Point_2', grades.diemThi2),
    row('Score_4', grades?.diemThang4),
    row('Score_10', grades?.diemTongKet),
    row('Summary', grades?.diemChu || undefined),
  ];
}

const styles = StyleSheet.create({ head: { marginBottom: HEIGHT(8) } });
