/*
 * Checks what the history shows for a request in a given state, with the gateway's answers
 * replaced by made-up ones. The cases are a deletion that the gateway refuses and a request for
 * which nothing was declared.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { EKhaiBaoQuyTrinh } from '@/core/constants/services';
import { app, renderScreen } from '@/testing/renderScreen';

import KhaiBaoQuyTrinh from './KhaiBaoQuyTrinh';

const LIST = '/tavlo/don-quy-trinh-dong/user/page';

/**
 * Called without an argument, it gives a step with neither a state nor a declaration, which the
 * card takes as not sent.
 */
const requestsIn = (trangThaiTiepNhan?: 'Chưa cập nhật' | 'Duyệt') => {
  const request = {
    _id: 'd1',
    quyTrinh: { ten: 'Chuyển lớp' },
    danhSachBuocXuLy: [{ ma: 'B1', ten: 'Nộp đơn', laBuocHienTai: true, trangThaiTiepNhan }],
  };
  return { data: { result: [request], total: 1 } };
};

async function open() {
  await renderScreen(KhaiBaoQuyTrinh, { as: 'sv001' });
  fireEvent.press(await screen.findByText(EKhaiBaoQuyTrinh.LICH_SU_GUI_DON));
}

it('a request that can’t be deleted any more shows why', async () => {
  // The first load finds the request still open to deletion, and later ones find it approved. The
  // approved badge can thus appear only if the refused deletion loads the list again.
  await app.gateway.fault({ path: LIST, body: requestsIn('Chưa cập nhật'), times: 1 });
  await app.gateway.fault({ path: LIST, body: requestsIn('Duyệt') });
  await app.gateway.fault({ path: '/tavlo/don-quy-trinh-dong/d1', status: 400 });
  await open();

  fireEvent.press(await screen.findByText('Xóa'));
  fireEvent.press(await screen.findByText('Đồng ý'));
  await screen.findByText('Duyệt');
  expect(screen.queryByText('Xóa')).toBeNull();
});

it('a request that was only looked at doesn’t look like one that was sent', async () => {
  await app.gateway.fault({ path: LIST, body: requestsIn() });
  await open();
  // Waiting for this badge first makes sure that the card is drawn; the check for the missing date
  // would otherwise pass on an empty screen.
  await screen.findByText('Chưa khai báo');
  expect(screen.queryByText(/^Ngày khai/)).toBeNull();
});
