import type { ReactNode } from 'react';

import { FieldFrame, type FieldFrameProps } from '@/common/components/fields/FieldFrame';
import { type Column, Table } from '@/common/components/table/Table';

type Props<Row> = Pick<FieldFrameProps, 'label' | 'required' | 'error' | 'action'> & {
  rows: readonly Row[];
  columns: readonly Column<Row>[];
  onOpen?: (row: Row, index: number) => void;
  /** Below the rows. */
  children?: ReactNode;
};

/** A form field that holds rows, each of which opens on a screen of its own. */
export const RowTable = <Row,>({ rows, columns, onOpen, children, ...frame }: Props<Row>) => (
  <FieldFrame width="100%" {...frame}>
    <Table rows={rows} columns={columns} onPress={onOpen} />
    {children}
  </FieldFrame>
);
