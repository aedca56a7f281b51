import { ETransactionSourceType, ETransactionStatus } from '@/core/constants/payments';
import { translate } from '@/core/i18n/translate';
import { isOpenNow } from '@/core/utils/dateRanges';
import { sum } from '@/core/utils/numbers';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getFromWallet, getListBillItemV2, getListInvoiceV2, getTransactionV2 } from '@/network/calls/finance';
import type { Bill, BillItem, PaymentOrder, PaymentTransaction } from '@/network/records/finance';

/** All that a payment depends on. */
export type BillToPay = {
  bill: Bill;
  lines: BillItem[];
  history: PaymentTransaction[];
  /** What the wallet gives towards it. */
  balance: number;
};

/** Nothing unless all of it has arrived: no payment may rest on a part. */
export async function loadBill(known: Bill): Promise<BillToPay | undefined> {
  const { identityCode, dotThu } = known;
  const condition = { billIdentityCode: identityCode };
  const [bills, lines, history, wallet] = await Promise.all([
    rowsOf(
      getListInvoiceV2({
        page: 1,
        limit: 1,
        filters: [{ field: 'identityCode', operator: 'in', values: [identityCode] }],
      }),
    ),
    rowsOf(getListBillItemV2({ condition })),
    rowsOf(getTransactionV2({ condition })),
    dotThu?.suDungVi ? recordOf(getFromWallet()) : null,
  ]);
  if (!bills || !lines || !history || wallet === undefined) return undefined;
  return {
    bill: bills.find((bill) => bill.identityCode === identityCode) ?? known,
    lines,
    history,
    balance: (wallet?.totalIn ?? 0) - (wallet?.totalOut ?? 0),
  };
}

/** The order that pays all that is left; the wallet gives what it can, and the rest is transferred. */
export function orderFor({ bill, balance }: BillToPay): PaymentOrder {
  const topupAmount = Math.max((bill.soTienConLai ?? 0) - balance, 0);
  return {
    billIdentityCode: bill.identityCode,
    topupAmount,
    fullBill: true,
    paymentType: topupAmount ? 'bank' : 'manual',
  };
}

/** What keeps a new order from being made: a reason to tell, or the transfer that an earlier order still waits for. */
export function obstacleTo({ bill, history }: BillToPay, now = new Date()): string | PaymentTransaction | undefined {
  const at = (hour: number) => new Date(now).setHours(hour, 0, 0, 0);
  if (now.getTime() > at(23) || now.getTime() < at(1)) {
    return 'Hệ thống đang sao lưu dữ liệu, vui lòng thực hiện thanh toán từ 01:00 đến 23:00';
  }
  if (!isOpenNow(bill.dotThu ?? {}, now)) return translate('tavlo:Ngoai_thoi_gian_thanh_toan');

  // Money that the university gives back is no payment.
  const pending = history.filter(
    ({ status, fromAccount }) => status === ETransactionStatus.PENDING && fromAccount !== ETransactionSourceType.SYSTEM,
  );
  const transfer = pending.find(({ fromAccount }) => fromAccount === ETransactionSourceType.EXTERNAL);
  return transfer ?? (pending.length ? 'Khoản thu này đang được thanh toán, vui lòng chờ xử lý' : undefined);
}

/** A void line has no price, but its discount still counts. */
export const totalOf = (lines: BillItem[]) =>
  sum(lines.map(({ status, ...line }) => (status === 'closed' ? 0 : priceOf(line)))) - discountOf(lines);

const priceOf = ({ quantity, unitAmount, heSo }: BillItem) => (quantity ?? 1) * (unitAmount ?? 0) * (heSo ?? 1);

export const discountOf = (lines: BillItem[]) => sum(lines.map(({ amountDiscount = 0 }) => amountDiscount));
