import { useCallback, useEffect, useRef, useState } from 'react';

import type { OptionItem } from '@/core/constants/options';
import { deepEqual } from '@/core/store/deepEqual';
import { useLatest } from '@/core/utils/hooks';

import { pick, type Picked, startOf, valueOf } from './selection';

type OneChoice = {
  multiple?: false;
  /** A new value replaces the user's choice. */
  defaultValue?: string | null;
  /** Hears of every change, the empty start (with -1) and the default too. The second value is the option's position. */
  onChangeItem?: (value: string, position: number) => void;
};

type ManyChoices = {
  multiple: true;
  defaultValue?: readonly string[] | null;
  onChangeItem?: (values: string[], positions: number[]) => void;
};

export type ChoiceProps = (OneChoice | ManyChoices) & { data: readonly OptionItem[] };

/** The chosen values, and what a tap on a row does. Every change is reported. */
export function usePicked(props: ChoiceProps, close: () => void) {
  const { defaultValue, multiple = false } = props;
  const latest = useLatest({ props, close });
  const [applied, setApplied] = useState({ defaultValue, multiple });
  const [picked, setPicked] = useState(() => startOf(defaultValue, multiple));

  // An equal list in a new record is no new default: it would undo what the user has picked.
  if (!deepEqual(applied, { defaultValue, multiple })) {
    setApplied({ defaultValue, multiple });
    const next = startOf(defaultValue, multiple);
    if (!deepEqual(next, picked)) setPicked(next);
  }

  const reported = useRef<Picked>(undefined);
  useEffect(() => {
    const empty = startOf(undefined, multiple);
    if (!reported.current) report(latest.current.props, empty);
    if (!deepEqual(reported.current ?? empty, picked)) report(latest.current.props, picked);
    reported.current = picked;
  }, [picked, multiple, latest]);

  const onPressItem = useCallback(
    (value: string) => {
      setPicked((before) => pick(before, value, multiple));
      if (!multiple) latest.current.close();
    },
    [multiple, latest],
  );
  return [picked, onPressItem] as const;
}

function report({ multiple, onChangeItem, data }: ChoiceProps, picked: Picked) {
  const values = data.map(valueOf);
  if (multiple)
    onChangeItem?.(
      [...picked],
      picked.map((value) => values.indexOf(value)).filter((at) => at >= 0),
    );
  else onChangeItem?.(picked[0] ?? '', values.indexOf(picked[0] ?? ''));
}
