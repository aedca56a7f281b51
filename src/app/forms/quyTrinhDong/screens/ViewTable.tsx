/*
 * Shows one row of a table field read-only. The row's plain values are first wrapped by `declared`
 * into the `{ value }` entries of a declaration, so columns without a value get no entry, and a
 * table without columns shows an empty form.
 */
import { PageScroll } from '@/common/components/screen/PageScroll';
import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import type { ScreenProps } from '@/core/navigation/screens';

import { FilledForm } from '../FilledForm';
import { declared } from '../values';
import type { ViewTableParams } from '../views/ItemTable';

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    VIEWTABLE: ViewTableParams;
  }
}

/** Shows one row of a table field, with the columns that its grid leaves out. */
export default function ViewTable({ route }: ScreenProps<'VIEWTABLE'>) {
  const { item, dataInit } = route.params;
  const columns = item.danhSachCot ?? [];
  return (
    <ScreenFrame title={item.ten || 'Thông tin'}>
      <PageScroll>
        <FilledForm fields={columns} values={declared(columns, dataInit)} />
      </PageScroll>
    </ScreenFrame>
  );
}
