/*
 * Checks the amounts on the list of bills against answers prepared at the gateway and against its
 * own sample data.
 */
import { screen } from '@testing-library/react-native';

import { formatVND } from '@/core/utils/numbers';
import { app, renderScreen } from '@/testing/renderScreen';

import { billsOf } from '../../../../../gateway/data/fees';
import { known } from '../../../../../gateway/data/people';
import CongNo from './CongNo';

it('adds up all bills, however many pages they take', async () => {
  const bill = (identityCode: number) => ({ identityCode, soTienConLai: 1_000_000, soTienDaThu: 1 });
  // The codes start at length * 100, so the pages share none: 1000 to 1009, then 200 and 201. That
  // makes 12 bills of 1,000,000 each.
  const page = (length: number) => ({ data: { result: Array.from({ length }, (_, i) => bill(length * 100 + i)) } });
  await app.gateway.fault({ path: '/tai-chinh/bill/me/pageable', body: page(10), times: 1 });
  await app.gateway.fault({ path: '/tai-chinh/bill/me/pageable', body: page(2), times: 1 });
  await renderScreen(CongNo, { as: 'sv001' });
  expect(await screen.findByText('12.000.000 VNĐ')).toBeTruthy();
});

it('lists what is left of a bill that is paid in part', async () => {
  const { due, paid } = billsOf(known('sv005'))[0]!;
  await renderScreen(CongNo, { as: 'sv005' });
  // The amount may stand in the total as well as on the bill's card, hence findAll.
  expect(await screen.findAllByText(formatVND(due - paid))).not.toHaveLength(0);
});
