import type { Locator, Page } from 'playwright-core';
import { appTest } from './support/appTest';

const hasFocus = (page: Page, thing: Locator) => thing.and(page.locator(':focus')).waitFor();
const named = (page: Page, title: string) => page.waitForFunction((text) => document.title === text, title);

appTest(
  'the tab bears the title of the screen, which is left where the keyboard or the mouse entered it',
  async (app) => {
    const { page } = app;
    await named(page, 'Trang chủ');
    const classes = page.getByRole('button', { name: 'Lớp tín chỉ' });
    await classes.focus();
    await page.keyboard.press('Enter');
    await hasFocus(page, page.getByRole('heading', { name: 'Lớp tín chỉ' }));
    await named(page, 'Lớp tín chỉ');
    await page.keyboard.press('Escape');
    await hasFocus(page, classes);
    await named(page, 'Trang chủ');

    await app.press('Kết quả học tập');
    await hasFocus(page, page.getByRole('heading', { name: 'Kết quả học tập' }));
    await app.press('Quay lại');
    await hasFocus(page, page.getByRole('button', { name: 'Kết quả học tập' }));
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
  'choices, tables and dialogs say what they are, and a row opens by the keyboard',
  async (app) => {
    const { page } = app;
    const dialog = (name: string) => page.getByRole('dialog', { name, exact: true });
    await app.open('LOPTINCHI');
    await page.getByRole('combobox', { name: 'Chọn kỳ học' }).click();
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
    await page.addStyleTag({ content: '[dir=auto] { font-size: 28px !important; line-height: 1.5 !important }' });
    await app.open('CONGNO');
    const title = page.getByText('Các khoản chưa nộp');
    expect(await title.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight)).toBe(0);

    await app.open('THOIKHOABIEUV2');
    await app.press('Thêm mới');
    const end = page.getByText(/Kết thúc$/);
    expect((await end.boundingBox())?.x).toBeGreaterThan(0);
  },
  { as: 'sv001', size: { width: 320, height: 812 } },
);
