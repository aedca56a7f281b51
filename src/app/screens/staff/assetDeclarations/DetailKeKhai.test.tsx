/*
 * Runs the declaration screen against the test gateway and looks at what it writes there. Faults
 * lasting for one request play the awkward moments: a failed load, a lost answer, a record that
 * seems gone. The tests then check that there is one new declaration at most and that stored
 * content survives. The helpers open the menu, choose an action and list the writing requests.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { AssetDeclarationPeriod } from '@/network/records/assetDeclarations';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { declarationPeriods, SUPPLEMENT } from '../../../../../gateway/data/assetDeclarations';
import { known } from '../../../../../gateway/data/people';
import DetailKeKhai from './DetailKeKhai';

const periods = declarationPeriods(known('gv001'));
/**
 * `chinhSua` is switched on because the screen shows its menu only for a period that may be
 * changed.
 */
const thisYears: AssetDeclarationPeriod = { ...periods[0]!, chinhSua: true };
const supplement: AssetDeclarationPeriod = { ...periods.find(({ _id }) => _id === SUPPLEMENT)!, chinhSua: true };

const openMenu = () => fireEvent.press(screen.getByLabelText('Chức năng khác'));
/**
 * Waits until the action is enabled, as a press on a disabled one would do nothing.
 */
const choose = async (action: string) => {
  openMenu();
  // The menu hears a moment late of what the screen has loaded.
  await waitFor(() => expect(screen.getByText(action)).toBeEnabled());
  fireEvent.press(screen.getByText(action));
};
/**
 * Loading makes GET requests to the same path, so only the others count as saves.
 */
const saved = async () =>
  (await app.gateway.requests('/tcns/ke-khai-tai-san')).filter(({ method }) => method !== 'GET');

it('makes one new declaration, also when its answer gets lost, but only of one that has loaded', async () => {
  // Without it, the account has the id of the user record only.
  await app.gateway.fault({ path: '/tcns/thong-tin-nhan-su/me', status: 500, times: 1 });
  // Fails the first load only, so the retry button appears and then works.
  await app.gateway.fault({ path: '/tcns/ke-khai-tai-san/*', status: 500, times: 1 });
  await renderScreen(DetailKeKhai, { as: 'gv001', params: { data: thisYears } });
  const again = await screen.findByText('Thử lại');
  openMenu();
  // Nothing has loaded yet, so there is no declaration that could be sent.
  expect(screen.getByText('Gửi ngay')).toBeDisabled();
  fireEvent.press(again);
  await screen.findByText('1. Người kê khai tài sản, thu nhập');
  // The POST arrives, as the list below shows, but the screen gets no usable answer to it.
  await app.gateway.fault({ path: '/tcns/ke-khai-tai-san', broken: 'proxy', times: 1 });
  await choose('Lưu & Gửi sau');
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
  await choose('Gửi ngay');
  // Still one: sending asks first, and the second request goes out only after the confirmation.
  expect(await saved()).toHaveLength(1);
  fireEvent.press(await screen.findByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  // The second attempt is a PUT because the screen asks again before saving and finds the first
  // one stored. The id of the person is that of the staff record, not of the user record.
  expect(await saved()).toMatchObject([
    { method: 'POST', body: { gui: false, dotKeKhaiId: thisYears._id, thongTinNhanSuId: 'staff-gv001', tien: [] } },
    { method: 'PUT', body: { gui: true, dotKeKhaiId: thisYears._id } },
  ]);
});

it('sends stored changes from the first tab, and opens the tab of a number that cannot be read', async () => {
  await renderScreen(DetailKeKhai, { as: 'gv001', params: { data: supplement } });
  fireEvent.press(await screen.findByText(/^Biến động tài sản/));
  fireEvent.press(await screen.findByText('1.1. Đất ở'));
  // Not a readable count. Its section is then folded and another tab opened, so the mistake is out
  // of sight when the person sends.
  fireEvent.changeText(screen.getByLabelText(field('Số lượng')), '1.2.3');
  fireEvent.changeText(screen.getByLabelText('Giá trị'), '1.500.000');
  fireEvent.press(screen.getByText('1.1. Đất ở'));
  fireEvent.press(screen.getByText('Thông tin chung'));
  await choose('Gửi ngay');
  // The name of the wrong field decides which tab opens; in a supplement the changes are the
  // second.
  await waitFor(() => expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(/^Biến động tài sản/));
  expect(await saved()).toEqual([]);

  // The refused attempt has cost nothing: the other value is still as typed.
  expect(screen.getByLabelText('Giá trị').props.value).toBe('1.500.000');
  fireEvent.changeText(screen.getByLabelText(field('Số lượng')), '2');
  fireEvent.press(screen.getByText('Thông tin chung'));
  await choose('Lưu & Gửi sau');
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  // The dots in 1.500.000 separate thousands, so 1500000 is sent. The description and
  // `taiSanTheoQuyDinh` weren't touched here and come from what was stored.
  expect(await saved()).toMatchObject([
    {
      method: 'PUT',
      body: {
        gui: false,
        moTaBienDong: expect.stringContaining('Ô tô') as string,
        bienDong: { datO: { soLuong: 2, giaTri: 1_500_000 }, taiSanTheoQuyDinh: { soLuong: 1 } },
      },
    },
  ]);
});

it('neither empties a declaration nor makes a second one when the gateway finds none for a moment', async () => {
  await renderScreen(DetailKeKhai, { as: 'gv001', params: { data: supplement } });
  await screen.findByText('Thông tin chung');
  // Set after the screen has loaded, so it hits the request made just before saving.
  await app.gateway.fault({ path: '/tcns/ke-khai-tai-san/*', method: 'GET', status: 404, times: 1 });
  await choose('Lưu & Gửi sau');
  await screen.findByText('Mục này không còn nữa.');
  // The fault is used up by now, so the second try finds the declaration and updates it.
  fireEvent.press(screen.getByText('Đồng ý'));
  await choose('Lưu & Gửi sau');
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  const moTaBienDong = expect.stringContaining('Ô tô') as string;
  expect(await saved()).toMatchObject([{ method: 'PUT', body: { moTaBienDong } }]);
});

it.each(['Kê khai phục vụ công tác cán bộ', 'Kê khai lần đầu'])(
  'finds position and unit wherever they stand: %s',
  async (kind) => {
    // Both kinds go in as the gateway's data has them, so the screen must find the two texts in
    // either shape.
    const data = periods.find(({ loai }) => loai === kind)!;
    await renderScreen(DetailKeKhai, { as: 'gv001', params: { data } });
    await screen.findByText('Trưởng bộ môn');
    expect(screen.getByText('Bộ môn Hệ thống thông tin')).toBeTruthy();
  },
);

it('asks before it lets go of what was typed', async () => {
  await renderScreen(DetailKeKhai, { as: 'gv001', params: { data: supplement } });
  fireEvent.press(await screen.findByText('Thông tin mô tả về tài sản, thu nhập tăng thêm'));
  fireEvent.changeText(await screen.findByDisplayValue(/Ô tô/), 'Ô tô và');
  fireEvent.press(screen.getByLabelText('Quay lại'));
  // Cancels leaving, so the shortened text must still be there.
  fireEvent.press(await screen.findByText('Huỷ'));
  expect(screen.getByDisplayValue('Ô tô và')).toBeTruthy();
});
