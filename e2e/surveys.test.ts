/*
 * Drives the survey screen in a browser as sv001. One test fills in a survey, sends it, opens it
 * again and reads the answers back. The other holds the sending request at the gateway, types in
 * the meantime, then lets the request fail and checks the field.
 */
import { appTest } from './support/appTest';

const photo = { name: 'thuvien.png', mimeType: 'image/png', buffer: Buffer.from('picture') };

appTest(
  'a survey with every kind of question is sent and shows its answers later',
  async (app) => {
    const { page, press, fill, see } = app;
    // A locator searches anew at each use, so `first()` after sending takes whichever entry leads
    // the list by then.
    const round = page.getByText(/^Khảo sát dịch vụ/).filter({ visible: true });
    const choose = (row: string, choice: string) =>
      press(page.getByRole('radiogroup', { name: row }).getByRole('radio', { name: choice, exact: true }));

    await app.open('KHAOSATTRUCTUYEN');
    await press(round.first());
    await see(/Bạn thường học ở đâu/);
    await press('Ký túc xá');
    await press('Khác');
    // The option and its text field answer to the same words; `fill` considers only elements that
    // take typing.
    await fill('Khác', 'Quán cà phê');
    await choose('Mức độ hài lòng chung', '4');
    await choose('Thư viện', 'Tốt');
    await choose('Nhà ăn', 'Chưa tốt');
    await press(page.getByRole('checkbox', { name: 'Cuối tuần' }).last());
    await fill('Câu lạc bộ mà bạn tham gia', 'Cờ vua');
    // The wait starts before the press, since a chooser that opened earlier would be missed.
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Tải lên')]);
    await chooser.setFiles(photo);
    await see(photo.name);
    await press('Tôi cam kết trả lời trung thực');
    await press('Gửi');

    await see('Đã thực hiện');
    await press(round.first());
    await press('Đồng ý');
    await see('Quán cà phê');
    for (const answer of ['Ký túc xá', 'Khác', '4', 'Tốt', 'Chưa tốt', 'Cuối tuần']) {
      await page.locator(`[aria-checked=true][aria-label="${answer}"]`).last().waitFor();
    }
    expect(await page.getByLabel('Câu lạc bộ mà bạn tham gia').last().inputValue()).toBe('Cờ vua');
    await see(photo.name);
  },
  { as: 'sv001' },
);

appTest(
  'a survey takes no text while it is being sent, and goes on taking it when that has failed',
  async ({ page, gateway, open, press, see, fill }) => {
    const field = page.getByPlaceholder('Nhập vào đây');
    await open('KHAOSATTRUCTUYEN');
    await press('Góp ý về ứng dụng của trường');
    await press('3');
    await fill('Nhập vào đây', 'Lịch thi');

    await gateway.fault({ path: '/tavlo/cau-tra-loi-khao-sat/me', isHeld: true, status: 500, times: 1 });
    await press('Gửi');
    await field.focus();
    // Goes straight to the keyboard while the answer is held, so the question mark must be missing
    // from the value checked below.
    await page.keyboard.type('?');
    await gateway.release();
    await see('Gửi thất bại');
    expect(await field.inputValue()).toBe('Lịch thi');

    // The button has the keyboard again, as before.
    await page.locator(':focus', { hasText: 'Gửi' }).waitFor();
    await page.keyboard.press('Shift+Tab');
    await page.locator(':focus').selectText();
    // Drops the selection and leaves the cursor at its end, so typing adds to the text instead of
    // replacing it.
    await page.keyboard.press('ArrowRight');
    await page.keyboard.type(' và điểm');
    expect(await field.inputValue()).toBe('Lịch thi và điểm');
  },
  { as: 'sv001' },
);
