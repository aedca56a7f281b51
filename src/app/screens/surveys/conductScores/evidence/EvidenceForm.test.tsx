/*
 * Checks how levels that bring the same points are picked, sent and shown again. One test fills in
 * the form against the test gateway, the other renders a finished declaration.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { appActions } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import { app, renderScreen } from '@/testing/renderScreen';

import { DeclaredEvidence } from './DeclaredEvidence';
import { EvidenceForm } from './EvidenceForm';

/**
 * Both levels bring 5 points on purpose: a picker that went by points could not tell them apart.
 */
const levels = ['Cấp khoa', 'Cấp trường'].map((tieuDe) => ({ tieuDe, diemQuyDoi: 5 }));
const item = { _id: 'k', isDanhMucDiemQuyDoi: true, tenDanhMucQuyDoi: 'Cấp khen thưởng', danhMucDiemQuyDoi: levels };

it('keeps levels with the same points apart, and sends the points, also while research hangs', async () => {
  // Put into the store first, so that the later toBe can prove that the form left this very array
  // in place.
  const others = [{ maDanhMuc: 'OTHER' }];
  store.dispatch(appActions.setdanhMucNCKH(others));
  // Requests for research get no answer at all, so the form has to appear without waiting for
  // them.
  await app.gateway.fault({ path: '/tavlo/nckh/*', broken: 'silence' });
  await renderScreen(() => <EvidenceForm item={item} dot="d" />, { as: 'sv001' });
  const field = await screen.findByLabelText(/^Cấp khen thưởng/);
  // Those of a form that may lie below.
  expect(store.getState().app.danhMucNCKH).toBe(others);
  fireEvent.press(field);
  fireEvent.press(await screen.findByText('Cấp trường'));
  // Once the other level has gone, the text that is left is the picked value and not an option in
  // the list.
  await waitFor(() => expect(screen.queryByText('Cấp khoa')).not.toBeOnTheScreen());
  screen.getByText('Cấp trường');
  fireEvent.press(screen.getByText('Khai báo'));
  const sent = () => app.gateway.requests('/tavlo/khai-bao-minh-chung');
  await waitFor(async () => expect(await sent()).toMatchObject([{ body: { diemQuyDoi: 5 } }]));
});

it('names no single level for points that several bring', async () => {
  const declaration = { _id: 'd', cauHinhMinhChung: item, diemQuyDoi: 5 };
  await renderScreen(() => <DeclaredEvidence declaration={declaration} />, { as: 'sv001' });
  expect(await screen.findByText('Cấp khoa hoặc Cấp trường')).toBeTruthy();
});
