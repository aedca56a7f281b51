import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { DateTimePicker } from '@/platform/DateTimePicker';
import { field } from '@/testing/field';
import { app, renderScreen } from '@/testing/renderScreen';

import { taughtBy } from '../../../../../gateway/data/classes';
import { fullName, known } from '../../../../../gateway/data/people';
import { session } from '../../../../../gateway/data/records';
import { lessonsOf } from '../../../../../gateway/data/timetable';
import DangKyDayBu from './DangKyDayBu';

jest.mock('@/platform/DateTimePicker', () => ({ DateTimePicker: jest.fn(() => null) }));

it('registers a make-up of yesterday, with its lecturer while those of the class load', async () => {
  const lecturer = known('gv001');
  const lesson = lessonsOf(taughtBy(lecturer, 0)[0]!).find(({ day }) => day > 0)!;
  await app.gateway.fault({ path: '/qldt/lop-hp-ns/many', isHeld: true });
  await renderScreen(DangKyDayBu, { as: 'gv001', params: { dataBuoiHoc: session(lesson, ''), title: '' } });
  await screen.findByText('Chọn thời điểm');
  jest.mocked(DateTimePicker).mock.lastCall![0].onConfirm(dayjs().subtract(1, 'day').toDate());
  fireEvent.changeText(screen.getByLabelText(field('Tiết bắt đầu')), '4');
  fireEvent.changeText(screen.getByLabelText(field('Lý do hoãn lịch và dạy bù')), 'Đi công tác');
  fireEvent.press(screen.getByText('Đăng ký'));
  const sent = () => app.gateway.requests('/dang-ky/nhan-vien');
  await waitFor(async () => expect(await sent()).toHaveLength(1));
  expect((await sent())[0]!.body).toMatchObject({ nhanSuSsoIdMoi: lecturer.ssoId, tenNhanSuMoi: fullName(lecturer) });
});
