/*
 * Plays a lecturer marking attendance against a gateway that can refuse, hold back or lose
 * requests. Most tests go through the screen: they open it, order a fault, press, and then look at
 * the buttons or at the requests that arrived. Others work on the store of marks or its hook
 * directly, with a replaced client and fake timers where minutes must pass. All use the same
 * lesson. Faults are ordered after the list has loaded, unless the first list itself is to be
 * different.
 */
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';

import { AppGlobals } from '@/core/globals';
import { appActions } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import { HttpClientInstance } from '@/network/http/client';
import { logout, replaceToken } from '@/network/http/tokens';
import type { AttendanceEntry } from '@/network/records/classes';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { taughtBy } from '../../../../../../gateway/data/classes';
import { fullName, known } from '../../../../../../gateway/data/people';
import { codeOf, session } from '../../../../../../gateway/data/records';
import { lessonsOf } from '../../../../../../gateway/data/timetable';
import type { Fault } from '../../../../../../gateway/faults';
import BuoiHocGiangVien from '../BuoiHocGiangVien';
import { marksOf } from './marks';
import { useAttendance } from './useAttendance';

const held = taughtBy(known('gv001'), 0)[0]!;
const lesson = lessonsOf(held).find(({ day }) => day >= 0)!;
const [first, second] = held.students.map(fullName) as [string, string];

/**
 * Looks for a button's full spoken name, such as 'Có mặt: ' and the student. A refused state has
 * an addition in its name, so it must be asked for with that addition.
 */
const stateOf = (student: string, name: string) => screen.findByLabelText(`${name}: ${student}`);

/** As far as the list, so that no fault that is ordered for later hits it. */
async function open() {
  await renderScreen(BuoiHocGiangVien, { as: 'gv001', params: { infoCard: session(lesson, ''), title: 'Hôm nay' } });
  return stateOf(first, 'Có mặt');
}

it('keeps the list when it can’t be read again, and shows the state once it can', async () => {
  const present = await open();
  // Ordered after opening, this hits the read that follows the mark. It fails once, so a later
  // read can succeed.
  await app.gateway.fault({ path: '*/nguoi-hoc/many', status: 500, times: 1 });
  fireEvent.press(present);
  await waitFor(async () => expect(await stateOf(first, 'Có mặt')).toBeBusy());
  await waitFor(async () => expect(await stateOf(first, 'Có mặt')).toBeChecked());
  // The second student is still found and still unmarked, so the failed read neither emptied the
  // list nor changed other rows.
  expect(await stateOf(second, 'Có mặt')).not.toBeChecked();
});

/**
 * The requests that carry a single student's mark. Marking all and ending go to other paths.
 */
const sent = () => app.gateway.requests('/nguoi-day');

const pressInMenu = (name: string) => {
  // The main button turns the menu over, so it may be pressed only while the entry isn't there.
  // Otherwise it would fold the menu away.
  if (!screen.queryByLabelText(name)) fireEvent.press(screen.getByLabelText('Chức năng điểm danh'));
  fireEvent.press(screen.getByLabelText(name));
};

it('sends a correction that was made just before leaving', async () => {
  await open();
  // Holding the first mark back means that the correction is made, and the screen left, while that
  // request is still under way.
  await app.gateway.fault({ path: '*/nguoi-day', isHeld: true, times: 1 });
  fireEvent.press(await stateOf(first, 'Có mặt'));
  fireEvent.press(await stateOf(first, 'Vắng có phép'));
  fireEvent.press(screen.getByLabelText('Quay lại'));
  await app.gateway.release();
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  const student = { hoTenUser: first, idUser: held.students[0]!.ssoId, maUser: codeOf(held.students[0]!) };
  // The exact order matters: the correction has to follow the mark that it replaces, though the
  // screen is gone by then.
  await waitFor(async () =>
    expect((await sent()).map(({ body }) => body)).toEqual([
      { ...student, trangThai: 'CO_MAT' },
      { ...student, trangThai: 'VANG_CO_PHEP' },
    ]),
  );
});

it('goes on sending after leaving, which it asks about, until the session ends', async () => {
  await open();
  // Without a number of times the fault stays, so retries fail too and the mark remains unsent.
  await app.gateway.fault({ path: '*/nguoi-day', status: 503 });
  fireEvent.press(await stateOf(second, 'Vắng có phép'));
  await screen.findByText(/^Chưa gửi được điểm danh của 1 sinh viên/);
  fireEvent.press(screen.getByLabelText('Quay lại'));
  await screen.findByText(/^Điểm danh của 1 sinh viên chưa gửi được.*Vẫn rời đi\?$/);
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  // Clears what was sent from the screen, so that the one request found next must come from a
  // retry after leaving.
  await app.gateway.forgetRequests();
  await waitFor(async () => expect(await sent()).toHaveLength(1));

  // Refusing the token's renewal ends the login, which has to report the unsent mark and drop it.
  await app.gateway.fault({ path: '*/openid-connect/token', status: 400, times: 1 });
  await replaceToken(store.getState().app.token);
  await screen.findByText(/^Điểm danh của 1 sinh viên chưa gửi xong và sẽ mất\. Phiên đăng nhập của bạn đã hết hạn/);
  expect(AppGlobals.countUnsentMarks()).toBe(0);
});

it('marks everybody present only after each mark’s first try, and says which were refused', async () => {
  await open();
  // Held and then refused: until the release the first try has no answer, afterwards it counts as
  // refused and not as late.
  await app.gateway.fault({
    path: '*/nguoi-day',
    isHeld: true,
    status: 400,
    body: { message: 'Chưa đến giờ' },
    times: 1,
  });
  fireEvent.press(await stateOf(first, 'Vắng có phép'));
  pressInMenu('Có mặt tất cả');
  // While that try is open, marking all is turned down with a notice instead of asking its
  // question.
  await screen.findByText(/^Điểm danh đang được gửi/);
  await app.gateway.release();

  await stateOf(first, 'Vắng có phép, bị từ chối');
  pressInMenu('Có mặt tất cả');
  // Once the refusal is known the question does come, and names it, because marking all would pass
  // over that student's absence.
  await screen.findByText(/^Điểm danh của 1 sinh viên bị từ chối/);
  await app.gateway.fault({ path: '*/co-mat/all', isHeld: true, times: 1 });
  fireEvent.press(screen.getByText('Đồng ý'));

  // Ended before that has arrived, everybody would be absent.
  await waitFor(async () => expect(await app.gateway.requests('/co-mat/all')).toHaveLength(1));
  // The menu is folded, so its main button has to show that marking all is still on its way.
  expect(screen.getByLabelText('Chức năng điểm danh')).toBeBusy();
  pressInMenu('Kết thúc điểm danh');
  // The question whether to end may open meanwhile, but can't be confirmed until everybody has
  // been marked.
  expect(await screen.findByLabelText('Xác nhận')).toBeBusy();
  await app.gateway.release();
  await waitFor(async () => expect(await stateOf(first, 'Có mặt')).toBeChecked());

  // The refused state stays on its button even after everybody was marked present, and pressing it
  // tries again. The fault is used up, so this try succeeds and the addition disappears from the
  // name.
  fireEvent.press(await stateOf(first, 'Vắng có phép, bị từ chối'));
  await waitFor(async () => expect(await stateOf(first, 'Vắng có phép')).toBeChecked());
});

it('marks everybody present though somebody is marked absent while the question closes', async () => {
  await open();
  // Keeps the single mark under way while marking all is carried out, so that the two overlap.
  await app.gateway.fault({ path: '*/nguoi-day', isHeld: true, times: 1 });
  pressInMenu('Có mặt tất cả');
  fireEvent.press(await screen.findByText('Đồng ý'));
  fireEvent.press(await stateOf(first, 'Vắng có phép'));
  // The second student shows that marking all went through. The first must still end up absent, as
  // marked by hand.
  await waitFor(async () => expect(await stateOf(second, 'Có mặt')).toBeChecked());
  await app.gateway.release();
  await waitFor(async () => expect(await stateOf(first, 'Vắng có phép')).toBeChecked());
});

// A refusal leaves everybody as they were; a lost answer leaves open whether the marking was done.
// In both cases the lecturer can't count on everybody being present, so the question has to close.
it.each<[string, Partial<Fault>]>([
  ['was refused', { status: 500 }],
  ['may have worked', { broken: 'answer' }],
])('takes back the question whether to end when marking all %s', async (_, fault) => {
  await open();
  await app.gateway.fault({ path: '*/co-mat/all', isHeld: true, times: 1, ...fault });
  pressInMenu('Có mặt tất cả');
  fireEvent.press(await screen.findByText('Đồng ý'));
  await waitFor(async () => expect(await app.gateway.requests('/co-mat/all')).toHaveLength(1));
  pressInMenu('Kết thúc điểm danh');
  // The question must be seen open before the release, or its absence at the end would prove
  // nothing.
  await screen.findByLabelText('Xác nhận');
  await app.gateway.release();
  await waitFor(() => expect(screen.queryByLabelText('Xác nhận')).not.toBeOnTheScreen());
});

it('sends a state once more when a lost try has undone it', async () => {
  await open();
  // A list in which the first mark has won over the second, as if the try that lost its connection
  // had arrived last.
  const undone = held.students.map((one) => ({
    idUser: one.ssoId,
    hoTenUser: fullName(one),
    trangThai: 'VANG_CO_PHEP',
  }));
  await app.gateway.fault({ path: '*/nguoi-day', broken: 'connection', times: 1 });
  await app.gateway.fault({ path: '*/nguoi-hoc/many', body: { data: undone }, times: 1 });
  fireEvent.press(await stateOf(first, 'Vắng có phép'));
  fireEvent.press(await stateOf(first, 'Có mặt'));
  // Three requests: the absence whose connection breaks, the presence, and the presence again
  // after the list showed it undone.
  await waitFor(async () => expect(await sent()).toHaveLength(3));
  await waitFor(async () => expect(await stateOf(first, 'Có mặt')).toBeChecked());
});

it('leaves alone what differs from a lost try, or comes long after it', async () => {
  await app.signIn('gv001');
  const [student] = held.students;
  const entry = { idUser: student!.ssoId, hoTenUser: first, maUser: codeOf(student!) };
  // Only the first of the two marks is lost, so the second reaches 'sent' while the fate of the
  // first stays unknown.
  await app.gateway.fault({ path: '*/nguoi-day', broken: 'connection', times: 1 });
  const marks = marksOf(lesson.id);
  marks.mark({ ...entry, trangThai: 'VANG_CO_PHEP' });
  marks.mark({ ...entry, trangThai: 'CO_MAT' });
  const step = () => marks.read().get(entry.idUser)!.step;
  await waitFor(() => expect(step()).toBe('sent'));

  const now = performance.now();
  // A state other than the lost one must come from somebody else, so it is respected.
  marks.compare([{ ...entry, trangThai: 'MUON_VE_SOM' }], now);
  // The lost state, but 600,000 milliseconds, or ten minutes, later: too late to be blamed on the
  // lost try.
  marks.compare([{ ...entry, trangThai: 'VANG_CO_PHEP' }], now + 600_000);
  expect(step()).toBe('sent');
  // The same state close to the lost try counts as its doing, so the mark turns 'late' and is due
  // to be sent again.
  marks.compare([{ ...entry, trangThai: 'VANG_CO_PHEP' }], now);
  expect(step()).toBe('late');
});

it('doesn’t repeat a mark that the list shows by now, over what somebody has changed since', async () => {
  await app.signIn('gv001');
  const entry = { maUser: '1', hoTenUser: first, trangThai: 'CO_MAT' } as const;
  jest.useFakeTimers();
  // An answer without a response leaves it unknown whether the mark arrived, which would normally
  // lead to a retry.
  const send = jest.spyOn(HttpClientInstance, 'send').mockResolvedValue({});
  const marks = marksOf(lesson.id);
  marks.mark(entry);
  await jest.advanceTimersByTimeAsync(1000);
  // The list shows the mark, so it is settled. The following minute has to pass without a second
  // request, which could overwrite a newer change.
  marks.compare([entry], performance.now());
  await jest.advanceTimersByTimeAsync(60_000);
  expect(send).toHaveBeenCalledTimes(1);
  send.mockRestore();
  jest.useRealTimers();
});

it('goes on with the other late marks while one gets no answer at all', async () => {
  await app.signIn('gv001');
  jest.useFakeTimers();
  // The calls in turn: both first tries get no response, the first retry never settles, and the
  // next falls to the default of 200. One mark so stays 'late' while the other becomes 'sent'.
  const send = jest
    .spyOn(HttpClientInstance, 'send')
    .mockResolvedValue({ response: { status: 200, data: {} } })
    .mockResolvedValueOnce({})
    .mockResolvedValueOnce({})
    .mockReturnValueOnce(new Promise(() => {}));
  const marks = marksOf(lesson.id);
  for (const maUser of ['1', '2']) marks.mark({ maUser, hoTenUser: first, trangThai: 'CO_MAT' });
  await jest.advanceTimersByTimeAsync(10_000);
  expect([...marks.read().values()].map(({ step }) => step)).toEqual(['late', 'sent']);
  send.mockRestore();
  jest.useRealTimers();
});

it('counts whoever has no state as not marked', async () => {
  // A null state has to be turned into 'not marked' before counting, or this student would be
  // missing from the counts.
  const unmarked = [{ idUser: 'a', hoTenUser: first, trangThai: null }];
  await app.gateway.fault({ path: '*/nguoi-hoc/many', body: { data: unmarked } });
  await open();
  pressInMenu('Kết thúc điểm danh');
  expect(await screen.findByText('Chưa điểm danh: 1')).toBeOnTheScreen();
});

it('counts the marks only once the list shows them, and says that an ending can’t be taken back', async () => {
  const present = await open();
  // Holds the read that follows the mark, so that the question opens while the list is still older
  // than the mark.
  await app.gateway.fault({ path: '*/nguoi-hoc/many', isHeld: true, times: 1 });
  fireEvent.press(present);
  pressInMenu('Kết thúc điểm danh');
  await screen.findByText(/^Đang đọc lại/);
  // The old list would give a count of 0. It must not appear, not even for a moment before the new
  // one.
  expect(screen.queryByText('Có mặt: 0')).toBeNull();
  expect(screen.getByLabelText('Xác nhận')).toBeBusy();
  await app.gateway.release();
  await screen.findByText('Có mặt: 1');

  // Holds the ending, so that cancelling comes after it was sent. The question may close, but the
  // ending still takes effect and leaves the screen.
  await app.gateway.fault({ path: '*/ket-thuc', isHeld: true, times: 1 });
  fireEvent.press(screen.getByText('Xác nhận'));
  fireEvent.press(screen.getByText('Huỷ'));
  await screen.findByText(/không thể huỷ nữa$/);
  await app.gateway.release();
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
});

it.each([500, 503])(
  'lets attendance end after one try to read its list (%d), and counts nothing old',
  async (status) => {
    await open();
    // Each read fails from here on. After the first failure the question must offer a retry and
    // let the ending go ahead, without showing counts from the earlier list.
    await app.gateway.fault({ path: '*/nguoi-hoc/many', isHeld: true, status });
    pressInMenu('Kết thúc điểm danh');
    expect(await screen.findByLabelText('Xác nhận')).toBeBusy();
    await app.gateway.release();
    await screen.findByText('Chưa tải được: Số liệu điểm danh');
    expect(screen.queryByText(/^Chưa điểm danh: /)).toBeNull();
    fireEvent.press(screen.getByText('Xác nhận'));
    await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  },
);

it('marks students without a user each for themselves', async () => {
  const path = '*/nguoi-hoc/many';
  const students = held.students.slice(0, 2);
  const unknown = students.map((one) => ({
    idUser: null,
    hoTenUser: fullName(one),
    maUser: codeOf(one),
    trangThai: null,
  }));
  // Only the first list lacks users; later ones come from the gateway's own data, and the marks
  // must still be matched with their students.
  await app.gateway.fault({ path, body: { data: unknown }, times: 1 });
  await open();
  fireEvent.press(await stateOf(first, 'Có mặt'));
  fireEvent.press(await stateOf(second, 'Vắng có phép'));
  // With idUser null for both, maUser has to tell them apart, or the second mark would replace the
  // first. The order of arrival is left open.
  await waitFor(async () =>
    expect((await sent()).map(({ body }) => body)).toEqual(
      expect.arrayContaining(unknown.map(({ idUser, maUser }) => expect.objectContaining({ idUser, maUser }))),
    ),
  );
  await waitFor(async () => expect(await stateOf(first, 'Có mặt')).toBeChecked());
  await waitFor(async () => expect(await stateOf(second, 'Vắng có phép')).toBeChecked());
});

it('counts what students have scanned since the list was read, also who came late', async () => {
  await open();
  // The state doubles as maUser, merely to give the two entries different keys.
  const scanned = ['CO_MAT', 'MUON_VE_SOM'].map((trangThai) => ({ maUser: trangThai, hoTenUser: first, trangThai }));
  // Set after opening, so these entries can only come from the read that asking to end sets off.
  await app.gateway.fault({ path: '*/nguoi-hoc/many', body: { data: scanned } });
  pressInMenu('Kết thúc điểm danh');
  await screen.findByText('Có mặt: 1');
  expect(screen.getByText('Muộn/Về sớm: 1')).toBeTruthy();
});

it('spares a gateway that is away, sends 40 late marks soon after it is back, and none for the next person', async () => {
  await app.signIn('gv001');
  const students = Array.from({ length: 40 }, (_, i) => ({ hoTenUser: `Sinh viên ${i}`, maUser: String(i) }));
  const arrived = new Set<unknown>();
  let failures: number[] = [];
  let count = 0;
  jest.useFakeTimers();
  const send = jest.spyOn(HttpClientInstance, 'send').mockImplementation(async ({ body }) => {
    // Goes round the list of failures: with three of them, requests 0 to 3 get 503, 429, 408 and
    // 503 again. An empty list makes the remainder NaN, which finds nothing, so the status is 200.
    const status = failures[count++ % failures.length] ?? 200;
    await new Promise((resolve) => setTimeout(resolve, 100));
    // Only what was answered with 200 counts as arrived, and a set counts repeated marks once.
    if (status === 200 && body) arrived.add((JSON.parse(body as string) as AttendanceEntry).maUser);
    return { response: { status, data: { data: students } } };
  });
  /** In small steps, between which the screen is drawn. */
  const requestsAfter = async (seconds: number) => {
    // Ten steps of 100 milliseconds make a second. The count is reset after each span, so the
    // limits below hold for one span at a time.
    for (let step = 0; step < 10 * seconds; step++) await jest.advanceTimersByTimeAsync(100);
    const requests = count;
    count = 0;
    return requests;
  };

  const { result, unmount } = renderHook(() => useAttendance(lesson.id, true));
  await requestsAfter(1);
  const { marks } = result.current;
  const markAll = () => students.forEach((student) => marks.mark({ ...student, trangThai: 'CO_MAT' }));
  failures = [503, 429, 408];
  markAll();
  // Forty first tries leave at most 20 further requests in the first minute. In the second minute,
  // at most 15 are allowed for all of them together.
  expect(await requestsAfter(60)).toBeLessThanOrEqual(60);
  expect(await requestsAfter(60)).toBeLessThanOrEqual(15);
  failures = [];
  // Twenty seconds have to be enough for all forty, however long the pauses between tries have
  // grown.
  await requestsAfter(20);
  expect(arrived.size).toBe(40);
  unmount();
  // A list may still be on its way.
  await requestsAfter(1);
  // With the hook gone and all marks sent, a remaining timer would mean that something goes on
  // polling or retrying.
  expect(jest.getTimerCount()).toBe(0);

  failures = [503];
  markAll();
  // Each mark gets its one first try within the second, all answered with 503, so forty are
  // waiting when the login ends.
  expect(await requestsAfter(1)).toBe(40);
  logout();
  store.dispatch(appActions.setToken('of the next person'));
  // A retry after this point would be sent under the next person's token, so the waiting marks
  // must be gone.
  expect(await requestsAfter(20)).toBe(0);
  send.mockRestore();
  jest.useRealTimers();
});
