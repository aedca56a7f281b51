import { appTest } from './support/appTest';

const photo = { name: 'thuvien.png', mimeType: 'image/png', buffer: Buffer.from('picture') };

appTest(
  'a survey with every kind of question is sent and shows its answers later',
  async (app) => {
    const { page, press, fill, see } = app;
    const round = page.getByText(/^Khảo sát dịch vụ/).filter({ visible: true });
    const choose = (row: string, choice: string) =>
      page.getByRole('radiogroup', { name: row }).getByRole('radio', { name: choice, exact: true }).click();

    await app.open('KHAOSATTRUCTUYEN');
    await round.first().click();
    await see(/Bạn thường học ở đâu/);
    await press('Ký túc xá');
    await press('Khác');
    await fill('Khác', 'Quán cà phê');
    await choose('Mức độ hài lòng chung', '4');
    await choose('Thư viện', 'Tốt');
    await choose('Nhà ăn', 'Chưa tốt');
    await page.getByRole('checkbox', { name: 'Cuối tuần' }).last().click();
    await fill('Câu lạc bộ mà bạn tham gia', 'Cờ vua');
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press('Tải lên')]);
    await chooser.setFiles(photo);
    await see(photo.name);
    await press('Tôi cam kết trả lời trung thực');
    await press('Gửi');

    await see('Đã thực hiện');
    await round.first().click();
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
