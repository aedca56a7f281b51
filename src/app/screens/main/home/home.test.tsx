/*
 * Renders the whole home page against a test gateway and checks that its sections fail, recover
 * and renew independently. Faults set on the gateway before the page opens replace chosen answers,
 * and the count of recorded requests shows whether a section has loaded again. The tests that spy
 * on globals restore them at their end.
 */
import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { sendEventCode } from '@/common/components/events/sendEventCode';
import { appActions } from '@/core/store/appSlice';
import { dispatch, getState } from '@/core/store/RXStore';
import { app, renderScreen } from '@/testing/renderScreen';

import { eventWith } from '../../../../../gateway/data/events';
import { TrangChu } from './TrangChu';

/**
 * Signs in as a student, so the page loads the student's sections.
 */
const openHome = () => renderScreen(() => <TrangChu onChangeIndex={() => {}} loading={false} />, { as: 'sv001' });

it('loses only the news to a record that cannot be drawn, until the next try', async () => {
  // React logs the errors that a boundary catches, so the expected one is muted here.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const broken = { _id: '1', tieuDe: { vi: 'Khai giảng' } };
  // The title is an object where text is expected, which React cannot draw. With `times: 1` the
  // retry below gets the ordinary answer.
  await app.gateway.fault({ path: '/tavlo/tin-tuc/page', body: { data: { result: [broken] } }, times: 1 });
  await openHome();
  await screen.findByText('Chưa tải được: Tin tức');
  expect(screen.getByText('Chức năng')).toBeTruthy();

  fireEvent.press(screen.getByText('Thử lại'));
  await screen.findAllByText('Mở đăng ký học phần học kỳ tới');
  jest.restoreAllMocks();
});

it('loses only the person’s own line to an odd record of them', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await openHome();
  await screen.findByText('Nguyễn Văn An');
  // The page has to be drawn with a good record first; the odd name then arrives through the
  // store, as a refreshed account would. The notification button must survive it as well.
  act(() => dispatch(appActions.setAppAccount({ ...getState('app').account, fullname: { vi: 'An' } as never })));
  await screen.findByText('Chưa tải được: Thông tin cá nhân');
  expect(screen.getByText('Chức năng')).toBeTruthy();
  expect(screen.getByLabelText('Thông báo')).toBeTruthy();
  jest.restoreAllMocks();
});

it('says what could not be loaded, and claims nothing that is not so', async () => {
  await app.gateway.fault({ path: '/qldt/thoi-khoa-bieu/*', status: 500, times: 1 });
  // Unlike the timetable's fault this one has no `times`, so it isn't limited to the first
  // request.
  await app.gateway.fault({ path: '/tavlo/tin-tuc/page', status: 500 });
  await openHome();
  await screen.findByText('Chưa tải được: Lịch học');
  await screen.findByText('Đã có lỗi xảy ra');
  // A failed load must not be passed off as an empty one.
  expect(screen.queryByText('Không có tin tức')).toBeNull();

  // Several sections offer a retry at this point; the first belongs to the timetable, as the wait
  // below confirms.
  fireEvent.press(screen.getAllByText('Thử lại')[0]!);
  await waitForElementToBeRemoved(() => screen.queryByText('Chưa tải được: Lịch học'));
});

it('shows an event as soon as somebody has registered for it', async () => {
  await openHome();
  await screen.findByText('Chức năng');
  const loads = async () => (await app.gateway.requests('/tavlo/su-kien/user/')).length;
  // Waits for the first load to be counted, so that the second can only come after the
  // registration.
  await waitFor(async () => expect(await loads()).toBe(1));

  await act(() => sendEventCode({ ma: eventWith('event-run').code, loaiQR: 'Đăng ký' }, { onDone: () => {} }));
  await waitFor(async () => expect(await loads()).toBe(2));
});

it('shows what has changed when somebody comes back to the app after a while', async () => {
  // Has to be in place before the page opens, since the listeners are read from the calls recorded
  // while it mounts.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await openHome();
  await screen.findByText('Chức năng');
  const loads = async () => (await app.gateway.requests('/tavlo/tin-tuc/page')).length;
  await waitFor(async () => expect(await loads()).toBe(1));

  // Moves the clock on by 60 * 60,000 ms, one hour, while the listeners hear that the app is
  // active. The mocked clock stands still, so it is restored before the wait.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60 * 60_000);
  act(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  clock.mockRestore();
  await waitFor(async () => expect(await loads()).toBe(2));
  jest.restoreAllMocks();
});
