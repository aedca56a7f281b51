import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { ItemTrong } from '@/common/components/screen/ItemTrong';
import { BaseTableComponent } from '@/common/components/table/BaseTableComponent';
import { ItemInfor } from '@/common/components/table/ItemInfor';
import { translate } from '@/core/i18n/translate';
import { HEIGHT, WIDTH } from '@/core/utils/sizing';

export type RowColumn<Row> = {
  title?: string;
  /** In design units. */
  width: number;
  /** A text opens the row by itself; anything else is given the way to do so. */
  cell: (row: Row, open?: () => void) => ReactNode;
};

type Props<Row> = Pick<FieldFrameProps, 'label' | 'required' | 'error' | 'action'> & {
  rows: readonly Row[];
  /** Those after the row's number. */
  columns: readonly RowColumn<Row>[];
  numberWidth?: number;
  onOpen?: (row: Row, index: number) => void;
  /** Below the rows. */
  children?: ReactNode;
};

/** A form field that holds rows, each of which opens on a screen of its own. */
export function RowTable<Row>({ rows, columns, numberWidth = 43, onOpen, children, ...frame }: Props<Row>) {
  const cells = (row: Row, index: number) => {
    const open = onOpen && (() => onOpen(row, index));
    return [index + 1, ...columns.map(({ cell }) => cell(row, open))].map((content, column) =>
      isText(content) ? <ItemInfor key={column} content={content} onPress={open} /> : content,
    );
  };
  return (
    <FieldFrame width="100%" {...frame}>
      {rows.length ? (
        <BaseTableComponent
          tableHead={[translate('tavlo:No'), ...columns.map(({ title }) => title)]}
          widthArr={[numberWidth, ...columns.map(({ width }) => width)].map(WIDTH)}
          tableData={rows.map(cells)}
        />
      ) : (
        <ItemTrong customStyle={styles.empty} />
      )}
      {children}
    </FieldFrame>
  );
}

const isText = (content: ReactNode) => typeof content === 'string' || typeof content === 'number';

const styles = StyleSheet.create({ empty: { marginTop: HEIGHT(8), marginBottom: 0 } });
