import { useEffect, useState } from 'react';

import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { useLatest } from '@/core/utils/hooks';
import { RadioGroup } from '@/platform/kit/Radio';

type Props<Value> = Omit<FieldFrameProps, 'children' | 'action' | 'inRow'> & {
  data: readonly { label: string; value: Value }[];
  /** The choice at the start. */
  defaultValue?: Value | null;
  isDisabled?: boolean;
  /** Gets nothing when the choice at the start is none of those offered. */
  onChangeValue: (value: Value | undefined) => void;
};

/** One choice of a few, all in sight. */
export function RadioButtonNB<Value>(props: Props<Value>) {
  const { data, defaultValue, isDisabled, onChangeValue, ...frame } = props;
  const [start] = useState(defaultValue);
  const first = useLatest({ data, onChangeValue });
  useEffect(() => {
    const { data, onChangeValue } = first.current;
    if (start) onChangeValue(data.find(({ value }) => value === start)?.value);
  }, [first, start]);

  return (
    <FieldFrame {...frame}>
      <RadioGroup
        choices={data}
        defaultValue={start ?? undefined}
        isDisabled={isDisabled}
        isInvalid={!!frame.error}
        onChange={onChangeValue}
        accessibilityLabel={frame.label}
      />
    </FieldFrame>
  );
}
