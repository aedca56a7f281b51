/*
 * Shows the criteria of a sheet as one card in a scrolling form, with room for buttons below.
 * Stored answers go through scoresOf into a record keyed by question. The caller makes a form
 * state of that record and hands it in as control, and each ViewForm passes it on to its
 * questions.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/common/components/cards/Card';
import type { FormState } from '@/common/components/fields/formState';
import { FormScroll } from '@/common/components/screen/FormScroll';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { HEIGHT } from '@/core/utils/sizing';
import type { ScoreAnswer } from '@/network/records/conductScores';
import type { SurveyBlock } from '@/network/records/surveys';

import { ViewForm } from './ViewForm';

/** Points by question, as text. */
export type Scores = Record<string, string | undefined>;

/**
 * The form holds text, so 5 becomes '5' and 0 becomes '0', which counts as filled in. An answer
 * without points stays undefined. If a question comes twice, the later answer wins.
 */
export const scoresOf = (points: ScoreAnswer[]): Scores =>
  Object.fromEntries(points.map(({ idCauHoi, traLoiText }) => [idCauHoi, traLoiText?.toString()]));

type Props = {
  infoPhieuDiem: SurveyBlock[];
  control: FormState<Scores>;
  disabled?: boolean;
  /** Below the criteria. */
  children?: ReactNode;
};

/** The criteria of a conduct sheet, to score oneself by or to read. */
export function ConductSheetForm({ infoPhieuDiem, control, disabled = false, children }: Props) {
  // Without blocks the children are left out too, so a sheet with no criteria has no buttons to
  // save or send it.
  if (!infoPhieuDiem.length) return <ItemTrong />;
  return (
    <FormScroll style={styles.page}>
      <Card style={styles.sheet}>
        {infoPhieuDiem.map((block, i) => (
          <ViewForm
            key={block._id ?? i}
            item={block}
            control={control}
            disabled={disabled}
            isLast={i === infoPhieuDiem.length - 1}
          />
        ))}
      </Card>
      {children}
    </FormScroll>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: HEIGHT(16) }, sheet: { paddingVertical: 0 } });
