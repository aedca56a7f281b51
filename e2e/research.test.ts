/*
 * The first test declares a book with one outside member, checks the hours it brings and deletes
 * it again, so it leaves the list as it found it. The second looks at the charts of one year with
 * research and of one without.
 */
import { appTest } from './support/appTest';

appTest(
  'research is declared from the menu after a look at similar titles, and stands in its list until it is deleted',
  async ({ page, press, fill, see, missing }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });

    await press('Công việc');
    await press('Kết quả khoa học và công nghệ');
    await press('Sản phẩm');
    await press('2: Giáo trình, sách chuyên khảo');
    await see('Giáo trình Cấu trúc dữ liệu và giải thuật');
    await press('Thêm mới');
    await fill('Tên sách', 'Cấu trúc dữ liệu');
    await fill('Nhà xuất bản', 'VUXA');
    await press(button(/^Năm xuất bản/));
    // By key: while the wheel unfolds, the button moves away from under a pointer.
    await button('Đồng ý').press('Enter');
    await press('Không');
    await fill('Số trang', '120');
    await fill('Số lượng thành viên', '1');

    await press(button('Thêm mới').first());
    await press('Loại');
    await press('Người ngoài Học viện');
    await fill('Họ và tên', 'Lê Hoài Nam');
    await press('Chủ biên');
    // The hours are typed with a decimal comma and must come back the same way, for the member and
    // for the book.
    await fill('Giờ chuẩn NCKH', '12,5');
    await fill('Cơ quan/đơn vị công tác', 'Viện Toán học');
    await press('Thêm mới');
    await see('Viện Toán học');
    // The same label now sends the whole form. Similar titles come up first, and the book is
    // declared only after the press that goes on.
    await press('Thêm mới');
    await see('Giáo trình Cấu trúc dữ liệu và giải thuật');
    await press('Tiếp tục');

    await press('1 thành viên');
    await see('12,5');
    await press('Đóng');
    // The anchors keep out the other book, whose longer title holds the same words.
    await press(button(/^Cấu trúc dữ liệu$/));
    await see('12,5 giờ');
    await page.goBack();
    await press('Xoá');
    await press('Đồng ý');
    await missing('Cấu trúc dữ liệu');
  },
  { as: 'gv001' },
);

appTest(
  'charts tell a year’s research, and that another year had none',
  async ({ page, open, press, see }) => {
    await open('THONGKENCKH');
    await page.getByRole('img', { name: /^Chi tiết sản phẩm.*Bài báo khoa học/ }).waitFor();
    await press(page.getByRole('combobox'));
    await press(page.getByRole('radio').last());
    await see('Không có dữ liệu');
    // With both anchors the total has to be 0 and nothing more; "0,5" would not match.
    await see(/^Tổng giờ\s0$/);
  },
  { as: 'gv001' },
);
