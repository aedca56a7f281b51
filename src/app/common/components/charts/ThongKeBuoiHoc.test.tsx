/*
 * Renders the attendance statistics without a sheet and checks the total in the ring's middle and
 * the counts in its spoken label.
 */
import { render, screen } from '@testing-library/react-native';

import type { ClassSession } from '@/network/records/classes';

import { ThongKeBuoiHoc } from './ThongKeBuoiHoc';

/**
 * Without a second argument both fields hold the same state, and such a session must still add
 * only 1 to its count.
 */
const session = (own?: ClassSession['trangThaiDiemDanhCaNhan'], trangThaiDiemDanh = own): ClassSession => ({
  _id: '',
  trangThaiDiemDanhCaNhan: own,
  trangThaiDiemDanh,
});

it.each<[ClassSession[] | undefined, string, number[]]>([
  [undefined, '--', [0, 0, 0, 0, 0]],
  [
    [session('CO_MAT'), session('VANG_CO_PHEP', 'DA_DIEM_DANH'), session(undefined, 'CHUA_DIEM_DANH')],
    '3',
    [1, 0, 1, 0, 1],
  ],
])('counts each session once by either state (%#)', (listBuoiHoc, total, counts) => {
  render(<ThongKeBuoiHoc isOpen notActionSheet onClose={() => {}} listBuoiHoc={listBuoiHoc} />);
  screen.getByText(`${total}\nTỔNG`);
  expect(screen.getByRole('img').props.accessibilityLabel.match(/\d+/g).map(Number)).toEqual(counts);
});
