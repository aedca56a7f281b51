/*
 * Binds a dropdown with several choices to one form field that holds the chosen values as strings.
 */
import { useField } from '@/common/components/fields/formState';
import type { InForm } from '@/common/components/fields/inForm';
import type { OptionItem } from '@/core/constants/options';
import { MultiDropdown } from '@/forms/dynamicForm/fields/DropdownV2';

type Props<Values extends object> = InForm<Values, string[]> & {
  data: readonly OptionItem<string>[];
  label: string;
  placeholder: string;
};

/** Any number of choices from a list. */
export function MultiSelectForm<Values extends object>({ control, name, ...props }: Props<Values>) {
  // An unset field is shown as an empty choice; the form itself isn't written to until the user
  // changes something.
  const { value = [], onChange } = useField<string[]>(control, name);
  return <MultiDropdown {...props} value={value} onChangeValue={onChange} />;
}
