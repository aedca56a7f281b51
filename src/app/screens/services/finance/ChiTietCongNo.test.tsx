/*
 * Tests the page of a single bill against a simulated gateway, from the first look at the bill to
 * the order for its payment. Each test opens the page as the same student, bends some of the
 * gateway's answers with faults, presses what a person would press, and then checks the texts, the
 * current screen and the orders that reached the gateway. Faults limited by `times` are used up in
 * the order in which they were set, so their sequence has to follow the page's own requests. Most
 * of the tests guard one rule: no money is asked for twice, or while it is unclear what is owed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { PullToReload } from '@/common/components/load/PullToReload';
import { leaveScreen } from '@/core/navigation/leaveScreen';
import { createTransaction } from '@/network/calls/finance';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { billsOf } from '../../../../../gateway/data/fees';
import { known } from '../../../../../gateway/data/people';
import ChiTietCongNo from './ChiTietCongNo';

// Nobody can pay at night, but tests run then too.
jest.mock('./payment', () => {
  // Jest lifts this mock above the imports, so the factory has to fetch the real module itself.
  // All of it stays real except `obstacleTo`, which gets a fixed time in the hour after noon.
  const payment = jest.requireActual<typeof import('./payment')>('./payment');
  const noon = new Date(new Date().setHours(12));
  return { ...payment, obstacleTo: (bill: never) => payment.obstacleTo(bill, noon) };
});

const ORDERS = '/tai-chinh/transaction/me';
const WALLET = '/tai-chinh/transaction/wallet/in-out/me';
const LINES = '/tai-chinh/bill-item/many';
const BILLS = '/tai-chinh/bill/me/pageable';
const TRANSACTIONS = '/tai-chinh/transaction/many';
const TRANSFER = 'THAHTOANCONGNO';
/**
 * Reads which orders have arrived; what an earlier call has returned doesn't come again, as the
 * first test relies on.
 */
const orders = () => app.gateway.requests(ORDERS);

/**
 * Opens the student's first bill with the few facts that the list would pass on. `code` and `due`
 * come from the gateway's own data, so the expected sums follow that data.
 */
async function open() {
  const { code, due } = billsOf(known('sv002'))[0]!;
  const itemInfo = { identityCode: code, status: 'open', dotThu: { suDungVi: true } } as const;
  await renderScreen(ChiTietCongNo, { as: 'sv002', params: { itemInfo, onRefreshList: jest.fn() } });
  return { code, due };
}
/**
 * Waits for the button, so a test that calls this also proves that payment is offered.
 */
const pay = async () => fireEvent.press(await screen.findByText('Thanh toán'));
const isAtTransfer = () => waitFor(() => expect(currentScreen()[0]).toBe(TRANSFER));

it('orders a payment once, however often it is pressed and after a restart', async () => {
  const { code, due } = await open();
  await pay();
  const order = await screen.findByText('Tạo lệnh thanh toán');
  // Two presses in a row, with no waiting between them, so the second one comes before the first
  // can have been answered.
  fireEvent.press(order);
  fireEvent.press(order);
  await isAtTransfer();
  // The wallet holds 500.000, so only the rest of the bill has to come by bank transfer.
  expect(await orders()).toMatchObject([
    { body: { billIdentityCode: code, topupAmount: due - 500_000, fullBill: true, paymentType: 'bank' } },
  ]);

  // Mounting the page anew stands for the restart. The waiting order is found again, so the button
  // leads straight to the transfer and no second order is made.
  screen.unmount();
  await open();
  await pay();
  await isAtTransfer();
  expect(await orders()).toEqual([]);

  // Time has to pass at the gateway before the transfer counts as paid; going back then makes the
  // page look again.
  await app.gateway.passTime(2);
  leaveScreen();
  await screen.findByText('Đã thanh toán đủ');
  expect(screen.queryByText('Thanh toán')).toBeNull();
});

it('asks for no money that was paid in the bank’s app while the bill stood open', async () => {
  // The spy must be in place before the page opens, or it would miss the listeners that are
  // registered then. Calling them with 'active' later plays the return from the bank's app.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { code, due } = await open();
  await screen.findByText('Thanh toán');
  await createTransaction({ billIdentityCode: code, topupAmount: due, fullBill: true, paymentType: 'bank' });
  await app.gateway.passTime(2);
  act(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  await screen.findByText('Đã thanh toán đủ');
  expect(screen.queryByText('Thanh toán')).toBeNull();
});

it('leads to the transfer that was ordered on another phone meanwhile', async () => {
  const { code } = await open();
  await pay();
  const order = await screen.findByText('Tạo lệnh thanh toán');
  // This order is made behind the page's back while the question is already open. The press must
  // find it, so the single order counted at the end is this one.
  await createTransaction({ billIdentityCode: code, topupAmount: 1, fullBill: true, paymentType: 'bank' });
  fireEvent.press(order);
  await isAtTransfer();
  expect(await orders()).toHaveLength(1);
});

it('orders nothing for somebody who closes the question before it is sent', async () => {
  await open();
  await pay();
  // Holds back the wallet's answer that is read again before an order is sent. That leaves time to
  // close the question; once the answer is released, the order must not follow.
  await app.gateway.fault({ path: WALLET, isHeld: true, times: 1 });
  fireEvent.press(await screen.findByText('Tạo lệnh thanh toán'));
  fireEvent.press(screen.getByLabelText('Đóng'));
  await screen.findByText('Đang tải');
  await app.gateway.release();
  await screen.findByText('Thanh toán');
  expect(await orders()).toEqual([]);
});

it('offers no payment until the wallet has answered, and shows the rest all the same', async () => {
  await app.gateway.fault({ path: WALLET, status: 500, times: 1 });
  await open();
  const retry = await screen.findByText('Thử lại');
  expect(screen.getByText('Tổng')).toBeTruthy();
  expect(screen.getByText('Số tiền còn lại phải nộp')).toBeTruthy();
  fireEvent.press(retry);
  // Checked right after the press, before the new answer can be there: trying again is not yet a
  // reason to offer payment.
  expect(screen.queryByText('Thanh toán')).toBeNull();
  await screen.findByText('500.000 VNĐ');
  await pay();
  await screen.findByText('Tạo lệnh thanh toán');
});

it.each([500, 403, 404])('shows a bill without its lines, and takes an order for it (%i)', async (status) => {
  await app.gateway.fault({ path: LINES, status });
  await open();
  await screen.findByText('Chưa tải được: Thông tin thanh toán');
  expect(screen.queryByText('Tổng')).toBeNull();
  // Without its row, the button to pay would move to where the other try was pressed.
  expect(screen.getByText('Số tiền ưu đãi')).toBeTruthy();
  // The lines only explain the bill. What is owed is known without them, so their failure doesn't
  // stop the payment.
  await pay();
  fireEvent.press(await screen.findByText('Tạo lệnh thanh toán'));
  await isAtTransfer();
});

it.each([500, 403, 404])(
  'lets nobody pay before earlier payments are known, and shows the rest (%i)',
  async (status) => {
    await app.gateway.fault({ path: TRANSACTIONS, status });
    await open();
    await screen.findByText('Chưa tải được: Lịch sử thanh toán');
    for (const sum of ['Tổng', 'Số tiền còn lại phải nộp']) expect(screen.getByText(sum)).toBeTruthy();
    expect(screen.queryByText('Thanh toán')).toBeNull();
    await app.gateway.clearFaults();
    fireEvent.press(screen.getByText('Thử lại'));
    await screen.findByText('Thanh toán');
  },
);

it('orders nothing while earlier payments can’t be read, and leaves the question open until they can', async () => {
  await open();
  await pay();
  await screen.findByText('Tạo lệnh thanh toán');
  // Set only after the question is open, because with this fault from the start the button to pay
  // would not have appeared.
  await app.gateway.fault({ path: TRANSACTIONS, status: 403 });
  // The page keeps what is refused for the first time.
  for (let times = 0; times < 2; times++) {
    await act(() => screen.UNSAFE_getByType(PullToReload).props.of.reload({ silent: true }));
  }
  fireEvent.press(screen.getByText('Tạo lệnh thanh toán'));
  await screen.findByText('Đã có lỗi xảy ra');
  expect(await orders()).toEqual([]);
  await app.gateway.clearFaults();
  // The same question is pressed again without being reopened, which shows that the refused
  // attempt left it usable.
  fireEvent.press(screen.getByText('Tạo lệnh thanh toán'));
  await isAtTransfer();
  expect(await orders()).toHaveLength(1);
});

it('stays as it is when nothing comes after it was pulled down', async () => {
  await open();
  await screen.findByText('Thanh toán');
  // A lost connection says nothing new about the bill, so what was loaded before has to stay,
  // without any notice of failure.
  for (const path of [BILLS, LINES, TRANSACTIONS]) await app.gateway.fault({ path, broken: 'connection' });
  await act(() => screen.UNSAFE_getByType(PullToReload).props.of.reload());
  for (const text of ['Tổng', 'Thanh toán']) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText(/Chưa tải được/)).toBeNull();
});

it('leads back once the wallet has paid, and lets nobody pay again meanwhile', async () => {
  // The wallet now holds more than the bill, so nothing has to be transferred: the order has a
  // top-up of 0 and the type 'manual', and the way leads back instead of to the transfer.
  await app.gateway.fault({ path: WALLET, body: { data: { totalIn: 90_000_000 } } });
  await open();
  await pay();
  fireEvent.press(await screen.findByText('Tạo lệnh thanh toán'));
  await screen.findByText('Tạo lệnh thanh toán thành công');
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect(await orders()).toMatchObject([{ body: { topupAmount: 0, paymentType: 'manual' } }]);

  screen.unmount();
  await open();
  await pay();
  // The wallet's order is still being processed, so a second visit gets this notice in place of
  // another payment.
  await screen.findByText('Khoản thu này đang được thanh toán, vui lòng chờ xử lý');
});

it('asks for no money that has been paid since the list was loaded, on whatever page the bill stands', async () => {
  // Ten other bills fill the first answer, so the page has to ask for a further one to find its
  // own bill there.
  const others = Array.from({ length: 10 }, (_, i) => ({ identityCode: `B${i}`, status: 'open' }));
  const { code } = billsOf(known('sv002'))[0]!;
  const paid = { identityCode: code, status: 'paid', soTienConLai: 0, dotThu: { suDungVi: true } };
  await app.gateway.fault({ path: BILLS, body: { data: { result: others } }, times: 1 });
  await app.gateway.fault({ path: BILLS, body: { data: { result: [paid] } }, times: 1 });
  await open();
  await screen.findByText('Đã thanh toán đủ');
  expect(screen.queryByText('Thanh toán')).toBeNull();
  // With nothing left to pay, the wallet's balance doesn't matter and isn't asked for.
  expect(await app.gateway.requests(WALLET)).toEqual([]);
});

it('calls no bill unpaid while the bills can’t be read, and a paid one still paid', async () => {
  const paid = { identityCode: billsOf(known('sv002'))[0]!.code, status: 'paid' };
  // Three answers in a row: a failure for the opening, the paid bill for the other try, and
  // failures from then on for the pull.
  await app.gateway.fault({ path: BILLS, status: 500, times: 1 });
  await app.gateway.fault({ path: BILLS, body: { data: { result: [paid] } }, times: 1 });
  await app.gateway.fault({ path: BILLS, status: 500 });
  await open();
  const retry = await screen.findByText('Thử lại');
  // The params call the bill open, but they may be out of date, so the page must not repeat that
  // as a fact.
  expect(screen.queryByText('Chưa thanh toán')).toBeNull();
  fireEvent.press(retry);
  await screen.findByText('Đã thanh toán đủ');
  await act(() => screen.UNSAFE_getByType(PullToReload).props.of.reload());
  expect(screen.getByText('Đã thanh toán đủ')).toBeTruthy();
});

it.each([BILLS, WALLET])('leaves the question open, and the way to what it ordered, while %s fails', async (path) => {
  await open();
  await pay();
  await screen.findByText('Tạo lệnh thanh toán');
  // Two failures for the two silent reloads below, so the read that comes with the press succeeds
  // again.
  await app.gateway.fault({ path, status: 500, times: 2 });
  for (let times = 0; times < 2; times++) {
    await act(() => screen.UNSAFE_getByType(PullToReload).props.of.reload({ silent: true }));
  }
  expect(screen.queryByText('Thanh toán')).toBeNull();
  fireEvent.press(screen.getByText('Tạo lệnh thanh toán'));
  await isAtTransfer();
  expect(await orders()).toHaveLength(1);

  // This time the failure lasts. The order made before is still known, so the button leads to its
  // transfer although the bill or the wallet can't be read.
  await app.gateway.fault({ path, status: 500 });
  leaveScreen();
  await screen.findByText('Thử lại');
  await pay();
  await isAtTransfer();
});

it('tells what the bills say while the wallet can’t be read, also of one that was paid before', async () => {
  const bill = { identityCode: billsOf(known('sv002'))[0]!.code, dotThu: { suDungVi: true } };
  // The bill was paid and has grown since, by which 1.830.000 is left. The newer list must win
  // over the earlier "paid", even though the failing wallet keeps payment closed.
  const grown = { ...bill, status: 'underpaid', soTienConLai: 1_830_000 };
  await app.gateway.fault({ path: BILLS, body: { data: { result: [{ ...bill, status: 'paid' }] } }, times: 1 });
  await app.gateway.fault({ path: BILLS, body: { data: { result: [grown] } } });
  await app.gateway.fault({ path: WALLET, status: 500 });
  await open();
  await screen.findByText('Đã thanh toán đủ');
  await act(() => screen.UNSAFE_getByType(PullToReload).props.of.reload({ silent: true }));
  expect(screen.getByText('Chưa thanh toán đủ')).toBeTruthy();
  expect(screen.getByText('1.830.000 VNĐ')).toBeTruthy();
  expect(screen.queryByText('Thanh toán')).toBeNull();
});

// An empty list is a real answer, unlike a failed one: the bill is gone from it, so no remaining
// sum is shown.
it('shows a bill that is listed no more, but takes no order for it', async () => {
  await app.gateway.fault({ path: BILLS, body: { data: { result: [] } } });
  await open();
  await screen.findByText('Khoản thu này không còn trong danh sách công nợ nên không thể thanh toán');
  expect(screen.queryByText('Số tiền còn lại phải nộp')).toBeNull();
  expect(screen.getByText('Tổng')).toBeTruthy();
  expect(screen.queryByText('Thanh toán')).toBeNull();
});

it('leaves in the wallet what another bill’s waiting order needs of it', async () => {
  const { code, due } = billsOf(known('sv002'))[0]!;
  // The last one may not use the wallet, whatever it waits for.
  const bills = [code, 'OTHER', 'BARRED'].map((identityCode) => ({
    identityCode,
    status: 'open',
    soTienConLai: due,
    dotThu: { suDungVi: identityCode !== 'BARRED' },
  }));
  // The other bill's order brings in 300.000 less than that bill needs, and this part is to come
  // from the wallet.
  const waiting = { identityCode: 'T1', status: 'pending', fromAccount: 'external', amount: due - 300_000 };
  await app.gateway.fault({ path: BILLS, body: { data: { result: bills } } });
  // 900.000 in and 400.000 out leave 500.000 in the wallet. With 300.000 kept for the other bill,
  // 200.000 remain for this one, hence the top-up of `due - 200_000` at the end.
  await app.gateway.fault({ path: WALLET, body: { data: { totalIn: 900_000, totalOut: 400_000 } } });
  // This bill's own payments, then those of the other: once for the page, and once more before the order is sent.
  for (const data of [[], [waiting], [], [waiting]]) {
    await app.gateway.fault({ path: TRANSACTIONS, body: { data }, times: 1 });
  }
  await open();
  await pay();
  const order = await screen.findByText('Tạo lệnh thanh toán');
  expect(screen.getByText(/Ví giữ lại 300.000 VNĐ/)).toBeTruthy();
  fireEvent.press(order);
  await isAtTransfer();
  expect(await orders()).toMatchObject([{ body: { topupAmount: due - 200_000 } }]);
});
