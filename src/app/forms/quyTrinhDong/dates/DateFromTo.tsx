import { use, useCallback, useRef, useState } from 'react';

import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { HoldField } from '@/common/components/fields/formState';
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

  // Wheels that were turned hold back the other end, too: opening it would drop what they show.
  const holdForm = use(HoldField);
  const toDo = useRef<string>(undefined);
  const [told, setTold] = useState<string>();
  const hold = useCallback(
    (message: string) => {
      const end = holdForm(message);
      toDo.current = message;
      return () => {
        toDo.current = undefined;
        setTold(undefined);
        end();
      };
    },
    [holdForm],
  );

  const chip = (end: keyof DateRange, placeholder: string) => (
    <ButtonPick
      flex={1}
      borderWidth={1}
      borderColor={(isOpen ? edited === end : error) ? 'primary.500' : 'transparent'}
      label={formatDate(value[end], format) ?? placeholder}
      detail={`${placeholder} ${formatDate(value[end], format) ?? ''}`.trim()}
      onPress={() => {
        setTold(toDo.current);
        if (toDo.current) return;
        setEdited(end);
        setIsOpen(true);
      }}
    />
  );

  return (
    <FieldFrame label={label} required={isRequired} error={told ?? error}>
      <HStack space={2} alignItems="center">
        {chip('start', translate('tavlo:From'))}
        <VectorIcon icon="arrow_right_1" size={20} color="black" />
        {chip('end', translate('tavlo:To'))}
      </HStack>
      <Box>
        {/* With another key, the picker starts anew when the other end of the span is edited. */}
        <HoldField value={hold}>
          <TimePicker
            key={edited}
            type={type}
            isOpen={isOpen}
            value={value[edited]}
            onPick={(picked) => onChangeValue({ ...value, [edited]: picked })}
            onClose={() => setIsOpen(false)}
          />
        </HoldField>
      </Box>
    </FieldFrame>
  );
}
