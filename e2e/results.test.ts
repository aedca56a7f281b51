/*
 * Three tests cover grades and planned classes, a search in a table with photos, and scrolling in
 * the list of courses. The classes that a student can still take are worked out here from the
 * gateway's data, by the free seats and the hours already filled, and the screen is then held
 * against that.
 */
import { studiedBy, taughtBy } from '../gateway/data/classes';
import { type Offer, offersOf, openCourses } from '../gateway/data/offers';
import { fullName, known } from '../gateway/data/people';
import { creditClass } from '../gateway/data/records';
import { type Lesson, lessonsFor } from '../gateway/data/timetable';
import { appTest } from './support/appTest';

const student = known('sv001');
/**
 * Makes a key that can be compared by value: day 2 and period 3 give "2 3". Two lesson objects
 * with the same time would not be equal in a Set.
 */
const timeOf = ({ day, period }: Lesson) => `${day} ${period}`;
const taken = new Set(lessonsFor(student, studiedBy(student, 0)).map(timeOf));
/**
 * A class without a number of seats is never full, because the default is Infinity. With 60 seats
 * and 60 sold it no longer fits, nor does it when even one lesson falls on a time in the set.
 */
const fits = ({ seats = Infinity, taken: sold, lessons }: Offer) =>
  sold < seats && !lessons.some((one) => taken.has(timeOf(one)));

appTest(
  'a student looks at a grade, plans a class and then another one of the course',
  async ({ page, open, press, see, missing }) => {
    const [grade] = studiedBy(student, 1);
    await open('KETQUAHOCTAPMAIN');
    await press(grade!.course.name);
    await see('Tổng kết (Hệ 4)');

    // The grade stays open below and must not be in the way.
    await open('DANGKYTINCHISINHVIEN');
    // At least two classes must fit, or there would be no second one to change to.
    const course = openCourses(student, 'lop_hanh_chinh').find((one) => offersOf(one, 'CN').filter(fits).length > 1)!;
    await press(`${course.name} (${course.code})`);
    const classes = page.getByRole('checkbox').filter({ visible: true });
    for (const { number } of offersOf(course, 'CN').filter(fits)) {
      await press(classes.filter({ hasText: `Thứ tự lớp: ${number}` }));
    }
    // Each press has to replace the choice before it, so one box is checked at the end however
    // many were pressed.
    expect(await classes.and(page.locator('[aria-checked=true]')).count()).toBe(1);

    await page.goBack();
    await see('Chưa đăng ký');
    await press('Lịch học dự kiến');
    await see('Lịch học dự kiến');
    await missing('Chưa đăng ký');
  },
  { as: 'sv001' },
);

appTest(
  'a student who is found in a table stands beside no other photo, also where the own one is missing',
  async ({ page, open, press, see, fill }) => {
    const held = taughtBy(known('gv001'), 0)[0]!;
    const [first, last] = [held.students[0]!, held.students.at(-1)!].map(fullName);
    const photos = page
      .getByLabel(/^Ảnh của/)
      .locator('img')
      .filter({ visible: true });
    await open('KETQUAHOCTAPSV', { infoClass: creditClass(held) });
    await see(first!);
    // A photo has to show first. Otherwise the check for none at the end would also pass where
    // photos never load.
    await photos.first().waitFor();
    // From here on pictures fail, so the student found has none, and a photo left over from
    // another row would be seen.
    await page.route('**/pictures/**', (route) => route.abort());
    await press('Tìm kiếm');
    await fill('Nhập tên sinh viên', last!);
    await page.getByLabel(`Ảnh của ${last}`).waitFor();
    await page.getByLabel(`Ảnh của ${first}`).waitFor({ state: 'detached' });
    await photos.first().waitFor({ state: 'hidden' });
  },
  { as: 'gv001' },
);

appTest(
  'who scrolls the list of courses up to its top doesn’t load the page around it anew',
  async ({ page, open, see, gateway }) => {
    await open('DANGKYTINCHISINHVIEN');
    const [course] = openCourses(student, 'lop_hanh_chinh');
    await see(`${course!.name} (${course!.code})`);
    await page.getByText(course!.code).first().hover();
    await page.mouse.wheel(0, 100);
    await page.waitForTimeout(300);
    // Forgets what the opening of the list has loaded, so that the count holds only what the turns
    // cause.
    await gateway.forgetRequests();
    const loads = async () => (await gateway.requests('/dang-ky-tin-chi/lop-dang-ky/')).length;
    // The first turn takes back the 100 pixels from above; the other four push against the top and
    // still must load nothing.
    for (let turn = 0; turn < 5; turn++) await page.mouse.wheel(0, -100);
    await page.waitForTimeout(500);
    expect(await loads()).toBe(0);
    // Whoever goes on turning does. On a busy machine, turns that wait for one another would be pauses.
    while (!(await loads())) await Promise.all([page.mouse.wheel(0, -300), page.mouse.wheel(0, -300)]);
  },
  { as: 'sv001' },
);
