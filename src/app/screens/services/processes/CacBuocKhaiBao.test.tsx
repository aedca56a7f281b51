/*
 * Drives the screen on which a student fills in and sends the steps of a request, against a
 * gateway whose answers the tests set. `open` prepares the answers and renders the screen with the
 * request as its opener knows it; `showStep` moves to another step. What was sent is then read
 * back from `app.gateway.requests`. Faults on one path are used up in the order they were added,
 * so a test that needs another answer than `open` gave clears them first. The fixtures are shared:
 * tests spread them into variants and don't change them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { EKieuDuLieu, LoaiDefaultValue } from '@/core/constants/formFields';
import { navigationRef } from '@/core/navigation/navigation';
import { APP_SCREEN } from '@/core/navigation/screens';
import { appActions } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import type { FormFieldConfig } from '@/network/records/forms';
import type { Declaration, ProcessStep, ServiceRequest } from '@/network/records/processes';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import CacBuocKhaiBao from './CacBuocKhaiBao';

const plan: ProcessStep[] = [
  { ma: 'B1', ten: 'Nộp đơn', maFormKhaiBao: 'F1' },
  // Not all requests take every step.
  { ma: 'B1b', ten: 'Nộp lệ phí', maFormKhaiBao: 'F2' },
  {
    ma: 'B2',
    ten: 'Bổ sung',
    maFormKhaiBao: 'F1',
    doiTuongDieuPhoi: 'Người dùng',
    cauHinhValidateDon: { isValidate: true },
  },
];
const because = (value: string) => ({ lyDo: { value } });
/**
 * Step B1 was returned for changes and B2 is the current one. Both use form F1, whose answers are
 * `lần hai` now, while the archive still holds what B1 first sent, `lần đầu`. A test can thus tell
 * which of the two a step shows.
 */
const request: ServiceRequest = {
  _id: 'd1',
  quyTrinhId: 'p1',
  quyTrinh: {
    _id: 'p1',
    ten: 'Chuyển lớp',
    cauTrucThanhToan: null as unknown as undefined,
    danhSachBuocXuLy: plan,
    danhSachFormKhaiBao: [{ ma: 'F1', cauHinhLoaiHinh: [{ ma: 'lyDo', ten: 'Lý do', kieuDuLieu: 'Chữ' }] }],
    danhSachBoPhanXuLy: [{ ma: 'U1', ten: 'Phòng đào tạo' }],
  },
  danhSachBuocXuLy: [
    { ...plan[0]!, coKhaiBao: true, trangThaiTiepNhan: 'Chỉnh sửa lại' },
    { ...plan[2]!, coKhaiBao: false, laBuocHienTai: true },
  ],
  danhSachKhaiBao: [
    {
      ma: 'F1',
      thongTinKhaiBao: because('lần hai'),
      danhSachKhaiBaoArchive: [{ maBuoc: 'B1', thongTinKhaiBao: because('lần đầu') }],
    },
  ],
};

const SENT = '/tavlo/don-quy-trinh-dong/user/update-buoc/don/d1/buoc/B2';
/**
 * `open` sets no answer for this path, so the gateway itself answers when B1 is sent.
 */
const SENT_FIRST = SENT.replace('B2', 'B1');
const VALIDATE = '/tavlo/don-quy-trinh-dong/validate/don';
const CATALOGUES = '/tavlo/nckh/danh-muc-nckh/user/many/don/d1';

/**
 * `banGhiDon` is what the opener passes along, `now` what the gateway tells. They are the same
 * unless a test wants the request to have moved on. The mock that comes back counts how often the
 * opener's list is told to load again.
 */
async function open(banGhiDon = request, now = banGhiDon) {
  const refreshLichSu = jest.fn();
  await app.gateway.fault({ path: '/tavlo/don-quy-trinh-dong/d1/user', body: { data: now } });
  await app.gateway.fault({ path: SENT, body: { data: {} } });
  await renderScreen(CacBuocKhaiBao, { as: 'sv001', params: { banGhiDon, refreshLichSu } });
  return refreshLichSu;
}

async function showStep(name: string) {
  fireEvent.press(await screen.findByLabelText('Các bước xử lý'));
  // A step's name can stand on the page as well as in the list, so the last match is the one to
  // press.
  const rows = await screen.findAllByText(name);
  fireEvent.press(rows.at(-1)!);
  // Opened again while it closes, the list would take no press.
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
}

it('goes on from what a returned step holds now, and lets go of what is typed on another only when asked', async () => {
  await open();
  fireEvent.changeText(await screen.findByDisplayValue('lần hai'), 'đang viết');
  await showStep('Nộp đơn');
  // The returned step shares its form with the current one, yet must show neither the archived
  // answer nor what was just typed there.
  await screen.findByDisplayValue('lần hai');
  expect(screen.queryByDisplayValue('đang viết')).toBeNull();
  // Moving between steps kept the text without a question. Going back would lose it, so the screen
  // asks first, and `Huỷ` stays.
  fireEvent.press(screen.getByLabelText('Quay lại'));
  fireEvent.press(await screen.findByText('Huỷ'));
  await showStep('Bổ sung');
  await screen.findByDisplayValue('đang viết');
});

it('sends a step once, when its unit is chosen and the gateway finds nothing wrong with it', async () => {
  const refresh = await open();
  // Refuses once. The second check gets the gateway's own answer. B2 is checked at all because its
  // plan sets `isValidate`.
  await app.gateway.fault({ path: VALIDATE, body: { data: { allowed: false, reason: 'Lớp đã đủ' } }, times: 1 });
  const declare = await screen.findByText('Khai báo');
  fireEvent.press(declare);
  // The first press gets no further than the unit that still has to be chosen.
  await screen.findByText('Bắt buộc');

  fireEvent.press(screen.getByText('Chọn bộ phận xử lý'));
  fireEvent.press(await screen.findByText('Phòng đào tạo'));
  fireEvent.press(declare);
  await screen.findByText('Lớp đã đủ');
  expect(await app.gateway.requests(SENT)).toEqual([]);
  fireEvent.press(screen.getByText('Đồng ý'));

  const again = await screen.findByText('Khai báo');
  fireEvent.press(again);
  // Pressed twice without waiting in between, so the second press comes before the first has been
  // answered.
  fireEvent.press(again);
  await waitFor(() => expect(refresh).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  // Counted after the screen has closed, when a second sending would have shown up.
  expect(await app.gateway.requests(SENT)).toHaveLength(1);
});

it('takes back what an unanswered try has stored, after a look at another step, too', async () => {
  await open();
  fireEvent.changeText(await screen.findByDisplayValue('lần hai'), 'nhầm');
  fireEvent.press(screen.getByText('Chọn bộ phận xử lý'));
  fireEvent.press(await screen.findByText('Phòng đào tạo'));
  const path = '/tavlo/don-quy-trinh-dong/d1/user';
  const stored = { ...request, danhSachKhaiBao: [{ ma: 'F1', thongTinKhaiBao: because('nhầm') }] };
  await app.gateway.clearFaults();
  // The first reload still finds the old answers. Those after it find `nhầm`, as if the step had
  // been stored although its answer got lost.
  await app.gateway.fault({ path, body: { data: request }, times: 1 });
  await app.gateway.fault({ path, body: { data: stored } });
  // Breaks the answer of the first sending alone; the next one goes through.
  await app.gateway.fault({ path: SENT, broken: 'answer', times: 1 });
  fireEvent.press(screen.getByText('Khai báo'));
  await screen.findByText(/^Chưa nhận được trả lời/);

  await showStep('Nộp đơn');
  await showStep('Bổ sung');
  // `lần hai` is what the request held when it was opened. Compared with that, nothing has
  // changed, but the gateway holds `nhầm` by now, so the step has to be sent again.
  fireEvent.changeText(await screen.findByDisplayValue('nhầm'), 'lần hai');
  fireEvent.press(screen.getByText('Khai báo'));
  await waitFor(async () =>
    expect((await app.gateway.requests(SENT)).map(({ body }) => body)).toMatchObject([
      { thongTinKhaiBao: because('nhầm') },
      { thongTinKhaiBao: because('lần hai') },
    ]),
  );
});

it('sends an answer with the one that asks for it, also where that was changed elsewhere', async () => {
  const { quyTrinh, danhSachBuocXuLy } = request;
  const reason: FormFieldConfig = { ma: 'lyDo', ten: 'Lý do', kieuDuLieu: EKieuDuLieu.TEXT };
  // Asked only while `lyDo` is `Việc riêng`.
  const purpose = {
    ...reason,
    ma: 'viec',
    ten: 'Việc gì',
    truongThongTinLienQuan: 'lyDo',
    giaTriLienQuan: 'Việc riêng',
  };
  // Keeps just B1, which needs no unit, so a single press sends the step.
  const asking = (thongTinKhaiBao: Declaration) => ({
    ...request,
    quyTrinh: { ...quyTrinh!, danhSachFormKhaiBao: [{ ma: 'F1', cauHinhLoaiHinh: [reason, purpose] }] },
    danhSachBuocXuLy: danhSachBuocXuLy!.slice(0, 1),
    danhSachKhaiBao: [{ ma: 'F1', thongTinKhaiBao }],
  });
  const opened = asking({ ...because('Việc riêng'), viec: { value: 'Cưới' } });
  await open(opened);
  fireEvent.changeText(await screen.findByDisplayValue('Cưới'), 'Cưới chị');
  await app.gateway.clearFaults();
  // Set after the screen has opened, so the form still shows `Việc riêng` while the gateway
  // already holds `Nghỉ ốm`.
  const now = { data: asking(because('Nghỉ ốm')) };
  await app.gateway.fault({ path: '/tavlo/don-quy-trinh-dong/d1/user', body: now });
  fireEvent.press(screen.getByText('Khai báo'));
  // Only `viec` was typed. Sent on top of the gateway's `Nghỉ ốm`, it would answer a question that
  // this reason doesn't ask, so `lyDo` goes along as the student saw it.
  await waitFor(async () =>
    expect(await app.gateway.requests(SENT_FIRST)).toMatchObject([
      { body: { thongTinKhaiBao: { ...because('Việc riêng'), viec: { value: 'Cưới chị' } } } },
    ]),
  );
});

it('says that a request was deleted meanwhile, and keeps what was typed', async () => {
  const refresh = await open();
  fireEvent.changeText(await screen.findByDisplayValue('lần hai'), 'đang viết');
  fireEvent.press(screen.getByText('Chọn bộ phận xử lý'));
  fireEvent.press(await screen.findByText('Phòng đào tạo'));
  // Without the fault, the gateway knows no request `d1`, just as if it had been deleted.
  await app.gateway.clearFaults();
  fireEvent.press(screen.getByText('Khai báo'));
  await screen.findByText('Mục này không còn nữa.');
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(await app.gateway.requests(SENT)).toEqual([]);
  screen.getByDisplayValue('đang viết');
});

describe('while the gateway doesn’t tell what became of it', () => {
  // The request can't be read from the start, so what the opener passed is all that the screen
  // has.
  const openWith = async (status: number, banGhiDon: Partial<ServiceRequest> & { _id: string }) => {
    await app.gateway.fault({ path: '/tavlo/don-quy-trinh-dong/d1/user', status });
    await renderScreen(CacBuocKhaiBao, { as: 'sv001', params: { banGhiDon } });
  };
  const { danhSachKhaiBao: _, ...withoutAnswers } = request;

  // The new request comes without answers too, but its first step was never declared. An empty
  // form replaces nothing there.
  it.each([
    ['one with answers', 500, request, 'lần hai'],
    ['one with answers', 403, request, 'lần hai'],
    ['a new one', 500, { ...withoutAnswers, danhSachBuocXuLy: [{ ...plan[0]!, laBuocHienTai: true }] }, ''],
  ])('goes on with %s as its opener knows it (%d)', async (_, status, opened, answer) => {
    await openWith(status, opened);
    expect((await screen.findByLabelText(field('Lý do'))).props.value ?? '').toBe(answer);
  });

  // The last case differs from the new request above: B1 was already declared, so answers exist
  // that the opener doesn't know.
  it.each([
    ['one that has been deleted', 404, request],
    ['one that another try may bring', 503, request],
    ['one of which only the id is known', 500, { _id: 'd1' }],
    ['one whose answers are unknown, which an empty form would replace', 500, withoutAnswers],
  ])('gives nobody a form for %s', async (_, status, opened) => {
    await openWith(status, opened);
    await screen.findByText('Thử lại');
    expect(screen.queryByText('Khai báo')).toBeNull();
  });
});

it('sends a step that only asks for a confirmation', async () => {
  const { quyTrinh, danhSachBuocXuLy } = request;
  // The form exists but has no fields, so there is nothing to fill in before the step can be sent.
  const asked = { ...quyTrinh!, danhSachFormKhaiBao: [{ ma: 'F1', cauHinhLoaiHinh: [] }] };
  await open({ ...request, quyTrinh: asked, danhSachBuocXuLy: danhSachBuocXuLy!.slice(0, 1) });
  fireEvent.press(await screen.findByText('Khai báo'));
  await waitFor(async () => expect(await app.gateway.requests(SENT_FIRST)).toHaveLength(1));
});

it('sends a step that only asks which unit is to handle it', async () => {
  const choice: ProcessStep = { ma: 'B1', ten: 'Chọn nơi xử lý', doiTuongDieuPhoi: 'Người dùng', laBuocHienTai: true };
  // The plan is replaced along with the step. Otherwise the plan's B1 would lend its form F1 to a
  // step that names none.
  await open({
    ...request,
    danhSachBuocXuLy: [choice],
    quyTrinh: { ...request.quyTrinh!, danhSachBuocXuLy: [choice] },
  });
  fireEvent.press(await screen.findByText('Chọn bộ phận xử lý'));
  fireEvent.press(await screen.findByText('Phòng đào tạo'));
  fireEvent.press(screen.getByText('Khai báo'));
  await waitFor(async () =>
    expect(await app.gateway.requests(SENT_FIRST)).toMatchObject([
      { body: { maBoPhanXuLy: 'U1', thongTinKhaiBao: {} } },
    ]),
  );
});

it.each([
  ['leaves its list alone when nothing has changed', undefined, 0],
  ['has its list ask once more when an office has decided', 'Duyệt', 1],
] as const)('%s', async (_, trangThaiTiepNhan, times) => {
  const [first, second] = request.danhSachBuocXuLy!;
  // Only the gateway's copy gets the decision. With `undefined` the two copies say the same, and
  // the list must not be asked to load again.
  const refresh = await open(request, { ...request, danhSachBuocXuLy: [first!, { ...second!, trangThaiTiepNhan }] });
  await screen.findByText('Giai đoạn');
  expect(refresh).toHaveBeenCalledTimes(times);
});

/**
 * The second field takes its choices from a catalogue, which is loaded apart from the request.
 */
const fields = [
  { ma: 'lyDo', ten: 'Lý do', kieuDuLieu: EKieuDuLieu.TEXT },
  { ma: 'hoTro', ten: 'Hỗ trợ', kieuDuLieu: EKieuDuLieu.DANHMUC, maDanhMuc: 'HO_TRO' },
];
const askingForSupport = {
  ...request,
  quyTrinh: { ...request.quyTrinh!, danhSachFormKhaiBao: [{ ma: 'F1', cauHinhLoaiHinh: fields }] },
};

// None of these requests needs the catalogue now: there is no such field, its form is approved, or
// it belongs to a step after the current one.
it.each([
  ['no form offers', request],
  [
    'only a form that was approved offers',
    {
      ...askingForSupport,
      quyTrinh: { ...askingForSupport.quyTrinh, danhSachBuocXuLy: undefined },
      danhSachBuocXuLy: [{ ...plan[0]!, coKhaiBao: true, trangThaiTiepNhan: 'Duyệt' as const }],
    },
  ],
  [
    'only a later form offers',
    {
      ...askingForSupport,
      quyTrinh: { ...askingForSupport.quyTrinh, danhSachBuocXuLy: [{ ma: 'B0', ten: 'Nộp đơn' }, ...plan] },
      danhSachBuocXuLy: [{ ma: 'B0', ten: 'Nộp đơn', laBuocHienTai: true }],
    },
  ],
])('opens while choices that %s are on their way, and leaves another form its own', async (_, opened) => {
  const others = [{ maDanhMuc: 'OTHER' }];
  store.dispatch(appActions.setdanhMucNCKH(others));
  // The answer is held back and never let go, so a screen that waited for it wouldn't get as far
  // as `Giai đoạn`.
  await app.gateway.fault({ path: CATALOGUES, isHeld: true });
  await open(opened);
  await screen.findByText('Giai đoạn');
  // The store has one place for the choices of all forms. `toBe` shows that the other form's list
  // wasn't even replaced by an equal one.
  expect(store.getState().app.danhMucNCKH).toBe(others);
});

it('offers its own choices again after another form, and none while that is in front', async () => {
  const choices = () => store.getState().app.danhMucNCKH;
  const others = [{ maDanhMuc: 'OTHER' }];
  await app.gateway.fault({ path: CATALOGUES, isHeld: true, times: 1 });
  await open(askingForSupport);
  // Another form comes to the front while the catalogue is still on its way, and then puts its own
  // choices in the store.
  act(() => navigationRef.dispatch({ type: 'PUSH', payload: { name: APP_SCREEN.VIEWRENDERNCKH } }));
  store.dispatch(appActions.setdanhMucNCKH(others));
  await app.gateway.release();
  await waitFor(async () => expect(await app.gateway.requests(CATALOGUES)).toMatchObject([{ status: 200 }]));
  // Nothing on the screen marks a change that doesn't happen, so the test gives a late answer time
  // to do harm before it looks.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(choices()).toBe(others);

  act(() => navigationRef.goBack());
  // Back in front, the screen puts its own choices in place of the other form's.
  await waitFor(() => expect(choices()).not.toBe(others));
  expect(choices()).not.toHaveLength(0);
});

it('opens without the choices of its fields, and gets them at another try', async () => {
  await app.gateway.fault({ path: CATALOGUES, status: 500, times: 1 });
  await open(askingForSupport);
  await screen.findByDisplayValue('lần hai');
  // The message names the field whose choices are lacking; the rest of the form can be used.
  screen.getByText('Chưa tải được: Hỗ trợ');
  fireEvent.press(screen.getByText('Thử lại'));
  await waitFor(() => expect(screen.queryByText('Chưa tải được: Hỗ trợ')).not.toBeOnTheScreen());
});

describe('the form of the first step', () => {
  const { TEXT } = EKieuDuLieu;
  const reason: FormFieldConfig = { ma: 'lyDo', ten: 'Lý do', kieuDuLieu: TEXT };
  // Makes B1 the current step, whatever else `step` changes, and puts `fields` after the reason in
  // its form.
  const openFirst = (step: Partial<ProcessStep>, ...fields: FormFieldConfig[]) =>
    open({
      ...request,
      quyTrinh: { ...request.quyTrinh!, danhSachFormKhaiBao: [{ ma: 'F1', cauHinhLoaiHinh: [reason, ...fields] }] },
      danhSachBuocXuLy: [{ ...plan[0]!, ...step, laBuocHienTai: true }],
    });

  const path = '*/default-value/quy-trinh/p1/khai_bao/form/F1';
  // Read-only, so the student can't type it: the value has to come from the gateway.
  const name = {
    ma: 'hoTen',
    ten: 'Họ tên',
    kieuDuLieu: TEXT,
    readonly: true,
    loaiDefaultValue: LoaiDefaultValue.QLDT_SV_HO_TEN,
  };

  it('can be filled in without what the gateway knows, and gets it at another try', async () => {
    // Fails when the form opens and at the first retry. The second retry gets the name.
    await app.gateway.fault({ path, status: 500, times: 2 });
    await app.gateway.fault({ path, body: { data: { hoTen: 'Bùi Minh An' } } });
    await openFirst({}, name);

    const field = await screen.findByDisplayValue('lần hai');
    fireEvent.changeText(field, 'đang viết');
    fireEvent.press(screen.getByText('Khai báo'));
    await screen.findByText(/^Chưa tải được thông tin điền sẵn/);
    fireEvent.press(screen.getByText('Huỷ'));
    const retry = async () => fireEvent.press(await screen.findByText('Thử lại'));
    await retry();
    // Waits until the button has gone. Otherwise the next retry could press the one that is
    // already at work.
    await waitFor(() => expect(screen.queryByText('Thử lại')).not.toBeOnTheScreen());
    await retry();
    await screen.findByText('Bùi Minh An');
    // The very same input, not just the same text: the late name must not build the form anew.
    expect(screen.getByDisplayValue('đang viết')).toBe(field);

    fireEvent.press(screen.getByText('Khai báo'));
    await waitFor(async () =>
      expect(await app.gateway.requests(SENT_FIRST)).toMatchObject([
        { body: { thongTinKhaiBao: { lyDo: { value: 'đang viết' }, hoTen: { value: 'Bùi Minh An' } } } },
      ]),
    );
  });

  it('is sent without what the gateway doesn’t tell once somebody has agreed', async () => {
    // Refused each time, so agreeing to send without the name is the way on.
    await app.gateway.fault({ path, status: 403 });
    await openFirst({}, name);
    fireEvent.press(await screen.findByText('Khai báo'));
    await screen.findByText(/^Chưa tải được thông tin điền sẵn/);
    expect(await app.gateway.requests(SENT_FIRST)).toEqual([]);
    fireEvent.press(screen.getByText('Đồng ý'));
    await waitFor(async () =>
      expect(await app.gateway.requests(SENT_FIRST)).toMatchObject([{ body: { thongTinKhaiBao: because('lần hai') } }]),
    );
  });

  it('is the service’s where the request’s own step names none', async () => {
    // Null rather than undefined, as a gateway may send it. The plan's B1 names F1, and its
    // answers appear.
    await openFirst({ maFormKhaiBao: null as unknown as undefined });
    expect(await screen.findByDisplayValue('lần hai')).toBeTruthy();
  });

  // `U1` is set in both cases, but counts as the student's choice only where the step was
  // declared. There it takes the place of the prompt, which is why none is found.
  it.each([false, true])('proposes an office only where one was chosen before: %s', async (coKhaiBao) => {
    const office = { doiTuongDieuPhoi: 'Người dùng', maBoPhanXuLy: 'U1' } as const;
    await openFirst({ ...office, coKhaiBao, trangThaiTiepNhan: 'Chỉnh sửa lại' });
    await screen.findByText('Khai báo');
    expect(screen.queryAllByText('Chọn bộ phận xử lý')).toHaveLength(coKhaiBao ? 0 : 1);
  });
});
