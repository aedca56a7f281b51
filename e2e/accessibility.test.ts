/*
 * Checks what keyboard and screen reader users depend on: titles, the place of the focus, roles,
 * names and room for large text. Most tests drive one signed-in page and wait for the focus to
 * arrive at an expected element. The last test instead walks through a table of screens and
 * collects elements that break a rule, so a new shared control is covered by adding its screen
 * there.
 */
import type { Locator, Page } from 'playwright-core';
import { articlesAt } from '../gateway/data/articles';
import { appTest } from './support/appTest';

/**
 * Matches an element only if it is the expected one and has the focus, and waits until that is so.
 * A focus that merely passes through is enough, so a place where it must stay needs a pause first.
 */
const hasFocus = (page: Page, thing: Locator) => thing.and(page.locator(':focus')).waitFor();
const named = (page: Page, title: string) => page.waitForFunction((text) => document.title === text, title);

appTest(
  'the tab bears the title of the screen, which is left where the keyboard or the mouse entered it',
  async (app) => {
    const { page } = app;
    await named(page, 'Trang chủ');
    await hasFocus(page, page.getByRole('heading', { name: 'Trang chủ' }));
    const classes = page.getByRole('button', { name: 'Lớp tín chỉ' });
    await classes.focus();
    await page.keyboard.press('Enter');
    await hasFocus(page, page.getByRole('heading', { name: 'Lớp tín chỉ' }));
    await named(page, 'Lớp tín chỉ');
    await page.keyboard.press('Escape');
    // Going back gives the focus to the very button that opened the screen, not to the top of the
    // page.
    await hasFocus(page, classes);
    await named(page, 'Trang chủ');

    await app.press('Kết quả học tập');
    await hasFocus(page, page.getByRole('heading', { name: 'Kết quả học tập' }));
    await app.press('Quay lại');
    await hasFocus(page, page.getByRole('button', { name: 'Kết quả học tập' }));
    // The button has the focus again, but must not match :focus-visible, the state for which
    // browsers draw their ring.
    expect(await page.locator(':focus-visible').count()).toBe(0);

    await app.press('Tìm kiếm');
    await named(page, 'Tìm kiếm chức năng');
    // The heading would have taken the focus by now.
    await page.waitForTimeout(200);
    await hasFocus(page, page.getByRole('textbox', { name: 'Tìm kiếm' }));
  },
  { as: 'sv001' },
);

appTest(
  'a link is followed with the keyboard',
  async ({ gateway, open, page, see }) => {
    await gateway.fault({ path: '/tavlo/common-topic/many', status: 500 });
    await open('TINTUCV2');
    const again = page.getByRole('link', { name: 'Thử lại' });
    await again.waitFor();
    // The fault has to go before the link is followed, or the second request would fail like the
    // first.
    await gateway.clearFaults();
    await again.press('Enter');
    await see('Đời sống sinh viên');
  },
  { as: 'sv001' },
);

appTest(
  'what had the focus passes it on before it goes',
  async (app) => {
    const { page, press } = app;
    await app.open('SEARCHSCREEN');
    const field = page.getByRole('textbox', { name: 'Tìm kiếm' });
    const sign = page.getByRole('button', { name: 'Tìm kiếm' });
    await hasFocus(page, field);
    // Letters with accents would find the field by themselves.
    await page.keyboard.type('lich');
    await press('Xoá chữ');
    // These keys go to whatever has the focus, so they show that clearing gave it back to the
    // field. Had the old letters stayed, the value would be "lichdiem".
    await page.keyboard.type('diem');
    expect(await field.inputValue()).toBe('diem');
    await page.keyboard.press('Enter');
    await hasFocus(page, sign);
    // The field leaves the page here, and the focus has to be on the button by then, or it would
    // fall back to the body.
    await field.waitFor({ state: 'detached' });
    await sign.press('Enter');
    await hasFocus(page, field);
    await press('Huỷ');
    await hasFocus(page, sign);

    await app.open('ADDDANGKYKYTUCXA');
    const add = page.getByRole('button', { name: 'Minh chứng Thêm mới, Bắt buộc' });
    // The wait for the chooser starts together with the press. Begun after it, the event could
    // already have passed.
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(add)]);
    await chooser.setFiles({ name: 'don.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-') });
    await press('Xóa don.pdf');
    // The button that removed the file went with it, so the focus moves on to the one that adds
    // files.
    await hasFocus(page, add);

    await app.open('THOIKHOABIEUV2');
    await press('Tuần sau');
    await page.getByRole('button', { name: 'Hôm nay' }).press('Enter');
    await hasFocus(page, page.getByRole('heading', { name: /^Tháng/ }));

    const [first, second] = articlesAt('');
    await app.open('CHITIETTINTUC', { content: first });
    // One article leads to another on the same kind of screen, and still the focus has to move to
    // the new heading. The data must hold at least two articles for this.
    await press(second!.tieuDe);
    await hasFocus(page, page.getByRole('heading', { name: second!.tieuDe }));
  },
  { as: 'sv001' },
);

appTest(
  'choices, tables and dialogs say what they are, and a row opens by the keyboard',
  async (app) => {
    const { page } = app;
    // Names match as parts of longer ones unless exact is set.
    const dialog = (name: string) => page.getByRole('dialog', { name, exact: true });
    await app.open('LOPTINCHI');
    await app.press(page.getByRole('combobox', { name: 'Chọn kỳ học' }));
    await dialog('Chọn kỳ học').waitFor();
    await page.keyboard.press('Escape');

    await app.open('GALLERY', { page: 'widgets' });
    const row = page.getByRole('table').getByRole('row', { name: 'Phòng Đào tạo' });
    await row.getByRole('cell', { name: 'Phó trưởng phòng' }).waitFor();
    await row.getByRole('button').press('Enter');
    await hasFocus(page, dialog('Chi tiết'));
    await page.keyboard.press('Escape');
    await hasFocus(page, row.getByRole('button'));
  },
  { as: 'sv001' },
);

appTest(
  'texts of twice the size stay whole and on the page of a narrow phone',
  async (app) => {
    const { page } = app;
    // !important lets these sizes win over the styles of the elements. A line is then 28 × 1.5 =
    // 42 px high, the height by which a single line is recognised at the end of this test.
    await page.addStyleTag({ content: '[dir=auto] { font-size: 28px !important; line-height: 1.5 !important }' });
    await app.open('CONGNO');
    const title = page.getByText('Các khoản chưa nộp');
    // The two heights differ as soon as text is cut off inside its box, so 0 means that it is
    // whole.
    expect(await title.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight)).toBe(0);

    await app.open('THOIKHOABIEUV2');
    await app.press('Thêm mới');
    const end = page.getByText(/Kết thúc$/);
    // A text pushed out over the left edge would have a negative x. One without a box gives
    // undefined, which fails as well.
    expect((await end.boundingBox())?.x).toBeGreaterThan(0);

    // The name of a document has one line above its files, and is cut off there.
    const ten = 'Hướng dẫn đăng ký học phần trong học kỳ hè';
    await app.open('DSCHITIETVANBANHUONGDAN', { item: { ten } });
    expect((await page.getByRole('heading', { name: ten }).boundingBox())?.height).toBe(28 * 1.5);
  },
  { as: 'sv001', size: { width: 320, height: 812 } },
);

/** The elements that may have these attributes. On any other, screen readers ignore them. */
const bearers = {
  'aria-checked': '[role=checkbox], [role=radio], [role=switch]',
  'aria-label': '[role], h1, input, textarea, iframe',
  'aria-required': '[role=checkbox], [role=combobox], [role=radiogroup], input, textarea',
  'aria-selected': '[role=tab]',
};
const controls = ['button', 'checkbox', 'combobox', 'dialog', 'link', 'radio', 'switch', 'tab', 'textbox'] as const;

/** Screens with all shared controls, each with a text to wait for. */
const screens: [key: string, params: object, text: string][] = [
  ['GALLERY', { page: 'controls' }, 'Danh sách chọn'],
  ['GALLERY', { page: 'kit' }, 'Ô nhập'],
  ['GALLERY', { page: 'fields' }, 'Ghi chú'],
  ['GALLERY', { page: 'widgets' }, 'Thông tin chung'],
  ['GALLERY', { page: 'processForm' }, 'Số điện thoại liên hệ'],
  ['GALLERY', { page: 'recordForm' }, 'Sách'],
  ['THIETLAPMAULICH', {}, 'Sự kiện cá nhân'],
  ['LOPTINCHI', {}, 'Cơ sở dữ liệu'],
  ['DANHGIACANHAN', {}, 'Chưa đánh giá'],
];

appTest(
  'every control has a name, and says nothing that its role can’t',
  async (app) => {
    const { page } = app;
    // aria-selected, for example, becomes [aria-selected]:not([role=tab]). The join() below puts
    // commas between the parts, which makes one selector of them.
    const misplaced = Object.entries(bearers).map(([state, elements]) => `[${state}]:not(${elements})`);
    const faults = [
      page.locator(misplaced.join()).filter({ visible: true }),
      ...controls.map((role) => page.getByRole(role, { name: /^$/ })),
    ];
    // The text has to be there first, because evaluateAll doesn't wait: on a screen still empty it
    // would find no faults. Comparing the HTML with an empty list makes a failure print the
    // elements at fault.
    const check = async (text: string) => {
      await app.see(text);
      for (const fault of faults) expect(await fault.evaluateAll((all) => all.map((one) => one.outerHTML))).toEqual([]);
    };
    for (const [key, params, text] of screens) {
      await app.open(key, params);
      await check(text);
    }
    // This goes on from the last screen in the table, whose text is the one pressed here. An entry
    // added after that one would break this step.
    await app.press('Chưa đánh giá');
    await check('Tiếp tục');
  },
  { as: 'gv001' },
);
