/*
 * Tells students what they owe and have paid, and takes orders for payment. Bills come from
 * `billsOf`, one for a semester, and are given in two forms: `bill` sums one up and `linesOf`
 * splits it into classes. Both take their state from `stateOf`, so each line for a class shows the
 * state of the whole bill and not one of its own. An order that yields nothing is answered with a
 * refusal.
 */
import type { Bill, BillItem, FeeItem, PaymentAccountSetting, PaymentOrder } from '@/network/records/finance';
import {
  billsOf,
  factorOf,
  order,
  PRICE,
  reductionOf,
  type SemesterBill,
  transactionsOf,
  walletOf,
} from '../data/fees';
import { fullName, type Person } from '../data/people';
import { course } from '../data/programmes';
import { semester } from '../data/semesters';
import { serviceFees } from '../data/services';
import { inDays } from '../dates';
import { documentAt } from '../documents';
import { pageOf, selected } from '../query';
import { refuse, type Routes } from '../routes';

/**
 * The order of the tests matters: a bill with nothing due is paid even though nothing came in.
 * With 500 due, a payment of 200 makes it `underpaid`, none leaves it `open`, and 500 or more
 * makes it `paid`.
 */
const stateOf = ({ due, paid }: SemesterBill): Bill['status'] => (paid >= due ? 'paid' : paid ? 'underpaid' : 'open');

const bill = (one: SemesterBill, student: Person): Bill => {
  const { name, start } = semester(one.ago);
  // The running semester and the one before have a name and an end, on the last minute of day 100
  // after the start. The wallet can be used for the running one only.
  return {
    identityCode: one.code,
    // Older bills are known by their period only, which had no end.
    name: one.ago > 1 ? undefined : `Học phí ${name}`,
    status: stateOf(one),
    dotThu: {
      tenDot: `Thu học phí ${name}`,
      thoiGianBatDau: inDays(start),
      thoiGianKetThuc: one.ago > 1 ? undefined : inDays(start + 100, 23, 59),
      suDungVi: one.ago === 0,
    },
    soTienPhaiThu: one.due,
    soTienDaThu: one.paid,
    soTienConLai: one.due - one.paid,
    userFullname: fullName(student),
  };
};

/** A line for each class, and a void one for a course that was given up. */
const linesOf = (one: SemesterBill, student: Person): BillItem[] => [
  ...one.classes.map((held) => ({
    _id: `${one.code}-${held.code}`,
    ten: `${held.course.name} (${held.course.credits} tín chỉ)`,
    quantity: held.course.credits,
    unitAmount: PRICE.credit,
    heSo: factorOf(held, student),
    amountDiscount: reductionOf(held),
    status: stateOf(one),
  })),
  ...(one.ago === 0 && student.study?.gaveUp
    ? [course(student.study.gaveUp)].map(({ code, name, credits }) => ({
        _id: `${one.code}-${code}`,
        ten: `${name} (${credits} tín chỉ, đã huỷ đăng ký)`,
        quantity: credits,
        unitAmount: PRICE.credit,
        heSo: PRICE.plan,
        status: 'closed' as const,
      }))
    : []),
];

/**
 * The lines of a bill carry ids made of the bill's code and that of the class, or of the course
 * for the one given up, so they stay the same from one request to the next.
 */
export const routes: Routes = {
  'GET /tai-chinh/bill/me/pageable': (call) =>
    pageOf(
      billsOf(call.owner).map((one) => bill(one, call.owner)),
      call,
    ),
  'GET /tai-chinh/bill-item/many': ({ owner, query }) => {
    const { billIdentityCode } = (query.condition ?? {}) as { billIdentityCode?: string };
    // Searches the owner's bills only, so an unknown code or that of another student's bill gives
    // an empty list.
    const asked = billsOf(owner).find(({ code }) => code === billIdentityCode);
    return asked ? linesOf(asked, owner) : [];
  },
  'GET /tai-chinh/transaction/many': ({ owner, query }) => selected(transactionsOf(owner), query),
  'GET /tai-chinh/transaction/wallet/in-out/me': ({ owner }) => walletOf(owner),
  'POST /tai-chinh/transaction/me': ({ owner, body }) =>
    order(owner, body as PaymentOrder) ?? refuse('Khoản thu này đã được thanh toán'),
  'GET /tai-chinh/muc-thu/:id': ({ params }): FeeItem | undefined => serviceFees[params.id!],
  // The app writes two slashes. There is only one setting, the account for transfers.
  'GET /:service//setting/:key/value': ({ origin }): PaymentAccountSetting => ({
    maNganHang: '970418',
    tienToTaiKhoan: 'VUXA',
    urlHuongDanThanhToan: documentAt(origin, 'Hướng dẫn thanh toán học phí'),
  }),
};
