/*
 * Opens a stored relative, changes one field, saves, and compares the request that reaches the
 * gateway with the stored facts plus the expected change.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { app } from '@/testing/renderScreen';

import { openEntry } from '../openEntry';

/**
 * The month '03' has to become the number 3 to show as 'Tháng 3'.
 */
const stored = {
  _id: 'quan-he-gia-dinh-ve-ban-than-gv001-1',
  hoVaTen: 'An',
  moiQuanHe: 'Con đẻ',
  namSinh: '2010',
  thangSinh: '03',
  ngaySinh: '31',
  noiThuongTru: '5 phố Huế, Hà Nội',
};

const path = `/tcns/quan-he-gia-dinh-ve-ban-than/me/${stored._id}`;

// With only the year changed, the address goes back as the same single text, and the separate
// street is null.
it.each([
  ['the year', '2010', '2011', { namSinh: 2011, hoKhauSoNha: null }],
  ['the address', '5 phố Huế, Hà Nội', '7 phố Huế, Hà Nội', { noiThuongTru: '7 phố Huế, Hà Nội' }],
])('shows a birthday and an address that are stored as texts, and keeps them when %s changes', async (...change) => {
  const [, from, to, changed] = change;
  await openEntry('GIADINHMETABLE', stored);
  await screen.findByText('Tháng 3');
  screen.getByText('31');
  fireEvent.changeText(screen.getByDisplayValue(from), to);
  fireEvent.press(screen.getByRole('button', { name: 'Cập nhật' }));
  await screen.findByText('Cập nhật thành công');
  const { _id, ...facts } = stored;
  expect(await app.gateway.requests(path)).toMatchObject([{ body: { ...facts, ...changed } }]);
});
