/*
 * Follows a student through a transfer: the page is opened, a transfer is ordered, and the return
 * from the bank's app is played by telling the AppState listeners "active". The gateway's answers
 * are replaced, held back or broken on the way, to check that the page shows a transfer while it
 * is waited for and drops it once it is paid. Most of the tests start from openAndOrder and reuse
 * the comeBack it returns.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { goBack, navigateScreen } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { createTransaction } from '@/network/calls/finance';
import { settings } from '@/platform/settings';
import { app, renderScreen } from '@/testing/renderScreen';

import { billsOf } from '../../../../../gateway/data/fees';
import { known } from '../../../../../gateway/data/people';
import QRThanhToan from './QRThanhToan';

const { code, due } = billsOf(known('sv002'))[0]!;
const ACCOUNT = '/tai-chinh//setting/*';
const BILLS = '/tai-chinh/bill/me/pageable';
const CLASSES = '/qldt/lop-hanh-chinh/*';
const TRANSACTIONS = '/tai-chinh/transaction/many';
const NOTHING_TO_PAY = 'Khoản thu này không còn lệnh chuyển khoản nào đang chờ';

/** Opens the transfer of a bill, orders it, and comes back from the bank's app. */
async function openAndOrder(topupAmount: number) {
  // The spy must be in place before the page is rendered, or the listeners it adds would go
  // unrecorded and comeBack would reach none of them.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const comeBack = () => act(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  await renderScreen(QRThanhToan, { as: 'sv002', params: { infoDot: { identityCode: code } } });
  // Waiting for the empty page first proves that the first load is over. The transfer ordered next
  // can then appear only because the page asked again.
  await screen.findByText(NOTHING_TO_PAY);
  await createTransaction({ billIdentityCode: code, topupAmount, fullBill: true, paymentType: 'bank' });
  comeBack();
  return comeBack;
}

it.each([
  ['the bank has told of it', { body: { data: [{ identityCode: 'TT1', amount: 1000 }] } }],
  ['their phone has found its network', { broken: 'connection' }],
] as const)('asks nobody to pay again who comes back from the bank’s app, once %s', async (_, answer) => {
  const comeBack = await openAndOrder(1000);
  await screen.findByText('1.000 VNĐ');
  await app.gateway.passTime(2);
  // Just one request gets the stale or broken answer. The page must ask once more by itself to
  // learn that nothing is waited for.
  await app.gateway.fault({ path: TRANSACTIONS, ...answer, times: 1 });
  comeBack();
  expect(await screen.findByText(NOTHING_TO_PAY)).toBeTruthy();
});

it.each([500, 403])(
  'promises of the wallet only what it holds, and nothing while that isn’t known (%i)',
  async (status) => {
    // The bill has grown since this was ordered.
    const comeBack = await openAndOrder(due - 2_330_000);
    // The order leaves 2,330,000 of the bill uncovered: 500,000 comes from the wallet and
    // 1,830,000 remains to be paid.
    await screen.findByLabelText('Ví trả: 500.000 VNĐ');
    expect(screen.getByLabelText('Còn phải nộp thêm: 1.830.000 VNĐ')).toBeTruthy();

    await app.gateway.fault({ path: '/tai-chinh/transaction/wallet/in-out/me', status });
    comeBack();
    await waitFor(() => expect(screen.queryByText('Ví trả')).not.toBeOnTheScreen());
    expect(screen.queryByText('Còn phải nộp thêm')).toBeNull();
    // The code must still be there; otherwise an empty page would pass the two checks above.
    expect(screen.getByText('Mã thanh toán')).toBeTruthy();
  },
);

it('shows a transfer as long as it isn’t paid, whatever else hangs', async () => {
  // Only the transfers are answered here. With the bills held back, the page shows the transfer
  // once its patience has run out.
  for (const path of [ACCOUNT, BILLS, CLASSES]) await app.gateway.fault({ path, isHeld: true });
  const comeBack = await openAndOrder(1000);
  await screen.findByText('1.000 VNĐ');
  await app.gateway.passTime(2);
  comeBack();
  expect(await screen.findByText(NOTHING_TO_PAY)).toBeTruthy();
});

it('guides to the transfer once the classes have answered, or failed', async () => {
  await app.gateway.fault({ path: CLASSES, isHeld: true, status: 500 });
  await openAndOrder(1000);
  await screen.findByText('1.000 VNĐ');
  expect(screen.queryByText('Hướng dẫn thanh toán')).toBeNull();
  await app.gateway.release();
  // The failed classes bring both the notice and the row that opens the guide. Nothing marks the
  // student as one of the branch, so the general steps appear.
  await screen.findByText('Chưa tải được: Hướng dẫn cho phân hiệu');
  fireEvent.press(screen.getByText('Xem'));
  await screen.findByText(/Mã thanh toán của thí sinh là/);
});

it('asks for no second transfer of a bill that is paid, also once the bills can’t be read', async () => {
  const comeBack = await openAndOrder(1000);
  await screen.findByText('1.000 VNĐ');
  // One answer says the bill is paid, and those after it fail. The transfer itself isn't settled
  // by passing time here, so the empty page must come from the bill.
  await app.gateway.fault({
    path: BILLS,
    body: { data: { result: [{ identityCode: code, status: 'paid' }] } },
    times: 1,
  });
  await app.gateway.fault({ path: BILLS, status: 500 });
  comeBack();
  await screen.findByText(NOTHING_TO_PAY);
  // Clears the count, so that the requests below belong to this second return.
  await app.gateway.forgetRequests();
  comeBack();
  // They are asked for again once that has failed.
  await waitFor(async () => expect((await app.gateway.requests(BILLS)).length).toBeGreaterThan(1));
  expect(screen.getByText(NOTHING_TO_PAY)).toBeTruthy();
});

it('goes on asking once what covered the page on the way back from the bank is gone', async () => {
  const comeBack = await openAndOrder(1000);
  await screen.findByText('1.000 VNĐ');
  act(() => navigateScreen(APP_SCREEN.SEEPDF, { content: {} }));
  await app.gateway.passTime(2);
  // The app comes to the front while the other screen still covers this one; going back must set
  // the asking off again.
  comeBack();
  act(goBack);
  expect(await screen.findByText(NOTHING_TO_PAY)).toBeTruthy();
});

it('takes the picture of an earlier transfer away before that of the next one is drawn', async () => {
  jest.replaceProperty(settings, 'paymentQrUrl', 'https://qr.test');
  const comeBack = await openAndOrder(1000);
  const earlier = await screen.findByLabelText('Mã QR');
  await app.gateway.fault({ path: TRANSACTIONS, body: { data: [{ identityCode: 'TT2', amount: 2000 }] } });
  comeBack();
  await screen.findByText('2.000 VNĐ');
  // The very element found earlier must be gone, not merely given a new address: until the new
  // picture was drawn, it would still show the code for 1,000.
  expect(earlier).not.toBeOnTheScreen();
  expect(screen.getByLabelText('Mã QR')).toBeTruthy();
});
