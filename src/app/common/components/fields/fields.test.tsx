/*
 * Checks the form fields from outside: the tests type, press and read labels, then look at what a
 * FormState holds. One table goes straight to inputRule without rendering. A value travels from
 * the box into the form, where form.get reads it, and back to the screen after form.set or
 * form.fill. The function that form.submit returns runs the rules, and calls its callback only if
 * they pass. Changes made on the form itself are wrapped in act, so that the screen is up to date
 * before the next query.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { TextProps } from 'react-native';

import { EKieuDuLieu } from '@/core/constants/formFields';
import { DateTimePicker } from '@/platform/DateTimePicker';
import * as device from '@/platform/device';
import { field } from '@/testing/field';
import { WithModals } from '@/testing/WithModals';

import { DatePickerForm } from './DatePickerForm';
import { FormState } from './formState';
import { InputNB } from './InputNB';
import { InputNBForm } from './InputNBForm';
import { MultiChoiceForm } from './MultiChoiceForm';
import { inputRule } from './rules';
import { ScoreField } from './ScoreField';
import { SingleSelectForm } from './SingleSelectForm';

// Draws nothing, but records its props, so that a test can read isVisible and call onConfirm as
// the picker would.
jest.mock('@/platform/DateTimePicker', () => ({ DateTimePicker: jest.fn(() => null) }));

const show = (children: ReactNode) => render(<WithModals>{children}</WithModals>);
const { NUMBER, DECIMAL } = EKieuDuLieu;

/**
 * The order matters: MultiChoiceForm is expected to hand over its values in this order, not in
 * that of the presses.
 */
const units = [
  { label: 'Khoa Công nghệ thông tin', value: 'cntt' },
  { label: 'Khoa Toán', value: 'toan' },
  { label: 'Khoa Lý', value: 'ly' },
];

// An empty value passes the bounds unless it is required, while 0 counts as filled in. The comma
// is a decimal sign, so "2,5" lies between 2 and 3. A count has a least value of 0 without being
// given one, and without type or bounds any text passes.
it.each([
  [{ required: true }, '', 'Bắt buộc'],
  [{ required: true }, 0, undefined],
  [{ min: 0, type: DECIMAL }, '-5', 'Giá trị tối thiểu là 0'],
  [{ max: 0 }, '0.5', 'Giá trị tối đa là 0'],
  [{ min: 5 }, '', undefined],
  [{ min: 5 }, undefined, undefined],
  [{ min: 5, max: 9 }, '9', undefined],
  [{ min: 2, max: 3 }, '2,5', undefined],
  [{ type: 'count' }, '-50', 'Giá trị tối thiểu là 0'],
  [{ type: 'amount' }, '1e3', 'Vui lòng nhập một số'],
  [{ type: NUMBER }, '1.2.3', 'Vui lòng nhập một số'],
  [{}, 'chữ', undefined],
])('judges by %j the value %j: %s', (bounds, value, message) => {
  expect(inputRule(bounds)(value)).toBe(message);
});

// Read as a number, this would become 912345678, without the nought and the blanks.
it('shows a stored phone number with its nought', () => {
  show(<InputNB label="Số điện thoại" type={NUMBER} defaultValue="0912 345 678" />);
  expect(screen.getByDisplayValue('0912 345 678')).toBeTruthy();
});

// A text that changed while somebody types would move the caret: on phones, "25" after the 3 of "350.000" made 35.250.000.
it.each([
  [NUMBER, ['1', '1,000', '1,000,000'], '1000000', '1000000'],
  [NUMBER, ['12a,5-'], '12.5', '12,5'],
  [NUMBER, ['0912 345 678'], '0912345678', '0912345678'],
  [NUMBER, ['(+84) 912-345.678'], '84912345678', '84912345678'],
  [NUMBER, ['1.200.000 đ '], '1200000', '1200000'],
  [NUMBER, ['2', '2-', '2-3'], '2-3', '2-3'],
  [NUMBER, ['2 hoặc 3'], '2 hoặc 3', '2 hoặc 3'],
  [NUMBER, ['2', '2, ', '2, 3'], '2, 3', '2, 3'],
  [NUMBER, ['01-02-2025'], '01-02-2025', '01-02-2025'],
  [NUMBER, ['0912 345 678 - 0987 654 321'], '0912 345 678 - 0987 654 321', '0912 345 678 - 0987 654 321'],
  [NUMBER, ['0912345678, 0987654321'], '0912345678,0987654321', '0912345678,0987654321'],
  [DECIMAL, ['66.', '66.667'], '66.667', '66,667'],
  [DECIMAL, ['350.000'], '350000', '350000'],
  ['amount', ['350.000', '32550.000'], '32550000', '32.550.000'],
  ['amount', ['350.000', '350.00'], '35000', '35.000'],
  ['amount', ['500,000.00'], '500000', '500.000'],
  ['amount', ['1,500,000.50'], '1500000.5', '1.500.000,5'],
  ['amount', ['5 triệu'], '5 triệu', '5 triệu'],
  ['count', ['85.125', '85,5'], '85.5', '85,5'],
  ['count', ['1.200'], '1200', '1200'],
  ['count', ['1.2.3'], '1.2.3', '1.2.3'],
  [undefined, ['một, hai'], 'một, hai', 'một, hai'],
  // As keyboards leave it behind a tapped word.
  [undefined, ['một ', 'một hai '], 'một hai', 'một hai'],
] as const)('leaves what is typed as %s alone until the field is left: %j', (type, texts, held, shown) => {
  // Each row gives the texts in the order they are typed, then what the form holds and what the
  // box shows once left. For an amount, "350.000" shortened to "350.00" is held as 35000, as the
  // point still groups digits, and is shown as "35.000" only after the blur.
  const form = new FormState();
  show(<InputNBForm control={form} name="so" label="Số" type={type} />);
  const box = screen.getByLabelText(field('Số'));
  fireEvent(box, 'focus');
  for (const text of texts) {
    fireEvent.changeText(box, text);
    // The query throws when nothing matches, so it checks by itself that the box still shows the
    // text exactly as typed.
    screen.getByDisplayValue(text);
  }
  expect(form.get('so')).toBe(held);
  fireEvent(box, 'blur');
  screen.getByDisplayValue(shown);
  // Once the box is left, a new value of the form must replace what was typed.
  act(() => form.set('so', '7'));
  screen.getByDisplayValue('7');
});

// The box gets the longer of the two lengths: 3 for the stored text, then 2 again when only "c" is
// left.
it('lets a text be shortened that is longer than it may become', () => {
  show(<InputNB label="Ghi chú" defaultValue="chữ" maxLength={2} />);
  const box = screen.getByDisplayValue('chữ');
  expect(box.props.maxLength).toBe(3);
  fireEvent.changeText(box, 'c');
  expect(box.props.maxLength).toBe(2);
});

// The blank counts: "c " has two characters, but would have one if it were trimmed before
// counting.
it('says that a text is full, also where a blank is the last that it took', () => {
  show(<InputNB label="Ghi chú" maxLength={2} />);
  fireEvent.changeText(screen.getByLabelText('Ghi chú'), 'c ');
  expect(screen.getByText(/^Đã đủ 2 ký tự/)).toBeOnTheScreen();
});

// The form's "toan" wins over the defaultValue "cntt", and null brings the placeholder, not that
// default.
it('shows what the form holds, and its message', () => {
  const form = new FormState({ donVi: 'toan' });
  const field = (
    <SingleSelectForm control={form} name="donVi" label="Đơn vị" data={units} defaultValue="cntt" required />
  );
  show(field);
  screen.getByText('Khoa Toán');
  act(() => form.set('donVi', null));
  screen.getByText('Chọn');
  // submit only returns the handler; act is what runs it.
  act(form.submit(jest.fn()));
  screen.getByText('Bắt buộc');
  fireEvent.press(screen.getByText('Chọn'));
  fireEvent.press(screen.getByText('Khoa Lý'));
  expect(form.get('donVi')).toBe('ly');
});

// The starting 3 keeps within the maximum of 5, so the form's rule speaks, as 3 is odd. Then 7
// breaks both rules, and the field's own message is the one shown. Since nobody typed the 3,
// hasTyped stays false.
it('puts what a field starts with into the form, and asks the rule of the form after its own', () => {
  const form = new FormState<{ soTiet: string }>();
  const isEven = (value: unknown) => (Number(value) % 2 ? 'Phải là số chẵn' : undefined);
  show(<InputNBForm control={form} name="soTiet" label="Số tiết" defaultValue="3" max={5} rule={isEven} />);
  expect(form.get('soTiet')).toBe('3');
  expect(form.hasTyped).toBe(false);
  act(form.submit(jest.fn()));
  screen.getByText('Phải là số chẵn');
  fireEvent.changeText(screen.getByLabelText(field('Số tiết')), '7');
  screen.getByText('Giá trị tối đa là 5');
});

// The message for an empty required field is the same word as the mark for a required one. These
// labels are matched whole, so the last line also proves that the word isn't read out twice.
it('says on phones, too, that a field is required and what is wrong with it', () => {
  const form = new FormState();
  show(<InputNBForm control={form} name="heSo" label="Hệ số" type={NUMBER} required />);
  fireEvent.changeText(screen.getByLabelText('Hệ số, Bắt buộc'), '1.2.3');
  act(form.submit(jest.fn()));
  fireEvent.changeText(screen.getByLabelText('Hệ số, Bắt buộc, Vui lòng nhập một số'), '');
  expect(screen.getByLabelText('Hệ số, Bắt buộc')).toBeTruthy();
});

it('names text fields by their label line on Android, which reads what stands in them in place of their name', () => {
  const system = jest.replaceProperty(device as { isAndroid: boolean }, 'isAndroid', true);
  show(<InputNB label="Hệ số" defaultValue="2.34" />);
  const { id } = screen.getByText('Hệ số').props as TextProps;
  expect(id).toBeTruthy();
  expect(screen.getByDisplayValue('2.34').props).toMatchObject({ accessibilityLabelledBy: id });
  system.restore();
});

// Both values are falsy, so a plain truth test in the rule or in the select would take them for no
// choice at all.
it.each([false, 0])('takes a choice of %s for an answer', (value) => {
  const form = new FormState({ dangVien: value });
  show(<SingleSelectForm control={form} name="dangVien" data={[{ label: 'Không', value }]} required />);
  screen.getByText('Không');
  const send = jest.fn();
  act(form.submit(send));
  expect(send).toHaveBeenCalled();
});

it('shows an emptied value as empty, which a field without a form does not', () => {
  const form = new FormState({ heSo: 2.34 });
  show(<InputNBForm control={form} name="heSo" label="Hệ số" />);
  screen.getByDisplayValue('2.34');
  act(() => form.set('heSo', ''));
  expect(screen.getByLabelText(field('Hệ số')).props.value).toBe('');

  const { rerender } = render(<InputNB label="Tên" defaultValue="An" />);
  rerender(<InputNB label="Tên" defaultValue="" />);
  expect(screen.getByDisplayValue('An')).toBeTruthy();
});

// While the box is in use, 1 may still become 15 and stays without a message, but 150 can't come
// back under 20 by typing on. Leaving the box brings the message for 1, and submitting is refused.
// "15,5 đ" then reaches the form as "15.5", without its unit and with a point.
it('speaks of a score below the least one only once its box is left', () => {
  const form = new FormState();
  show(<ScoreField control={form} name="diem" label="Điểm" min={5} max={20} />);
  const box = screen.getByLabelText(field('Điểm'));
  fireEvent(box, 'focus');
  fireEvent.changeText(box, '1');
  expect(screen.queryByText(/^Giá trị/)).toBeNull();
  fireEvent.changeText(box, '150');
  screen.getByText('Giá trị tối đa là 20');
  fireEvent.changeText(box, '1');
  fireEvent(box, 'blur');
  screen.getByText('Giá trị tối thiểu là 5');
  const send = jest.fn();
  act(form.submit(send));
  expect(send).not.toHaveBeenCalled();
  fireEvent.changeText(box, '15,5 đ');
  act(form.submit(send));
  expect(send).toHaveBeenCalledWith({ diem: '15.5' });
});

// A missing least score counts as -1, so the minus sign is offered; from 0 upwards it isn't
// needed.
it.each([
  [-10, 'numbers-and-punctuation'],
  [undefined, 'numbers-and-punctuation'],
  [0, 'numeric'],
])('offers iPhones a minus sign where the least score is %s', (min, keyboardType) => {
  show(<ScoreField control={new FormState()} name="diem" label="Điểm" min={min} />);
  expect(screen.getByLabelText(field('Điểm')).props.keyboardType).toBe(keyboardType);
});

// The form holds null for "ky" and nothing for "hop", so only the second is reported as required.
it('shows a date in chips and hands the form the picked one', () => {
  const form = new FormState({ ky: null });
  show(
    <>
      <DatePickerForm control={form} name="ky" label="Ngày ký" isRequired mode="date" />
      <DatePickerForm control={form} name="hop" label="Họp" isRequired />
    </>,
  );
  act(form.submit(jest.fn()));
  // An empty date of a record is an answer; one that nobody gave is not.
  expect(screen.getAllByText('Bắt buộc')).toHaveLength(1);
  // Months count from 0, so 2 is March.
  act(() => form.set('hop', new Date(2025, 2, 3, 7, 30)));
  fireEvent.press(screen.getByRole('button', { name: field('Họp 07:30 03/03/2025') }));
  expect(screen.queryByText('Bắt buộc')).toBeNull();

  // The props of the latest drawing, which belong to the picker that the press has just opened.
  const { isVisible, onConfirm } = jest.mocked(DateTimePicker).mock.lastCall![0];
  expect(isVisible).toBe(true);
  const picked = new Date(2025, 2, 4, 8);
  act(() => onConfirm(picked));
  expect(form.get('hop')).toBe(picked);
  expect(screen.getByText('04/03/2025')).toBeTruthy();
});

// The required "khoa" offers no way to take its choice back. The two others do, and end as null,
// not undefined, each with its placeholder again.
it('takes back what needs no answer, so that null is sent', () => {
  const form = new FormState({ donVi: 'toan', khoa: 'ly', ky: '2025-03-03' });
  show(
    <>
      <SingleSelectForm control={form} name="donVi" label="Đơn vị" data={units} />
      <SingleSelectForm control={form} name="khoa" label="Khoa" data={units} required />
      <DatePickerForm control={form} name="ky" label="Ngày ký" mode="date" />
    </>,
  );
  expect(screen.queryByLabelText(/^Bỏ chọn Khoa/)).toBeNull();
  for (const chosen of ['Đơn vị Khoa Toán', 'Ngày ký 03/03/2025']) {
    fireEvent.press(screen.getByLabelText(`Bỏ chọn ${chosen}`));
  }
  expect(form.values()).toEqual({ donVi: null, khoa: 'ly', ky: null });
  expect(screen.getAllByText('Chọn')).toHaveLength(2);
});

// A caller's onChangeValue takes the place of writing into the form, so such a caller has to store
// the value itself.
it('leaves the value to a caller that asks for it', () => {
  const form = new FormState();
  const onChangeValue = jest.fn();
  show(<InputNBForm control={form} name="heSo" label="Hệ số" onChangeValue={onChangeValue} />);
  fireEvent.changeText(screen.getByLabelText(field('Hệ số')), '2');
  expect(onChangeValue).toHaveBeenCalledWith('2');
  expect(form.get('heSo')).toBeUndefined();
});

// "toan" was ticked first, yet "cntt" leads after the press. Pressing both again unticks them, and
// a choice with nothing ticked fails the required rule.
it('ticks what the form holds, also when it comes later', () => {
  const form = new FormState();
  show(<MultiChoiceForm control={form} name="khoa" data={units} required />);
  act(() => form.fill({ khoa: ['toan'] }));
  expect(screen.getByRole('checkbox', { checked: true })).toHaveAccessibleName('Khoa Toán');
  fireEvent.press(screen.getByText('Khoa Công nghệ thông tin'));
  expect(form.get('khoa')).toEqual(['cntt', 'toan']);
  for (const { label } of units.slice(0, 2)) fireEvent.press(screen.getByText(label));
  act(form.submit(jest.fn()));
  screen.getByText('Bắt buộc');
});
