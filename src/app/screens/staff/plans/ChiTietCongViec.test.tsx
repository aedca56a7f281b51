/*
 * Drives the progress form against the test gateway and checks the body that it sends, then checks
 * the deadline filter as a plain function at a fixed moment. The first test goes through typing,
 * saving and leaving the screen in that order.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { PlanTask } from '@/network/records/workPlans';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { tasksOf } from '../../../../../gateway/data/plans';
import ChiTietCongViec from './ChiTietCongViec';
import { deadlineFilter } from './taskFilters';

/**
 * The first requirement has no `mucDoHoanThanh`; the body expected below carries KHONG_HOAN_THANH
 * for it.
 */
const done: PlanTask = {
  _id: tasksOf(0)[0]!._id,
  tienDoCongViec: 100,
  urlsDinhKem: ['stored/1.pdf', 'stored/2.pdf'],
  thoiGianHoanThanh: '2026-03-01T00:00:00.000Z',
  ketLuanTienDo: 'Đạt',
  thongTinYeuCauCanDat: [{ yeuCauCanDat: 'Biên bản' }, { yeuCauCanDat: 'Báo cáo', mucDoHoanThanh: 'DA_HOAN_THANH' }],
};

it('sends an end and a conclusion only for what is wholly done', async () => {
  const onRefresh = jest.fn();
  await renderScreen(ChiTietCongViec, { as: 'gv001', params: { item: done, load: async () => done, onRefresh } });
  const progress = await screen.findByLabelText(field('Mức độ hoàn thành công việc (%)'));
  fireEvent.press(screen.getByLabelText(field('Đánh giá về tiến độ hoàn thành')));
  fireEvent.press(await screen.findByText('Đúng tiến độ'));

  // One backspace takes neither the end date nor the conclusion.
  fireEvent.changeText(progress, '10');
  // At 10 the conclusion is hidden, but the form still holds it, so 100 brings back both it and
  // the date.
  expect(screen.queryByDisplayValue('Đạt')).toBeNull();
  fireEvent.changeText(progress, '100');
  screen.getByDisplayValue('Đạt');
  screen.getByText('01/03/2026');

  // The comma is a decimal sign: '99,5' is sent as 99.5, which is short of 100, so the date and
  // the conclusion go out as null.
  fireEvent.changeText(progress, '99,5');
  fireEvent.press(screen.getByText('Lưu lại'));
  await waitFor(() => expect(onRefresh).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect((await app.gateway.requests('/tien-do-cong-viec'))[0]?.body).toEqual({
    ghiChu: '',
    thoiGianHoanThanh: null,
    ketLuanTienDo: null,
    tienDoCongViec: 99.5,
    trangThaiCongViec: 'DANG_THUC_HIEN',
    trangThaiTienDoCongViec: 'DUNG_TIEN_DO',
    urlsDinhKem: done.urlsDinhKem,
    thongTinYeuCauCanDat: [
      { yeuCauCanDat: 'Biên bản', mucDoHoanThanh: 'KHONG_HOAN_THANH' },
      { yeuCauCanDat: 'Báo cáo', mucDoHoanThanh: 'DA_HOAN_THANH' },
    ],
  });
});

it('asks for what is due until the seventh day from today, or was due before today', () => {
  // This is 10:00 on 28 December at UTC+7. That day starts at 17:00Z on the 27th, and the seventh
  // day after it, 4 January, ends at 16:59:59.999Z.
  const now = new Date('2026-12-28T03:00:00.000Z');
  const due = { active: true, field: 'thoiGianKetThuc' };
  expect(['Tất cả', 'Sắp tới hạn', 'Quá hạn'].map((choice) => deadlineFilter(choice, now))).toEqual([
    {},
    { ...due, operator: 'between', values: ['2026-12-27T17:00:00.000Z', '2027-01-04T16:59:59.999Z'] },
    { ...due, operator: 'lt', values: ['2026-12-27T17:00:00.000Z'] },
  ]);
});
