import { loadWholeList } from '@/common/components/list/useWholeList';
import { ETrangThaiTT, ETransactionSourceType, ETransactionStatus } from '@/core/constants/payments';
import { translate } from '@/core/i18n/translate';
import { isOpenNow } from '@/core/utils/dateRanges';
import { sum } from '@/core/utils/numbers';
import { recordOf, rowsOf } from '@/network/calls/answers';
import { getFromWallet, getListBillItemV2, getTransactionV2 } from '@/network/calls/finance';
import type { Bill, BillItem, PaymentOrder, PaymentTransaction } from '@/network/records/finance';

import { codeOf, pagesOfBills } from './bills';

/** What the student's wallet holds. While another bill waits for a payment, that has it all. */
export type Wallet = { balance: number; isTaken: boolean };

export type LoadedBill = {
  bill: Bill;
  lines: BillItem[];
  history: PaymentTransaction[];
  /** Nothing when it isn't known, `null` for a bill that is listed no more: neither can be paid. */
  wallet?: Wallet | null;
};
export type BillToPay = LoadedBill & { wallet: Wallet };

export const canBePaid = (loaded: LoadedBill): loaded is BillToPay => !!loaded.wallet;

export const isSettled = ({ status }: Bill) => status === ETrangThaiTT.PAID || status === ETrangThaiTT.CLOSED;

/** A bill as it stands now, since the known one may have been paid meanwhile. */
export async function loadBill(known: Bill, isWanted?: () => boolean): Promise<LoadedBill | undefined> {
  const condition = { billIdentityCode: known.identityCode };
  const [bills, lines, history] = await Promise.all([
    loadWholeList(pagesOfBills(Object.values(ETrangThaiTT)), { keyOf: codeOf, isWanted }),
    rowsOf(getListBillItemV2({ condition })),
    rowsOf(getTransactionV2({ condition })),
  ]);
  if (!lines || !history) return undefined;
  const bill = bills?.find(({ identityCode }) => identityCode === known.identityCode);
  if (!bills || !bill) return { bill: known, lines, history, wallet: bills && null };
  return { bill, lines, history, wallet: await loadWallet(bill, bills) };
}

async function loadWallet(bill: Bill, bills: Bill[]): Promise<Wallet | undefined> {
  if (isSettled(bill) || !bill.dotThu?.suDungVi) return { balance: 0, isTaken: false };
  const others = bills.filter((other) => other !== bill && !isSettled(other));
  const [totals, ...waiting] = await Promise.all([
    recordOf(getFromWallet()),
    ...others.map(({ identityCode }) =>
      rowsOf(getTransactionV2({ condition: { billIdentityCode: identityCode, status: ETransactionStatus.PENDING } })),
    ),
  ]);
  if (totals === undefined || waiting.includes(undefined)) return undefined;
  return {
    balance: (totals?.totalIn ?? 0) - (totals?.totalOut ?? 0),
    isTaken: waiting.some((transactions) => transactions?.some(isWaitingPayment)),
  };
}

/** Money that the university gives back is no payment. */
const isWaitingPayment = ({ status, fromAccount }: PaymentTransaction) =>
  status === ETransactionStatus.PENDING && fromAccount !== ETransactionSourceType.SYSTEM;

/** The order that pays all that is left; the wallet gives what it can, and the rest is transferred. */
export function orderFor({ bill, wallet }: BillToPay): PaymentOrder {
  const topupAmount = Math.max((bill.soTienConLai ?? 0) - (wallet.isTaken ? 0 : wallet.balance), 0);
  return {
    billIdentityCode: bill.identityCode,
    topupAmount,
    fullBill: true,
    paymentType: topupAmount ? 'bank' : 'manual',
  };
}

/** What keeps a new order from being made: a reason to tell, or the transfer that an earlier order still waits for. */
export function obstacleTo({ bill, history }: LoadedBill, now = new Date()): string | PaymentTransaction | undefined {
  const at = (hour: number) => new Date(now).setHours(hour, 0, 0, 0);
  if (now.getTime() > at(23) || now.getTime() < at(1)) {
    return 'Hệ thống đang sao lưu dữ liệu, vui lòng thực hiện thanh toán từ 01:00 đến 23:00';
  }
  if (!isOpenNow(bill.dotThu ?? {}, now)) return translate('tavlo:Ngoai_thoi_gian_thanh_toan');

  const pending = history.filter(isWaitingPayment);
  const transfer = pending.find(({ fromAccount }) => fromAccount === ETransactionSourceType.EXTERNAL);
  return transfer ?? (pending.length ? 'Khoản thu này đang được thanh toán, vui lòng chờ xử lý' : undefined);
}

/** A void line has no price, but its discount still counts. */
export const totalOf = (lines: BillItem[]) =>
  sum(lines.map(({ status, ...line }) => (status === 'closed' ? 0 : priceOf(line)))) - discountOf(lines);

const priceOf = ({ quantity, unitAmount, heSo }: BillItem) => (quantity ?? 1) * (unitAmount ?? 0) * (heSo ?? 1);

export const discountOf = (lines: BillItem[]) => sum(lines.map(({ amountDiscount = 0 }) => amountDiscount));
