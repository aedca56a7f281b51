/*
 * Lets the user pick staff members through a search and keeps whole person records in the form,
 * not just their keys. The typed text starts a search, whose results are turned into schedule
 * people and joined with those already chosen. The select works with keys, so each change is
 * translated back into records from that joined list.
 */
import { useState } from 'react';

import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { useField } from '@/common/components/fields/formState';
import type { InForm } from '@/common/components/fields/inForm';
import { emptyTextOf } from '@/common/components/load/emptyText';
import { useLoad } from '@/common/components/load/useLoad';
import { choicesOf } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import { searchedFor } from '@/core/utils/text';
import { staff } from '@/forms/shared/people/people';
import type { SchedulePerson } from '@/network/records/weeklySchedule';
import { MultiSelect } from '@/platform/kit/Select';

import { personOf } from './meeting';

type Props<Values extends object> = InForm<Values, SchedulePerson[]> & { label: string; placeholder: string };

/** Any number of staff members, looked for by name. */
export function NhanSuMultiSelect<Values extends object>({ control, name, label, placeholder }: Props<Values>) {
  const { value: chosen = [], onChange } = useField<SchedulePerson[]>(control, name);
  const [typed, setTyped] = useState('');
  // Searches again whenever the text changes. Until the new result is there, the list below falls
  // back on the earlier one and doesn't go empty.
  const found = useLoad(() => staff.withName(typed, 1), [typed]);

  // People who are chosen keep the fields that they have in the record, and stay in the list whatever is searched for.
  const matches = (found.data ?? found.earlier ?? [])
    .map(personOf)
    .map((person) => chosen.find((one) => keyOf(one) === keyOf(person)) ?? person);
  // With A and B chosen and a search that finds B and C, the list is B, C, A. Comparing by
  // identity works because matches already holds the chosen object for B. Leaving A out would drop
  // it from the form at the next change, as onChange keeps just the people in this list.
  const people = [...matches, ...chosen.filter((person) => !matches.includes(person))];
  return (
    <FieldFrame label={label}>
      <MultiSelect
        choices={choicesOf(people, ({ ten, maDinhDanh }) => `${ten} (${maDinhDanh ?? ''})`, keyOf)}
        values={chosen.map(keyOf)}
        placeholder={placeholder}
        emptyText={emptyTextOf(found)}
        summary={`${chosen.length} - Đã chọn`}
        search={{ placeholder: translate('tavlo:Search'), onChange: (text) => setTyped(searchedFor(text)) }}
        onChange={(keys) => onChange(people.filter((person) => keys.includes(keyOf(person))))}
        onClear={() => onChange([])}
      />
    </FieldFrame>
  );
}

/**
 * Joins id and name, such as 'GV001-Trần Thị Hương', so that people without an id are still told
 * apart by name. Choices, values and the lookup must share this key.
 */
const keyOf = ({ maDinhDanh, ten }: SchedulePerson) => `${maDinhDanh}-${ten}`;
