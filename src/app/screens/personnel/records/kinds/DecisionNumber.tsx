/*
 * Finds the listed decision that an award refers to, and draws the number field as a checkbox with
 * either a select or a text input below it. The match is worked out from the form's current values
 * on each render, so a list that arrives late can still turn the input into a select, unless
 * somebody has ticked, unticked or typed before. Choosing sets only the number and the date in the
 * form; whoever calls decisionOf with those values gets the rest of the decision.
 */
import { useRef, useState } from 'react';

import { FIELD_GAP } from '@/common/components/fields/FieldFrame';
import { type FormState, useField } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { requiredRule } from '@/common/components/fields/rules';
import { SingleSelect } from '@/common/components/fields/SingleSelect';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { type DateValue, formatDate, readDate } from '@/core/utils/dateText';
import { dayOf } from '@/core/utils/days';
import { withCode } from '@/core/utils/text';
import type { CommendationDecision } from '@/network/records/personnelCatalogues';
import { Box } from '@/platform/kit/Box';
import { Checkbox } from '@/platform/kit/Checkbox';

import type { AnyRecord } from '../../fields/description';
import { withId } from '../parts';

type Props = { form: FormState; decisions?: readonly CommendationDecision[]; emptyText?: string };

const NUMBER = 'soQuyetDinh';
const DATE = 'ngayQuyetDinh';

const field = { label: translate('hoSoNhanSu:soQuyetDinh'), required: true };

/**
 * An empty number matches nothing, so an award without one is never paired with a decision that
 * lacks one too.
 */
const having = (decisions: readonly CommendationDecision[], number: unknown) =>
  decisions.filter(({ soQuyetDinh }) => soQuyetDinh && soQuyetDinh === number);

/** The university's decision on an award, known by its number and date: numbers start anew each year. */
export function decisionOf(decisions: readonly CommendationDecision[] = [], award: AnyRecord) {
  const date = dayOf(award[DATE] as DateValue);
  const numbered = having(decisions, award[NUMBER]);
  const ofThatDay = numbered.filter(({ ngayQuyetDinh }) => dayOf(ngayQuyetDinh) === date);
  // Number and day both agree here. If several decisions still do, the stored id picks one, and
  // without a hit the first is taken.
  if (ofThatDay.length) return withId(ofThatDay, award.idQuyetDinhKhenThuong) ?? ofThatDay[0];
  // The number alone counts only where the award or the decision has no date. Number 12 dated 2015
  // doesn't match a decision 12 dated 2021, but 12 without a date does.
  const found = numbered.filter(({ ngayQuyetDinh }) => !date || !ngayQuyetDinh);
  // Several candidates are never guessed between: 7 without a date fits both 2023 and 2024, so
  // only a stored id can settle it.
  return found.length > 1 ? withId(found, award.idQuyetDinhKhenThuong) : found[0];
}

/** The number of the decision on an award: chosen from the university's list, or typed. */
export function DecisionNumber({ form, decisions = [], emptyText }: Props) {
  // Taken once, when the field first appears. Otherwise setting a number would change the answer
  // and could swap the control.
  const [isNew] = useState(() => !form.get(NUMBER));
  /** What somebody has decided here. Until then the record decides, also once a late list has its decision. */
  const [isTicked, setIsTicked] = useState<boolean>();
  const isListed = isTicked ?? (isNew || !!decisionOf(decisions, form.values()));
  /** What stood here before one of the list was chosen. */
  const own = useRef<AnyRecord>(undefined);
  const put = ({ [NUMBER]: number, [DATE]: date }: AnyRecord) => {
    form.set(NUMBER, number);
    form.set(DATE, readDate(date as DateValue));
  };
  const choose = (decision: CommendationDecision) => {
    // Kept only at the first choice. A second one would otherwise save the values of the first
    // decision as the record's own.
    own.current ??= form.values();
    // Choosing the decision that the record had from the start restores the record's own number
    // and date, not the list's. The comparison is by identity, so both sides must come from the
    // same list.
    put(decision === decisionOf(decisions, own.current) ? own.current : decision);
  };
  const type = (number: string) => {
    // Pins the text input. Without this, typing 12 on the way to 123 would match a listed decision
    // and replace the input under the user's hands.
    setIsTicked(false);
    // The date was that of the chosen decision.
    if (own.current) put({ ...own.current, [NUMBER]: number });
    else form.set(NUMBER, number);
    // The form holds its own values again, so later typing leaves the date alone and the next
    // choice takes a new copy.
    own.current = undefined;
  };
  return (
    <>
      <Box marginBottom={FIELD_GAP}>
        <Checkbox isChecked={isListed} onChange={setIsTicked}>
          {translate('hoSoNhanSu:Da_co_so_QD')}
        </Checkbox>
      </Box>
      {isListed ? (
        <ListedNumber form={form} decisions={decisions} emptyText={emptyText} onChoose={choose} />
      ) : (
        <InputNBForm {...field} control={form} name={NUMBER} onChangeValue={type} />
      )}
    </>
  );
}

type ListedProps = Props & { onChoose: (decision: CommendationDecision) => void };

function ListedNumber({ form, decisions = [], emptyText, onChoose }: ListedProps) {
  const chosen = () => decisionOf(decisions, form.values());
  // What must be present is a matching decision, not merely a number: a typed 99 that isn't in the
  // list counts as missing here.
  const { error } = useField(form, NUMBER, () => requiredRule(true)(chosen()));
  // The date is added only where a number is shared, as in "7 (15/07/2024)" or "31 (--)" for a
  // missing date; 12 stays plain.
  const label = ({ soQuyetDinh = '', ngayQuyetDinh }: CommendationDecision) =>
    having(decisions, soQuyetDinh).length > 1 ? withCode(soQuyetDinh, formatDate(ngayQuyetDinh)) : soQuyetDinh;
  return (
    <SingleSelect
      {...field}
      error={error}
      data={choicesOf(
        decisions.filter(({ soQuyetDinh }) => soQuyetDinh),
        label,
        '_id',
      )}
      defaultValue={chosen()?._id}
      emptyText={emptyText}
      onChangeValue={(id: string) => onChoose(withId(decisions, id)!)}
    />
  );
}
