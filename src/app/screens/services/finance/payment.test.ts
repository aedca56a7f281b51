/*
 * Checks the rules that decide whether a bill can be paid now, how much has to be transferred for
 * it and what its QR code says. `payment` builds a bill with an empty wallet and no history, and
 * each case changes just the parts it is about. `obstacleTo` gets its clock passed in, so the
 * cases don't depend on when they run.
 */
import type { Bill, PaymentTransaction } from '@/network/records/finance';
import { settings } from '@/platform/settings';

import { type BillToPay, obstacleTo, orderFor, restAfter, totalOf } from './payment';
import { transferQr } from './transferQr';

const bill: Bill = { identityCode: 'B1', soTienConLai: 5_000_000 };
const payment = (changes: Partial<BillToPay> = {}): BillToPay => ({
  bill,
  lines: [],
  history: [],
  wallet: { balance: 0, kept: 0 },
  ...changes,
});
/**
 * The text names no zone, so it is read in the zone of the machine. The cases fit the clock in
 * `obstacleTo` where that zone is seven hours ahead of Greenwich.
 */
const at = (time: string, day = '10') => new Date(`2026-12-${day}T${time}`);

const night = 'Hệ thống đang sao lưu dữ liệu, vui lòng thực hiện thanh toán từ 01:00 đến 23:00';
const outside = 'Ngoài thời gian thanh toán';
const transfer: PaymentTransaction = { identityCode: 'T1', status: 'pending', fromAccount: 'external' };
const fromWallet: PaymentTransaction = { identityCode: 'T2', status: 'pending', fromAccount: 'wallet' };
const refund: PaymentTransaction = { identityCode: 'T3', status: 'pending', fromAccount: 'system' };
const lost: PaymentTransaction = { ...transfer, status: 'cancel', createdAt: at('10:00:00').toISOString() };
/**
 * One second after `lost`, so within the minute that makes both one order. Its sole transfer was
 * cancelled, and the payment is given up with it.
 */
const paired: PaymentTransaction = { ...fromWallet, createdAt: at('10:00:01').toISOString() };
const done: PaymentTransaction = { ...transfer, status: 'success' };

// The period: from the 10th at noon to the 20th at noon.
const period = { thoiGianBatDau: at('12:00:00').toISOString(), thoiGianKetThuc: at('12:00:00', '20').toISOString() };
const inPeriod = { ...bill, dotThu: period };

// The cases follow the order of the checks: night, period, transfer, wallet. Several break more
// than one rule at once, to show which answer wins. Payments without `createdAt` count as made
// now, so they belong to one order.
it.each<[string, Date, Partial<BillToPay>, ReturnType<typeof obstacleTo>]>([
  ['the night pause comes first', at('23:00:01'), { bill: inPeriod, history: [transfer] }, night],
  ['midnight belongs to the pause', at('00:00:00'), {}, night],
  ['its ends do not', at('23:00:00'), {}, undefined],
  ['its ends do not', at('01:00:00'), {}, undefined],
  ['then the period', at('11:59:59'), { bill: inPeriod, history: [transfer] }, outside],
  ['the period ends', at('12:00:01', '20'), { bill: inPeriod }, outside],
  ['the ends of the period belong to it', at('12:00:00', '20'), { bill: inPeriod }, undefined],
  ['then a transfer that is still waited for', at('13:00:00'), { history: [fromWallet, done, transfer] }, transfer],
  [
    'the wallet pays once, too',
    at('13:00:00'),
    { history: [fromWallet] },
    'Khoản thu này đang được thanh toán, vui lòng chờ xử lý',
  ],
  [
    'a payment ends with the transfer that was to fill the wallet for it',
    at('13:00:00'),
    { history: [lost, paired] },
    undefined,
  ],
  [
    'one that was ordered later goes on',
    at('13:00:00'),
    { history: [lost, { ...paired, createdAt: at('11:00:00').toISOString() }] },
    'Khoản thu này đang được thanh toán, vui lòng chờ xử lý',
  ],
  [
    'one that was ordered anew at once goes on, since its transfer has come',
    at('13:00:00'),
    { history: [lost, paired, { ...done, createdAt: paired.createdAt }, paired] },
    'Khoản thu này đang được thanh toán, vui lòng chờ xử lý',
  ],
  ['money on its way back is no payment', at('13:00:00'), { history: [refund] }, undefined],
  ['earlier payments keep nobody from paying', at('13:00:00'), { history: [done] }, undefined],
])('%s (%s)', (_, now, changes, expected) => {
  // `toBe` asks for the very transfer from the history, not for a copy.
  expect(obstacleTo(payment(changes), now)).toBe(expected);
});

// Of 5,000,000 left, a wallet with 1,000,000 leaves 4,000,000 to transfer. With 5,000,000 of which
// 3,000,000 are kept for other bills, 2,000,000 are spare and 3,000,000 are transferred.
it('asks for what the wallet lacks', () => {
  const order = (balance: number, kept = 0) => orderFor(payment({ wallet: { balance, kept } }));
  expect(order(1_000_000)).toMatchObject({ topupAmount: 4_000_000, paymentType: 'bank' });
  expect(order(5_000_000)).toMatchObject({ topupAmount: 0, paymentType: 'manual' });
  expect(order(5_000_000, 3_000_000)).toMatchObject({ topupAmount: 3_000_000, paymentType: 'bank' });
});

// Third row: 5,000,000 less 1,000,000 leaves 4,000,000, of which the wallet gives 2,000,000. Last
// row: 900,000 are left, and the 100,000 that the wallet owes come on top.
it.each([
  [0, 5_000_000, { fromWallet: 0, toPay: 0 }],
  [2_000_000, 3_000_000, { fromWallet: 2_000_000, toPay: 0 }],
  [2_000_000, 1_000_000, { fromWallet: 2_000_000, toPay: 2_000_000 }],
  // An order makes up for what the wallet owes. So does what is left to pay of a bill that has grown since.
  [-100_000, 5_100_000, { fromWallet: 0, toPay: 0 }],
  [-100_000, 4_100_000, { fromWallet: 0, toPay: 1_000_000 }],
])('with %d in the wallet, a transfer of %d leaves %j', (balance, amount, rest) => {
  expect(restAfter({ ...transfer, amount }, payment({ wallet: { balance, kept: 0 } }))).toEqual(rest);
});

it('adds up lines with their factors and discounts; a void one keeps its discount', () => {
  // The factor is null rather than undefined, because a default in the parameters would let null
  // through and make the price 0.
  const line = { quantity: 3, unitAmount: 200, amountDiscount: 100, heSo: null as unknown as undefined };
  // 3 x 200 x 2 is 1200, and 3 x 200 without a factor is 600. The discounts take off 100, 100 and
  // 50, which leaves 1550.
  expect(totalOf([{ ...line, heSo: 2 }, line, { ...line, amountDiscount: 50, status: 'closed' }])).toBe(1550);
});

it('keeps a payer’s name in its place in the QR code', () => {
  jest.replaceProperty(settings, 'paymentQrUrl', 'https://qr.test');
  // The `&` in the name would start a new parameter if it weren't encoded. The account number is
  // the prefix `P` followed by the transfer's `T1`.
  const picture = transferQr({ maNganHang: '970', tienToTaiKhoan: 'P' }, { ...transfer, amount: 250 }, 'Lê & Ân');
  const { pathname, searchParams } = new URL(picture!);
  expect(pathname).toBe('/image/970-PT1-compact2.png');
  expect([...searchParams]).toEqual([
    ['amount', '250'],
    ['addInfo', 'Lê & Ân'],
    ['accountName', 'Lê & Ân'],
  ]);
});
