/*
 * Shows a month or a year as a chip that opens and closes the wheels below it. Only whether they
 * are open is kept here: the value belongs to the caller, who gets a new one through onChange once
 * the wheels are agreed to. The bounds pass through untouched.
 */
import { useState } from 'react';

import { ChipButton } from '@/common/components/fields/ChipButton';
import { FIELD_GAP, FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { type DateValue, formatDate } from '@/core/utils/dateText';
import { Box } from '@/platform/kit/Box';

import type { WheelPanelProps } from './MonthYearPicker';
import { WheelsBelow, type WheelType } from './WheelsBelow';

type Props = Pick<FieldFrameProps, 'label' | 'required' | 'error'> &
  Pick<WheelPanelProps, 'min' | 'max'> & {
    type: WheelType;
    value?: DateValue;
    isDisabled?: boolean;
    onChange: (value: string) => void;
    /** Offers to take the choice back, unless it is required. */
    onClear?: () => void;
  };

const formats = { month: 'MM/YYYY', year: 'YYYY' };

/** A field for a month or a year; empty until one is chosen. */
export function WheelField({ type, value, isDisabled, onChange, onClear, label, required, error, ...bounds }: Props) {
  // Closing takes the panel away along with its state, so turns that nobody agreed to are dropped,
  // also when the chip itself closes it.
  const [isOpen, setIsOpen] = useState(false);
  // Undefined when there is no date to show, which leaves the chip without texts.
  const text = formatDate(value, formats[type]);
  return (
    <Box marginBottom={FIELD_GAP}>
      <FieldFrame inRow marginBottom={0} label={label} required={required} error={error}>
        <ChipButton
          texts={text === undefined ? undefined : [text]}
          isDisabled={isDisabled}
          onPress={() => setIsOpen(!isOpen)}
          onClear={onClear}
        />
      </FieldFrame>
      <WheelsBelow
        {...bounds}
        type={type}
        isOpen={isOpen}
        defaultValue={value}
        onMonthChange={onChange}
        onClose={() => setIsOpen(false)}
      />
    </Box>
  );
}
