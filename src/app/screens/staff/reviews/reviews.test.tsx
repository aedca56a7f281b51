/*
 * Runs the evaluation screens against a test gateway and checks what they send, show and open. Two
 * kinds of actors take part: the screen, used through its labels, and direct calls of
 * `onDGNhanSu`, which stand for another device saving behind its back. The tests then read the
 * recorded requests, whose number matters as much as their bodies. Faults set on the gateway hold,
 * break or replace answers, and most last for one request only, so a second attempt gets through.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { onDGNhanSu } from '@/network/calls/staffReviews';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import { fullName, known } from '../../../../../gateway/data/people';
import { questionsOf, reviewForms, reviewRounds } from '../../../../../gateway/data/staffReviews';
import { ButtonThiDua } from './ButtonThiDua';
import DanhGiaCaNhan from './DanhGiaCaNhan';
import DanhGiaDonVi from './DanhGiaDonVi';
import DetailDanhGiaCaNhan from './DetailDanhGiaCaNhan';
import PhieuTongHopDG from './PhieuTongHopDG';

const SCORES = '/core/cau-tra-loi-khao-sat/me';
const OWN = 'Điểm tự đánh giá';
const UNITS = 'Điểm của tập thể quản lý đơn vị';
const data = reviewRounds()[0]!;
const bieuMau = reviewForms[0]!;
const questions = questionsOf(bieuMau._id);
/**
 * Gives the same score to every question in the form's order, which is also the order the screen
 * sends them in.
 */
const answers = (score: string) => questions.map(({ _id }) => ({ idCauHoi: _id, traLoiText: score }));

/**
 * The actions are in a menu, so it has to be opened before each one.
 */
const choose = (action: string) => {
  fireEvent.press(screen.getByLabelText('Chức năng khác'));
  fireEvent.press(screen.getByText(action));
};
/**
 * The confirmation may come only after some loading, hence the waiting query.
 */
const agree = async () => fireEvent.press(await screen.findByText('Đồng ý'));
/**
 * Fills every box with that label, one for each question.
 */
const give = async (label: string, score: string) => {
  for (const box of await screen.findAllByLabelText(field(label))) fireEvent.changeText(box, score);
};

// Two people work on one sheet here: gv002 hands in own scores, then gv001 opens the same sheet
// from the unit's list and adds the unit's.
it('takes an evaluation from the own sheet to the head of the unit and back', async () => {
  const { ssoId, ...member } = known('gv002');
  const own = await renderScreen(DetailDanhGiaCaNhan, { as: 'gv002', params: { data, bieuMau } });
  await give(OWN, '1');
  choose('Gửi ngay');
  // One question asks for five points at least.
  await screen.findByText('Giá trị tối thiểu là 5');
  // The score of 1 breaks one question's lower limit, and that alone must keep the whole sheet
  // from going out.
  expect(await app.gateway.requests(SCORES)).toEqual([]);
  await give(OWN, '5');
  choose('Gửi ngay');
  await agree();
  // Leaving the sheet is the sign that sending is over; the requests are read only after it.
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  const [sent] = await app.gateway.requests(SCORES);
  expect(sent?.body).toEqual({
    danhSachTraLoi: answers('5'),
    guiNgay: true,
    idDot: data._id,
    idKhaoSat: bieuMau._id,
    nguoiTraLoi: 'Cá nhân',
    ssoId,
  });
  // Each screen is taken down before the next is rendered, so that queries can't find the old
  // one's elements.
  own.unmount();

  const table = await renderScreen(DanhGiaDonVi, { as: 'gv001' });
  fireEvent.press(await screen.findByText(fullName(member)));
  // The parameters come from the real navigation and are passed on below, which ties the list to
  // the sheet it opens.
  const [key, params] = currentScreen();
  expect([key, params]).toMatchObject(['DETAILDANHGIACANHAN', { isDisabled: false, nhanSu: { ssoId } }]);
  table.unmount();

  await renderScreen(DetailDanhGiaCaNhan, { as: 'gv001', params: params as { data: typeof data } });
  await give(UNITS, '4.5');
  // The third question gets 5 after all boxes were given 4.5.
  fireEvent.changeText(screen.getAllByLabelText(field(UNITS))[2]!, '5');
  // The person's score from the first half has come back from the gateway and shows next to the
  // unit's.
  expect(screen.getAllByLabelText(field(OWN))[0]).toHaveProp('value', '5');
  choose('Lưu & Gửi sau');
  // One request, although the first half has sent one too: the count concerns only what followed
  // the last rendering.
  await waitFor(async () => expect(await app.gateway.requests(SCORES)).toHaveLength(1));
  const [kept] = await app.gateway.requests(SCORES);
  expect(kept?.body).toMatchObject({ guiNgay: false, nguoiTraLoi: 'Lãnh đạo phòng ban', ssoId, yKienDonVi: '' });
});

const own = { idDot: data._id, idKhaoSat: bieuMau._id, nguoiTraLoi: 'Cá nhân' as const, ssoId: known('gv002').ssoId };
/**
 * Saves past the screen, with the same score everywhere and without handing in, so an open sheet
 * knows nothing of it.
 */
const saveAll = (score: string) => onDGNhanSu({ ...own, guiNgay: false, danhSachTraLoi: answers(score) }, false);

/** Opens a sheet that was saved with 5 points everywhere, and gives its first field. */
async function openSaved() {
  // The list is rendered as gv002 first, and the direct save is made while it is up.
  const rounds = await renderScreen(DanhGiaCaNhan, { as: 'gv002' });
  await saveAll('5');
  rounds.unmount();
  await renderScreen(DetailDanhGiaCaNhan, { as: 'gv002', params: { data, bieuMau } });
  // All fields show 5, so the first match is the field of the first question.
  const [first] = await screen.findAllByDisplayValue('5');
  return first!;
}

it('keeps what another device has saved since the sheet was opened', async () => {
  const first = await openSaved();
  // Now the sheet still shows 5 everywhere while the gateway holds 6.
  await saveAll('6');
  fireEvent.changeText(first, '7');
  choose('Lưu & Gửi sau');
  // Two requests: the direct save of 6 and the sheet's own.
  await waitFor(async () => expect(await app.gateway.requests(SCORES)).toHaveLength(2));
  const [, sent] = await app.gateway.requests(SCORES);
  // Only the edited first answer is the sheet's. The others go out as the stored 6, not as the 5
  // that the sheet was opened with.
  expect(sent?.body).toMatchObject({ danhSachTraLoi: [{ traLoiText: '7' }, ...answers('6').slice(1)] });
});

it('hands in only what the person has seen, also after a save that nobody answered', async () => {
  const first = await openSaved();
  fireEvent.changeText(first, '7');
  // Breaks the answer to one save, so the sheet can't know whether its 7 was stored.
  await app.gateway.fault({ path: SCORES, broken: 'answer', times: 1 });
  choose('Lưu & Gửi sau');
  await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');

  // The first answer is the sheet's own 7, the second an 8 that this person hasn't seen yet, and
  // the rest are the 5 from the opening.
  const stored = [answers('7')[0]!, answers('8')[1]!, ...answers('5').slice(2)];
  await onDGNhanSu({ ...own, guiNgay: false, danhSachTraLoi: stored }, false);
  // Drops the requests so far, so that the later checks count only those made by handing in.
  await app.gateway.forgetRequests();
  choose('Gửi ngay');
  // The first confirmation leads to a notice instead of a request, because the stored 8 isn't on
  // the sheet; the second one closes that notice.
  await agree();
  await screen.findByText(/^Phiếu chưa được gửi/);
  await agree();
  expect(screen.getAllByLabelText(field(OWN)).map(({ props }) => props.value)).toEqual(
    stored.map(({ traLoiText }) => traLoiText),
  );
  // The sheet now shows the stored scores, and still nothing was handed in.
  expect(await app.gateway.requests(SCORES)).toEqual([]);
  // Only this second attempt sends, now that the 8 has been in view.
  choose('Gửi ngay');
  await agree();
  await waitFor(async () => expect(await app.gateway.requests(SCORES)).toHaveLength(1));
  const [sent] = await app.gateway.requests(SCORES);
  expect(sent?.body).toMatchObject({ guiNgay: true, danhSachTraLoi: stored });
});

it('empties no scores when the gateway finds none for a moment', async () => {
  const first = await openSaved();
  fireEvent.changeText(first, '7');
  // A single 404 for the stored sheet looks as if it had been deleted.
  await app.gateway.fault({ path: '*/bieu-mau/*', status: 404, times: 1 });
  choose('Lưu & Gửi sau');
  await screen.findByText('Mục này không còn nữa.');
  await agree();
  choose('Lưu & Gửi sau');
  await waitFor(async () => expect(await app.gateway.requests(SCORES)).toHaveLength(1));
  const [sent] = await app.gateway.requests(SCORES);
  // The unedited answers still go out as 5 and not as empty texts, even though the lookup before
  // had found nothing.
  expect(sent?.body).toMatchObject({ danhSachTraLoi: [{ traLoiText: '7' }, ...answers('5').slice(1)] });
});

// Each row gives the form used by the other device, whether it handed in, and the message expected
// on the open sheet.
it.each([
  ['handed in', bieuMau, true, /^Phiếu đã được gửi từ trước/],
  ['saved on another form', reviewForms[1]!, false, /^Phiếu đã được lưu trên biểu mẫu khác/],
])('doesn’t replace what another device has %s', async (_, { _id: idKhaoSat }, guiNgay, reason) => {
  await renderScreen(DetailDanhGiaCaNhan, { as: 'gv002', params: { data, bieuMau } });
  await give(OWN, '5');
  await onDGNhanSu({ ...own, idKhaoSat, guiNgay, danhSachTraLoi: [] }, guiNgay);
  choose('Lưu & Gửi sau');
  await screen.findByText(reason);
  // This one request is the direct call; the sheet's own save was stopped before it sent anything.
  expect(await app.gateway.requests(SCORES)).toHaveLength(1);
});

it('goes on with the form that the evaluation was begun on', async () => {
  // The second form is used because the first is preselected anyway and would prove nothing.
  const [, other] = reviewForms;
  await renderScreen(DanhGiaCaNhan, { as: 'gv002' });
  await onDGNhanSu(
    {
      danhSachTraLoi: [],
      guiNgay: false,
      idDot: data._id,
      idKhaoSat: other!._id,
      nguoiTraLoi: 'Cá nhân',
      ssoId: known('gv002').ssoId,
    },
    false,
  );
  // Opens the first round, and its modal is then continued without choosing a form by hand.
  fireEvent.press((await screen.findAllByText(/^Đánh giá, xếp loại/))[0]!);
  fireEvent.press(await screen.findByText('Tiếp tục'));
  expect(currentScreen()).toMatchObject(['DETAILDANHGIACANHAN', { bieuMau: { _id: other!._id } }]);
});

it('lets the head of a unit choose whom to evaluate, and leads others to their own evaluation', async () => {
  const [onCaNhan, onDonVi] = [jest.fn(), jest.fn()];
  const Entry = () => <ButtonThiDua onCaNhan={onCaNhan} onDonVi={onDonVi} />;
  const heads = await renderScreen(Entry, { as: 'gv001' });
  // For the head of a unit the button only unfolds a choice, so neither handler may have run yet.
  fireEvent.press(await screen.findByRole('button', { expanded: false }));
  expect(onCaNhan).not.toHaveBeenCalled();
  fireEvent.press(await screen.findByText('Đánh giá trong đơn vị'));
  expect(onDonVi).toHaveBeenCalledTimes(1);
  heads.unmount();

  await renderScreen(Entry, { as: 'gv002' });
  // For gv002 the same place leads straight to the own evaluation, without unfolding.
  fireEvent.press(await screen.findByText('Đánh giá cá nhân'));
  expect(onCaNhan).toHaveBeenCalledTimes(1);
});

it('ends the search for a name with the choice of another round', async () => {
  const member = fullName(known('gv002'));
  await renderScreen(DanhGiaDonVi, { as: 'gv001' });
  await screen.findByText(member);
  fireEvent.press(screen.getByLabelText('Tìm kiếm'));
  // A name that matches nobody hides the member, so finding the member again later shows that the
  // search was ended.
  fireEvent.changeText(screen.getByPlaceholderText('Tìm kiếm'), 'ai khác');
  expect(screen.queryByText(member)).toBeNull();

  fireEvent.press(screen.getByRole('combobox'));
  fireEvent.press(screen.getByText(reviewRounds()[1]!.tenDot!));
  await screen.findByText(member);
});

it('opens the summary of a round only once its members are there', async () => {
  const [, second] = reviewRounds();
  await renderScreen(DanhGiaDonVi, { as: 'gv001' });
  const member = fullName(known('gv002'));
  // Leaves out elements hidden from accessibility, which the plain query for the same name would
  // still find.
  const reachable = () => screen.queryByText(member, { includeHiddenElements: false });
  await screen.findByText(member);
  expect(reachable()).not.toBeNull();
  // Holds back the answers for the second round until `release`, which keeps the screen between
  // the two rounds.
  await app.gateway.fault({ path: `/*${second!._id}*`, isHeld: true });
  fireEvent.press(screen.getByRole('combobox'));
  fireEvent.press(screen.getByText(second!.tenDot!));
  // The first round's members still show, but nobody opens them for the second, by keyboard or by ear either.
  expect(reachable()).toBeNull();
  // The action can be pressed meanwhile but must not open the summary.
  choose('Xem phiếu tổng hợp');
  expect(currentScreen()[0]).not.toBe('PHIEUTONGHOPKETQUA');

  await app.gateway.release();
  // Presses again until the members have arrived, as an earlier press has no effect.
  await waitFor(() => {
    choose('Xem phiếu tổng hợp');
    expect(currentScreen()).toMatchObject(['PHIEUTONGHOPKETQUA', { idDot: second!._id }]);
  });
});

describe('the notes of a unit', () => {
  // An has a class from the unit, while Bình has neither points nor a class. So exactly one person
  // counts as waiting in the question before sending.
  const dsNhanSu = [
    { ssoId: 'a', hoTen: 'An', ghiChu: 'Tốt', phanLoaiDonVi: 'A' },
    { ssoId: 'b', hoTen: 'Bình' },
  ];
  // Somebody else has written about An since.
  const now = { data: dsNhanSu.map((member, i) => (i ? member : { ...member, ghiChu: 'Rất tốt' })) };
  // Every test below gets these rows as the stored ones, with An's note changed since the opening.
  beforeEach(() => app.gateway.fault({ path: '*/tong-hop-danh-gia', body: now }));
  const NOTES = '/core/ghi-chu';
  const params = { dsNhanSu, idDot: data._id };

  it('leave those of others, and the unit’s stored one, unless a new one was typed', async () => {
    await renderScreen(PhieuTongHopDG, { as: 'gv001', params });
    fireEvent.changeText(await screen.findByLabelText('Ghi chú: Bình'), 'Khá');
    // Somebody began to write, and thought better of it.
    fireEvent.press(screen.getByRole('button', { name: 'Ghi chú', expanded: false }));
    // The unit's field stands above the table, so it comes first among the fields with this
    // placeholder.
    const [unitsNote] = screen.getAllByPlaceholderText('Ghi chú');
    fireEvent.changeText(unitsNote!, 'T');
    // The unit's note is typed and emptied again, which must not send an empty one over the stored
    // note.
    fireEvent.changeText(unitsNote!, '');
    choose('Lưu & Gửi sau');
    await screen.findByText('Lưu thành công');
    // The array has to match in length too: one request with the members' notes, and none for the
    // unit. An's note goes out as stored now, Bình's as typed.
    expect(await app.gateway.requests(NOTES)).toMatchObject([
      {
        body: [
          { ssoId: 'a', ghiChu: 'Rất tốt' },
          { ssoId: 'b', ghiChu: 'Khá' },
        ],
      },
    ]);
  });

  it('can’t be sent while they are being saved for later, which would send nothing', async () => {
    await renderScreen(PhieuTongHopDG, { as: 'gv001', params });
    // Keeps the save pending, so that the menu is used while it runs.
    await app.gateway.fault({ path: `${NOTES}/*`, isHeld: true });
    choose('Lưu & Gửi sau');
    await waitFor(async () => expect(await app.gateway.requests(NOTES)).toHaveLength(1));
    choose('Gửi ngay');
    // No question appears, because the action is disabled during the save.
    expect(screen.queryByText('Đồng ý')).toBeNull();
    await app.gateway.release();
    await screen.findByText('Lưu thành công');
  });

  it('are saved before the evaluation is sent, which waits until they are, and the unit’s only once', async () => {
    await renderScreen(PhieuTongHopDG, { as: 'gv001', params });
    fireEvent.press(await screen.findByRole('button', { name: 'Ghi chú', expanded: false }));
    fireEvent.changeText(screen.getAllByPlaceholderText('Ghi chú')[0]!, 'Đã họp');
    // Leaves out the reads and keeps the last part of each path, which gives the order of the
    // changes.
    const sent = async () =>
      (await app.gateway.requests('/core'))
        .filter(({ method }) => method !== 'GET')
        .map(({ path }) => path.split('/').at(-1));
    // Forgets the earlier requests first, so each attempt is checked on its own.
    const send = async () => {
      await app.gateway.forgetRequests();
      choose('Gửi ngay');
      await screen.findByText(/^Còn 1 người chưa được đơn vị đánh giá/);
      await agree();
    };
    // The first attempt gets no proper answer to the members' notes, so neither the unit's note
    // nor the evaluation may follow.
    await app.gateway.fault({ path: '/core/ghi-chu/*', broken: 'proxy', times: 1 });
    await send();
    await screen.findByText('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
    // What was typed survives the failure and can be sent again.
    expect(screen.getByDisplayValue('Đã họp')).toBeTruthy();
    expect(await sent()).toEqual(['many-ghi-chu']);
    await app.gateway.fault({ path: '*/don-vi-gui-danh-gia', status: 500, times: 1 });
    await send();
    await screen.findByText('Gửi thất bại');
    // The second attempt gets through both notes and fails only at the evaluation itself.
    expect(await sent()).toEqual(['many-ghi-chu', 'ghi-chu-don-vi', 'don-vi-gui-danh-gia']);
    await send();
    await screen.findByText('Gửi thành công');
    // The unit's note was confirmed in the second attempt and hasn't changed, so it is skipped;
    // the members' notes go out again.
    expect(await sent()).toEqual(['many-ghi-chu', 'don-vi-gui-danh-gia']);
  });
});
