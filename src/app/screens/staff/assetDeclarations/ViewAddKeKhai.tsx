/*
 * Edits or adds one asset on a form built entirely from the field definitions in the route's
 * parameters. The stored row passes through typedValues before it fills the form, and
 * convertValues turns the submitted row back before onAddItem receives it. The caller's list
 * changes only through onAddItem and handleDelete, so this screen needs to know nothing of the
 * declaration.
 */
import { useFormState, useFormValues } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { SingleSelectForm } from '@/common/components/fields/SingleSelectForm';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { EKieuDuLieu } from '@/core/constants/formFields';
import { textOptions } from '@/core/constants/options';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { RowScreen } from '@/forms/shared/rows/RowScreen';
import { useHandBack } from '@/forms/shared/useHandBack';
import type { AssetRow } from '@/network/records/assetDeclarations';

import { type AssetTableField, convertValues, isAsked, typedValues } from './assetTables';

/**
 * Declaration merging adds this screen's parameters to the shared map, from which ScreenProps
 * takes its types.
 */
declare module '@/core/navigation/screens' {
  interface ScreenParams {
    VIEWADDKEKHAI: {
      /** Of the table that the asset belongs to. */
      title: string;
      /**
       * The column definitions of the table, not a form state; the component renames them to
       * fields for that reason.
       */
      form: readonly AssetTableField[];
      onAddItem: (row: AssetRow, index?: number) => void;
      /** The row to edit, and its place; without them the screen adds one. */
      itemSV?: AssetRow;
      /**
       * Present only when editing. Its absence hides deletion, and 0 is a valid place, hence the
       * comparison with undefined.
       */
      indexSV?: number;
      handleDelete?: (index: number) => void;
    };
  }
}

/** One asset of a declaration. */
export default function ViewAddKeKhai({ route: { params } }: ScreenProps<'VIEWADDKEKHAI'>) {
  const { title, form: fields, onAddItem, itemSV, indexSV, handleDelete } = params;
  const form = useFormState<AssetRow>(typedValues(fields, itemSV));
  // The current values decide which fields are asked for, so choosing another kind can bring in or
  // remove a dependent field.
  const values = useFormValues(form);
  const handBack = useHandBack();
  return (
    <RowScreen
      title={translate('tavlo:Asset_declaration')}
      subTitle={title}
      onDelete={indexSV === undefined ? undefined : () => handleDelete?.(indexSV)}
    >
      {fields.map((field) => {
        const { name, label, type, required, data = [], isArea } = field;
        // A field that isn't asked for is not rendered, and convertValues drops whatever the row
        // still holds under its name.
        if (!isAsked(field, values)) return null;
        const common = { control: form, name, label, required };
        if (type === EKieuDuLieu.DANHMUC) return <SingleSelectForm key={name} {...common} data={textOptions(data)} />;
        return <InputNBForm key={name} {...common} type={type} textArea={isArea} />;
      })}
      <BaseButtonNB
        title={translate('tavlo:Save')}
        onPress={form.submit((row) => handBack(() => onAddItem(convertValues(fields, row), indexSV)))}
      />
    </RowScreen>
  );
}
