import { useEffect, useState } from 'react';

import { type FormState, HoldField, useField } from '@/common/components/fields/formState';
import { useLatest } from '@/core/utils/hooks';

import { type FormElement, subFormOf } from './formElement';
import { startOf } from './startValues';
import { validate } from './validate';
import { widgets } from './widgets';

type ListProps = {
  control: FormState;
  /** Another list needs another key. */
  elements: FormElement[];
  disabled: boolean;
  onChangeValue?: (value: unknown, id: string) => void;
};

/** Draws elements one after another. Their values are the form's for as long as the list shows. */
export function ElementList({ control, elements, disabled, onChangeValue }: ListProps) {
  const report = useLatest(onChangeValue);
  const [isFilled, setIsFilled] = useState(false);
  // No layout effect: phones end those too while a screen rests below two others, and the values must outlast that.
  useEffect(() => {
    // Gives the values their order, since a record puts ids that are numbers first.
    for (const { _id } of elements) control.enter(_id);
    const untouched = elements.filter(({ _id }) => control.get(_id) === undefined);
    control.fill(Object.fromEntries(untouched.map((element) => [element._id, startOf(element, elements)])));
    elements.forEach(({ _id }) => report.current?.(control.get(_id), _id));
    // oxlint-disable-next-line react/set-state-in-effect -- happens once, and before any field shows
    setIsFilled(true);
    return () => control.remove(...elements.map(({ _id }) => _id));
  }, [control, elements, report]);

  // Fields drawn before their values are in the form would all be drawn again a moment later.
  if (!isFilled) return null;
  return elements.map((element) => (
    <ItemInputAndInfo
      key={element._id}
      control={control}
      element={element}
      siblings={elements}
      disabled={disabled}
      onChangeValue={onChangeValue}
    />
  ));
}

type ItemProps = Omit<ListProps, 'elements'> & { element: FormElement; siblings: FormElement[] };

/** An element, and below it the sub-form that its value opens. */
function ItemInputAndInfo({ control, element, siblings, disabled, onChangeValue }: ItemProps) {
  const { [element.type]: Widget } = widgets;
  const field = useField(control, element._id, (value) => (Widget ? validate(value, element) : undefined));
  const subForm = subFormOf(element, field.value);
  const isDisabled = disabled || !!element.disabled;
  if (!Widget) return null;
  return (
    <>
      <HoldField value={field.hold}>
        <Widget
          control={control}
          element={element}
          siblings={siblings}
          value={field.value}
          error={field.error}
          disabled={isDisabled}
          onChange={(next) => {
            field.onChange(next);
            onChangeValue?.(next, element._id);
          }}
        />
      </HoldField>
      {subForm.length > 0 && (
        <ElementList key={String(field.value)} control={control} elements={subForm} disabled={isDisabled} />
      )}
    </>
  );
}
