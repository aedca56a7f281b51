import type { ETrangThaiTT } from '@/core/constants/payments';
import type { ValueOf } from '@/core/constants/valueTable';
import { rowsOf } from '@/network/calls/answers';
import { getListInvoiceV2 } from '@/network/calls/finance';
import type { Bill } from '@/network/records/finance';

/** The student's bills that are in one of some states, for `useWholeList`. */
export const pagesOfBills = (states: readonly ValueOf<typeof ETrangThaiTT>[]) => (page: number, limit: number) =>
  rowsOf(getListInvoiceV2({ page, limit, filters: [{ field: 'status', operator: 'in', values: [...states] }] }));

export const codeOf = ({ identityCode }: Bill) => identityCode;
