import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { translate } from '@/core/i18n/translate';
import { ThemeResources } from '@/core/theme/resources';
import { Text } from '@/platform/kit/Text';

type LabelProps = {
  index: number;
  content?: string;
  required?: boolean;
  /** It belongs to a row of a grid. */
  table?: boolean;
};

export const CauHoi = ({ index, content, required = false, table = false }: LabelProps) => (
  <Text fontWeight={table ? '400' : '500'} color="black">
    {required && <Text color={ThemeResources.colors.redColor}>* </Text>}
    {`${table ? '' : 'Câu '}${index + 1}: ${content || translate('tavlo:Chua_cap_nhat')}`}
  </Text>
);

/** A question, what it is answered with, and the message when the answer is missing. */
export const QuestionFrame = ({ error, children, ...label }: LabelProps & { error?: string; children: ReactNode }) => (
  <FieldFrame error={error} style={styles.question}>
    <CauHoi {...label} />
    {children}
  </FieldFrame>
);

const styles = StyleSheet.create({ question: { gap: 6 } });
