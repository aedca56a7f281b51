import { useState } from 'react';

import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { useSeededState } from '@/common/components/fields/useSeededState';
import { formatDate } from '@/core/utils/dateText';
import { Box } from '@/platform/kit/Box';

import { ButtonPick } from './ButtonPick';
import { TimePicker, type TimeType } from './TimePicker';

type Props = {
  label?: string;
  isRequired?: boolean;
  error?: string;
  /** Of the date that is shown. */
  format: string;
  type: TimeType;
  placeholder?: string;
  /** A later one replaces what is shown, unless it is empty. */
  defaultValue?: string;
  onChangeValue: (value: string) => void;
};

/** One point in time, as exact as the form asks for it. */
export function MyDatePicker(props: Props) {
  const { label, isRequired, error, format, type, placeholder, defaultValue, onChangeValue } = props;
  const [value, setValue] = useSeededState(defaultValue, Boolean);
  const [isOpen, setIsOpen] = useState(false);
  const text = formatDate(value, format) ?? (placeholder || 'Chọn');
  return (
    <Box>
      <FieldFrame inRow label={label} required={isRequired} error={error}>
        <ButtonPick label={text} accessibilityLabel={`${label} ${text}`} onPress={() => setIsOpen(!isOpen)} />
      </FieldFrame>
      <TimePicker
        type={type}
        isOpen={isOpen}
        value={value}
        onClose={() => setIsOpen(false)}
        onPick={(picked) => {
          setValue(picked);
          onChangeValue(picked);
        }}
      />
    </Box>
  );
}
