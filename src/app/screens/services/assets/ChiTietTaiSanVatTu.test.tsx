/*
 * Opens an asset's page with a record passed in and checks how its attributes are written out.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/testing/renderScreen';

import ChiTietTaiSanVatTu from './ChiTietTaiSanVatTu';

it('writes out attributes of every kind', async () => {
  // A number is written as it is, true as "Có" and a list joined with commas. False reads "Chưa
  // cập nhật", the same words as for something not yet filled in.
  const thongTinTaiSan = { 'Bảo hành': 24, 'Kết nối mạng': true, 'Cổng kết nối': ['HDMI', 'VGA'], Mượn: false };
  const attributes = Object.keys(thongTinTaiSan).map((name) => ({ tenThuocTinh: name, keyThuocTinh: name }));
  const data = { thongTinTaiSan, loaiTaiSan: { danhSachThuocTinhLoaiTaiSan: attributes } };
  await renderScreen(ChiTietTaiSanVatTu, { as: 'gv001', params: { data } });
  fireEvent.press(await screen.findByText('Thuộc tính tài sản'));
  for (const row of ['Bảo hành: 24', 'Kết nối mạng: Có', 'Cổng kết nối: HDMI, VGA', 'Mượn: Chưa cập nhật']) {
    expect(screen.getByLabelText(row)).toBeTruthy();
  }
});
