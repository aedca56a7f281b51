import { isEmpty } from '@/common/components/fields/rules';
import { useWholeList } from '@/common/components/list/useWholeList';
import { Loaded } from '@/common/components/load/Loaded';
import { BoxHSNS } from '@/common/components/rows/BoxHSNS';
import type { DetailRow } from '@/common/components/rows/ModalChiTietNhanSu';
import { SkeletonTable } from '@/common/components/table/SkeletonTable';
import { Table } from '@/common/components/table/Table';
import { navigateScreen } from '@/core/navigation/navigation';

import type { AnyRecord } from '../fields/description';
import { type Detail, entriesOf } from './recordKind';
import { type RecordKey, recordKinds } from './recordKinds';

type Props = {
  kind: RecordKey;
  /** The id of the personnel record, or of the proposal that stands for it while it is edited. */
  recordId?: string;
  /** New entries can be added, and a press on one opens its form. */
  isEditing?: boolean;
  /** While nothing is edited, gets the details of the entry that was pressed. */
  onShowDetail?: (rows: DetailRow[]) => void;
};

/** One history of a personnel record. */
export function RecordTable({ kind, recordId, isEditing = false, onShowDetail }: Props) {
  const described = recordKinds[kind];
  const { title, tableTitle = title, columns } = described;
  const entries = useWholeList((...page) => entriesOf(described, recordId, ...page), [described, recordId]);
  const openForm = (item?: AnyRecord) => navigateScreen(kind, { idUser: recordId, item, onRefresh: entries.renew });
  const showDetail = (entry: AnyRecord) => onShowDetail?.(described.details(entry).flatMap(detailRow));

  return (
    <BoxHSNS title={tableTitle} visibleAdd={isEditing} onPress={() => openForm()}>
      {entries.isLoading && !entries.earlier ? (
        <SkeletonTable />
      ) : (
        <Loaded of={entries}>
          {(rows) => (
            <Table isNumbered={false} columns={columns} rows={rows} onPress={isEditing ? openForm : showDetail} />
          )}
        </Loaded>
      )}
    </BoxHSNS>
  );
}

function detailRow(detail: Detail | false): DetailRow[] {
  if (!detail) return [];
  const { label, value, link, isHeading } = detail;
  return [{ label, value: isHeading ? '' : link || (isEmpty(value) ? '--' : value), isLink: link }];
}
