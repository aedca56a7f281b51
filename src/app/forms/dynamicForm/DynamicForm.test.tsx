/*
 * Drives whole forms the way a person would, by label and visible text, and then checks what the
 * FormState holds or submits. The network, navigation and device pickers are mocked, so catalogue
 * lists come from one table of answers keyed by path. Most cases build elements, draw them with
 * `show`, act through `press`, `type` and `choose`, and read the form afterwards. Sub-forms,
 * redrawn lists, suspended screens and failed loads get cases of their own, and the required check
 * is also tested directly through `validate`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, Suspense, use } from 'react';

import { FormState } from '@/common/components/fields/formState';
import { CAP_DON_VI_HANH_CHINH, DVMC_TYPE as KIND } from '@/core/constants/formFields';
import { navigateScreen } from '@/core/navigation/navigation';
import { NetWorkService } from '@/network/http/service';
import { field } from '@/testing/field';

import { InApp } from '../shared/testing/InApp';
import { DynamicForm } from './DynamicForm';
import { elementOf as el, type FormElement } from './formElement';
import { validate } from './validate';

// Jest lifts these mocks above the imports, so a factory can't use the file's imported names. That
// is why the ones below reach for the shared devices through jest.requireActual.
jest.mock('@/core/navigation/navigation', () => ({ navigateScreen: jest.fn(), pushScreenOnce: jest.fn() }));
jest.mock('@/network/http/service', () => ({ NetWorkService: { Get: jest.fn() } }));
jest.mock('@/platform/documentPicker', () => jest.requireActual('../shared/testing/devices'));
jest.mock('@/platform/DateTimePicker', () => jest.requireActual('../shared/testing/devices'));
jest.mock('@/platform/RichTextEditor', () => jest.requireActual('../shared/testing/devices'));

/** What the gateway answers, by the path that is asked for. */
const lists: Record<string, object[]> = {
  'core/dm-dan-toc/many': [
    { _id: 'kinh', tenDanToc: 'Kinh' },
    { _id: 'tay', tenDanToc: 'Tày' },
  ],
  'tcns/bac-luong/many': [
    { _id: 'b1', bacLuong: 1, heSo: 2.34 },
    { _id: 'b2', bacLuong: 2, heSo: 2.67 },
  ],
  'tcns/don-vi/many': [{ _id: 'cntt', ten: 'Khoa CNTT', maDonVi: 'CNTT' }],
  'tcns/don-vi-vi-tri/many': [
    { _id: 'gv', donViId: 'cntt', tenChucVu: 'Giảng viên' },
    { _id: 'khac', donViId: 'toan', tenChucVu: 'Nơi khác' },
  ],
  'core/don-vi-hanh-chinh/tinh': [{ ma: '01', tenDonVi: 'Hà Nội' }],
  'tcns/loai-khen-thuong/many': [{ _id: 'l1', ten: 'Danh hiệu' }],
  'tcns/hinh-thuc-khen-thuong/many': [{ _id: 'h1', ten: 'Giấy khen' }],
};
// Sets the answers afresh before each test, because one test below swaps them for a failure that
// would otherwise leak into the next. The leading slash is cut off so that '/tcns/don-vi/many'
// finds its key, and a path without an entry succeeds with an empty list.
beforeEach(() => {
  jest
    .mocked(NetWorkService.Get)
    .mockReset()
    .mockImplementation(async ({ url }) => ({
      status: true,
      code: 200,
      data: { data: lists[url.replace(/^\//, '')] ?? [] },
    }));
});

/**
 * The empty async act lets the mocked requests settle. Without it, a test would go on while fields
 * still wait for their choices.
 */
const show = async (control: FormState, formInput: FormElement[]) => {
  render(<DynamicForm control={control} formInput={formInput} />, { wrapper: InApp });
  await act(async () => {});
};
/**
 * Tries the accessibility label of a field first, then plain text. The last match is taken because
 * the same text may already stand higher up on the screen. When nothing matches, the press throws
 * and the test fails.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.queryByLabelText(field(name)) ?? screen.getAllByText(name).at(-1)!));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(field(label)), text);
const choose = async (label: string, choice: string) => {
  await press(label);
  await press(choice);
};
const labels = (...texts: string[]) => texts.map((label) => ({ label }));

// One form holds many kinds at once, so that a widget writing under a wrong id would show up in
// another's entry. The ids are awkward on purpose: 'a.b' next to 'a' proves that a dot is not read
// as a path, and '10' before '2' proves that numeric ids keep their place.
it('takes every kind of answer and has it under the name of its element', async () => {
  const elements = [
    el(KIND.TEXT_BLOCK, '10', 'Phần một'),
    el(KIND.TEXT_INPUT, 'a.b', 'Chấm'),
    el(KIND.TEXT_INPUT, 'a', 'Không chấm', { value: 'sẵn' }),
    el(KIND.INPUT_NUMBER, '2', 'Số'),
    el(KIND.HTML, 'html', 'Nội dung', { value: '<p>cũ</p>' }),
    el(KIND.DROP_LIST_SINGLE, 'mot', 'Một', { dataSource: [{ label: 'Nhãn', value: 'gia-tri' }] }),
    el(KIND.CHECKLIST, 'nhieu', 'Nhiều', {
      value: [3, 'cũ'],
      dataSource: [
        { label: 'Hai', value: 2 },
        { label: 'Ba', value: 3 },
      ],
    }),
    el(KIND.RADIO_BUTTON, 'chon', 'Chọn một', { dataSource: labels('Có', 'Không') }),
    el(KIND.CHECK_BOX, 'hop', 'Đồng thuận'),
    el(KIND.DATE_PICKER, 'ngay', 'Ngày'),
    el(KIND.DATE_PICKER, 'ngayCu', 'Ngày cũ', { value: '2020-01-02T00:00:00.000Z' }),
    el(KIND.DATE_PICKER, 'ngayTrong', 'Ngày trống', { value: '' }),
    el(KIND.MONTH_YEAR, 'thang', 'Tháng'),
    el(KIND.MONTH_YEAR, 'thangTrong', 'Tháng trống'),
    el(KIND.YEAR_PICKER, 'nam', 'Năm', { minDate: 2000, maxDate: 2002 }),
    el(KIND.DON_VI_HANH_CHINH, 'diaChi', 'Địa chỉ', { level: CAP_DON_VI_HANH_CHINH.TINH }),
    el(KIND.UPLOAD_SINGLE, 'tep', 'Tệp'),
    el(KIND.NHAN_SU, 'nguoi', 'Người'),
    el(KIND.TEST, 'noi', ''),
    el(KIND.DAN_TOC, 'danToc', 'Dân tộc', { value: 'kinh' }),
    el(KIND.BAC_LUONG, 'bac', 'Bậc', { value: { bacLuongId: 'b1', heSo: 9 } }),
    el(KIND.TABLE, 'bang', 'Bảng'),
    el(KIND.HOC_PHAN_CO_DIEM, 'khongO', 'Không có ô', { isRequired: true }),
  ];
  const form = new FormState();
  await show(form, elements);

  type('Chấm', 'b');
  type('Số', '+84 912-345');
  await choose('Một', 'Nhãn');
  await choose('Nhiều', 'Hai');
  await press('Không');
  await press('Đồng thuận');
  await press('Ngày Chọn');
  await press('Xong');
  await choose('Tháng Chọn', 'Tháng 3');
  await press('Đồng ý');
  await choose('Năm Chọn', '2001');
  await press('Đồng ý');
  await choose('Chọn Tỉnh/TP', 'Hà Nội');
  await press('Tệp Thêm mới');
  await press('Người Chọn giảng viên');
  // Navigation is mocked, so no staff screen opens. The test takes the callback from the
  // parameters of the last navigation and calls it with a person, as that screen would on a
  // choice.
  const { getNhanSu } = jest.mocked(navigateScreen).mock.lastCall![1] as { getNhanSu: (person: object) => void };
  act(() => getNhanSu({ maCanBo: 'GV1', ten: 'An' }));
  // The unit comes first, since the positions on offer depend on it: 'gv' belongs to 'cntt', while
  // 'khac' belongs to 'toan'.
  await choose('Đơn vị', 'Khoa CNTT (CNTT)');
  await choose('Vị trí, việc làm', 'Giảng viên');
  await choose('Bậc', '2');

  const sent = jest.fn();
  // `submit` returns the handler that runs the checks, and `act` calls it. The required 'khongO'
  // is empty yet doesn't block sending, because a kind without a widget is not validated: nobody
  // could fill it in.
  act(form.submit(sent));
  expect(sent).toHaveBeenCalled();
  const year = new Date().getFullYear();
  // Compares entries, not an object, since an object would put '2' and '10' first and hide a wrong
  // order. 'nhieu' keeps 'cũ' although no choice offers it and adds 2 at the end. 'bac' ends with
  // the 2.67 of step b2, not the stored 9.
  expect(form.entries()).toEqual([
    ['10', ''],
    ['a.b', 'b'],
    ['a', 'sẵn'],
    ['2', '+84 912-345'],
    ['html', '<p>cũ</p>'],
    ['mot', 'gia-tri'],
    ['nhieu', [3, 'cũ', 2]],
    ['chon', 'Không'],
    ['hop', true],
    ['ngay', new Date('2025-03-01T02:30:00Z')],
    ['ngayCu', new Date('2020-01-02T00:00:00Z')],
    ['ngayTrong', ''],
    ['thang', `${year}-03-01T07:00:00.000Z`],
    ['thangTrong', ''],
    ['nam', '2001-01-01T07:00:00.000Z'],
    ['diaChi', expect.objectContaining({ maTinh: '01', tenTinh: 'Hà Nội', maQuanHuyen: '' })],
    ['tep', [{ uri: 'file:///don.pdf', type: 'application/pdf', name: 'don.pdf', size: 9 }]],
    ['nguoi', { maCanBo: 'GV1', ten: 'An' }],
    ['noi', { donViId: 'cntt', donViViTriId: 'gv' }],
    ['danToc', 'kinh'],
    ['bac', { bacLuongId: 'b2', heSo: 2.67 }],
    ['bang', []],
    ['khongO', ''],
  ]);
});

// Stored answers may hold '' where a widget expects an object or a list. Each kind has to turn
// that into its own empty shape, or the widget would read fields off a string. The radio value
// 'Cũ' is kept even though its choices no longer include it.
it('takes an empty text for no value, and keeps older answers and the chapters that were filled in before', async () => {
  const chapter = [el(KIND.TEXT_INPUT, 'tenChuong', 'Tên chương', { value: 'Một' })];
  const form = new FormState();
  await show(form, [
    el(KIND.TEST, 'noi', '', { value: '' }),
    el(KIND.BAC_LUONG, 'bac', 'Bậc', { value: '' }),
    el(KIND.TABLE_CHUONG_SACH, 'sachMoi', 'Sách mới', { value: '' }),
    el(KIND.TABLE_CHUONG_SACH, 'sach', 'Sách', { value: [chapter] }),
    el(KIND.RADIO_BUTTON, 'chon', 'Chọn một', { value: 'Cũ', dataSource: labels('Mới') }),
  ]);
  expect(form.values()).toEqual({
    noi: { donViId: '', donViViTriId: '' },
    bac: { bacLuongId: '' },
    sachMoi: [],
    sach: [chapter],
    chon: 'Cũ',
  });
});

describe('sub-forms', () => {
  // Sub-forms are described in two ways: a choice carries its own list, while a check box has one
  // list for each of its states.
  const elements = [
    el(KIND.DROP_LIST_SINGLE, 'bac', 'Bậc', {
      dataSource: [
        { label: 'Thấp' },
        {
          label: 'Cao',
          value: 'cao',
          relatedElement: [el(KIND.TEXT_INPUT, 'lyDo', 'Lý do', { isRequired: true, value: 'mẫu' })],
        },
      ],
    }),
    el(KIND.CHECK_BOX, 'co', 'Có giấy', {
      relatedElement: {
        checked: [el(KIND.TEXT_INPUT, 'so', 'Số giấy')],
        notChecked: [el(KIND.TEXT_INPUT, 'vi', 'Vì sao')],
      },
    }),
  ];

  it('come and go with the choice that they belong to, and so do their values', async () => {
    const form = new FormState();
    await show(form, elements);
    // An untouched check box counts as not ticked, so 'vi' is there from the start. No choice is
    // made in 'bac', so 'lyDo' has no entry at all.
    expect(form.values()).toEqual({ bac: '', co: '', vi: '' });

    await choose('Bậc', 'Cao');
    // Empties the required field that began as 'mẫu', which has to stop the submit below.
    type('Lý do', '');
    await press('Có giấy');
    type('Số giấy', '7');
    const sent = jest.fn();
    act(form.submit(sent));
    expect(sent).not.toHaveBeenCalled();
    screen.getByText('Bắt buộc');

    // Clearing the choice unmounts the sub-form, and its cleanup takes 'lyDo' out of the form
    // together with its error. The same submit now goes through, with neither 'lyDo' nor 'vi'
    // among the values.
    fireEvent.press(screen.getByLabelText('Bỏ chọn Bậc Cao'));
    expect(screen.queryByLabelText(field('Lý do'))).toBeNull();
    act(form.submit(sent));
    expect(sent.mock.calls).toEqual([[{ bac: '', co: true, so: '7' }]]);

    // Opening the sub-form again starts it over: the template value is back, and neither the
    // emptied text nor the old error has survived.
    await choose('Bậc', 'Cao');
    expect(screen.getByLabelText(field('Lý do'))).toHaveDisplayValue('mẫu');
    expect(screen.queryByText('Bắt buộc')).toBeNull();
  });

  it('stay as they are when the caller writes the same list down again, and end with the list', async () => {
    const form = new FormState();
    // The clone makes every element a new object with equal content. Comparing lists by identity
    // would start the form over at each drawing and lose what was typed.
    const again = (list: FormElement[]) => <DynamicForm control={form} formInput={structuredClone(list)} />;
    render(again(elements), { wrapper: InApp });
    type('Vì sao', 'quên');
    screen.rerender(again(elements));
    expect(screen.getByLabelText(field('Vì sao'))).toHaveDisplayValue('quên');

    // The id 'vi' is in both lists, yet 'quên' must not carry over. The changed list remounts the
    // fields, and React runs the old cleanup before the new effect, so 'vi' is removed first and
    // then filled with 'khác'.
    screen.rerender(again([el(KIND.TEXT_INPUT, 'vi', 'Vì sao', { value: 'khác' })]));
    expect(form.values()).toEqual({ vi: 'khác' });
    expect(screen.getByLabelText(field('Vì sao'))).toHaveDisplayValue('khác');
  });

  it('keep what was typed while two other screens lie over the form', async () => {
    const form = new FormState();
    const page = (isResting: boolean) => (
      <Resting isOn={isResting}>
        <DynamicForm control={form} formInput={elements} />
      </Resting>
    );
    render(page(false), { wrapper: InApp });
    type('Vì sao', 'quên');
    // Suspending hides the fields and ends their layout effects, while passive effects stay alive.
    // If the cleanup that removes values moved into a layout effect, 'quên' would be lost here.
    await act(async () => screen.rerender(page(true)));
    await act(async () => screen.rerender(page(false)));
    expect(form.get('vi')).toBe('quên');
    expect(screen.getByLabelText(field('Vì sao'))).toHaveDisplayValue('quên');
  });
});

/** Phones hold a screen back like this, once it is far enough below the one in front. */
const Resting = ({ isOn, children }: { isOn: boolean; children: ReactNode }) => (
  <Suspense>
    {isOn && <Forever />}
    {children}
  </Suspense>
);
/**
 * Made once, outside the component, because `use` needs the same promise at each drawing. It never
 * settles, so the children stay suspended until `Forever` is taken away.
 */
const never = new Promise<null>(() => {});
const Forever = () => use(never);

it('offers the commendations of the chosen kind, and drops one that was chosen for another kind', async () => {
  const form = new FormState();
  await show(form, [
    el(KIND.LOAI_KHEN_THUONG, 'loaiKhenThuong', 'Loại'),
    el(KIND.HINH_THUC_KHEN_THUONG, 'hinhThuc', 'Hình thức', { value: 'h1' }),
  ]);
  // The stored form of commendation shows at first, as drawing the list must not clear it. Only a
  // later change of the kind does.
  screen.getByText('Giấy khen');
  await choose('Loại', 'Danh hiệu');
  expect(form.get('hinhThuc')).toBe('');
  // The path of the kinds has no 'hinh-thuc' in it, so this leaves the requests for forms of
  // commendation. There are exactly two: one without a condition, and one narrowed to 'l1' after
  // the choice.
  const asked = jest.mocked(NetWorkService.Get).mock.calls.filter(([{ url }]) => url.includes('hinh-thuc'));
  expect(asked.map(([{ params }]) => params)).toEqual([{}, { condition: { loaiKhenThuongId: 'l1' } }]);
});

it('keeps what is stored when a list can not be loaded, which can be tried again', async () => {
  // Replaces the answer for all paths, so that no list loads in this test until the mock changes
  // again.
  jest.mocked(NetWorkService.Get).mockResolvedValue({ status: false, code: 500, msg: '' });
  const form = new FormState();
  await show(form, [
    el(KIND.BAC_LUONG, 'bac', 'Bậc', { value: { bacLuongId: 'b2', heSo: 9 } }),
    el(KIND.NHAN_SU, 'nguoi', 'Người', { value: 'GV1' }),
  ]);
  // With no list there is no coefficient to compare, so the stored 9 stays. The older plain text
  // 'GV1' also stays as it is and still shows in its field.
  expect(form.values()).toEqual({ bac: { bacLuongId: 'b2', heSo: 9 }, nguoi: 'GV1' });
  screen.getByLabelText(field('Người GV1'));

  jest
    .mocked(NetWorkService.Get)
    .mockResolvedValue({ status: true, code: 200, data: { data: lists['tcns/bac-luong/many'] } });
  await press('Thử lại');
  // The retry alone corrects the coefficient from 9 to 2.67, without the step being chosen again.
  expect(form.get('bac')).toEqual({ bacLuongId: 'b2', heSo: 2.67 });
});

// Shows where emptiness depends on the kind: 0, false and an empty checklist count as filled in,
// but an empty table doesn't. An address without a level passes with just its province, and a unit
// without a position fails.
it.each([
  [KIND.TEXT_BLOCK, '', true],
  [KIND.TEXT_INPUT, '', false],
  [KIND.INPUT_NUMBER, 0, true],
  [KIND.CHECK_BOX, false, true],
  [KIND.CHECKLIST, [], true],
  [KIND.TABLE, [], false],
  [KIND.UPLOAD_MULTI, [{ url: 'a' }], true],
  [KIND.DON_VI_HANH_CHINH, { maTinh: '01', tenTinh: 'Hà Nội' }, true],
  [KIND.DON_VI_HANH_CHINH, { maTinh: '', tenTinh: '' }, false],
  [KIND.TEST, { donViId: 'cntt', donViViTriId: '' }, false],
])('judges whether a required %s of %j is filled in: %s', (kind, value, isFilled) => {
  expect(validate(value, el(kind, 'x', '', { isRequired: true }))).toBe(isFilled ? undefined : 'Bắt buộc');
});
