/*
 * Checks which screen a tapped notification opens and when. `resetScreen` is a mock whose calls
 * are the result, while storage and `AppGlobals` are real and set up the situation before each
 * tap. The routes are run twice, once with the app open and once with a tap that starts it,
 * because only the delay may differ between the two.
 */
import { AppGlobals } from '@/core/globals';
import { resetScreen } from '@/core/navigation/navigation';
import { KEY_STORAGE, STORAGE_KEY_PHUHUYNH } from '@/core/storage/keys';
import { remove, save } from '@/core/storage/storage';
import type { NotificationData } from '@/platform/types';

import { openNotification } from './pushRouting';

// Everything else of the module stays real; only the call that would change screens is recorded
// instead.
jest.mock('@/core/navigation/navigation', () => ({
  ...jest.requireActual('@/core/navigation/navigation'),
  resetScreen: jest.fn(),
}));

/**
 * Each row holds the data, the arguments expected for `resetScreen` and the delay in ms while the
 * app runs. The row with `constructor` uses a name that every plain object inherits: it must count
 * as an unknown type and fall back to the notification's own page.
 */
const routes: [data: NotificationData, opened: unknown[], running: number][] = [
  [{ notifType: 'DICH_VU_MOT_CUA', _id: 'n1' }, ['CHITIETTHONGBAO', { idNoti: 'n1' }], 1000],
  [{ notifType: 'DICH_VU_MOT_CUA', id: 'd1' }, ['CACBUOCKHAIBAO', { banGhiDon: { _id: 'd1' } }], 1000],
  [{ notifType: 'LOP_HANH_CHINH' }, ['LOPHANHCHINHSV'], 0],
  [{ notifType: 'DIEM_DANH', idLopTinChi: 'l1' }, ['CHITIETLOPTINCHI', { idLopTinChi: 'l1' }], 1000],
  [{ notifType: 'LOP_TIN_CHI', idLopTinChi: 'l1' }, ['CHITIETLOPTINCHI', { idLopTinChi: 'l1' }], 1000],
  [{ notifType: 'LOP_TIN_CHI', _id: 'n1' }, ['LOPTINCHI'], 1000],
  [{ notifType: 'DAILY_NOTIF_ALL', idLopTinChi: 'l1' }, ['CHITIETLOPTINCHI', { idLopTinChi: 'l1' }], 1000],
  [{ notifType: 'DAILY_NOTIF_ALL', idLopTinChi: '' }, ['THONGBAO'], 1000],
  [{ notifType: 'LICH_TUAN' }, ['LICHTUANHOCVIEN'], 1000],
  [{ notifType: 'constructor', _id: 'n1' }, ['CHITIETTHONGBAO', { idNoti: 'n1' }], 1000],
  [{ _id: 'n1' }, ['CHITIETTHONGBAO', { idNoti: 'n1' }], 1000],
  [{}, ['THONGBAO'], 1000],
];

beforeEach(() => {
  jest.useFakeTimers();
  // Without an account `openTarget` returns early and no route would open.
  save(KEY_STORAGE.ACCOUNT, { username: 'sv001' });
});
afterEach(() => {
  jest.useRealTimers();
  remove(STORAGE_KEY_PHUHUYNH);
});

/** What has been opened just before and right at that time. */
function openedAt(delay: number) {
  // Copies the list, as the mock goes on adding to its own and `before` would then show later
  // calls too.
  const calls = () => [...jest.mocked(resetScreen).mock.calls];
  // For 1000 this runs 999 ms and then 1 ms more. For 0 it advances by 0, which already fires a
  // timer without delay, so `before` holds the call as well.
  jest.advanceTimersByTime(Math.max(delay - 1, 0));
  const before = calls();
  jest.advanceTimersByTime(1);
  return { before, after: calls() };
}

it.each(routes)('opens the screen of %j while the app runs', (data, opened, delay) => {
  AppGlobals.isOpened = true;
  openNotification(data);
  expect(openedAt(delay)).toEqual({ before: delay ? [] : [opened], after: [opened] });
});

it.each(routes)('waits for the screens when a tap on %j starts the app', (data, opened) => {
  AppGlobals.isOpened = false;
  openNotification(data);
  expect(openedAt(4500)).toEqual({ before: [], after: [opened] });
});

it.each([
  ['takes longer to open', true, 'LICH_TUAN', 'LOP_HANH_CHINH', 'LOPHANHCHINHSV'],
  ['has started the app', false, 'LOP_HANH_CHINH', 'LICH_TUAN', 'LICHTUANHOCVIEN'],
])('opens the newer of two tapped notifications, also where the older one %s', (_, isOpened, older, newer, screen) => {
  // In the first row the older tap is due after 1000 ms and the newer at once; in the second,
  // after 4500 ms and 1000 ms. By 4500 ms both would have fired, so a single call proves that the
  // older timer was cleared.
  AppGlobals.isOpened = isOpened;
  openNotification({ notifType: older });
  AppGlobals.isOpened = true;
  openNotification({ notifType: newer });
  expect(openedAt(4500).after).toEqual([[screen]]);
});

it('opens the class of staff for staff, and nothing without data', () => {
  AppGlobals.isOpened = true;
  save(KEY_STORAGE.ACCOUNT, { isGiaoVien: true });
  openNotification(undefined);
  openNotification({ notifType: 'LOP_HANH_CHINH' });
  expect(openedAt(0).after).toEqual([['LOPHANHCHINHGV']]);
});

it.each([
  ['a portal in front of somebody who has just signed in', () => remove(KEY_STORAGE.ACCOUNT)],
  ['another child in front of a parent', () => save(STORAGE_KEY_PHUHUYNH, true)],
])('leaves the choice of %s', (_, choose) => {
  AppGlobals.isOpened = true;
  // Runs after `beforeEach` has saved an account, which the first case takes away again.
  choose();
  openNotification({ _id: 'n1' });
  expect(openedAt(1000).after).toEqual([]);
});
