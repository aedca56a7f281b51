/*
 * Runs the list of declarations against the test gateway while the academic years fail to load,
 * then lets them load on a second try.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { goBack } from '@/core/navigation/navigation';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { researchYears } from '../../../../../gateway/data/research';
import { researchTypes } from '../../../../../gateway/data/researchTypes';
import DanhSachKhaiBaoNCKH from './DanhSachKhaiBaoNCKH';

it('shows works without the academic years, but takes none without its own', async () => {
  // The fault strikes one time, so the list meets it when it opens, and the press on "Thử lại"
  // later gets the years and with them the add button.
  await app.gateway.fault({ path: '/tavlo/nckh/nam-hoc/many', status: 500, times: 1 });
  const dataLoaiHinh = researchTypes().find(({ _id }) => _id === 'article')!;
  await renderScreen(DanhSachKhaiBaoNCKH, { as: 'gv001', params: { dataLoaiHinh } });
  fireEvent.press(await screen.findByText('Chỉnh sửa'));
  expect(currentScreen()).toMatchObject(['VIEWRENDERNCKH', { dotId: researchYears()[0]!._id }]);
  act(goBack);

  expect(screen.queryByLabelText('Thêm mới')).toBeNull();
  fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByLabelText('Thêm mới');
});
