/*
 * Edits one row of a table field by drawing the table's columns as a form of their own. Submitting
 * goes through `useSaveForm`, which uploads the row's files first; only then does the row go to
 * the caller's `getData`, with addresses in place of files.
 */
import type { ScreenProps } from '@/core/navigation/screens';
import { useFormState } from '@/common/components/fields/formState';
import { useSaveForm } from '@/common/components/save/useSaveForm';
import { translate } from '@/core/i18n/translate';

import { RowScreen } from '../../shared/rows/RowScreen';
import { QuyTrinhDong } from '../QuyTrinhDong';
import type { AddTableParams, TableRow } from '../table/params';
import { filesOf, withAddresses } from '../values';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    ADDTABLE: AddTableParams;
  }
}

/** Edits one row of a table field. */
export default function AddTable({ route }: ScreenProps<'ADDTABLE'>) {
  const { item, getData, delItem, dataInit, index } = route.params;
  const columns = item.danhSachCot ?? [];
  const isNew = index === undefined;
  const form = useFormState(dataInit);
  // Nothing is sent to a server here: `send` hands the row to the form that opened this screen and
  // reports success at once. The index goes along unchanged, undefined meaning a new row.
  const { save, isSaving } = useSaveForm<TableRow, string>({
    files: (row) => filesOf(columns, row),
    send: async (row, uploaded) => {
      getData(withAddresses(row, uploaded), index);
      return { status: true };
    },
    pause: 0,
  });
  return (
    <RowScreen
      title={isNew ? item.ten || translate('tavlo:Add') : translate('tavlo:Edit')}
      onDelete={isNew ? undefined : () => delItem(index)}
      isSaving={isSaving}
    >
      <QuyTrinhDong
        control={form}
        formKhaiBao={columns}
        invisible
        titleButton={translate(isNew ? 'tavlo:Add' : 'tavlo:Save')}
        onPress={form.submit(save)}
      />
    </RowScreen>
  );
}
