/*
 * Makes the request for the majors fail and checks that three pages which load after it still show
 * their content.
 */
import { screen } from '@testing-library/react-native';

import { useMajors } from '@/common/components/courses/useMajors';
import { app, renderScreen } from '@/testing/renderScreen';

import KetQuaHocTapMain from './grades/KetQuaHocTapMain';
import { DieuKienXetTN } from './graduation/DieuKienXetTN';
import { ChuongTrinhKhung } from './progress/ChuongTrinhKhung';

/**
 * Stands for grading forms that have loaded and are empty, so only the majors fail.
 */
const forms = { data: [], hasFailed: false, reload: () => {} };
/**
 * ChuongTrinhKhung takes the majors as a prop, and useMajors is a hook, so a component has to call
 * it.
 */
const Programme = () => <ChuongTrinhKhung majors={useMajors()} forms={forms} />;

it.each([
  ['grades', KetQuaHocTapMain, 'Giải tích 1'],
  ['the conditions of graduation', DieuKienXetTN, 'Số tín chỉ tích luỹ'],
  ['the programme', Programme, 'Giải tích 1'],
])('shows %s when the majors can’t be loaded', async (_, Screen, shown) => {
  // Set before rendering, since the pages ask for the majors as soon as they mount.
  await app.gateway.fault({ path: '/qldt/sinh-vien/me/khoa-nganh', status: 500 });
  await renderScreen(Screen, { as: 'sv001' });
  expect(await screen.findByText(shown)).toBeTruthy();
});
