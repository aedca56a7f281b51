/*
 * Has the gateway answer once with given grades and counts the zeros that the grades screen then
 * shows.
 */
import { screen } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import KetQuaHocTap from './KetQuaHocTap';

it.each([
  ['the 0 of a failed course', { diemThi1: 0, diemTongKet: 2.7, diemThang4: 0, diemChu: 'F' }, 2],
  ['no 0 before a course is graded', { diemThi1: 0, diemTongKet: 0, diemThang4: 0, diemChu: '' }, 0],
])('shows %s', async (_, diemHpSvHk, count) => {
  await app.signIn('sv001');
  await app.gateway.fault({ path: '*/diem-so-lop-hoc-phan/*', body: { data: { diemHpSvHk } }, times: 1 });
  await renderScreen(KetQuaHocTap, { as: 'sv001', params: { infoClass: { _id: 'a' } } });
  await screen.findByText('Điểm hệ 4');
  // Counted only once a label has appeared: on a page still loading, an expected count of 0 would
  // hold by itself.
  expect(screen.queryAllByText('0')).toHaveLength(count);
});
