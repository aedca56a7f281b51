/*
 * Shows one table of the CV and offers two ways to add rows: filling in a form, or taking over
 * works from the library. Which of them appear depends on the element's flags and on what its
 * `_id` supports. Works taken over are compared with the rows held at that moment, and only
 * unequal ones are added.
 */
import { navigateScreen, pushScreenOnce } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { deepEqual } from '@/core/store/deepEqual';
import { Button } from '@/platform/kit/Button';

import { type CvTableRow, displayTable, hasRowForm } from '../research/cvTables';
import { hasOwnWorks } from '../research/ownWorks';
import type { SubFormParams } from '../subForm';
import type { WidgetProps } from '../widgetProps';
import { ElementTable } from './ElementTable';

/** A table of the scientific CV; the element's `_id` tells which one. */
export function TableLyLich(field: WidgetProps) {
  const { _id: id, tableHeader = [], hasAdd, hasAddFromLib } = field.element;
  // The library hands back a list of rows at once, not a single row.
  const takeOver = (onAddItem: SubFormParams<CvTableRow[]>['onAddItem']) =>
    navigateScreen(APP_SCREEN.ADDFROMLIB, { onAddItem, id });
  // Rows that were taken over before aren't added a second time.
  const isNew = (row: CvTableRow) => !(field.control.get(id) as CvTableRow[]).some((held) => deepEqual(held, row));

  // The first header is skipped: columns 0 and 1 take the titles at 1 and 2.
  return (
    <ElementTable<CvTableRow>
      field={field}
      columns={[0, 1].map((column) => ({ title: tableHeader[column + 1], cell: (row) => displayTable(row)[column] }))}
      openRow={(params) => pushScreenOnce(APP_SCREEN.THEMMOILYLICH, params)}
      paramsOf={(item) => ({ id, item })}
      canOpen={hasRowForm(id)}
      canAdd={hasAdd && hasRowForm(id)}
    >
      {(add) =>
        hasAddFromLib &&
        hasOwnWorks(id) && (
          <Button
            variant="outline"
            textStyle={{ fontSize: 13 }}
            onPress={() => takeOver((works) => add(works.filter(isNew)))}
          >
            Thêm từ sẵn có
          </Button>
        )
      }
    </ElementTable>
  );
}
