import { FieldFrame } from '@/common/components/fields/FieldFrame';
import { useField } from '@/common/components/fields/formState';
import type { InForm } from '@/common/components/fields/inForm';
import { MultiSelect, type Choice } from '@/platform/kit/Select';

type Props = InForm & { data: readonly Choice<string>[]; label: string; placeHolder: string };

/** Any number of choices from a list. */
export function MultiSelectForm({ control, name, data, label, placeHolder }: Props) {
  const { value = [], onChange } = useField<string[]>(control, name);
  return (
    <FieldFrame label={label}>
      <MultiSelect
        accessibilityLabel={label}
        choices={data}
        values={value}
        placeholder={placeHolder}
        summary={chosenText(value)}
        onChange={onChange}
      />
    </FieldFrame>
  );
}

export const chosenText = ({ length }: readonly unknown[]) => `${length} - Đã chọn`;
