import { useState } from 'react';

import { translate } from '@/core/i18n/translate';

import { type SheetChoice, SelectActionSheet } from '../picker/SelectActionSheet';
import { HeaderButton } from '../screen/HeaderButton';

type Props<Value> = {
  /** With the first choice, everything shows. */
  choices: readonly SheetChoice<Value>[];
  value: Value;
  onChange: (value: Value) => void;
};

/** A sign in the header that opens a few choices in a sheet, such as whose entries a calendar shows. */
export function HeaderFilter<Value>({ choices, value, onChange }: Props<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const place = choices.findIndex((choice) => choice.value === value);
  const label = choices[place]?.label;
  return (
    <>
      <HeaderButton
        icon="filter"
        label={translate('tavlo:Filter')}
        chosen={place > 0 ? label : undefined}
        onPress={() => setIsOpen(true)}
      />
      <SelectActionSheet
        isOpen={isOpen}
        onClose={close}
        data={choices}
        value={label}
        onChange={(chosen) => {
          onChange(chosen);
          close();
        }}
      />
    </>
  );
}
