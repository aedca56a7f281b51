import { useFormState } from '@/common/components/fields/formState';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { BaseButtonNB } from '@/core/button/BaseButtonNB';
import { translate } from '@/core/i18n/translate';
import { useIsThere } from '@/core/utils/hooks';

import { RowScreen } from '../shared/rows/RowScreen';
import { DynamicForm } from './DynamicForm';
import type { FormElement } from './formElement';
import type { SubFormParams } from './subForm';
import { filesOf, withStoredFiles } from './table/rowValues';

type Values = Record<string, unknown>;

type Props<Row> = Pick<SubFormParams<Row>, 'onAddItem' | 'index' | 'disabled'> & {
  elements: FormElement[];
  /** Values for the sub-forms that are open at the start. */
  start?: Values;
  /** Makes the row once its files are uploaded; nothing when that failed, which the person has been told. */
  rowOf: (values: Values) => Row | undefined | Promise<Row | undefined>;
};

/** The screen on which one row of a table is filled in. It hands the row back once, and only when all of it is saved. */
export function RowForm<Row>({ elements, start, rowOf, onAddItem, index, disabled }: Props<Row>) {
  const form = useFormState(start);
  const isThere = useIsThere();
  const { save, isSaving } = useSaveForm<Values, string>({
    files: (values) => filesOf(elements, values),
    send: async (values, uploaded) => {
      const row = await rowOf(withStoredFiles(values, uploaded));
      if (row && isThere.current) onAddItem(row, index);
      return { status: !!row };
    },
    pause: 0,
  });
  return (
    <RowScreen title={translate('tavlo:Add')} isSaving={isSaving}>
      <DynamicForm control={form} formInput={elements} disabled={disabled} />
      {!disabled && <BaseButtonNB title={translate('tavlo:Save')} onPress={form.submit(save)} />}
    </RowScreen>
  );
}
