import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FieldButton } from '@/common/components/fields/FieldButton';
import type { Column } from '@/common/components/table/Table';
import { translate } from '@/core/i18n/translate';
import { HStack } from '@/platform/kit/Box';
import { Text } from '@/platform/kit/Text';

import { RowTable } from '../../shared/rows/RowTable';
import { type RowActions, useRowList } from '../../shared/rows/useRowList';
import type { SubFormParams } from '../subForm';
import { frameOf, type WidgetProps } from '../widgetProps';

export type ElementColumn<Row> = Omit<Column<Row>, 'width'>;

type Props<Row> = {
  field: WidgetProps;
  /** One or two, beside the row's number. */
  columns: readonly ElementColumn<Row>[];
  /** Opens the screen on which a row is filled in. A row may hold a table itself, so one may lie over another. */
  openRow: (params: SubFormParams<Row>) => void;
  /** What that screen has to know of the row, or of a new one. */
  paramsOf: (row?: Row) => Partial<SubFormParams<Row>>;
  canOpen?: boolean;
  canAdd?: boolean;
  /** Further ways to add rows. */
  children?: (add: RowActions<Row>['add']) => ReactNode;
};

/** The rows that an element holds, with a link that adds one. */
export function ElementTable<Row>(props: Props<Row>) {
  const { field, columns, openRow, paramsOf, canOpen = true, canAdd = true, children } = props;
  const { rows, save, add } = useRowList<Row>(field.value, field.onChange);
  const widths = columns.length > 1 ? [155, 113] : [268];
  const open = (row?: Row, index?: number) =>
    openRow({ onAddItem: save, index, disabled: field.disabled, ...paramsOf(row) });

  return (
    <RowTable
      {...frameOf(field)}
      rows={rows}
      columns={columns.map((column, i) => ({ ...column, width: widths[i]! }))}
      onOpen={canOpen ? open : undefined}
    >
      {!field.disabled && (
        <HStack style={styles.actions}>
          {canAdd && (
            <FieldButton detail={translate('tavlo:Add')} hitSlop={0} style={styles.link} onPress={() => open()}>
              <Text color="blue.600" style={styles.text}>
                {translate('tavlo:Add')}
              </Text>
            </FieldButton>
          )}
          {children?.(add)}
        </HStack>
      )}
    </RowTable>
  );
}

const styles = StyleSheet.create({
  actions: { alignItems: 'center', justifyContent: 'flex-end', gap: 16, marginTop: 8 },
  link: { paddingVertical: 10 },
  text: { textDecorationLine: 'underline' },
});
