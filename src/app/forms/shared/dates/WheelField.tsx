import { useState } from 'react';

import { ChipButton } from '@/common/components/fields/ChipButton';
import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { type DateValue, formatDate } from '@/core/utils/dateText';
import { Box } from '@/platform/kit/Box';
import { Collapse } from '@/platform/kit/Collapse';

import { MonthYearPicker, type WheelPanelProps, YearPicker } from './MonthYearPicker';

type Props = Pick<FieldFrameProps, 'label' | 'required' | 'error'> &
  Pick<WheelPanelProps, 'min' | 'max'> & {
    type: 'month' | 'year';
    value?: DateValue;
    isDisabled?: boolean;
    onChange: (value: string) => void;
  };

const looks = {
  month: { format: 'MM/YYYY', Panel: MonthYearPicker },
  year: { format: 'YYYY', Panel: YearPicker },
};

/** A field for a month or a year, whose wheels open below it. */
export function WheelField({ type, value, isDisabled, min, max, onChange, label, required, error }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const { format, Panel } = looks[type];
  const text = formatDate(value, format);
  return (
    <Box>
      <FieldFrame inRow label={label} required={required} error={error}>
        <ChipButton
          texts={text === undefined ? undefined : [text]}
          label={label}
          isDisabled={isDisabled}
          isInvalid={!!error}
          onPress={() => setIsOpen(!isOpen)}
        />
      </FieldFrame>
      <Collapse isOpen={isOpen}>
        {/* Each opening starts from the value. */}
        {isOpen && (
          <Panel defaultValue={value} min={min} max={max} onMonthChange={onChange} onClose={() => setIsOpen(false)} />
        )}
      </Collapse>
    </Box>
  );
}
