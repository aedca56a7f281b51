import { useState } from 'react';

import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { translate } from '@/core/i18n/translate';
import { formatDate } from '@/core/utils/dateText';
import { VectorIcon } from '@/icons/VectorIcon';
import { Box, HStack } from '@/platform/kit/Box';

import { ButtonPick } from './ButtonPick';
import { TimePicker, type TimeType } from './TimePicker';

export type DateRange = { start?: string; end?: string };

type Props = {
  label?: string;
  isRequired?: boolean;
  error?: string;
  /** Of the dates that are shown. */
  format: string;
  type: TimeType;
  value?: DateRange;
  onChangeValue: (range: DateRange) => void;
};

/** A start and an end. Whether they go together is for the form to say. */
export function DateFromTo({ label, isRequired, error, format, type, value = {}, onChangeValue }: Props) {
  const [edited, setEdited] = useState<keyof DateRange>('start');
  const [isOpen, setIsOpen] = useState(false);

  const chip = (end: keyof DateRange, placeholder: string) => (
    <ButtonPick
      flex={1}
      borderWidth={1}
      borderColor={(isOpen ? edited === end : error) ? 'primary.500' : 'transparent'}
      label={formatDate(value[end], format) ?? placeholder}
      detail={`${placeholder} ${formatDate(value[end], format) ?? ''}`.trim()}
      onPress={() => {
        setEdited(end);
        setIsOpen(true);
      }}
    />
  );

  return (
    <FieldFrame label={label} required={isRequired} error={error}>
      <HStack space={2} alignItems="center">
        {chip('start', translate('tavlo:From'))}
        <VectorIcon icon="arrow_right_1" size={20} color="black" />
        {chip('end', translate('tavlo:To'))}
      </HStack>
      <Box>
        {/* With another key, the picker starts anew when the other end of the span is edited. */}
        <TimePicker
          key={edited}
          type={type}
          isOpen={isOpen}
          value={value[edited]}
          onPick={(picked) => onChangeValue({ ...value, [edited]: picked })}
          onClose={() => setIsOpen(false)}
        />
      </Box>
    </FieldFrame>
  );
}
