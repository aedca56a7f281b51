/*
 * Three tests cover services for students: a request that moves through its steps, a form sent
 * without answers, and a bill on a narrow screen. The first depends on the gateway's clock, which
 * is moved on by hand so that the offices get to their steps. The other two measure where things
 * stand on the page.
 */
import { appTest } from './support/appTest';

appTest(
  'a request goes from step to step, and the earlier ones can be read',
  async (app) => {
    const { page, press, fill, see } = app;
    await app.open('KHAIBAOQUYTRINH');
    await press('Chuyển ngành đào tạo');
    await press('Ngành muốn chuyển đến');
    await press('Quản trị kinh doanh');
    await fill('Lý do', 'Hợp với công việc sau này');
    await press('Khai báo');

    // The list of requests follows, with this one at its top. Two offices look at it.
    await see('Khai báo thành công');
    // The locator finds the top entry anew at each use, so it still works after going back, when
    // the number of the step has changed.
    const newest = page
      .getByText(/^Bước \d\/3/)
      .filter({ visible: true })
      .first();
    await newest.waitFor();
    await app.gateway.passTime(2);
    await press(newest);
    await see('Bước này do bộ phận xử lý thực hiện');
    await page.goBack();
    await app.gateway.passTime(2);
    await press(newest);
    await see(/Ngày nhập học/);

    await press('Các bước xử lý');
    await press('Nộp đơn chuyển ngành');
    await see('Hợp với công việc sau này');
    // A step that is done can be read but not sent again. The exact match leaves out longer texts
    // that hold the same words.
    expect(await page.getByText('Khai báo', { exact: true }).filter({ visible: true }).count()).toBe(0);
  },
  { as: 'sv002' },
);

appTest(
  'a form that lacks answers leads to the first of them and says what is wrong',
  async ({ page, open, press }) => {
    await open('ADDDANGKYKYTUCXA');
    await press('Thêm mới');
    // This matches only while the field has the focus, so reading its attribute also waits for the
    // form to lead there.
    const field = page.getByRole('textbox', { name: 'Khi cần báo tin cho' }).and(page.locator(':focus'));
    // The id is matched as an attribute, because after a # some characters, such as colons, would
    // need escaping.
    const message = page.locator(`[id="${await field.getAttribute('aria-describedby')}"]`);
    expect(await message.textContent()).toBe('Bắt buộc');
    // The top of the message must come to lie in the upper half of the window, above 400 when that
    // is 800 high.
    await page.waitForFunction(
      (element) => element!.getBoundingClientRect().y < innerHeight / 2,
      await message.elementHandle(),
    );
  },
  { as: 'sv001' },
);

appTest(
  'amounts of a bill stay whole with texts of twice the size on a narrow phone',
  async ({ page, open, press, see }) => {
    await page.addStyleTag({ content: '[dir=auto] { font-size: 28px !important; line-height: 1.5 !important }' });
    await open('CONGNO');
    await press(page.getByText(/^Phải thanh toán/));
    await see('Số dư hiện tại');
    const lines = await page
      .getByText(/^[\d.]+ VNĐ$/)
      .filter({ visible: true })
      .evaluateAll((amounts) =>
        amounts.map(({ firstChild, textContent }) => {
          // The range covers the digits alone, up to the blank: characters 0 to 9 of "3.750.000
          // VNĐ". It gives one rectangle for each line it runs over, so 2 means a broken amount,
          // while VNĐ may wrap.
          const digits = document.createRange();
          digits.setStart(firstChild!, 0);
          digits.setEnd(firstChild!, textContent.indexOf(' '));
          return digits.getClientRects().length;
        }),
      );
    // An empty list fails here too, so the test can't pass without finding an amount.
    expect([...new Set(lines)]).toEqual([1]);
  },
  { as: 'sv002', size: { width: 320, height: 640 } },
);
