import type { PaymentOrder, PaymentTransaction } from '@/network/records/finance';
import { shared } from '../collections';
import { inDays, isOver, now } from '../dates';
import { type HeldClass, isAgain, studiedBy } from './classes';
import { fullName, type Person } from './people';
import { semester } from './semesters';

/** What a credit costs in đồng, and the factors for courses on plan and repeated ones. */
export const PRICE = { credit: 610_000, plan: 1, again: 1.2 };

/** What everybody has in the wallet. Most paid so much more than they had to in their first semester, and got it back. */
const SAVINGS = 500_000;

/** Up to the last semester, courses of law were cheaper. */
export const reductionOf = ({ ago, course }: HeldClass) => (ago > 0 && course.code.startsWith('LAW') ? 200_000 : 0);

export const factorOf = (held: HeldClass, student: Person) => (isAgain(held, student) ? PRICE.again : PRICE.plan);

const feeOf = (held: HeldClass, student: Person) =>
  held.course.credits * PRICE.credit * factorOf(held, student) - reductionOf(held);

/** A payment that somebody ordered in the app. The bank confirms it after a minute. */
type Order = { code: string; student: Person; bill: string; amount: number; topUp: number; createdAt: string };

const orders = shared((): Order[] => []);
const isConfirmed = ({ createdAt }: Order) => isOver(createdAt, 1);

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** One bill for each semester, the newest first. */
export const billsOf = (student: Person) =>
  Array.from({ length: student.study?.group.semester ?? 0 }, (_, ago) => {
    const classes = studiedBy(student, ago);
    const code = `HP${semester(ago).code}${student.username.toUpperCase()}`;
    const due = sum(classes.map((held) => feeOf(held, student)));
    const paidAtOnce = Math.round(due * (ago === 0 ? (student.study?.paid ?? 1) : 1));
    const ordered = orders().filter((order) => order.bill === code && isConfirmed(order));
    return { code, ago, classes, due, paidAtOnce, paid: paidAtOnce + sum(ordered.map(({ amount }) => amount)) };
  }).filter(({ due }) => due > 0);

export type SemesterBill = ReturnType<typeof billsOf>[number];

/** Whether fees are still to be paid: that bars from exams and from registering for courses. */
export const owes = (student: Person) => billsOf(student).some(({ due, paid }) => paid < due);

/** Orders the payment of all that is left of a bill; the wallet gives what isn't transferred. */
export function order(student: Person, { billIdentityCode, topupAmount }: PaymentOrder) {
  const bill = billsOf(student).find(({ code }) => code === billIdentityCode);
  if (!bill || bill.paid >= bill.due) return undefined;
  const code = `TT${String(orders().length + 1).padStart(6, '0')}`;
  orders().push({
    code,
    student,
    bill: bill.code,
    amount: bill.due - bill.paid,
    topUp: topupAmount,
    createdAt: now(),
  });
  return transactionsOf(student).find(({ identityCode }) => identityCode === code);
}

/** Money that went from the bank to the wallet and from there to the university, the newest first. */
export function transactionsOf(student: Person): PaymentTransaction[] {
  const ordered = orders()
    .filter((one) => one.student === student)
    .flatMap((one): PaymentTransaction[] => {
      const common = { billIdentityCode: one.bill, createdAt: one.createdAt, userFullname: fullName(student) };
      const transfer = {
        ...common,
        identityCode: one.code,
        amount: one.topUp,
        paymentType: 'bank',
        status: isConfirmed(one) ? 'success' : 'pending',
        fromAccount: 'external',
        toAccount: 'wallet',
      } as const;
      const payment = {
        ...common,
        identityCode: one.topUp ? `${one.code}V` : one.code,
        amount: one.amount,
        paymentType: 'internal',
        status: isConfirmed(one) ? 'success' : 'pending',
        fromAccount: 'wallet',
        toAccount: 'system',
      } as const;
      return one.topUp ? [transfer, ...(isConfirmed(one) ? [payment] : [])] : [payment];
    });
  const earlier = billsOf(student)
    .filter(({ paidAtOnce }) => paidAtOnce > 0)
    .flatMap((bill) => earlierPayments(bill, student));
  return [...ordered.toReversed(), ...earlier];
}

/** What somebody paid before today, the newest first. Not everything went well. */
function earlierPayments({ code, ago, due, paidAtOnce, paid }: SemesterBill, student: Person) {
  const isFirst = ago > 0 && ago + 1 === student.study?.group.semester;
  const at = (day: number) => inDays(semester(ago).start + day, 9, 12);
  const payment: PaymentTransaction = {
    identityCode: `CK${code}`,
    billIdentityCode: code,
    amount: paidAtOnce + (isFirst ? SAVINGS : 0),
    paymentType: (['bank', 'momo-wallet', 'manual'] as const)[ago % 3],
    status: 'success',
    fromAccount: 'external',
    toAccount: 'wallet',
    userFullname: fullName(student),
    createdAt: at(20),
  };
  const returned: PaymentTransaction = {
    ...payment,
    identityCode: `HT${code}`,
    amount: SAVINGS,
    paymentType: 'internal',
    fromAccount: 'system',
    toAccount: 'wallet',
    createdAt: at(25),
  };
  const cancelled: PaymentTransaction = {
    ...payment,
    identityCode: `CK${code}L`,
    paymentType: 'bank',
    status: 'cancel',
    createdAt: at(19),
  };
  // Whoever has paid a part only tried to pay the rest, too. What the wallet was to add waits until the bill is paid.
  const failed: PaymentTransaction = {
    ...cancelled,
    amount: due - paidAtOnce - SAVINGS,
    status: 'fail',
    createdAt: at(40),
  };
  const fromWallet: PaymentTransaction = {
    ...failed,
    identityCode: `CK${code}V`,
    amount: due - paidAtOnce,
    paymentType: 'internal',
    status: paid < due ? 'pending' : 'cancel',
    fromAccount: 'wallet',
    toAccount: 'system',
  };
  return [
    ...(paidAtOnce < due ? [fromWallet, failed] : []),
    ...(isFirst ? [returned] : []),
    payment,
    ...(ago === 1 ? [cancelled] : []),
  ];
}

/** What went into a student's wallet and out of it. */
export function walletOf(student: Person) {
  const confirmed = orders().filter((one) => one.student === student && isConfirmed(one));
  return {
    totalIn: SAVINGS + sum(confirmed.map(({ topUp }) => topUp)),
    totalOut: sum(confirmed.map(({ amount }) => amount)),
  };
}
