/*
 * Runs the event form against a simulated gateway and checks which requests leave it. The cases
 * cover a new event, the limits on text and period, and edits of an event that was moved, can't be
 * read or was entered with days alone. For edits, the path of the faults must match the range that
 * the screen asks for, which it derives from the start of the opened event.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { timed } from '@/common/components/calendar/loadCalendar';
import { field } from '@/testing/field';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import AddEventCalendar from './AddEventCalendar';

const EVENTS = '/tavlo/su-kien/me';
const save = () => fireEvent.press(screen.getByText('Lưu'));

it('proposes the chosen day, and sends a new event once it has a name and was agreed to', async () => {
  const onRefresh = jest.fn();
  await renderScreen(AddEventCalendar, { as: 'sv001', params: { day: '2030-05-06', onRefresh } });
  await screen.findAllByText('06/05/2030');
  // A name of blanks counts as missing, so the message of a required field appears instead of the
  // question.
  fireEvent.changeText(screen.getByLabelText(field('Tên sự kiện')), '  ');
  save();
  await screen.findByText('Bắt buộc');

  fireEvent.changeText(screen.getByLabelText(field('Tên sự kiện')), ' Họp nhóm ');
  save();
  fireEvent.press(await screen.findByText('Huỷ'));
  // Cancelling the question must send nothing; the form stays open, and the next save asks again.
  expect(await app.gateway.requests(EVENTS)).toEqual([]);
  save();
  fireEvent.press(await screen.findByText('Đồng ý'));

  // After saving, the screen is left and the refresh callback has run once. The name arrives
  // trimmed.
  await waitFor(() => expect(currentScreen()[0]).toBe('TABMAIN'));
  expect(onRefresh).toHaveBeenCalledTimes(1);
  expect(await app.gateway.requests(EVENTS)).toMatchObject([
    { method: 'POST', body: { tenSuKien: 'Họp nhóm', diaDiem: '', ghiChu: '', loaiSuKien: 'Cá nhân' } },
  ]);
});

it.each([
  ['says of a text that has grown long, while it can be edited, that it takes no more', false],
  ['only shows an event with a long text', true],
])('%s', async (_, xemChiTiet) => {
  // 13 characters times 20 are 260, or 259 once trimmed, which is just over the limit of 255.
  const ghiChu = 'Mang laptop. '.repeat(20).trim();
  await renderScreen(AddEventCalendar, { as: 'sv001', params: { item: { ...item, ghiChu }, xemChiTiet } });
  await (xemChiTiet ? screen.findByText(ghiChu) : screen.findByDisplayValue(ghiChu));
  expect(screen.queryAllByText(/^Đã đủ 255 ký tự/)).toHaveLength(xemChiTiet ? 0 : 1);
});

/** A gateway may tell no more than a month at once. */
const DECEMBER = '/tavlo/su-kien/user/from/2026-11-30T17:00:00.000Z/to/2026-12-31T17:00:00.000Z';
/**
 * The month in DECEMBER runs from midnight to midnight in UTC+7: 17:00Z on 30 November is the
 * start of 1 December there. The path matches when the tests run in that time zone.
 */
const store = (event: object, path = DECEMBER) => app.gateway.fault({ path, body: { data: [event] } });
const at = (time: string) => `2026-12-24T${time}:00.000Z`;

// Equal start and end are allowed, one minute less is not. The last column is the number of
// requests expected and also selects which popup to wait for.
it.each([
  ['sends an event that ends as it starts', at('02:00'), 1],
  ['refuses one that ends earlier', at('01:59'), 0],
])('%s', async (_, thoiGianKetThuc, sent) => {
  const item = { _id: 'e1', loaiSuKien: 'Cá nhân', tenSuKien: 'Thi thử', thoiGianBatDau: at('02:00'), thoiGianKetThuc };
  await store(item);
  await renderScreen(AddEventCalendar, { as: 'sv001', params: { item } });
  await screen.findByText('Lưu');
  save();
  await screen.findAllByText(sent ? 'Xác nhận sửa sự kiện này' : 'Thời gian kết thúc phải sau thời gian bắt đầu');
  // Both popups close with the same button, but the one that reports the wrong period leads to no
  // request.
  fireEvent.press(screen.getByText('Đồng ý'));
  await waitFor(async () => expect(await app.gateway.requests(`${EVENTS}/e1`)).toHaveLength(sent));
});

/**
 * Tests further up use these as well, which works because their callbacks run after the whole
 * module has been evaluated.
 */
const period = { thoiGianBatDau: at('02:00'), thoiGianKetThuc: at('03:00') };
const item = { ...period, _id: 'e1', loaiSuKien: 'Cá nhân', tenSuKien: 'Thi thử', diaDiem: 'A2-401' };

it('leaves an event where another device has moved it, which may be out of its month', async () => {
  const moved = { thoiGianBatDau: '2027-12-24T07:00:00.000Z', thoiGianKetThuc: '2027-12-24T08:00:00.000Z' };
  // The month of the opened event is answered as empty, so the screen has to search a wider range,
  // where the moved event is found. The request must carry the new times together with the edited
  // place.
  await app.gateway.fault({ path: DECEMBER, body: { data: [] } });
  await store({ ...item, ...moved }, '/tavlo/su-kien/user/*');
  await renderScreen(AddEventCalendar, { as: 'sv001', params: { item } });
  fireEvent.changeText(await screen.findByLabelText('Địa điểm'), 'A2-402');
  save();
  fireEvent.press(await screen.findByText('Đồng ý'));
  await waitFor(async () =>
    expect(await app.gateway.requests(`${EVENTS}/e1`)).toMatchObject([{ body: { ...moved, diaDiem: 'A2-402' } }]),
  );
});

it.each([403, 500])(
  'starts from what was opened where the gateway answers with %d, not where it is away',
  async (status) => {
    const path = '/tavlo/su-kien/user/*';
    // The first save meets a 503 and ends in an error message. The second meets the lasting status
    // and goes through with the times of the opened event, so the same form gives both outcomes.
    await app.gateway.fault({ path, status: 503, times: 1 });
    await app.gateway.fault({ path, status });
    await renderScreen(AddEventCalendar, { as: 'sv001', params: { item } });
    fireEvent.changeText(await screen.findByLabelText('Địa điểm'), 'A2-402');
    save();
    fireEvent.press(await screen.findByText('Đồng ý'));
    await screen.findByText('Đã có lỗi xảy ra');
    save();
    fireEvent.press(await screen.findByText('Đồng ý'));
    await waitFor(async () =>
      expect(await app.gateway.requests(`${EVENTS}/e1`)).toMatchObject([{ body: { ...period, diaDiem: 'A2-402' } }]),
    );
  },
);

// The gateway holds the raw event with tuNgay and denNgay, while the screen is opened with its
// timed form, as a calendar would pass it. Saving a new note must send the same two instants as
// start and end.
it('leaves an event on its day that was entered with days alone', async () => {
  const [tuNgay, denNgay] = [at('11:00'), at('14:00')];
  const event = { _id: 'e1', loaiSuKien: 'Cá nhân', tenSuKien: 'Họp mặt', tuNgay, denNgay };
  await store(event);
  await renderScreen(AddEventCalendar, { as: 'sv001', params: { item: timed(event) } });
  fireEvent.changeText(await screen.findByLabelText('Ghi chú'), 'Mang quà');
  save();
  fireEvent.press(await screen.findByText('Đồng ý'));
  const body = { thoiGianBatDau: tuNgay, thoiGianKetThuc: denNgay, ghiChu: 'Mang quà' };
  await waitFor(async () => expect(await app.gateway.requests(`${EVENTS}/e1`)).toMatchObject([{ body }]));
});
