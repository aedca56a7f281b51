/*
 * Checks how stored answers are read back: first by getValue alone, then in a table within a
 * filled form, whose row is opened on a screen of its own. Navigation, links and the student
 * lookup are mocked, so the last test hands the parameters caught from the first screen to the
 * second one itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { EKieuDuLieu } from '@/core/constants/formFields';
import { pushScreenOnce } from '@/core/navigation/navigation';
import { showLink } from '@/core/utils/showLink';
import { getDSSinhVien } from '@/network/calls/studentLookups';
import type { FormFieldConfig } from '@/network/records/forms';

import { InApp } from '../../shared/testing/InApp';
import { FilledForm } from '../FilledForm';
import ViewTable from '../screens/ViewTable';
import { getValue } from './getValue';
import type { ViewTableParams } from './ItemTable';

jest.mock('@/core/navigation/navigation', () => ({ pushScreenOnce: jest.fn() }));
jest.mock('@/core/utils/showLink', () => ({ showLink: jest.fn() }));
jest.mock('@/network/calls/studentLookups', () => ({ getDSSinhVien: jest.fn() }));

const { TEXT, NUMBER, BOOLEAN, DATE, HOUR, MONTH, FILE, TABLE, SINH_VIEN, DANHMUC, DOAN_VAN_BAN } = EKieuDuLieu;

// Zero stays '0' because only an empty text gives way to '--'. A BOOLEAN without an answer reads
// as no, and a list is joined by commas without spaces.
it.each<[FormFieldConfig['kieuDuLieu'], unknown, string]>([
  [TEXT, undefined, '--'],
  [NUMBER, 0, '0'],
  [BOOLEAN, false, 'Không'],
  [BOOLEAN, undefined, 'Không'],
  [DATE, '2025-03-01T02:30:00.000Z', '01/03/2025'],
  [DATE, '', '--'],
  [MONTH, '2025-03-01T07:00:00.000Z', '03/2025'],
  [FILE, 'https://files.test/a.pdf', 'Xem chi tiết'],
  [FILE, [], '--'],
  [DANHMUC, ['A', 'B'], 'A,B'],
  [DOAN_VAN_BAN, undefined, '<p>Hướng dẫn</p>'],
])('reads %s %j as %s', (kieuDuLieu, value, text) => {
  // Each kind gets this default, but only DOAN_VAN_BAN reads it: TEXT without a value must still
  // give '--'.
  const customDefaultValue = '<p>Hướng dẫn</p>';
  expect(getValue({ ma: 'a', kieuDuLieu, customDefaultValue, value: { value } })).toBe(text);
});

// What a field without an answer was stored as.
it.each([
  [TEXT, '--'],
  [BOOLEAN, 'Không'],
] as const)('reads %s stored as an empty record as %s', (kieuDuLieu, text) => {
  // Were `{}` not turned into undefined, it would be truthy, and BOOLEAN would read as yes.
  expect(getValue({ ma: 'a', kieuDuLieu, value: {} })).toBe(text);
  expect(getValue({ ma: 'a', kieuDuLieu, value: { value: {} } })).toBe(text);
});

const columns: FormFieldConfig[] = [
  { ma: 'co', ten: 'Đã thi', kieuDuLieu: BOOLEAN },
  { ma: 'gio', ten: 'Giờ thi', kieuDuLieu: HOUR, truongThongTinLienQuan: 'co', giaTriLienQuan: true },
  { ma: 'sv', ten: 'Sinh viên', kieuDuLieu: SINH_VIEN },
  { ma: 'tep', ten: 'Tệp', kieuDuLieu: FILE },
];
const table = {
  ma: 'bang',
  ten: 'Học phần',
  kieuDuLieu: TABLE,
  danhSachCot: columns,
  danhSachCotHienThi: ['sv', 'tep'],
};
const row = { co: false, gio: '2025-03-01T02:30:00.000Z', sv: 'sv1', tep: ['https://files.test/a.pdf', 'b.pdf'] };

it('shows people by name in a table, opens its files, and the whole row on a screen of its own', async () => {
  const answer = { status: true, data: { data: { result: [{ ssoId: 'sv1', ten: 'Nguyễn Văn An' }] } } };
  jest.mocked(getDSSinhVien).mockResolvedValue(answer as never);
  render(<FilledForm fields={[table]} values={{ bang: { value: [row] } }} />, { wrapper: InApp });
  // Lets the mocked lookup resolve, so that the name is drawn before it is searched for.
  await act(async () => {});

  fireEvent.press(screen.getByText('Xem chi tiết 1'));
  expect(showLink).toHaveBeenLastCalledWith('b.pdf');
  fireEvent.press(screen.getByText('Nguyễn Văn An'));
  const params = jest.mocked(pushScreenOnce).mock.lastCall![1] as ViewTableParams;

  render(<ViewTable route={{ params }} />, { wrapper: InApp });
  await act(async () => {});
  // getByText throws unless exactly one element matches, so it needs no expect.
  for (const text of ['Đã thi', 'Không', 'Nguyễn Văn An']) screen.getByText(text);
  // The hour depends on `co` being true, and this row holds false.
  expect(screen.queryByText('Giờ thi')).toBeNull();
  for (const [i, file] of row.tep.entries()) {
    fireEvent.press(screen.getByText(`Xem chi tiết ${i + 1}`));
    // Here the column's name goes along as the title; the table above passes the address alone.
    expect(showLink).toHaveBeenLastCalledWith(file, 'Tệp');
  }
});
