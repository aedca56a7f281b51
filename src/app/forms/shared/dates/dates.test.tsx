/*
 * Checks the choice of months and years on wheels, from the list of years through single fields
 * and a span up to whole forms. The tests turn the wheels by presses and arrow keys, then look at
 * what onChange or the form's submit handler receives. Turned wheels hold a form back until they
 * are agreed to, cancelled or turned back to the stored date.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { FormState } from '@/common/components/fields/formState';
import { DVMC_TYPE, EKieuDuLieu, ELoaiThoiGianThucHien, ELoaiTruongThongTinTinh } from '@/core/constants/formFields';
import type { ResearchType } from '@/network/records/forms';

import { DynamicForm } from '../../dynamicForm/DynamicForm';
import { elementOf } from '../../dynamicForm/formElement';
import { DateFromTo } from '../../quyTrinhDong/dates/DateFromTo';
import { QuyTrinhDong } from '../../quyTrinhDong/QuyTrinhDong';
import { InApp } from '../testing/InApp';
import { getYearList } from './monthValues';
import { WheelField } from './WheelField';

jest.mock('@/core/navigation/navigation', () => ({}));
// Today is 15 June 2025 in all tests; the wheels' start without a value and the expected years
// depend on it.
jest.useFakeTimers({ now: new Date('2025-06-15T03:00:00Z') });

// An absent bound gives 1925 below or 2025 above. One that is no plain year, such as a date or a
// timestamp, gives 1975 or 2075, 50 years either side of today.
it.each([
  [undefined, undefined, 1925, 2025],
  [2000, '2030', 2000, 2030],
  ['2024-01-01', null, 1975, 2025],
  [1_700_000_000_000, 1_800_000_000_000, 1975, 2075],
])('offers the years from %s to %s as %s to %s', (min, max, first, last) => {
  const years = getYearList(min, max);
  // The length shows that no year is missing or doubled: 1925 to 2025 makes 101.
  expect([years[0], years.at(-1), years.length]).toEqual([first, last, last - first + 1]);
});

it('stays empty until a month is agreed to, and starts from the value at each opening', () => {
  const onChange = jest.fn();
  render(<WheelField type="month" label="Từ" onChange={onChange} />);
  const open = () => fireEvent.press(screen.getByLabelText(/^Từ/));
  open();
  fireEvent.press(screen.getByText('Tháng 3'));
  fireEvent.press(screen.getByText('Huỷ'));
  open();
  expect(onChange).not.toHaveBeenCalled();
  const press = (key: string) => fireEvent(screen.getByLabelText('Năm'), 'keyDown', { key, preventDefault() {} });
  // Three steps up from 2025 and one down lead to 2023. The month is June, today's, because the
  // March turned to earlier went with the cancelling.
  for (const key of ['ArrowUp', 'ArrowUp', 'ArrowUp', 'ArrowDown']) press(key);
  fireEvent.press(screen.getByText('Đồng ý'));
  expect(onChange.mock.calls).toEqual([['2023-06-01T07:00:00.000Z']]);
});

it('turns by one row at each of several quick presses', () => {
  const onChange = jest.fn();
  render(<WheelField type="month" label="Từ" value="2024-03-15" onChange={onChange} />);
  fireEvent.press(screen.getByLabelText(/^Từ/));
  for (const month of [4, 5, 6]) {
    // The presses fall on the same spot 200 ms apart, like those of someone who keeps pressing the
    // row below the middle. Each must count, which is why Wheel calls heedNextPress.
    const nativeEvent = { pageX: 100, pageY: 600, timestamp: 10_000 + month * 200 };
    fireEvent.press(screen.getByText(`Tháng ${month}`), { nativeEvent });
  }
  fireEvent.press(screen.getByText('Đồng ý'));
  expect(onChange.mock.calls).toEqual([['2024-06-01T07:00:00.000Z']]);
});

it('keeps a stored date when nobody turned the wheels, also outside the bounds', () => {
  const onChange = jest.fn();
  // The list would end at 2025, but the stored 2028 is added to it. Otherwise the wheel would
  // start at 2025, and agreeing would overwrite the date.
  render(<WheelField type="month" label="Đến" value="2028-06-15" onChange={onChange} />);
  fireEvent.press(screen.getByLabelText(/^Đến/));
  fireEvent.press(screen.getByText('Đồng ý'));
  expect(onChange).not.toHaveBeenCalled();
});

it('asks to agree to a turned start before the other end of a span opens', () => {
  const onChange = jest.fn();
  const value = { start: '2024-06-15', end: '2025-02-15' };
  render(<DateFromTo type="month" format="MM/YYYY" value={value} onChangeValue={onChange} />, { wrapper: InApp });
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  const month = () => screen.getByLabelText('Tháng').props['aria-valuetext'] as string;
  const message = 'Hãy bấm Đồng ý hoặc Huỷ';
  press('06/2024');
  // Nothing has been turned yet, so the other end opens at once.
  press('02/2025');
  expect(month()).toBe('Tháng 2');
  press('06/2024');
  press('Tháng 3');
  // Turning alone brings no message; it appears on the attempt to leave for the other end, and the
  // wheels stay at the start's March.
  expect(screen.queryByText(message)).toBeNull();
  press('02/2025');
  screen.getByText(message);
  expect(month()).toBe('Tháng 3');

  press('Đồng ý');
  expect(screen.queryByText(message)).toBeNull();
  // Only the start has changed, to the first of the month; the end keeps its stored day.
  expect(onChange.mock.calls).toEqual([[{ ...value, start: '2024-03-01T07:00:00.000Z' }]]);
  press('02/2025');
  expect(month()).toBe('Tháng 2');
});

describe('a form isn’t sent while wheels show what nobody agreed to', () => {
  const stored = '2024-06-15';
  const month = { ma: 'thang', ten: 'Từ', kieuDuLieu: EKieuDuLieu.MONTH };
  const year = elementOf(DVMC_TYPE.YEAR_PICKER, 'nam', 'Từ');
  const research = (loaiThoiGianThucHien: ResearchType['loaiThoiGianThucHien']): ResearchType => ({
    _id: 't',
    loaiThoiGianThucHien,
    timelineLabel: 'Từ',
    // Asks for no members.
    danhSachCauHinhTruongThongTinTinh: [
      { loaiTruongThongTinTinh: ELoaiTruongThongTinTinh.DANH_SACH_THANH_VIEN, maTruongThongTinDungSau: 'khác' },
    ],
  });
  const { THANGNAM, THOIGIANCUTHE_YYYY } = ELoaiThoiGianThucHien;

  it.each([
    [
      'a month',
      { thang: stored },
      (form: FormState) => <QuyTrinhDong invisible control={form} formKhaiBao={[month]} />,
    ],
    ['a year', { nam: stored }, (form: FormState) => <DynamicForm control={form} formInput={[year]} />],
    [
      'a span',
      { thoiGian: { start: stored, end: stored } },
      (form: FormState) => <QuyTrinhDong control={form} loaiHinh={research(THANGNAM)} />,
    ],
    [
      'a point in time',
      { mocThoiGianTinh: stored },
      (form: FormState) => <QuyTrinhDong control={form} loaiHinh={research(THOIGIANCUTHE_YYYY)} />,
    ],
  ])('of %s', async (_, start, fieldsOf) => {
    const form = new FormState(start);
    const sent = jest.fn();
    const send = () => act(form.submit(sent));
    // A field's chip may show the same text as a row of its wheel. The wheel comes later in the
    // tree, so the last match is the row.
    const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1)!);
    render(fieldsOf(form), { wrapper: InApp });
    await act(async () => {});
    fireEvent.press(screen.getByLabelText(/^Từ/));
    // The stored year is 2024, so from here on the wheels differ from it and hold the form.
    press('2023');
    send();
    expect(sent).not.toHaveBeenCalled();
    screen.getByText('Hãy bấm Đồng ý hoặc Huỷ');

    // Back at the stored year there is nothing left to decide, so the form can be sent although
    // nobody pressed "Agree".
    press('2024');
    send();
    expect(sent).toHaveBeenCalledTimes(1);

    press('2023');
    send();
    // Cancelling closes the wheels, which ends their hold and removes the message.
    press('Huỷ');
    expect(screen.queryByText('Hãy bấm Đồng ý hoặc Huỷ')).toBeNull();
    send();
    // Both sendings carry the values the form began with; the turned 2023 never reached it.
    expect(sent.mock.calls).toEqual([[start], [start]]);
  });
});
