/*
 * Checks the filter of the year's plan on the rendered screen and `hasOwnPlans` as a plain
 * function. Faults set on the gateway replace single answers, so each test decides what the screen
 * receives.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import { annualPlans } from '../../../../../gateway/data/plans';
import { hasOwnPlans } from './annualPlan';
import KeHoachNam from './KeHoachNam';

it('shows that a filter works, also where it leaves nothing', async () => {
  await renderScreen(KeHoachNam, { as: 'gv001' });
  await screen.findAllByText(/^Thời gian/);
  // Set only after the first rows have appeared, and for one answer: the filtered request comes
  // back empty, and the one after 'Tất cả' gets rows again.
  await app.gateway.fault({ path: '/tavlo/ke-hoach-nam/page', body: { data: { result: [], total: 0 } }, times: 1 });
  fireEvent.press(screen.getByLabelText('Lọc'));
  fireEvent.press(await screen.findByText('Đơn vị phối hợp'));
  await screen.findByText('Không có dữ liệu phù hợp với bộ lọc');

  // While a filter is on, the button's label carries the choice; afterwards it is plain 'Lọc'
  // again.
  fireEvent.press(screen.getByLabelText('Lọc: Đơn vị phối hợp'));
  fireEvent.press(await screen.findByText('Tất cả'));
  await screen.findAllByText(/^Thời gian/);
  expect(screen.getByLabelText('Lọc')).toBeTruthy();
});

it('leads to the plans of an entry that doesn’t list them, but not of one without any, nor of other units', () => {
  const [own] = annualPlans(0);
  const withPlans = (danhSachKeHoachHoatDong?: object[]) => ({ ...own!, danhSachKeHoachHoatDong });
  // In order: a list with a plan, no list at all, and an empty list. Only the empty list says for
  // certain that there are no plans.
  expect([withPlans([{}]), withPlans(), withPlans([])].map((plan) => hasOwnPlans(plan, 'HTTT'))).toEqual([
    true,
    true,
    false,
  ]);
  expect(hasOwnPlans(withPlans(), 'QLDT')).toBe(false);
});

it('asks for nothing by the unit of somebody who has none', async () => {
  // This person record has no unit, and it must be in place before the screen renders.
  await app.gateway.fault({ path: '/tcns/thong-tin-nhan-su/me', body: { data: { _id: 'staff', hoTen: 'An' } } });
  await renderScreen(KeHoachNam, { as: 'gv001' });
  await screen.findAllByText(/^Thời gian/);
  fireEvent.press(screen.getByLabelText('Lọc'));
  fireEvent.press(await screen.findByText('Đơn vị phối hợp'));
  await screen.findByText('Không có dữ liệu phù hợp với bộ lọc');
  // The one request is the unfiltered list at the start; choosing the filter adds none.
  expect(await app.gateway.requests('/tavlo/ke-hoach-nam/page')).toHaveLength(1);
});
