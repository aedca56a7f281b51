import { useEffect, useState } from 'react';

import type { OptionItem } from '@/core/constants/options';
import { CheckboxGroup } from '@/platform/kit/Checkbox';

import { FieldFrame, type FieldFrameProps } from './FieldFrame';

export type MultiChoicesNBProps = Omit<FieldFrameProps, 'children' | 'action' | 'inRow'> & {
  data?: readonly OptionItem[];
  /** The ticks at the start. */
  defaultValue?: readonly OptionItem['value'][] | null;
  isDisabled?: boolean;
  onChangeValue?: (values: OptionItem['value'][]) => void;
};

/** By then the screen knows which boxes are ticked. */
const START_DELAY = 300;

export function MultiChoicesNB({ data = [], defaultValue, isDisabled, onChangeValue, ...frame }: MultiChoicesNBProps) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), START_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <FieldFrame {...frame}>
      {/* Until then it only holds the place, so that nothing jumps; the key lets it start from the ticks. */}
      <CheckboxGroup
        key={String(isReady)}
        choices={data}
        defaultValue={defaultValue ?? []}
        isDisabled={isDisabled || !isReady}
        isInvalid={!!frame.error}
        onChange={(values) => onChangeValue?.(values)}
        aria-hidden={!isReady}
        style={!isReady && { opacity: 0 }}
      />
    </FieldFrame>
  );
}
