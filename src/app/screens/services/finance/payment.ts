import dayjs from 'dayjs';

import { loadWholeList } from '@/common/components/list/useWholeList';
import { DAY_BY_MILLISECONDS } from '@/core/constants/dates';
import { ETrangThaiTT, ETransactionSourceType, ETransactionStatus } from '@/core/constants/payments';
import { translate } from '@/core/i18n/translate';
import { isOpenNow } from '@/core/utils/dateRanges';
import { sum } from '@/core/utils/numbers';
import { recordIfAny, rowsOf } from '@/network/calls/answers';
import { getFromWallet, getListBillItemV2, getTransactionV2 } from '@/network/calls/finance';
import { unlessRefused } from '@/network/http/refusals';
import type { Bill, BillItem, PaymentOrder, PaymentTransaction } from '@/network/records/finance';

import { codeOf, pagesOfBills } from './bills';

/**
 * What the student's wallet holds, and how much of that waits for the payments of other bills. Where the gateway refuses
 * to tell the balance, transfers pay everything.
 */
export type Wallet = { balance?: number; kept: number };

export type BillNow = {
  bill: Bill;
  /** Nothing when it isn't known. Unless the bill is listed, its amounts are old and can't be paid. */
  isListed?: boolean;
  /** Nothing when it couldn't be loaded. */
  wallet?: Wallet;
};
/** As it was last read, which counts while the bills can't be read: what is paid stays paid. */
export type KnownBill = { current: BillNow };
/** Without the parts that couldn't be loaded. */
export type LoadedBill = BillNow & { lines?: BillItem[]; history?: PaymentTransaction[] };
/** Only its payments tell that it waits for an earlier order. */
export type BillToPay = LoadedBill & { wallet: Wallet; history: PaymentTransaction[] };

export const canBePaid = (loaded: LoadedBill): loaded is BillToPay => !!loaded.wallet && !!loaded.history;

export const isSettled = ({ status }: Bill) => status === ETrangThaiTT.PAID || status === ETrangThaiTT.CLOSED;

/** Nothing when none of it could be loaded. */
export async function loadBill(known: KnownBill, isWanted?: () => boolean): Promise<LoadedBill | undefined> {
  const condition = { billIdentityCode: known.current.bill.identityCode };
  const [now, lines, history] = await Promise.all([
    loadBillNow(known, isWanted),
    rowsOf(getListBillItemV2({ condition })),
    rowsOf(getTransactionV2({ condition })),
  ]);
  return now.isListed === undefined && !lines && !history ? undefined : { ...now, lines, history };
}

/** A bill as it stands now, since the known one may have been paid meanwhile. */
export async function loadBillNow(known: KnownBill, isWanted?: () => boolean): Promise<BillNow> {
  const bills = await loadWholeList(pagesOfBills(Object.values(ETrangThaiTT)), { keyOf: codeOf, isWanted });
  if (!bills) return { ...known.current, isListed: undefined };
  const earlier = known.current.bill;
  const bill = bills.find(({ identityCode }) => identityCode === earlier.identityCode);
  const now = bill
    ? { bill, isListed: true, wallet: await loadWallet(bill, bills) }
    : { bill: earlier, isListed: false };
  // The wallet may answer later than a newer question.
  if (!isWanted || isWanted()) known.current = now;
  return now;
}

async function loadWallet(bill: Bill, bills: Bill[]): Promise<Wallet | undefined> {
  if (isSettled(bill) || !bill.dotThu?.suDungVi) return { balance: 0, kept: 0 };
  const others = bills.filter((other) => other !== bill && !isSettled(other) && other.dotThu?.suDungVi);
  const [totals, ...needs] = await Promise.all([
    unlessRefused(() => recordIfAny(getFromWallet()), 'untold' as const),
    ...others.map(loadNeed),
  ]);
  if (totals === undefined || !needs.every((need) => need !== undefined)) return undefined;
  if (totals === 'untold') return { kept: 0 };
  const balance = (totals?.totalIn ?? 0) - (totals?.totalOut ?? 0);
  return { balance, kept: Math.min(sum(needs), Math.max(balance, 0)) };
}

/** What the wallet has to give for a bill whose payment waits: all that is left of it and isn't transferred. */
async function loadNeed({ identityCode, soTienConLai = 0 }: Bill) {
  const history = await rowsOf(getTransactionV2({ condition: { billIdentityCode: identityCode } }));
  if (!history) return undefined;
  const waiting = waitingIn(history);
  const transferred = sum(waiting.filter(isTransfer).map(({ amount = 0 }) => amount));
  return waiting.length ? Math.max(soTienConLai - transferred, 0) : 0;
}

/**
 * The payments that are still on their way. Money that the university gives back is none, and what the wallet was to pay
 * with a transfer is given up with it.
 */
function waitingIn(history: PaymentTransaction[]) {
  const transfers = history.filter(isTransfer);
  return history.filter((one) => {
    // Whoever orders anew at once has several, of which one may have come.
    const ofOrder = transfers.filter((transfer) => isSameOrder(transfer, one));
    const isGivenUp = ofOrder.length > 0 && ofOrder.every(isLost);
    return one.status === ETransactionStatus.PENDING && one.fromAccount !== ETransactionSourceType.SYSTEM && !isGivenUp;
  });
}

const isTransfer = ({ fromAccount }: PaymentTransaction) => fromAccount === ETransactionSourceType.EXTERNAL;

const isLost = ({ status }: PaymentTransaction) =>
  status === ETransactionStatus.FAIL || status === ETransactionStatus.CANCEL;

/** An order makes its transfer and its payment together. Nothing else tells which belong to each other. */
const isSameOrder = (a: PaymentTransaction, b: PaymentTransaction) =>
  Math.abs(dayjs(a.createdAt).diff(b.createdAt, 'minute')) < 1;

/** What the wallet can give for one more payment. Below zero, the payment has to make up for that, too. */
const spareIn = ({ balance = 0, kept }: Wallet) => balance - kept;

/** The order that pays all that is left; the wallet gives what it can, and the rest is transferred. */
export function orderFor({ bill, wallet }: BillToPay): PaymentOrder {
  const topupAmount = Math.max((bill.soTienConLai ?? 0) - spareIn(wallet), 0);
  return {
    billIdentityCode: bill.identityCode,
    topupAmount,
    fullBill: true,
    paymentType: topupAmount ? 'bank' : 'manual',
  };
}

/** Who pays what a transfer leaves of its bill, which may have grown since the order. Nothing where that isn't known. */
export function restAfter({ amount = 0 }: PaymentTransaction, { bill, wallet }: BillNow) {
  if (wallet?.balance === undefined) return undefined;
  const rest = (bill.soTienConLai ?? 0) - amount;
  const toPay = Math.max(rest - spareIn(wallet), 0);
  return { fromWallet: Math.max(rest - toPay, 0), toPay };
}

const HOUR = 3_600_000;

/** What keeps a new order from being made: a reason to tell, or the transfer that an earlier order still waits for. */
export function obstacleTo({ bill, history }: BillToPay, now = new Date()): string | PaymentTransaction | undefined {
  // By the university's clock, also abroad: it is seven hours ahead of Greenwich all year.
  const time = (now.getTime() + 7 * HOUR) % DAY_BY_MILLISECONDS;
  if (time > 23 * HOUR || time < HOUR) {
    return 'Hệ thống đang sao lưu dữ liệu, vui lòng thực hiện thanh toán từ 01:00 đến 23:00';
  }
  if (!isOpenNow(bill.dotThu ?? {}, now)) return translate('tavlo:Ngoai_thoi_gian_thanh_toan');

  const pending = waitingIn(history);
  const transfer = pending.find(isTransfer);
  return transfer ?? (pending.length ? 'Khoản thu này đang được thanh toán, vui lòng chờ xử lý' : undefined);
}

/** A void line has no price, but its discount still counts. */
export const totalOf = (lines: BillItem[]) =>
  sum(lines.map(({ status, ...line }) => (status === 'closed' ? 0 : priceOf(line)))) - discountOf(lines);

const priceOf = ({ quantity, unitAmount, heSo }: BillItem) => (quantity ?? 1) * (unitAmount ?? 0) * (heSo ?? 1);

export const discountOf = (lines: BillItem[]) => sum(lines.map(({ amountDiscount = 0 }) => amountDiscount));
