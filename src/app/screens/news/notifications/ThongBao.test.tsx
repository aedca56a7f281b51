/*
 * Tests the notification list against a gateway whose answers are set per path. `openList` sets a
 * list of one notification and draws the screen; the tests then press that row and look at the
 * current screen, the badge and the requests sent. The first test covers marking as read, the
 * others the ways a notification about a survey can go.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { goBack } from '@/core/navigation/navigation';
import { Alert } from '@/platform/alert';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import ThongBao from './ThongBao';

const READ = '/notification/notification/read';

/**
 * The set answer holds for later loads too, so a reloaded list still says `read: false` in the
 * first test. The badge can then vanish only through what the screen itself remembers.
 */
async function openList(notification: object, getAmountUnread = jest.fn()) {
  await app.gateway.fault({
    path: '/notification/notification/me/page',
    body: { data: { result: [{ _id: 'n1', title: 'Tin mới', ...notification }] } },
  });
  await renderScreen(ThongBao, { as: 'sv001', params: { getAmountUnread } });
}

it('takes the mark off what was read and tells home, but keeps it until the gateway knows', async () => {
  const getAmountUnread = jest.fn();
  await openList({ read: false }, getAmountUnread);
  // Fails the first request only, so the next press of the same row gets through.
  await app.gateway.fault({ path: READ, status: 500, times: 1 });
  // Opens the notification and comes back. `count` is how often home must have been told in total,
  // not in this round.
  const read = async (count: number) => {
    fireEvent.press(await screen.findByText('Tin mới'));
    await waitFor(() => expect(getAmountUnread).toHaveBeenCalledTimes(count));
    expect(currentScreen()).toMatchObject(['CHITIETTHONGBAO', { item: { _id: 'n1' } }]);
    goBack();
    await screen.findByText('Tin mới');
  };
  // The refused request still tells home, but the badge stays.
  await read(1);
  expect(screen.getByText('N')).toBeTruthy();
  await read(2);
  expect(screen.queryByText('N')).toBeNull();
  // The row now counts as read, so a third press opens it without a request: the total stays at 2,
  // one refused and one accepted.
  await read(2);
  expect(await app.gateway.requests(READ)).toHaveLength(2);
});

describe('an announced survey', () => {
  const press = async (answer: object) => {
    await openList({ read: true, thongTinKhac: { idKhaoSat: 's1' } });
    await app.gateway.fault({ path: '/sotay/khaosat-v2//s1', ...answer });
    fireEvent.press(await screen.findByText('Tin mới'));
  };

  it('leads to the surveys when it is open', async () => {
    await press({ body: { data: { kichHoat: true } } });
    await waitFor(() => expect(currentScreen()[0]).toBe('KHAOSATTRUCTUYEN'));
  });

  it('asks first whoever has answered', async () => {
    const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
    await press({ body: { data: { kichHoat: true, daTraLoi: true } } });
    await waitFor(() => expect(alert).toHaveBeenCalled());
    expect(currentScreen()[0]).toBe('TESTED');
    // The third argument of `Alert.alert` is the list of buttons, and its second button is the one
    // that goes on.
    alert.mock.lastCall?.[2]?.[1]?.onPress?.();
    await waitFor(() => expect(currentScreen()[0]).toBe('KHAOSATTRUCTUYEN'));
  });

  it.each([
    ['is closed', 'Khảo sát chưa được phép tham gia', { body: { data: { kichHoat: false } } }],
    ['cannot be loaded', 'Đã có lỗi xảy ra', { status: 500 }],
  ])('says when it %s', async (_, message, answer) => {
    await press(answer);
    await screen.findByText(message);
    expect(currentScreen()[0]).toBe('TESTED');
  });
});
