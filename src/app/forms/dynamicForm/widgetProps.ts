import { type FormState, useFormValue } from '@/common/components/fields/formState';

import type { FormElement } from './formElement';

export type WidgetProps = {
  control: FormState;
  element: FormElement;
  /** The elements of the same list, this one included: a few follow what another one holds. */
  siblings: FormElement[];
  /** What the form holds; the element's kind tells what that is. */
  value: unknown;
  onChange: (value: unknown) => void;
  error?: string;
  disabled: boolean;
};

export const frameOf = ({ element, error }: WidgetProps) => ({
  label: element.label,
  required: element.isRequired,
  error,
});

/** What the app's form fields ask for alike. */
export const fieldOf = (props: WidgetProps) => ({
  ...frameOf(props),
  isDisabled: props.disabled,
  onChangeValue: props.onChange,
});

/** What the form holds for the first element of the list that fits; nothing when there is none. */
export function useSibling({ control, siblings }: WidgetProps, isWanted: (element: FormElement) => boolean): unknown {
  const sibling = siblings.find(isWanted);
  return useFormValue(control, sibling?._id ?? '');
}
