/*
 * Tests the server-described form from outside: each test draws QuyTrinhDong over a FormState of
 * its own, types and presses as a user would, then submits and compares what comes out. The cases
 * cover which answers are demanded, how initial values, earlier answers and typed text take
 * precedence over one another, and what becomes of a value while its field is hidden. Navigation,
 * the staff call and the device pickers are replaced, and the clock is fake, so timers run only
 * when a test advances them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { FormState } from '@/common/components/fields/formState';
import { EKieuDuLieu, LoaiDefaultValue } from '@/core/constants/formFields';
import { textOptions } from '@/core/constants/options';
import { navigateScreen, pushScreenOnce } from '@/core/navigation/navigation';
import { appActions } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import { getDSCanBo } from '@/network/calls/staff';
import type { FormFieldConfig } from '@/network/records/forms';
import { field } from '@/testing/field';

import { InApp } from '../shared/testing/InApp';
import { QuyTrinhDong } from './QuyTrinhDong';
import type { StartValues } from './useFieldValues';

// Opening a screen is merely recorded. The tests then call the handlers found in its parameters,
// as the opened screen would after a choice.
jest.mock('@/core/navigation/navigation', () => ({ navigateScreen: jest.fn(), pushScreenOnce: jest.fn() }));
jest.mock('@/network/calls/staff', () => ({ getDSCanBo: jest.fn() }));
jest.mock('@/platform/documentPicker', () => jest.requireActual('../shared/testing/devices'));
jest.mock('@/platform/DateTimePicker', () => jest.requireActual('../shared/testing/devices'));
jest.mock('@/platform/RichTextEditor', () => jest.requireActual('../shared/testing/devices'));

// Fixes today as well as the timers, so that pickers which start from the current date give the
// same result on any day.
jest.useFakeTimers({ now: new Date('2025-06-15T03:00:00Z') });

const { TEXT, NUMBER, DECIMAL, BOOLEAN, DATE, HOUR, MONTH, FILE, TABLE, CAN_BO, SINH_VIEN } = EKieuDuLieu;
const { DANHMUC, DOAN_VAN_BAN, MULTI_CHOICES, DANHSACH } = EKieuDuLieu;

type Props = Omit<ComponentProps<typeof QuyTrinhDong>, 'control'>;
/**
 * Kept apart from `show` so that a test can draw the same form again with new props. `invisible`
 * leaves out the fixed research header and footer.
 */
const formOf = (control: FormState, props: Props) => <QuyTrinhDong control={control} invisible {...props} />;
const show = (control: FormState, props: Props) => render(formOf(control, props), { wrapper: InApp });

const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * The asynchronous `act` lets promises started by the press settle, as with the file picker,
 * before the test goes on.
 */
const pressLabel = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(field(label))));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(field(label)), text);
type Handlers = Record<'getNhanSu' | 'getData', (result: object) => void>;
/** The parameters with which a screen was last opened. */
const opened = (open: unknown) => jest.mocked(open as typeof pushScreenOnce).mock.lastCall![1] as Handlers;
/**
 * The callback runs only when the form's rules pass, so an uncalled mock means a refusal. Each
 * call makes a fresh mock, so earlier submissions never count.
 */
const send = (form: FormState) => {
  const sent = jest.fn();
  act(form.submit(sent));
  return sent;
};

/**
 * The codes are awkward on purpose. A plain object would move '10' and '2' to the front in
 * ascending order, and 'a.b' beside 'a', or 'x[0]', would clash or nest if codes were read as
 * paths. The last two fields are marked required but have no widget, so they must not block
 * sending.
 */
const everyKind: FormFieldConfig[] = [
  { ma: '10', ten: 'Mười', kieuDuLieu: TEXT, batBuoc: true },
  { ma: 'a.b', ten: 'Chấm', kieuDuLieu: NUMBER },
  { ma: 'a', ten: 'Hệ số', kieuDuLieu: DECIMAL },
  { ma: 'x[0]', ten: 'Soạn thảo', kieuDuLieu: TEXT, textDisplay: 'TEXT_EDITOR' },
  { ma: '2', ten: 'Có giấy tờ', kieuDuLieu: BOOLEAN },
  { ma: 'ngay', ten: 'Ngày', kieuDuLieu: DATE },
  { ma: 'gio', ten: 'Giờ', kieuDuLieu: HOUR },
  { ma: 'thang', ten: 'Tháng', kieuDuLieu: MONTH },
  { ma: 'canBo', ten: 'Cán bộ', kieuDuLieu: CAN_BO },
  { ma: 'sinhVien', ten: 'Sinh viên', kieuDuLieu: SINH_VIEN },
  { ma: 'mot', ten: 'Một', kieuDuLieu: DANHMUC, maDanhMuc: 'DM' },
  { ma: 'nhieu', ten: 'Nhiều', kieuDuLieu: DANHMUC, laDangMang: true, data: [{ label: 'Ba', value: 3 }] },
  { ma: 'tep', ten: 'Tệp', kieuDuLieu: FILE },
  { ma: 'bang', ten: 'Bảng', kieuDuLieu: TABLE, danhSachCot: [], danhSachCotHienThi: [] },
  { ma: 'doan', kieuDuLieu: DOAN_VAN_BAN, customDefaultValue: '<p>Hướng dẫn</p>' },
  { ma: 'khoa', ten: 'Khoá', kieuDuLieu: TEXT, readonly: true },
  { ma: 'khongO', ten: 'Không có ô', kieuDuLieu: MULTI_CHOICES, batBuoc: true },
  { ma: 'khongO2', kieuDuLieu: DANHSACH, batBuoc: true },
];

it('takes every kind of answer, asks for all that can be given, and keeps codes and their order', async () => {
  // The catalogue lists one value twice. `getByText` throws on two matches, so the later press on
  // it also proves that it shows once.
  const listedTwice = [{ value: 'Loại A' }, { value: 'Loại A' }];
  store.dispatch(appActions.setdanhMucNCKH([{ maDanhMuc: 'DM', danhSachGiaTri: listedTwice }]));
  const form = new FormState();
  show(form, { formKhaiBao: everyKind });
  await act(async () => jest.advanceTimersByTime(300));
  expect(send(form)).not.toHaveBeenCalled();
  // Of 18 fields, the paragraph, the read-only one and the two kinds without a widget ask for
  // nothing, which leaves 14. Just one of those is marked `batBuoc`; the others are demanded all
  // the same.
  expect(screen.getAllByText('Bắt buộc')).toHaveLength(14);

  type('Mười', 'mười');
  // A zero, like the "no" pressed below, has to count as an answer and not as an empty field.
  type('Hệ số', '0');
  type('Soạn thảo', '<b>đậm</b>');
  press('Không');
  for (const label of ['Ngày Chọn', 'Giờ Chọn']) {
    await pressLabel(label);
    press('Xong');
  }
  await pressLabel('Tháng Chọn');
  press('Tháng 3');
  press('2024');
  press('Đồng ý');
  for (const [label, ssoId] of [
    ['Cán bộ Chọn giảng viên', 'gv'],
    ['Sinh viên Chọn sinh viên', 'sv'],
  ] as const) {
    await pressLabel(label);
    // The whole person is handed back, but the form is expected to keep only the `ssoId`.
    await act(async () => opened(navigateScreen).getNhanSu({ ssoId, ten: 'An' }));
  }
  await pressLabel('Một');
  press('Loại A');
  press('Ba');
  await pressLabel('Tệp Thêm mới');
  await pressLabel('Bảng Thêm mới');
  act(() => opened(pushScreenOnce).getData({ cot: 1 }));

  // The hyphen gets through typing and is stopped on sending, whereas the letter in '12a' is
  // dropped at once and the form holds '12'.
  type('Chấm', '2-3');
  expect(send(form)).not.toHaveBeenCalled();
  screen.getByText('Vui lòng nhập một số');
  type('Chấm', '12a');
  expect(send(form)).toHaveBeenCalledTimes(1);
  // Compared as pairs because an object would not show the order. The read-only field has an entry
  // without a value; the paragraph and the kinds without a widget have none.
  expect(form.entries()).toEqual([
    ['10', 'mười'],
    ['a.b', '12'],
    ['a', '0'],
    ['x[0]', '<b>đậm</b>'],
    ['2', false],
    ['ngay', new Date('2025-03-01T02:30:00Z')],
    ['gio', new Date('2025-03-01T02:30:00Z')],
    ['thang', '2024-03-01T07:00:00.000Z'],
    ['canBo', 'gv'],
    ['sinhVien', 'sv'],
    ['mot', 'Loại A'],
    ['nhieu', [3]],
    ['tep', [{ uri: 'file:///don.pdf', type: 'application/pdf', name: 'don.pdf', size: 9 }]],
    ['bang', [{ cot: 1 }]],
    ['khoa', undefined],
  ]);
}, 20_000);

// Each row changes a decimal field, then gives a text and whether it may be sent. Comma decimals
// and dotted thousands pass; the number check does not apply to read-only fields or to the text
// editor.
it.each<[Partial<FormFieldConfig>, string, boolean]>([
  [{}, 'abc', false],
  [{}, '2,5', true],
  [{}, '1.500.000', true],
  [{ readonly: true }, 'abc', true],
  [{ textDisplay: 'TEXT_EDITOR' }, '<b>abc</b>', true],
  // Phone numbers may be written like this.
  [{ kieuDuLieu: NUMBER }, '0912.345.678', true],
])('with %j takes the number %s: %s', (kind, value, isTaken) => {
  const form = new FormState({ heSo: value });
  show(form, { formKhaiBao: [{ ma: 'heSo', ten: 'Hệ số', kieuDuLieu: DECIMAL, ...kind }] });
  // An accepted text is sent exactly as written: '2,5' stays '2,5' and isn't turned into a number.
  expect(send(form).mock.calls).toEqual(isTaken ? [[{ heSo: value }]] : []);
  expect(screen.queryAllByText('Vui lòng nhập một số')).toHaveLength(isTaken ? 0 : 1);
});

describe('a form with earlier answers', () => {
  const custom = (value: unknown) => ({ loaiDefaultValue: LoaiDefaultValue.CUSTOM, customDefaultValue: value });
  // Two initial values, true and 5, will meet the earlier answers false and 0, which a plain
  // truthiness test would lose. The options of the last field no longer contain its earlier
  // answer.
  const fields: FormFieldConfig[] = [
    { ma: 'co', ten: 'Có nợ', kieuDuLieu: BOOLEAN, ...custom(true) },
    { ma: 'so', ten: 'Số', kieuDuLieu: NUMBER, ...custom(5) },
    { ma: 'ngay', ten: 'Ngày', kieuDuLieu: DATE },
    { ma: 'tep', ten: 'Tệp', kieuDuLieu: FILE },
    { ma: 'ten', ten: 'Tên', kieuDuLieu: TEXT, loaiDefaultValue: LoaiDefaultValue.QLDT_SV_HO_TEN },
    { ma: 'ghiChu', ten: 'Ghi chú', kieuDuLieu: TEXT, ...custom('mẫu') },
    { ma: 'nhieu', ten: 'Nhiều', kieuDuLieu: DANHMUC, laDangMang: true, data: [{ label: 'Mới', value: 'mới' }] },
  ];

  it('shows and sends them over the initial values, and never over what was typed meanwhile', async () => {
    const form = new FormState();
    const props = { formKhaiBao: fields, defaultValue: { ten: 'An' } };
    show(form, props);
    expect(form.values()).toMatchObject({ co: true, so: 5, ten: 'An', ghiChu: 'mẫu' });
    // Typed before the earlier answers arrive, so this text must win over both 'mẫu' and 'cũ'.
    type('Ghi chú', 'của tôi');

    // There is no earlier answer for `ten`, so it keeps 'An' from the record.
    const formData = {
      co: { value: false },
      so: { value: 0 },
      ngay: { value: '2025-01-31T17:00:00.000Z' },
      tep: { value: ['https://files.test/1-don.pdf'] },
      ghiChu: { value: 'cũ' },
      nhieu: { value: ['không còn'] },
    };
    screen.rerender(formOf(form, { ...props, formData }));
    await act(async () => jest.advanceTimersByTime(300));
    press('Mới');
    expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Không');
    for (const shown of ['0', 'của tôi']) screen.getByDisplayValue(shown);
    screen.getByText('don.pdf');
    // Untouched answers go out in the form they came in, the date as its ISO text and the file as
    // a list of texts. The earlier choice that is no longer offered stays, after the newly pressed
    // one.
    expect(send(form).mock.lastCall).toEqual([
      {
        co: false,
        so: 0,
        ngay: '2025-01-31T17:00:00.000Z',
        tep: ['https://files.test/1-don.pdf'],
        ten: 'An',
        ghiChu: 'của tôi',
        nhieu: ['mới', 'không còn'],
      },
    ]);
  });

  // The dependent field has no entry at first, since `co` is unanswered. The answers then show it
  // and fill it in one go, and a value equal to its initial one must not be mistaken for nothing
  // to restore.
  it('bring back one that equals the initial value of a field that was hidden until they came', () => {
    const hidden = { ma: 'loai', ten: 'Loại', kieuDuLieu: TEXT, ...custom('mẫu') };
    const fields = [
      { ma: 'co', ten: 'Có nghỉ', kieuDuLieu: BOOLEAN },
      { ...hidden, truongThongTinLienQuan: 'co', giaTriLienQuan: true },
    ];
    const form = new FormState();
    show(form, { formKhaiBao: fields, defaultValue: {} });
    expect(form.values()).toEqual({ co: undefined });
    const formData = { co: { value: true }, loai: { value: 'mẫu' } };
    screen.rerender(formOf(form, { formKhaiBao: fields, defaultValue: {}, formData }));
    screen.getByDisplayValue('mẫu');
    expect(send(form).mock.lastCall).toEqual([{ co: true, loai: 'mẫu' }]);
  });

  // The user can't fill a read-only field, so an empty earlier answer gives way to the record's
  // 'An', both at first and after hiding.
  it('take a locked field from the record when it was sent empty, also once it was hidden and has come back', () => {
    const locked = { readonly: true, loaiDefaultValue: LoaiDefaultValue.QLDT_SV_HO_TEN };
    const fields = [
      { ma: 'co', ten: 'Có nghỉ', kieuDuLieu: BOOLEAN },
      { ma: 'ten', ten: 'Tên', kieuDuLieu: TEXT, ...locked, truongThongTinLienQuan: 'co', giaTriLienQuan: true },
    ];
    const formData = { co: { value: true }, ten: { value: '' } };
    const form = new FormState();
    show(form, { formKhaiBao: fields, defaultValue: { ten: 'An' }, formData });
    press('Không');
    expect(form.values()).toEqual({ co: false });
    press('Có');
    screen.getByText('An');
    expect(send(form).mock.lastCall).toEqual([{ co: true, ten: 'An' }]);
  });

  // The same steps run for values passed as `formData` and for values already in the FormState,
  // where the component gets neither `formData` nor `defaultValue`.
  it.each<[string, StartValues, object]>([
    ['the form was given', { formData: { co: { value: true }, lyDo: { value: 'ốm' } } }, {}],
    ['the screen put in itself', {}, { co: true, lyDo: 'ốm' }],
  ])('comes back with a field that was hidden for a moment where %s it', (_, loads, own) => {
    const lyDo = { ma: 'lyDo', ten: 'Lý do', kieuDuLieu: TEXT, truongThongTinLienQuan: 'co', giaTriLienQuan: true };
    const form = new FormState(own);
    show(form, { formKhaiBao: [{ ma: 'co', ten: 'Có nghỉ', kieuDuLieu: BOOLEAN }, lyDo], ...loads });
    press('Không');
    expect(form.values()).toEqual({ co: false });
    press('Có');
    expect(send(form).mock.lastCall).toEqual([{ co: true, lyDo: 'ốm' }]);
    // Two presses have brought both answers back to where they began, so nothing counts as typed.
    // The new text below does, even after being hidden and shown.
    expect(form.hasTyped).toBe(false);

    type('Lý do', 'sốt');
    press('Không');
    press('Có');
    expect(send(form).mock.lastCall).toEqual([{ co: true, lyDo: 'sốt' }]);
    expect(form.hasTyped).toBe(true);
  });

  // Two fields share the code `noi`, and `lyDo` decides which one shows. Each must get back its
  // own text and never the other's.
  it('stays with its field where another reason asks something else under the same code', () => {
    const noi = (ten: string, lyDo: string) => ({
      ma: 'noi',
      ten,
      truongThongTinLienQuan: 'lyDo',
      giaTriLienQuan: lyDo,
    });
    const fields = [
      { ma: 'lyDo', ten: 'Lý do', kieuDuLieu: TEXT },
      { ...noi('Việc gì', 'riêng'), kieuDuLieu: TEXT },
      { ...noi('Bệnh viện', 'ốm'), kieuDuLieu: TEXT },
    ];
    const form = new FormState();
    const props = { formKhaiBao: fields, formData: { lyDo: { value: 'ốm' }, noi: { value: 'Bạch Mai' } } };
    show(form, props);
    type('Bệnh viện', 'Việt Đức');
    type('Lý do', 'riêng');
    // After a look at another step.
    screen.unmount();
    // The same FormState is drawn again with the same `formData`. The field now shown must still
    // be empty, so sending is refused: neither the stored 'Bạch Mai' nor the typed 'Việt Đức'
    // belongs to it.
    show(form, props);
    expect(send(form)).not.toHaveBeenCalled();
    type('Việc gì', 'cưới');
    expect(send(form).mock.lastCall).toEqual([{ lyDo: 'riêng', noi: 'cưới' }]);
    type('Lý do', 'ốm');
    expect(send(form).mock.lastCall).toEqual([{ lyDo: 'ốm', noi: 'Việt Đức' }]);

    // By way of one that asks nothing.
    type('Lý do', 'khác');
    // With this reason neither field shows, so the code is missing from what is sent, yet both
    // texts return afterwards.
    expect(send(form).mock.lastCall).toEqual([{ lyDo: 'khác' }]);
    type('Lý do', 'riêng');
    expect(send(form).mock.lastCall).toEqual([{ lyDo: 'riêng', noi: 'cưới' }]);
    type('Lý do', 'khác');
    type('Lý do', 'ốm');
    expect(send(form).mock.lastCall).toEqual([{ lyDo: 'ốm', noi: 'Việt Đức' }]);
  });

  it('show a person who was stored as a record, and a text where several can be chosen', async () => {
    const data = { result: [{ ssoId: 'gv', ten: 'Trần Thị Hương' }] };
    jest.mocked(getDSCanBo).mockResolvedValue({ status: true, data: { data } } as never);
    const fields = [
      { ma: 'canBo', ten: 'Cán bộ', kieuDuLieu: CAN_BO },
      { ma: 'nhieu', ten: 'Nhiều', kieuDuLieu: DANHMUC, laDangMang: true, data: textOptions(['A', 'B']) },
    ];
    // Neither value has the usual shape: a record in place of an id, and a single text in place of
    // a list.
    const stored = { canBo: { ssoId: 'gv' }, nhieu: 'A' };
    const form = new FormState();
    show(form, { formKhaiBao: fields, formData: { canBo: { value: stored.canBo }, nhieu: { value: stored.nhieu } } });
    await act(async () => jest.advanceTimersByTime(300));
    screen.getByText('Trần Thị Hương');
    // The id is taken out of the stored record to look the person up, and the name shown comes
    // from the reply.
    expect(getDSCanBo).toHaveBeenLastCalledWith(
      expect.objectContaining({ filters: [expect.objectContaining({ values: ['gv'] })] }),
    );
    expect(screen.getByRole('checkbox', { checked: true })).toHaveAccessibleName('A');
    // Showing the values must not rewrite them, so untouched they are sent in their stored shapes.
    // The press that follows turns the single text into a list.
    expect(send(form).mock.lastCall).toEqual([stored]);
    press('B');
    expect(form.get('nhieu')).toEqual(['A', 'B']);
  });

  // Without `defaultValue` or `formData`, the initial values that the fields bring are not put in:
  // `co` stays undefined instead of true. A later `form.set` must still reach the drawn field.
  it('leaves the values of a screen that sets them itself', () => {
    const form = new FormState({ ghiChu: 'của màn hình' });
    show(form, { formKhaiBao: fields });
    expect(form.get('ghiChu')).toBe('của màn hình');
    expect(form.get('co')).toBeUndefined();
    act(() => form.set('co', false));
    expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Không');
  });
});

it('takes the answers of hidden fields out of the form, down a whole chain', () => {
  // Makes a field depend on another one: it shows while the field with code `ma` holds the wanted
  // value.
  const under = (ma: string, wanted: unknown) => ({ truongThongTinLienQuan: ma, giaTriLienQuan: wanted });
  const initial = { loaiDefaultValue: LoaiDefaultValue.CUSTOM, customDefaultValue: 'mẫu' };
  const fields: FormFieldConfig[] = [
    // Comes before the field that shows it.
    { ma: 'lyDo', ten: 'Lý do', kieuDuLieu: TEXT, ...initial, ...under('co', true) },
    { ma: 'co', ten: 'Có nghỉ', kieuDuLieu: BOOLEAN },
    { ma: 'them', ten: 'Thêm', kieuDuLieu: TEXT, ...under('lyDo', 'khác') },
  ];
  const form = new FormState();
  show(form, { formKhaiBao: fields, formData: { co: { value: true } } });
  expect(form.get('lyDo')).toBe('mẫu');
  type('Lý do', 'khác');
  type('Thêm', 'nữa');

  // Hiding `lyDo` removes its value, which in turn hides `them`, so one press clears both,
  // although `them` doesn't depend on `co` directly.
  press('Không');
  expect(screen.queryByLabelText(field('Lý do'))).toBeNull();
  expect(send(form).mock.lastCall).toEqual([{ co: false }]);

  press('Có');
  // The field returns empty, with neither the typed 'khác' nor the initial 'mẫu', and being
  // demanded again it stops the sending.
  expect(screen.getByLabelText(field('Lý do'))).toHaveDisplayValue('');
  expect(send(form)).not.toHaveBeenCalled();
});
