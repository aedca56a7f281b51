import { useState } from 'react';

import { type ChoicePart, choicesOf, type OptionItem } from '@/core/constants/options';

import { type Awaited, useLoad } from '../load/useLoad';

type Options<Row> = {
  label: ChoicePart<Row>;
  /** What tells the records apart and is sent to the gateway. */
  value: ChoicePart<Row>;
  /** Whether this record is chosen at first, in place of the first one. */
  isStart?: (row: Row) => boolean;
};

export type Choice<Row = unknown> = Awaited & {
  options: readonly OptionItem[];
  /** The one that starts, or else the first, until another is chosen; none while they load and where there are none. */
  chosen?: Row;
  value?: string;
  choose: (value: OptionItem['value']) => void;
};

/**
 * One record of a loaded list, such as the semester whose grades show. `<ChoiceFilter choice={semester} />` lets people
 * choose, and what depends on it names it twice: `useLoad(load, [semester.value], { after: semester })`.
 */
export function useChoice<Row extends object>(
  load: () => Promise<Row[] | undefined>,
  { label, value, isStart = () => true }: Options<Row>,
): Choice<Row> {
  // oxlint-disable-next-line react/exhaustive-deps -- the choices stay while the screen is open
  const { data: rows = [], isLoading, hasFailed, reason, reload } = useLoad(load, []);
  const [wanted, choose] = useState<OptionItem['value']>();

  const options = choicesOf(rows, label, value);
  const isWanted = (option: OptionItem) => option.value === wanted;
  const place = Math.max(wanted === undefined ? rows.findIndex(isStart) : options.findIndex(isWanted), 0);
  return { options, chosen: rows[place], value: options[place]?.value, choose, isLoading, hasFailed, reason, reload };
}
