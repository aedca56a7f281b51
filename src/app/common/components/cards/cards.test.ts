/*
 * Tests the logic behind the cards without rendering any: the times of calendar entries, the texts
 * of news, and how a survey round opens. Navigation, popups and survey calls are mocked, so the
 * survey tests read the outcome from what those mocks were given.
 */
import { navigateScreen } from '@/core/navigation/navigation';
import { popupCancel, showToastWarn } from '@/core/utils/interaction';
import { bieuMauKhaoSatTrucTuyen, getKetQuaKhaoSatByMe, getKetQuaKhaoSatCB } from '@/network/calls/surveys';

import { timeLine } from './ItemCalendar';
import { newsTexts } from './newsTexts';
import { openSurvey } from './openSurvey';

jest.mock('@/core/navigation/navigation', () => ({
  navigateScreen: jest.fn(),
  navigationRef: { addListener: jest.fn(), getCurrentRoute: jest.fn() },
}));
jest.mock('@/core/utils/interaction', () => ({ popupCancel: jest.fn(), showToastWarn: jest.fn() }));
jest.mock('@/network/calls/surveys', () => ({
  bieuMauKhaoSatTrucTuyen: jest.fn(),
  getKetQuaKhaoSatByMe: jest.fn(),
  getKetQuaKhaoSatCB: jest.fn(),
}));

describe('the times of a calendar entry', () => {
  // Date counts months from zero, so 2 is March: `day(3, 8)` is 08:00 on 3 March 2025 in local
  // time.
  const day = (date: number, hour: number) => new Date(2025, 2, date, hour);
  it.each([
    ['one day', day(3, 8), day(3, 10), false, '08:00', '10:00'],
    ['one day at home', day(3, 8), day(3, 10), true, '08:00', '10:00 03/03/2025'],
    ['two days', day(3, 8), day(4, 10), true, '08:00 03/03/2025', '10:00 04/03/2025'],
    ['no start', undefined, day(3, 10), true, '', '10:00 --'],
    ['neither', undefined, null, false, '', ''],
  ])('of %s', (_, start, end, home, before, after) => {
    // Leaves out the present time, which then comes from the clock. Only the two texts are
    // compared, so the result doesn't depend on when the test runs.
    expect(timeLine(start, end, home)).toMatchObject({ before, after });
  });

  // The exact start and the exact end both fall outside, since timeLine compares strictly.
  it.each([
    [8, false],
    [9, true],
    [10, false],
  ])('at %i o’clock under way: %s', (hour, isUnderWay) => {
    expect(timeLine(day(3, 8), day(3, 10), false, day(3, hour))).toMatchObject({ isUnderWay });
  });
});

it('shows either kind of news as plain text, and no date that it doesn’t have', () => {
  // The blank summary turns into the text for missing content, and the numeric entity in the title
  // becomes a dash.
  expect(newsTexts(' Học kỳ 1 &#8211; 2025 ', { content: { _id: '1', moTa: '  ', ngayDang: '2024-03-05' } })).toEqual({
    picture: undefined,
    title: 'Học kỳ 1 – 2025',
    summary: 'Chưa cập nhật',
    date: 'Ngày đăng: 05/03/2024',
  });
  // Holds real tags, escaped tags and named entities at once. Neither sort of tag may show up in
  // the summary, while the escaped ampersand has to survive as a plain one.
  const excerpt = { rendered: '<p>Thi <b>H&oacute;a</b> &amp; &lt;i&gt;Sinh&lt;/i&gt; [&hellip;]</p>\n' };
  expect(newsTexts('', { newsWP: true, content: { id: 1, excerpt } })).toMatchObject({
    title: 'Chưa cập nhật',
    summary: 'Thi Hóa & Sinh […]',
    date: 'Ngày đăng: Chưa cập nhật',
  });
});

describe('a survey round', () => {
  // Without a start and an end, openSurvey counts this round as closed, though it is active.
  const round = { _id: 'd1', idKhaoSat: 'ks1', kichHoat: true, daLam: true };
  // The range is wide enough to count as open on whatever day the tests run.
  const open = { ...round, thoiGianBatDau: '2020-01-01', thoiGianKetThuc: '2999-01-01' };
  // The newest stands in the middle, so taking simply the first or the last would not pass for
  // staff.
  const answers = [{ updatedAt: '2025-03-01' }, { updatedAt: '2025-03-05' }, { updatedAt: '2025-02-01' }];
  // A function, because the last call has to be read after each opening; its second argument holds
  // the parameters of the screen.
  const lastOpened = () => jest.mocked(navigateScreen).mock.lastCall?.[1];

  beforeEach(() => {
    const answer = (data: unknown) => ({ status: true, data: { data } }) as never;
    jest.mocked(bieuMauKhaoSatTrucTuyen).mockResolvedValue(answer({ tieuDe: 'Dịch vụ' }));
    // Staff and others get the same answers, so the choice of the newest depends only on
    // `isStaff`.
    for (const call of [getKetQuaKhaoSatByMe, getKetQuaKhaoSatCB]) jest.mocked(call).mockResolvedValue(answer(answers));
  });

  // In the second case the list says that the round is unanswered, yet the call still returns
  // answers, and these are enough to ask first.
  it.each([
    ['', true],
    [' on another device', false],
  ])('asks before it is answered again%s while it is open', async (_, daLam) => {
    await openSurvey({ ...open, daLam }, { isReadOnly: false });
    expect(navigateScreen).not.toHaveBeenCalled();
    // The third argument of the popup is what runs on consent. Calling it here stands for the
    // person's press, and only then may the form open.
    jest.mocked(popupCancel).mock.lastCall![2]!();
    // Someone who isn't staff gets the first answer as it came, without sorting.
    expect(lastOpened()).toMatchObject({ data: { tieuDe: 'Dịch vụ' }, idDot: 'd1', initKetQua: answers[0] });
  });

  it('opens at once with the newest answers of a staff member when it is over or has no end', async () => {
    await openSurvey(round, { isReadOnly: true, isStaff: true });
    expect(popupCancel).not.toHaveBeenCalled();
    expect(lastOpened()).toMatchObject({ disabled: true, initKetQua: answers[1] });
  });

  it('opens empty for the first time, and not at all before it is active', async () => {
    // An empty list means that there are no earlier answers, which differs from a failed call: the
    // form opens without asking.
    jest.mocked(getKetQuaKhaoSatByMe).mockResolvedValue({ status: true, data: { data: [] } } as never);
    await openSurvey({ ...open, daLam: false }, { isReadOnly: false });
    expect(lastOpened()).toMatchObject({ initKetQua: undefined });
    await openSurvey({ ...open, kichHoat: false }, { isReadOnly: false });
    // The one call belongs to the opening before; the inactive round adds none and gives a warning
    // instead.
    expect(navigateScreen).toHaveBeenCalledTimes(1);
    expect(showToastWarn).toHaveBeenCalledWith('Khảo sát chưa được phép tham gia');
  });
});
