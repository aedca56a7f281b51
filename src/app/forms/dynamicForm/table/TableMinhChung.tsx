import { ItemInfor } from '@/common/components/table/ItemInfor';
import { translate } from '@/core/i18n/translate';
import { APP_SCREEN } from '@/core/navigation/screens';

import type { EvidenceRow } from '../research/evidence';
import type { WidgetProps } from '../widgetProps';
import { type ElementColumn, ElementTable } from './ElementTable';

/** Pieces of evidence: files and links. */
export function TableMinhChung(field: WidgetProps) {
  return <ElementTable field={field} columns={columns} screen={APP_SCREEN.THEMMOIMC} paramsOf={(item) => ({ item })} />;
}

const columns: ElementColumn<EvidenceRow>[] = [
  { title: 'Tên minh chứng', cell: ({ tenMinhChung }) => tenMinhChung },
  {
    title: translate('hoSoNhanSu:fileDinhKem'),
    cell: ({ url }) => <ItemInfor link={url} content={translate('tavlo:See_details')} />,
  },
];
