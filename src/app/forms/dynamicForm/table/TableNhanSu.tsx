/*
 * Lists the members by name and role through `ElementTable`, and opens the member form with the
 * pressed row and the roles to choose from.
 */
import { translate } from '@/core/i18n/translate';
import { pushScreenOnce } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';

import type { FormElementOption } from '../formElement';
import type { MemberRow } from '../research/members';
import type { WidgetProps } from '../widgetProps';
import { type ElementColumn, ElementTable } from './ElementTable';

/** The people who took part in a piece of research. */
export function TableNhanSu(field: WidgetProps) {
  // Here `relatedElement` holds options, not the elements of a row's form; the member screen takes
  // a missing list as empty.
  const roles = field.element.relatedElement as FormElementOption[] | undefined;
  return (
    <ElementTable
      field={field}
      columns={columns}
      openRow={(params) => pushScreenOnce(APP_SCREEN.THEMMOINS, params)}
      paramsOf={(item) => ({ item, relatedElement: roles })}
    />
  );
}

const columns: ElementColumn<MemberRow>[] = [
  { title: translate('tavlo:Fullname'), cell: ({ nguoiKhaiBao }) => nguoiKhaiBao?.hoVaTen },
  { title: translate('tavlo:Role'), cell: ({ vaiTroKhcn }) => vaiTroKhcn },
];
