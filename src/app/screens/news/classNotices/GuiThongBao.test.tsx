/*
 * Renders the screen twice as the same lecturer, first with an `Account` param and then without,
 * and checks that this param decides whether the tab of sent notices appears. The first pass also
 * reads the request off the gateway to check its filter.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import { groupCode } from '../../../../../gateway/data/groups';
import { fullName, known } from '../../../../../gateway/data/people';
import { adminClassId } from '../../../../../gateway/data/records';
import GuiThongBao from './GuiThongBao';

const { group } = known('sv001').study!;
const item = { id: adminClassId(group), tenLop: groupCode(group) };
const NOTICE = 'Hướng dẫn tự đánh giá điểm rèn luyện';

it('shows a lecturer what they sent, and everybody else what the class got', async () => {
  const lecturer = {
    _id: 'u1',
    isCanBo: true,
    chucVu: 'TS',
    hoTen: fullName(known('gv001')),
    soDienThoai: '0912345678',
  };
  await renderScreen(GuiThongBao, { as: 'gv001', params: { item, loaiLop: 'LOP_HANH_CHINH', Account: lecturer } });
  screen.getByText(`Giảng viên: TS. ${lecturer.hoTen}`);
  screen.getByText('Số điện thoại: 0912 345 678');
  fireEvent.press(screen.getByText('Thông báo đã gửi'));
  await screen.findByText(NOTICE);
  const [sent] = await app.gateway.requests(`/odoo-lop-hanh-chinh/${item.id}/can-bo/notification/pageable`);
  // The filter travels as encoded JSON inside the query, so it is decoded first. As this compares
  // text, the keys must stand in the same order as in the `cond` object of `ThongBaoDaGui`.
  expect(decodeURIComponent(sent!.query)).toContain(
    JSON.stringify({ senderID: 'u1', danhSachMaLopHanhChinh: item.tenLop }),
  );

  await renderScreen(GuiThongBao, { as: 'gv001', params: { item, loaiLop: 'LOP_HANH_CHINH' } });
  await screen.findByText(NOTICE);
  expect(screen.queryByText('Thông báo đã gửi')).toBeNull();
});
