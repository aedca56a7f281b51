import { useEffect } from 'react';

import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { useSeededState } from '@/common/components/fields/useSeededState';
import { useLatest } from '@/core/utils/hooks';
import { RadioGroup } from '@/platform/kit/Radio';

type Props<Value> = Omit<FieldFrameProps, 'children' | 'action' | 'inRow'> & {
  data: readonly { label: string; value: Value }[];
  /** The choice that is shown. The one at the start is reported, or nothing if it isn't offered. */
  defaultValue?: Value | null;
  isDisabled?: boolean;
  onChangeValue: (value: Value | undefined) => void;
};

/** One choice of a few, all in sight. */
export function RadioButtonNB<Value>(props: Props<Value>) {
  const { data, defaultValue, isDisabled, onChangeValue, ...frame } = props;
  const [chosen, setChosen] = useSeededState(defaultValue);
  const first = useLatest(props);
  useEffect(() => {
    const { data, defaultValue: start, onChangeValue } = first.current;
    if (start) onChangeValue(data.find(({ value }) => value === start)?.value);
  }, [first]);

  return (
    <FieldFrame {...frame}>
      <RadioGroup
        choices={data}
        value={chosen ?? undefined}
        isDisabled={isDisabled}
        onChange={(value) => {
          setChosen(value);
          onChangeValue(value);
        }}
      />
    </FieldFrame>
  );
}
