/*
 * Four tests share one class, held, which gv001 teaches and sv001 attends. They take attendance
 * over a failing connection, prepare and move a lesson, write into stored lesson texts and read
 * the syllabus. Faults of the gateway refuse, hold back or lose answers at chosen moments, so the
 * order of fault, press and release is what each step is about. Names, days and books come from
 * the gateway's data.
 */
import { creditClass } from '../gateway/data/records';
import { taughtBy } from '../gateway/data/classes';
import { fullName, known } from '../gateway/data/people';
import { syllabusOf } from '../gateway/data/syllabi';
import { lessonsOf } from '../gateway/data/timetable';
import { dateText, inDays } from '../gateway/dates';
import { appTest } from './support/appTest';
import type { App } from './support/startApp';

/** The lecturer's class that An takes too, with a lesson today. */
const held = taughtBy(known('gv001'), 0).find(({ students }) => students.includes(known('sv001')))!;
/**
 * The three get different marks below, and a fourth student is read by index, so the class needs
 * at least four.
 */
const [first, second, third] = held.students.map(fullName) as [string, string, string];

/** Practice groups may meet on the same day. */
const sessionOn = ({ page }: App, day: number) =>
  page
    .getByRole('button', { name: dateText(day) })
    .filter({ hasNotText: 'Nhóm TH' })
    .last();
const today = (app: App) => sessionOn(app, 0);

const openSessions = (app: App) => app.open('THONGTINBUOIHOC', { infoClass: creditClass(held) });

appTest(
  'attendance of a whole class survives a gap in the connection, and the students see it',
  async (app) => {
    const { page, gateway, press, see, missing } = app;
    // Without checked the locator finds the radio in either state, to press it; with true it waits
    // until the mark is set.
    const state = (student: string, name: string, checked?: boolean) =>
      page.getByRole('radiogroup', { name: student, exact: true }).getByRole('radio', { name, checked });

    await openSessions(app);
    await press(today(app));
    // Whoever is about to press it would mark a student.
    const menu = page.getByLabel('Chức năng điểm danh');
    const placeOfMenu = await menu.boundingBox();
    // This fault has no count, so it goes on until it is cleared and repeated tries fail as well.
    await gateway.fault({ path: '*/nguoi-day', status: 503 });
    await press(state(first, 'Muộn/Về sớm'));
    await see(/^Chưa gửi được điểm danh của 1 sinh viên/);
    // The notice about unsent marks must not push the menu from its place.
    expect(await menu.boundingBox()).toEqual(placeOfMenu);
    await gateway.clearFaults();
    // While answers are held, the second student is marked twice. The later mark has to win,
    // whatever order the answers come in.
    await gateway.fault({ path: '*/nguoi-day', isHeld: true });
    await press(state(second, 'Có mặt'));
    await press(state(second, 'Vắng có phép'));
    await press(state(third, 'Vắng không phép'));
    await gateway.release();
    // Nobody presses this one again: the mark that failed with 503 has to be sent by the app
    // itself.
    await state(first, 'Muộn/Về sớm', true).waitFor();
    // In a group of radios the Tab key stops at the one with tabindex 0, which has to be the
    // marked one.
    expect(await state(first, 'Muộn/Về sớm').getAttribute('tabindex')).toBe('0');
    await state(second, 'Vắng có phép', true).waitFor();
    await state(third, 'Vắng không phép', true).waitFor();

    // Whoever marks the absent ones next mustn't find the rows moved, however long the list takes.
    const placeOfRow = () => state(first, 'Có mặt').boundingBox();
    const before = await placeOfRow();
    // Many press twice.
    await menu.dblclick();
    await press('Có mặt tất cả');
    await gateway.fault({ path: '*/nguoi-hoc/many', isHeld: true });
    // The wait begins together with the press, so the request can't slip by unseen. Its answer is
    // still held when the row is measured.
    await Promise.all([page.waitForRequest(/nguoi-hoc\/many/), press('Đồng ý')]);
    expect(await placeOfRow()).toEqual(before);
    await gateway.clearFaults();
    // The fourth student got no mark above, so this one can only come from marking the whole
    // class.
    await state(fullName(held.students[3]!), 'Có mặt', true).waitFor();

    await gateway.fault({ path: '*/ket-thuc', status: 500, times: 1 });
    await press('Chức năng điểm danh');
    await press('Kết thúc điểm danh');
    // The three marked one by one keep their marks: of 40 students, 37 would be counted as
    // present. The full number would mean that they were overwritten.
    await see(`Có mặt: ${held.students.length - 3}`);
    await press('Xác nhận');
    await see('Đã có lỗi xảy ra');
    // The first try failed with 500 and left the dialog open; the second one closes it.
    await press('Xác nhận');
    await missing('Xác nhận');
    await today(app).getByText('Đã điểm danh').waitFor();

    await page.goBack();
    await app.signOut();
    await see('Đăng nhập với VUXA Tavlo');
    await app.enter('sv001');
    await openSessions(app);
    // The late mark was given to the first student of the class, so sv001 has to be that one.
    await today(app).getByText('Muộn/Về sớm').waitFor();
  },
  { as: 'gv001' },
);

appTest(
  'a lesson keeps its file while a new one fails to upload, and can be moved to another day',
  async (app) => {
    const { page, gateway, press, fill, see } = app;
    // Takes a lesson after today, which leaves today's session to the test of attendance.
    const next = lessonsOf(held).find(({ day }) => day > 0)!;
    const newFile = { name: 'bai-giang.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-') };

    await openSessions(app);
    await press(sessionOn(app, next.day));
    await press('Chức năng khác');
    await press('Nội dung chuẩn bị');
    await fill('Bài học', 'Ôn tập giữa kỳ');
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Tệp đính kèm Thêm mới')]);
    await chooser.setFiles(newFile);
    await see(newFile.name);
    await gateway.fault({ path: '/tavlo/file', status: 500, times: 1 });
    await press('Cập nhật');
    await see('Đã có lỗi xảy ra');
    // The file goes first: when its upload fails, the lesson must not be saved without it.
    expect(await gateway.requests(next.id)).not.toContainEqual(expect.objectContaining({ method: 'PUT' }));

    // It has arrived all the same, and the form tells so when it is opened again.
    await gateway.fault({ path: `*/${next.id}`, method: 'PUT', broken: 'proxy', times: 1 });
    // The answer is lost on the way, so the form can't say whether the save worked. Opening it
    // anew shows the stored title.
    await press('Cập nhật');
    await see('Chưa nhận được trả lời. Hãy kiểm tra trước khi gửi lại.');
    await press('Quay lại');
    await press('Đồng ý');
    await press('Chức năng khác');
    await press('Nội dung chuẩn bị');
    expect(await page.getByLabel('Bài học').last().inputValue()).toBe('Ôn tập giữa kỳ');
    await press('Cập nhật');
    await see('Cập nhật thành công');

    const day = next.day + 1;
    await press('Chức năng khác');
    await press('Đăng ký dạy bù');
    await press('Chọn thời điểm');
    await fill('Ngày', inDays(day, 12).slice(0, 10));
    await press('Đồng ý');
    // 16 lies beyond the last period, 15. Starting at 13 is accepted, and the lesson then shows as
    // periods 13 to 15.
    await fill('Tiết bắt đầu', '16');
    await fill('Lý do hoãn lịch và dạy bù', 'Đi công tác');
    await press('Đăng ký');
    await see('Giá trị tối đa là 15');
    await fill('Tiết bắt đầu', '13');
    await press('Đăng ký');
    await see('Đăng ký thành công');
    await see('Chức năng khác');

    await gateway.passTime(1);
    await openSessions(app);
    // The day alone might find another session; the periods pick out the one that was moved.
    await press(sessionOn(app, day).filter({ hasText: 'Tiết 13 - 15' }));
    await press('Chức năng khác');
    await press('Nội dung chuẩn bị');
    // The prepared title has moved along with the lesson to its new day.
    expect(await page.getByLabel('Bài học').last().inputValue()).toBe('Ôn tập giữa kỳ');
  },
  { as: 'gv001' },
);

appTest(
  'what is written below the text of a lesson stands after it, and the rest stays as it was stored',
  async ({ page, gateway, open, press, missing }) => {
    const { id } = lessonsOf(held)[0]!;
    const FRAME = 'iframe[title="Soạn thảo"]';
    const formula = '<math alttext="x^2"><semantics><mi>x</mi><annotation>x^2</annotation></semantics></math>';
    // Each key is a text as it was stored, each value what must be sent after " nhé" is typed.
    // Bare text gets a paragraph, and its "&copy" stays letters and doesn't become a sign.
    // Formulas and tables keep their markup, and new words get a paragraph of their own where the
    // text ends in one of these. The embed loses its javascript source.
    const texts = {
      '<p>Ôn chương 1</p>': '<p>Ôn chương 1 nhé</p>',
      'Đọc a.vn/?b=1&section=2&copy=3 &amp; ôn': '<p>Đọc a.vn/?b=1&amp;section=2&amp;copy=3 &amp; ôn nhé</p>',
      '<object data="https://a.vn/a.pdf" height="9"></object><embed src="javascript:x()" height="9"><p>Đọc</p>':
        '<object data="https://a.vn/a.pdf" height="9"></object><embed height="9"><p>Đọc nhé</p>',
      '<p>Rộng 20 m<sup>2</sup></p>': '<p>Rộng 20 m<sup>2</sup>&nbsp;nhé</p>',
      [`<p>Tính ${formula}</p>`]: `<p>Tính ${formula}</p><p>&nbsp;nhé</p>`,
      [`<p>Tính ${formula} trước</p>`]: `<p>Tính ${formula} trước nhé</p>`,
      [`<p style="padding: 70px 0">Tính ${formula}</p><p>Đọc</p>`]: `<p style="padding: 70px 0">Tính ${formula}&nbsp;nhé</p><p>Đọc</p>`,
      '<table><tbody><tr><td>Ca 7</td></tr></tbody></table>':
        '<table><tbody><tr><td>Ca 7</td></tr></tbody></table><p>&nbsp;nhé</p>',
    };
    for (const [noiDungBaiHoc, saved] of Object.entries(texts)) {
      await open('NOIDUNGBUOIHOC', { dataBuoiHoc: { _id: id, tieuDeBaiHoc: 'Buổi 1', noiDungBaiHoc } });
      await page.frameLocator(FRAME).locator('[contenteditable=true]').waitFor();
      // Most of these texts are short and end above this point, so the click lands below them and
      // the caret has to go to the end. With a padding of 70 pixels the first paragraph reaches
      // down to 90, so there the words go into it and not after the last one.
      await page.locator(FRAME).click({ position: { x: 150, y: 90 } });
      await page.keyboard.type(' nhé');
      await press('Cập nhật');
      // The screen closes once the save is through, so the request read next is already there.
      await missing('Nội dung chuẩn bị');
      // All texts are saved to the same lesson, and the requests add up from pass to pass. Only
      // the last one belongs to this text.
      const [sent] = (await gateway.requests(id)).slice(-1);
      expect(sent).toMatchObject({ method: 'PUT', body: { noiDungBaiHoc: saved } });
    }
  },
  { as: 'gv001' },
);

appTest(
  'the syllabus of a class tells what is taught, by whom, with which books and how it is marked',
  async (app) => {
    const { course, lecturer } = held;
    // The expected texts are looked up for the same course that the class on screen belongs to, so
    // both sides change together.
    const { aims, chapters, books } = syllabusOf(course);
    await app.open('DECUONGHOCPHAN', { infoClass: creditClass(held) });
    await app.press('Mục tiêu học phần');
    await app.see(aims);
    await app.press('Tóm tắt học phần');
    await app.press(`Chương 1. ${chapters[0]}`);
    await app.see('Tự học');
    // The chapter's details have to be closed before the next section can be pressed.
    await app.press('Đóng');
    await app.press('Giảng viên');
    await app.see(fullName(lecturer));
    await app.press('Học liệu');
    await app.see(books[0]!.title);
    await app.press('Đánh giá KQHT');
    await app.see('Điểm thi KTHP');
  },
  { as: 'sv001' },
);
