/*
 * Gives the questions a common look: a numbered label with a red star where an answer is required,
 * then the input passed as children. The frame around them receives the name, the required flag
 * and the error.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import type { SurveyQuestion } from '@/network/records/surveys';
import { Text } from '@/platform/kit/Text';

type LabelProps = {
  data: Pick<SurveyQuestion, 'noiDungCauHoi' | 'batBuoc'>;
  index: number;
  /** It belongs to a row of a grid. */
  table?: boolean;
};

/**
 * `index` counts from 0 and is shown from 1: index 0 reads "Câu 1: …" for a question and "1: …"
 * for a grid row. An empty text is replaced by a translated notice.
 */
const CauHoi = ({ data: { noiDungCauHoi, batBuoc }, index, table = false }: LabelProps) => (
  <Text fontWeight={table ? '400' : '500'} color="black">
    {batBuoc && <Text color={ThemeResources.colors.redColor}>* </Text>}
    {`${table ? '' : 'Câu '}${index + 1}: ${noiDungCauHoi || translate('tavlo:Chua_cap_nhat')}`}
  </Text>
);

/** A question, what it is answered with, and the message when the answer is missing. */
export const QuestionFrame = ({ error, children, ...label }: LabelProps & { error?: string; children: ReactNode }) => (
  <FieldFrame name={label.data.noiDungCauHoi} required={label.data.batBuoc} error={error} style={styles.question}>
    <CauHoi {...label} />
    {children}
  </FieldFrame>
);

const styles = StyleSheet.create({ question: { gap: 6 } });
