/*
 * Tests the roster screen and the windows opened from it against a test gateway whose answers can
 * be replaced, broken or held back. They cover giving and changing bonus points, leaving with
 * unsaved or unsent input, and which source the students come from. Several tests find a student
 * without points by the '--' button, so they rely on that text and on the order of the rows.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { bonusOf } from '../../../../../gateway/data/bonusPoints';
import { taughtBy } from '../../../../../gateway/data/classes';
import { fullName, known, type Person } from '../../../../../gateway/data/people';
import { creditClass } from '../../../../../gateway/data/records';
import ThongTinChungLTC from './ThongTinChungLTC';
import ThongTinSinhVien from './ThongTinSinhVien';

/**
 * The class that most tests here share, with its lecturer signed in.
 */
const held = taughtBy(known('gv001'), 0)[0]!;
const open = () => renderScreen(ThongTinChungLTC, { as: 'gv001', params: { infoClass: creditClass(held) } });

it('gives two students bonus points one after the other, and keeps what was typed when that fails', async () => {
  // The cast takes for granted that the class has at least two students without points. They must
  // also be in the order of the table, because give presses the topmost dash and the bodies are
  // compared with first and second.
  const [first, second] = held.students.filter(({ ssoId }) => bonusOf(held.id, ssoId) === undefined) as [
    Person,
    Person,
  ];
  await open();
  await screen.findByText(fullName(first));

  const points = () => screen.findByLabelText(field('Điểm'));
  const give = async (value: string) => {
    // Whoever has none yet, from the top.
    fireEvent.press(screen.getAllByRole('button', { name: '--' })[0]!);
    // For the second student this also shows that nothing is left over from the first one's form.
    expect(await points()).toHaveDisplayValue('');
    fireEvent.changeText(await points(), value);
    fireEvent.press(screen.getByText('Lưu'));
  };
  const path = `/qldt/diem-cong-lhp/lop-hoc-phan/${held.id}`;
  // Breaks only the first request that gets as far as being sent; the retry goes through.
  await app.gateway.fault({ path, broken: 'connection', times: 1 });

  // Stopped by the minimum of 0, so nothing is sent. The window stays open, and the next values
  // are typed into the same field.
  await give('-3');
  await screen.findByText('Giá trị tối thiểu là 0');
  fireEvent.changeText(await points(), '10.5');
  await screen.findByText('Giá trị tối đa là 10');
  fireEvent.changeText(await points(), '1,125');
  fireEvent.press(screen.getByText('Lưu'));
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
  // The text survives the failure exactly as typed, comma included; the number with a point
  // appears only in the table.
  expect(await points()).toHaveDisplayValue('1,125');
  fireEvent.press(screen.getByText('Lưu'));
  await screen.findByRole('button', { name: '1.125' });

  // Zero is a valid total and must show as 0. The topmost dash now belongs to the second student,
  // as the first has 1.125.
  await give('0');
  await screen.findByRole('button', { name: '0' });
  // The first request is the one whose connection broke, so it is skipped. The refused -3 and 10.5
  // are absent, because they never left the form.
  const [, ...sent] = await app.gateway.requests(path);
  expect(sent.map(({ body }) => body)).toEqual([
    { sinhVienSsoId: first.ssoId, diemCong: 1.125, chuThich: '' },
    { sinhVienSsoId: second.ssoId, diemCong: 0, chuThich: '' },
  ]);
});

it('opens a bonus point without a value with an empty field', async () => {
  // null, not a missing field: it must end up as an empty field and not as the text null or a 0.
  const result = [{ _id: 'p1', diemCong: null, chuThich: 'Chữa bài tập' }];
  await app.gateway.fault({ path: '/qldt/diem-cong-lhp/page/*', body: { data: { result } } });
  await renderScreen(ThongTinSinhVien, { as: 'gv001', params: { idLHP: held.id, sinhVien: { sinhVienSsoId: 'a' } } });
  fireEvent.press(await screen.findByText('Chữa bài tập'));
  expect(await screen.findByLabelText(field('Điểm'))).toHaveDisplayValue('');
});

it('changes the note of a bonus point and leaves the points that somebody else has changed meanwhile', async () => {
  const path = '/qldt/diem-cong-lhp/page/*';
  // Two answers, used up in order: the screen opens with 0.5, and the save then finds 2 when it
  // reads the stored point again.
  for (const diemCong of [0.5, 2]) {
    const result = [{ _id: 'p1', diemCong, chuThich: 'Phát biểu' }];
    await app.gateway.fault({ path, body: { data: { result } }, times: 1 });
  }
  await renderScreen(ThongTinSinhVien, { as: 'gv001', params: { idLHP: held.id, sinhVien: { sinhVienSsoId: 'a' } } });
  fireEvent.press(await screen.findByText('Phát biểu'));
  fireEvent.changeText(await screen.findByLabelText('Ghi chú'), 'Phát biểu hay');
  fireEvent.press(screen.getByText('Lưu'));
  // The body has the new note from this window and the 2 from the store, not the 0.5 that was on
  // screen when the point was opened.
  await waitFor(async () =>
    expect((await app.gateway.requests('/qldt/diem-cong-lhp/p1')).map(({ body }) => body)).toEqual([
      { sinhVienSsoId: 'a', diemCong: 2, chuThich: 'Phát biểu hay' },
    ]),
  );
});

it('goes on with nobody from before a change when the class cannot be read anew', async () => {
  // The params carry a student who is not in the class as the gateway has it, which tells old data
  // from new.
  const infoClass = { ...creditClass(held), sinhVienList: [{ sinhVienSsoId: 'a', ten: 'An' }] };
  // Fails once, so the retry button appears and its press gets the real class.
  await app.gateway.fault({ path: '/qldt/lop-hoc-phan/*', status: 503, times: 1 });
  await renderScreen(ThongTinChungLTC, { as: 'gv001', params: { infoClass } });
  fireEvent.press(await screen.findByText('Thử lại'));
  expect(await screen.findByText(fullName(held.students[0]!))).toBeTruthy();
});

it.each([
  ['is for students only', 403],
  ['is broken', 500],
])('has the students of the class’s own record where the roster %s', async (_, status) => {
  // Only the roster's own path fails. The class's record is still answered, and its students fill
  // the table whatever the status was.
  await app.gateway.fault({ path: '/qldt/lop-hoc-phan/*/sinh-vien', status });
  await open();
  expect(await screen.findByText(fullName(held.students[0]!))).toBeTruthy();
});

it('asks before a window closes on what was typed in it, whatever closes it', async () => {
  await open();
  fireEvent.press((await screen.findAllByRole('button', { name: '--' }))[0]!);
  fireEvent.changeText(await screen.findByLabelText('Ghi chú'), 'Phát biểu nhiều');
  const details = screen.getByText('Xem chi tiết');
  const answer = async (text: string) => {
    // Waits until the question is gone, so that the next round can't find the old one and answer
    // that.
    const question = await screen.findByText(/Vẫn rời đi/);
    fireEvent.press(screen.getByText(text));
    await waitFor(() => expect(question).not.toBeOnTheScreen());
  };
  // Three ways out: beside the window, its close button and the link to the details. Each must
  // ask, and after a refusal the typed note must still be there.
  for (const close of [screen.getByTestId('backdrop'), screen.getByLabelText('Đóng'), details]) {
    fireEvent.press(close);
    await answer('Huỷ');
    // Throws if the text is gone, so it is a check even without expect.
    screen.getByDisplayValue('Phát biểu nhiều');
  }
  // Agreeing this time lets the interrupted action go on, so the details screen opens and the
  // window doesn't merely close.
  fireEvent.press(details);
  await answer('Đồng ý');
  await waitFor(() => expect(currentScreen()[0]).toBe('THONGTINSINHVIEN'));
});

it('puts the old totals out of reach of whoever leaves before the answer, until the new ones are there', async () => {
  await open();
  fireEvent.press((await screen.findAllByRole('button', { name: '--' }))[0]!);
  fireEvent.changeText(await screen.findByLabelText(field('Điểm')), '7');
  // Holds the answers back until release, so the save stays under way while the window is being
  // closed.
  await app.gateway.fault({ path: '/qldt/diem-cong-lhp*', isHeld: true });
  fireEvent.press(screen.getByText('Lưu'));
  // Makes sure that the save has really been sent. Closing earlier would bring up the question
  // about unsaved input and not the one about sending.
  await waitFor(async () => expect(await app.gateway.requests('/qldt/diem-cong-lhp')).toHaveLength(1));
  fireEvent.press(screen.getByLabelText('Đóng'));
  await screen.findByText(/^Đang gửi/);
  fireEvent.press(screen.getByText('Đồng ý'));
  // Old totals are recognised by their dashes, so none may be left while the outcome is unknown.
  const oldTotals = () => screen.queryAllByRole('button', { name: '--' }).length;
  await waitFor(() => expect(oldTotals()).toBe(0));
  // The list would be there by now.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  // Checked again after half a second, since the first check would also pass if the old list were
  // gone for just a moment.
  expect(oldTotals()).toBe(0);

  // With the answers let through, the save completes and the list comes back with the new total.
  await app.gateway.release();
  expect(await screen.findByRole('button', { name: '7' })).toBeTruthy();
});

it('keeps the students of the class page where the roster has none, and gives no points to one without an account', async () => {
  // Both have a total, but only An has an id. So 1 must be a button and 7 plain text, which the
  // last check proves by finding no button of that name.
  const sinhVienList = [
    { sinhVienSsoId: 'a', ten: 'An', diemCongTong: 1 },
    { ten: 'Bình', diemCongTong: 7 },
  ];
  const path = '/qldt/lop-hoc-phan/*';
  await app.gateway.fault({ path, body: { data: creditClass(held) } });
  await renderScreen(ThongTinChungLTC, { as: 'gv001', params: { infoClass: { ...creditClass(held), sinhVienList } } });
  await screen.findByRole('button', { name: '1' });
  await screen.findByText('7');
  expect(screen.queryByRole('button', { name: '7' })).toBeNull();
});

// The new total has to come back through the class's own record, so a renewal that read only the
// roster would leave the dash in place.
it('shows the new total of a student whom only the class’s own record has', async () => {
  const past = taughtBy(known('gv001'), 2)[0]!;
  await renderScreen(ThongTinChungLTC, { as: 'gv001', params: { infoClass: creditClass(past) } });
  fireEvent.press((await screen.findAllByRole('button', { name: '--' }))[0]!);
  fireEvent.changeText(await screen.findByLabelText(field('Điểm')), '7');
  fireEvent.press(screen.getByText('Lưu'));
  expect(await screen.findByRole('button', { name: '7' })).toBeTruthy();
});
