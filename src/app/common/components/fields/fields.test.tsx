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

jest.mock('@/platform/DateTimePicker', () => ({ DateTimePicker: jest.fn(() => null) }));

const show = (children: ReactNode) => render(<WithModals>{children}</WithModals>);
const { NUMBER, DECIMAL } = EKieuDuLieu;

const units = [
  { label: 'Khoa Công nghệ thông tin', value: 'cntt' },
  { label: 'Khoa Toán', value: 'toan' },
  { label: 'Khoa Lý', value: 'ly' },
];

it.each([
  [{ required: true }, '', 'Bắt buộc'],
  [{ required: true }, 0, undefined],
  [{ min: 0, type: DECIMAL }, '-5', 'Giá trị tối thiểu là 0'],
  [{ max: 0 }, '0.5', 'Giá trị tối đa là 0'],
  [{ min: 5 }, '', undefined],
  [{ min: 5 }, undefined, undefined],
  [{ min: 5, max: 9 }, '9', undefined],
  [{ min: 2, max: 3 }, '2,5', undefined],
  [{ type: DECIMAL }, '1,234.5', 'Vui lòng nhập một số'],
  [{ type: NUMBER }, '1.2.3', 'Vui lòng nhập một số'],
  [{}, 'chữ', undefined],
])('judges by %j the value %j: %s', (bounds, value, message) => {
  expect(inputRule(bounds)(value)).toBe(message);
});

it.each([
  [NUMBER, '12a,5-', '12.5'],
  [NUMBER, '1.200.000,5', '1200000.5'],
  [undefined, 'một, hai', 'một, hai'],
])('takes numbers as they will be saved: %s %s', (type, typed, saved) => {
  const form = new FormState();
  show(<InputNBForm control={form} name="heSo" label="Hệ số" type={type} />);
  fireEvent.changeText(screen.getByLabelText(field('Hệ số')), typed);
  expect(form.get('heSo')).toBe(saved);
  screen.getByDisplayValue(saved);
});

it('shows how a number with decimals was understood once its field is left', () => {
  const form = new FormState();
  show(<InputNBForm control={form} name="heSo" label="Hệ số" type={DECIMAL} />);
  const box = screen.getByLabelText(field('Hệ số'));
  const held = ['66.', '66.667', '350.000'].map((typed) => {
    fireEvent.changeText(box, typed);
    screen.getByDisplayValue(typed);
    return form.get('heSo');
  });
  expect(held).toEqual(['66', '66.667', '350000']);
  fireEvent.changeText(box, '66.667');
  fireEvent(box, 'blur');
  screen.getByDisplayValue('66,667');
  act(() => form.set('heSo', '2.5'));
  screen.getByDisplayValue('2,5');
});

it('reads dots in an area as thousands, and leaves what is no number to the rules', () => {
  const form = new FormState();
  show(<InputNBForm control={form} name="dienTich" label="Diện tích" type={NUMBER} isQuantity />);
  const box = screen.getByLabelText(field('Diện tích'));
  const held = ['85.125', '85,5', '1.2.3'].map((typed) => {
    fireEvent.changeText(box, typed);
    return form.get('dienTich');
  });
  expect(held).toEqual(['85125', '85.5', '1.2.3']);
  fireEvent(box, 'blur');
  screen.getByDisplayValue('1.2.3');
  act(() => form.set('dienTich', 1200.5));
  screen.getByDisplayValue('1.200,5');
});

it.each([
  ['an area', { type: NUMBER, isQuantity: true }, 1200, '1.200', '12000'],
  ['an amount of hours', { type: DECIMAL }, 350_000, '350.000', '3500000'],
  ['a coefficient', { type: DECIMAL }, 2.34, '2,34', '2.34'],
])('adds a digit to %s as it is meant', (_, kind, held, shown, longer) => {
  const form = new FormState<{ so: string | number }>({ so: held });
  show(<InputNBForm control={form} name="so" label="Số" {...kind} />);
  const box = screen.getByDisplayValue(shown);
  fireEvent(box, 'focus');
  fireEvent.changeText(box, `${(box.props as { value: string }).value}0`);
  expect(form.get('so')).toBe(longer);
});

it('shows what the form holds, and its message', () => {
  const form = new FormState({ donVi: 'toan' });
  const field = (
    <SingleSelectForm control={form} name="donVi" label="Đơn vị" data={units} defaultValue="cntt" required />
  );
  show(field);
  screen.getByText('Khoa Toán');
  act(() => form.set('donVi', null));
  screen.getByText('Chọn');
  act(form.submit(jest.fn()));
  screen.getByText('Bắt buộc');
  fireEvent.press(screen.getByText('Chọn'));
  fireEvent.press(screen.getByText('Khoa Lý'));
  expect(form.get('donVi')).toBe('ly');
});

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

it.each([
  [-10, 'numbers-and-punctuation'],
  [undefined, 'numbers-and-punctuation'],
  [0, 'numeric'],
])('offers iPhones a minus sign where the least score is %s', (min, keyboardType) => {
  show(<ScoreField control={new FormState()} name="diem" label="Điểm" min={min} />);
  expect(screen.getByLabelText(field('Điểm')).props.keyboardType).toBe(keyboardType);
});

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
  act(() => form.set('hop', new Date(2025, 2, 3, 7, 30)));
  fireEvent.press(screen.getByRole('button', { name: field('Họp 07:30 03/03/2025') }));
  expect(screen.queryByText('Bắt buộc')).toBeNull();

  const { isVisible, onConfirm } = jest.mocked(DateTimePicker).mock.lastCall![0];
  expect(isVisible).toBe(true);
  const picked = new Date(2025, 2, 4, 8);
  act(() => onConfirm(picked));
  expect(form.get('hop')).toBe(picked);
  expect(screen.getByText('04/03/2025')).toBeTruthy();
});

it('leaves the value to a caller that asks for it', () => {
  const form = new FormState();
  const onChangeValue = jest.fn();
  show(<InputNBForm control={form} name="heSo" label="Hệ số" onChangeValue={onChangeValue} />);
  fireEvent.changeText(screen.getByLabelText(field('Hệ số')), '2');
  expect(onChangeValue).toHaveBeenCalledWith('2');
  expect(form.get('heSo')).toBeUndefined();
});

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
