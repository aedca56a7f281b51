/*
 * Exercises sv001's calendar in a browser: moving through days and months, the change of day, own
 * events and a chosen colour. Expected days are computed from the gateway's own data and the app's
 * date helpers, so no test has a date written into it. Faults ordered at the gateway play the
 * sources that fail.
 */
import { studiedBy } from '../gateway/data/classes';
import { known } from '../gateway/data/people';
import { lessonsFor } from '../gateway/data/timetable';
import { onDay } from '../gateway/dates';
import { addDays, type Day, dayText, firstOfMonth, mondayOf } from '../src/app/core/utils/days';
import { appTest } from './support/appTest';
import { comeBackAfter } from './support/clock';

/** By the clock of the university, which is the browser's. */
const today: Day = onDay(0).slice(0, 10);
/**
 * Leaves out matches inside inert parts of the page, which a person couldn't press.
 */
const REACHABLE = ':not([inert] *)';

/** Days of next month on which sv001 has a lesson. */
function lessonDays(): Day[] {
  const student = known('sv001');
  // Lessons carry their day as a distance from today, so 0 is today and 7 the same weekday next
  // week.
  const days = lessonsFor(student, studiedBy(student, 0)).map(({ day }) => addDays(today, day));
  const month = firstOfMonth(today, 1).slice(0, 7);
  // A day with several lessons counts once. The month is cut down to year and month, so a prefix
  // is enough to compare.
  return [...new Set(days)].filter((day) => day.startsWith(month));
}

appTest(
  'calendar and list follow each other through a month, and one source that fails hides no other',
  async ({ page, gateway, press, see, missing }) => {
    // Finds a day by the date within its label; `state` is a further attribute selector that the
    // same element must match.
    const dayIn = (day: Day, state = '') =>
      page.locator(`[role=radio][aria-label*="${dayText(day)}"]${state}${REACHABLE}`);
    const selected = (day: Day) => dayIn(day, '[aria-checked=true]').waitFor();
    // Ordered before the calendar is opened, so that its first load meets the failure. It happens
    // once, which lets the retry succeed.
    await gateway.fault({ path: '/khao-thi/lich-thi/lich-thi/*', status: 500, times: 1 });
    await press('Lịch');
    await see('Chưa tải được: Lịch thi');
    // The class meets on Sunday.
    await dayIn(addDays(mondayOf(today), 6), '[aria-label*="có lịch"]').waitFor();
    await press('Thử lại');
    await missing('Chưa tải được: Lịch thi');

    // A week that was folded away comes into view again.
    await press('Tuần trước');
    await press('Tuần trước');
    await press('Hôm nay');
    await press(dayIn(today));
    // The moves down and up cancel each other out, so the selection has to end on today.
    for (const key of ['ArrowDown', 'ArrowUp', 'ArrowDown', 'ArrowUp']) await page.keyboard.press(key);
    await selected(today);

    await press('Mở cả tháng');
    await press('Tháng sau');
    await selected(firstOfMonth(today, 1));
    // Takes for granted that next month has at least three days with lessons.
    const day = lessonDays()[2]!;
    // The list scrolls only between days that have come.
    await dayIn(day, '[aria-label*="có lịch"]').waitFor();
    await press(dayIn(day));
    // The label at the top of the list; headings have the weekday too.
    await see(dayText(day));
    // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
    await page.mouse.move(180, 650);
    await page.mouse.wheel(0, 900);
    await dayIn(day, '[aria-checked=false]').waitFor();

    // Turned before the list has come to rest, the calendar stays turned.
    await page.mouse.wheel(0, 300);
    await press('Tháng sau');
    // Gives the list time to settle. Checked at once, the selection could look right and still be
    // turned back by the scrolling.
    await page.waitForTimeout(400);
    // The calendar stood on next month, so one step further is the month after it.
    await selected(firstOfMonth(today, 2));
    await press('Tháng trước');

    await press(dayIn(day));
    await page.keyboard.press('ArrowRight');
    await selected(addDays(day, 1));
  },
  { as: 'sv001' },
);

appTest(
  'an app that stays open moves on with the day, and calls no lesson of the day before the next one',
  async ({ page, gateway, press, see }) => {
    await press('Lịch');
    await see('Hôm nay');
    await comeBackAfter(page, 24);
    const tomorrow = new RegExp(`${dayText(addDays(today, 1))}, Hôm nay`);
    await page.getByRole('radio', { name: tomorrow, checked: true }).waitFor();

    // Ordered before the clock moves on, so that loading for the new day meets the failures.
    for (const part of ['tavlo', 'qldt', 'khao-thi']) await gateway.fault({ path: `/${part}/*`, status: 500 });
    await comeBackAfter(page, 24);
    await page.goBack();
    await see('Chưa tải được: Lịch cá nhân');
  },
  { as: 'sv001' },
);

appTest(
  'an own event shows at once when it is added, changed and deleted, also on the home page',
  async ({ page, gateway, press, see, fill, missing }) => {
    // The home page has room for two entries only.
    await gateway.fault({ path: '/qldt/thoi-khoa-bieu/*', body: { data: [] } });
    await press('Lịch');
    await press('Thêm mới');
    await fill('Tên sự kiện', 'Đi thư viện');
    await press('Lưu');
    await press('Đồng ý');
    await see('Đi thư viện');
    await page.goBack();
    await see('Chức năng');
    await see('Đi thư viện');

    await press('Lịch');
    await press('Đi thư viện');
    await press('Chỉnh sửa');
    await fill('Tên sự kiện', 'Trả sách');
    await press('Lưu');
    await press('Đồng ý');
    await see('Trả sách');
    await page.goBack();
    await see('Chức năng');

    await press('Trả sách');
    await press('Xóa');
    // Cancelling must keep the event. Waiting for the delete button to go comes before pressing
    // the event again, which proves that it is still there.
    await press('Huỷ');
    await missing('Xóa');
    await press('Trả sách');
    await press('Xóa');
    await press('Đồng ý');
    await missing('Trả sách');
  },
  { as: 'sv001' },
);

appTest(
  'a colour that was chosen is there after a restart',
  async ({ page, open, press, see }) => {
    // Reads the computed colour of the first box inside the option, so before and after compare as
    // strings of one format.
    const swatchColor = () =>
      page
        .getByRole('radio', { name: 'Lịch thi' })
        .last()
        .locator('div')
        .first()
        .evaluate((swatch) => getComputedStyle(swatch).backgroundColor);
    // Asks again until the colour differs from the old one, and sets no limit itself: a colour
    // that stays the same keeps it waiting.
    const colorAfter = async (old: string): Promise<string> => {
      const color = await swatchColor();
      return color === old ? colorAfter(old) : color;
    };
    // Until the colours have come.
    const NONE = 'rgba(0, 0, 0, 0)';
    await open('THIETLAPMAULICH');
    await see('Lịch thi');
    const before = await colorAfter(NONE);
    await press('Lịch thi');
    // The place of the click decides the colour. It has to give another one than before, or the
    // next line doesn't return.
    await page.getByLabel('Màu', { exact: true }).click({ position: { x: 180, y: 60 } });
    const chosen = await colorAfter(before);
    await press('Lưu');
    await see('Lưu thành công');
    // Throws away what the page holds in memory, so the colour found afterwards must have been
    // stored.
    await page.reload();
    await see('Trang chủ');
    await open('THIETLAPMAULICH');
    await see('Lịch thi');
    expect(await colorAfter(NONE)).toBe(chosen);
  },
  { as: 'sv001' },
);
