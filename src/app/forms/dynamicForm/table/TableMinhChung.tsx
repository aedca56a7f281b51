/*
 * Lists pieces of evidence by name and address through `ElementTable`, and opens the evidence form
 * with the pressed row, or with no `item` for a new one.
 */
import { ItemInfor } from '@/common/components/table/ItemInfor';
import { translate } from '@/core/i18n/translate';
import { pushScreenOnce } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';

import type { EvidenceRow } from '../research/evidence';
import type { WidgetProps } from '../widgetProps';
import { type ElementColumn, ElementTable } from './ElementTable';

/** Pieces of evidence: files and links. */
export function TableMinhChung(field: WidgetProps) {
  return (
    <ElementTable
      field={field}
      columns={columns}
      openRow={(params) => pushScreenOnce(APP_SCREEN.THEMMOIMC, params)}
      paramsOf={(item) => ({ item })}
    />
  );
}

const columns: ElementColumn<EvidenceRow>[] = [
  { title: 'Tên minh chứng', cell: ({ tenMinhChung }) => tenMinhChung },
  {
    title: translate('hoSoNhanSu:fileDinhKem'),
    // Files and links both keep their address in `url`, so one cell serves the two.
    cell: ({ url }) => <ItemInfor link={url} content={translate('tavlo:See_details')} />,
  },
];
