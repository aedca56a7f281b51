/*
 * Renders `RecordTable` for one history at a time against the test gateway. The tests cover
 * loading with a retry, going on to a second page, opening the form while editing and handing out
 * details while reading.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import type { RecordFormParams } from '../params';
import { RecordTable } from './RecordTable';

const PATH = '/tcns/quan-he-gia-dinh-ve-ban-than/me';

// A failed load must offer a retry and not pass for a history without entries.
it('tells a failure from an empty table, opens the form on an entry and loads again after a save', async () => {
  await app.gateway.fault({ path: `${PATH}/page`, status: 500, times: 1 });
  const Family = () => <RecordTable kind="GIADINHMETABLE" recordId="staff-gv001" isEditing />;
  await renderScreen(Family, { as: 'gv001' });
  fireEvent.press(await screen.findByText('Thử lại'));
  fireEvent.press(await screen.findByText('Con đẻ'));

  await waitFor(() => expect(currentScreen()[0]).toBe('GIADINHMETABLE'));
  // The table hands its own reload to the form as `onRefresh`. Calling it here stands for a
  // finished save.
  const { idUser, item, onRefresh } = currentScreen()[1] as RecordFormParams;
  expect({ idUser, item }).toMatchObject({ idUser: 'staff-gv001', item: { moiQuanHe: 'Con đẻ', thangSinh: 3 } });
  onRefresh?.();
  // Three requests: the failed one, the retry and the reload after `onRefresh`.
  await waitFor(async () => expect(await app.gateway.requests(PATH)).toHaveLength(3));
});

it('goes on after a page of courses with a null in it', async () => {
  const path = '/tcns/qua-trinh-dao-tao-boi-duong/me/page';
  // The null and nine courses make ten rows. The null must neither break the table nor keep the
  // second page from being asked for.
  const result = [null, ...Array.from({ length: 9 }, (_, i) => ({ _id: String(i), khoaBoiDuongTapHuan: `Khoá ${i}` }))];
  await app.gateway.fault({ path, status: 200, body: { success: true, data: { result } }, times: 1 });
  await renderScreen(() => <RecordTable kind="QUATRINHDTBDTABLE" recordId="staff-gv001" />, { as: 'gv001' });
  await screen.findByText('Khoá 8');
  expect(await app.gateway.requests(path)).toHaveLength(2);
});

// Without `isEditing`, a press hands over the details and no button for adding is shown.
it('shows the details of an entry to whoever only reads, with "--" for what is missing', async () => {
  const onShowDetail = jest.fn();
  const Family = () => <RecordTable kind="GIADINHMETABLE" recordId="staff-gv001" onShowDetail={onShowDetail} />;
  await renderScreen(Family, { as: 'gv001' });
  fireEvent.press(await screen.findByText('Con đẻ'));
  expect(screen.queryByText('Thêm mới')).toBeNull();
  const [rows] = onShowDetail.mock.lastCall as [{ label: string; value: string }[]];
  // The first row is skipped. The second holds the date as day-month-year without leading zeros,
  // the third has no value and so shows the dashes.
  expect(rows.slice(1, 3)).toMatchObject([{ value: expect.stringMatching(/^5-3-\d{4}$/) }, { value: '--' }]);
});
