import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { getDSKyHoc } from '@/network/calls/courseRegistration';

import { FilterLHP } from './FilterLHP';
import { SelectHocKy } from './SelectHocKy';
import { ViewFilterNB } from './ViewFilterNB';

jest.mock('@/network/calls/courseRegistration', () => ({ getDSKyHoc: jest.fn() }));

const show = async (children: ReactNode) => {
  render(
    <PortalProvider>
      {children}
      <PortalHost name="AppModal" />
    </PortalProvider>,
  );
  await act(async () => {});
};
const choose = (shown: string, choice: string) => {
  fireEvent.press(screen.getByText(shown));
  fireEvent.press(screen.getByText(choice));
};

const semesters = [
  { ma: '20242', ten: 'Học kỳ 2', soTuan: 20 },
  { ma: '20241', ten: 'Học kỳ 1', soTuan: 19 },
];

it('reports the newest semester as soon as it is known, and then each choice', async () => {
  jest.mocked(getDSKyHoc).mockResolvedValue({ status: true, data: { data: semesters } } as never);
  const [onChange, onChangeObject] = [jest.fn(), jest.fn()];
  await show(<SelectHocKy onChange={onChange} onChangeObject={onChangeObject} />);
  choose('Học kỳ 2', 'Học kỳ 1');
  expect(onChange.mock.calls).toEqual([['20242'], ['20241']]);
  expect(onChangeObject.mock.calls).toEqual(semesters.map((semester) => [semester]));
});

it('reports that there is no semester when they can’t be loaded', async () => {
  jest.mocked(getDSKyHoc).mockResolvedValue({ status: false } as never);
  const onChange = jest.fn();
  await show(<SelectHocKy onChange={onChange} />);
  expect(onChange.mock.calls).toEqual([[undefined]]);
});

const rounds = [
  { label: 'Đợt 1', value: '1' },
  { label: 'Đợt 2', value: '2' },
];

it('shows the first choice, of which only one of the two filters tells', async () => {
  const [quiet, telling] = [jest.fn(), jest.fn()];
  await show(<ViewFilterNB data={rounds} onChange={quiet} />);
  expect(screen.getByText('Đợt 1')).toBeTruthy();
  expect(quiet).not.toHaveBeenCalled();

  await show(<FilterLHP label="Đợt" data={rounds} onChange={telling} />);
  expect(telling.mock.calls).toEqual([
    ['', -1],
    ['1', 0],
  ]);
});
