/*
 * Renders the semester filter and the two filters for rounds inside WithModals and checks which
 * choice shows first, what a pick sets off and whether the caller is told of it. The gateway call
 * for the semesters is mocked, so the tests that need it set its answer before they render.
 * Registrations joins the hook, the picker and a load that depends on both, so that one press runs
 * the whole way to new rows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ActivityIndicator, Text } from 'react-native';

import { getDSKyHoc } from '@/network/calls/courseRegistration';
import { WithModals } from '@/testing/WithModals';

import { Loaded } from '../load/Loaded';
import { useLoad } from '../load/useLoad';
import { FilterLHP } from './FilterLHP';
import { SelectHocKy, useSemester } from './SelectHocKy';
import { ViewFilterNB } from './ViewFilterNB';

jest.mock('@/network/calls/courseRegistration', () => ({ getDSKyHoc: jest.fn() }));

/**
 * The empty act lets answers that are already settled reach the components before the test goes on
 * to its first expectation.
 */
const show = async (children: ReactNode) => {
  render(<WithModals>{children}</WithModals>);
  await act(async () => {});
};
/**
 * getByText fails on no match and on several, so both texts must each stand once on the screen at
 * the moment they are pressed.
 */
const choose = (shown: string, choice: string) => {
  fireEvent.press(screen.getByText(shown));
  fireEvent.press(screen.getByText(choice));
};

const semesters = [
  { ma: '20242', ten: 'Học kỳ 2', soTuan: 20 },
  { ma: '20241', ten: 'Học kỳ 1', soTuan: 19 },
];

function Registrations({ load }: { load: (semester?: string) => Promise<string[]> }) {
  const semester = useSemester();
  // The semester is named twice: its value as a dependency, so that another one loads anew, and
  // the whole choice as what the load waits for.
  const rows = useLoad(() => load(semester.value), [load, semester.value], { after: semester });
  return (
    <>
      <SelectHocKy choice={semester} />
      <Loaded of={rows}>{([row]) => <Text>{row}</Text>}</Loaded>
    </>
  );
}

it('loads for the newest semester, then for each that is chosen, and tries again after the semesters failed', async () => {
  // The single answer is used up first, so the first load of the semesters fails and the one after
  // the retry succeeds.
  jest.mocked(getDSKyHoc).mockResolvedValueOnce({ status: false } as never);
  jest.mocked(getDSKyHoc).mockResolvedValue({ status: true, data: { data: semesters } } as never);
  const load = jest.fn(async (semester?: string) => [`Lớp của ${semester}`]);
  await show(<Registrations load={load} />);
  expect(load).not.toHaveBeenCalled();
  // The failure is told once, with no empty choice beside it.
  expect(screen.getByText('Đã có lỗi xảy ra')).toBeTruthy();
  expect(screen.queryByText('Chọn kỳ học')).toBeNull();

  fireEvent.press(screen.getByText('Thử lại'));
  // The semesters and the rows are both waiting now, yet only one spinner may show.
  expect(screen.UNSAFE_getAllByType(ActivityIndicator)).toHaveLength(1);
  await act(async () => {});
  expect(screen.getByRole('combobox', { name: 'Chọn kỳ học' })).toHaveAccessibilityValue({ text: 'Học kỳ 2' });
  expect(screen.getByText('Lớp của 20242')).toBeTruthy();
  choose('Học kỳ 2', 'Học kỳ 1');
  expect(await screen.findByText('Lớp của 20241')).toBeTruthy();
  // Once for 20242 and once for 20241: neither the failure nor the retry adds a call.
  expect(load).toHaveBeenCalledTimes(2);
});

it.each([
  [true, 'Học kỳ 2'],
  [false, 'Học kỳ sau'],
])('opens on the newest semester, or on the newest that has begun: %s', async (hasBegun, name) => {
  // It begins 864e5 milliseconds, one day, from now. With hasBegun it is passed over and place 1
  // shows, since a semester without a start counts as begun; without hasBegun place 0 shows.
  const next = { ma: '20251', ten: 'Học kỳ sau', thoiGianBatDau: new Date(Date.now() + 864e5).toISOString() };
  jest.mocked(getDSKyHoc).mockResolvedValue({ status: true, data: { data: [next, ...semesters] } } as never);
  const Semester = () => <SelectHocKy choice={useSemester({ hasBegun })} />;
  await show(<Semester />);
  expect(screen.getByRole('combobox', { name: 'Chọn kỳ học' })).toHaveAccessibilityValue({ text: name });
  choose(name, 'Học kỳ 1');
  expect(screen.getByText('Học kỳ 1')).toBeTruthy();
});

const rounds = [
  { label: 'Đợt 1', value: '1' },
  { label: 'Đợt 2', value: '2' },
];

it('shows the first choice, of which only one of the two filters tells', async () => {
  const [quiet, telling] = [jest.fn(), jest.fn()];
  await show(<ViewFilterNB data={rounds} onChange={quiet} />);
  expect(screen.getByText('Đợt 1')).toBeTruthy();
  // ViewFilterNB keeps its first choice to itself, so a caller has to start from that value on its
  // own.
  expect(quiet).not.toHaveBeenCalled();

  await show(<FilterLHP label="Đợt" data={rounds} onChange={telling} />);
  // The last call carries the value of the first round and its place in the list, 0.
  expect(telling.mock.calls).toEqual([
    ['', -1],
    ['1', 0],
  ]);
});
