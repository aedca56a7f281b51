/*
 * Opens the lesson content form as a lecturer and checks what it starts from and what it sends.
 * Both tests take the first lesson of the lecturer's first class, and set faults on the session
 * list, which the screen reads on opening and again on saving. What the gateway received is then
 * compared with what was typed and stored.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { app, renderScreen } from '@/testing/renderScreen';

import { taughtBy } from '../../../../../gateway/data/classes';
import { known } from '../../../../../gateway/data/people';
import { session } from '../../../../../gateway/data/records';
import { lessonsOf } from '../../../../../gateway/data/timetable';
import NoiDungBuoiHoc from './NoiDungBuoiHoc';

jest.mock('@/platform/RichTextEditor', () => ({ RichTextEditor: () => null }));

const opened = session(lessonsOf(taughtBy(known('gv001'), 0)[0]!)[0]!, '');

it.each([403, 500])('starts from the content that was handed over where the sessions answer %d', async (status) => {
  await app.gateway.fault({ path: '*/nhan-su/thoi-khoa-bieu', status });
  // Only the handed-over record has this title, so finding it in a field shows that the form fell
  // back on that record.
  await renderScreen(NoiDungBuoiHoc, { as: 'gv001', params: { dataBuoiHoc: { ...opened, tieuDeBaiHoc: 'Bài 1' } } });
  expect(await screen.findByDisplayValue('Bài 1')).toBeTruthy();
});

it('starts from the content that is stored now, and keeps what another lecturer saves meanwhile', async () => {
  const store = (tieuDeBaiHoc: string, noiDungBaiHoc: string) =>
    app.gateway.fault({
      path: '*/nhan-su/thoi-khoa-bieu',
      body: { data: [{ ...opened, tieuDeBaiHoc, noiDungBaiHoc }] },
      times: 1,
    });
  await store('Bài 1 (mới)', '<p>Đọc chương 1</p>');
  await renderScreen(NoiDungBuoiHoc, { as: 'gv001', params: { dataBuoiHoc: opened } });
  fireEvent.changeText(await screen.findByDisplayValue('Bài 1 (mới)'), 'Bài 1 và 2');

  // The opening read has used up the first answer. This one meets the read on saving, with only
  // the text changed by somebody else.
  await store('Bài 1 (mới)', '<p>Đọc chương 1 và 2</p>');
  fireEvent.press(screen.getByText('Cập nhật'));
  await screen.findByText('Cập nhật thành công');
  const [sent] = (await app.gateway.requests(opened._id)).map(({ body }) => body);
  // The title comes from the form, the text from the later stored record, because the form left
  // the text untouched.
  expect(sent).toMatchObject({ tieuDeBaiHoc: 'Bài 1 và 2', noiDungBaiHoc: '<p>Đọc chương 1 và 2</p>' });
});
