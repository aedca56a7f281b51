/*
 * Runs the statistics screen against the test gateway, with the answers set before rendering,
 * since the first requests go out on mount. One test covers how numbers are read and which
 * requests each choice causes, the other a failed chart beside a working table.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import { semester } from '../../../../../gateway/data/semesters';
import ThongKeGioGiang from './ThongKeGioGiang';

it('reads hours as the older service writes them, and asks for all forms again whenever the year changes', async () => {
  const forms = [
    { hinhThuc: 'Đại học', hinhThucDaoTaoId: 1, gio: '30.5' },
    { hinhThuc: 'Bồi dưỡng', gio: false },
  ];
  // Class A adds up to 12.5 + 3 = 15.5. For class B false adds nothing, so 7 stands in both the
  // theory and the total column, hence the two matches below.
  const classes = [
    { tenLop: 'A', gioLyThuyet: '12,5', gioThucHanh: 3 },
    { tenLop: 'B', gioLyThuyet: '7', gioThucHanh: false },
  ];
  await app.gateway.fault({ path: '/odoo-can-bo/thong-ke-gio-giang/*', body: { data: forms } });
  await app.gateway.fault({ path: '/odoo-can-bo/thong-ke-gio-giang-chi-tiet/*', body: { data: classes } });
  await renderScreen(ThongKeGioGiang, { as: 'gv001' });
  await screen.findByText('Tổng giờ: 30.5');
  await screen.findByText('15.5');
  expect(screen.getAllByText('7')).toHaveLength(2);

  const choose = async (label: string, text: string) => {
    fireEvent.press(screen.getByLabelText(new RegExp(`^${label}`)));
    fireEvent.press(await screen.findByRole('radio', { name: text }));
  };
  const asked = async () => (await app.gateway.requests('/thong-ke-gio-giang-chi-tiet/')).map(({ query }) => query);
  const [current, before] = [0, 1].map((ago) => `${semester(0).year - ago} - ${semester(0).year - ago + 1}`);
  await choose('Hệ đào tạo', 'Đại học');
  await choose('Năm học', before!);
  await choose('Năm học', current!);
  await choose('Hệ đào tạo', 'Bồi dưỡng');
  // In order: the first load, form 1, the earlier year, the current year again, and the form
  // without an id, asked for as 0.
  await waitFor(async () => expect(await asked()).toEqual(['', 'idHinhThuc=1', '', '', 'idHinhThuc=0']));
});

it('shows the classes though the hours by form can’t be read', async () => {
  // Fails once only, so that the retry can succeed.
  await app.gateway.fault({ path: '/odoo-can-bo/thong-ke-gio-giang/*', status: 500, times: 1 });
  await renderScreen(ThongKeGioGiang, { as: 'gv001' });
  await screen.findByText('Tổng giờ giảng');
  expect(screen.queryByText(/^Tổng giờ:/)).toBeNull();
  fireEvent.press(screen.getByText('Thử lại'));
  await screen.findByText(/^Tổng giờ:/);
});
