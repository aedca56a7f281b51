import { type Phone, startPhone } from './support/phone/startPhone';

const pages = ['controls', 'overlays', 'fields', 'cards', 'processForm', 'recordForm', 'kit', 'device', 'icons'];
/** Screens of all kinds, and what they have to show. */
const studentScreens = [
  ['THOIKHOABIEUV2', 'Thời khoá biểu'],
  ['LICHTHI', 'Phòng thi'],
  ['THONGBAO', 'Lịch học hôm nay'],
  ['TINTUCV2', 'Việc làm'],
  ['LOPHANHCHINHSV', 'SV001'],
  ['KETQUAHOCTAPMAIN', 'Mạng máy tính'],
  ['XETTOTNGHIEP', 'Trung bình cộng tích luỹ'],
  ['KHAOSATTRUCTUYEN', 'Chưa thực hiện'],
  ['PHANHOI', 'Chưa trả lời'],
  ['CONGNO', 'Tổng chưa nộp'],
  ['THUVIEN', 'Thời gian bắt đầu'],
] as const;
const staffScreens = [
  ['THONGKENCKH', 'Giờ chuẩn nghiên cứu khoa học'],
  ['QUATRINHCUDIDTBD', 'Cá nhân tự đi'],
  ['KHENTHUONGTABLE', 'Cơ quan quyết định'],
  ['BANGCHAMCONG', 'Bảng chấm công'],
  ['HOPDONG', 'Số hợp đồng'],
  ['QUYDOIGIOGIANG', 'Tổng giờ chuẩn'],
  ['THONGKEGIOGIANG', 'Hệ đào tạo'],
] as const;
const SIGN_IN = 'Đăng nhập với VUXA Tavlo';

async function openEach(phone: Phone, screens: readonly (readonly [key: string, text: string])[]) {
  for (const [screen, text] of screens) {
    phone.open(screen, {});
    await phone.see(text);
    expect([screen, ...phone.looseTexts()]).toEqual([screen]);
    await phone.press('Quay lại');
  }
}

it.each(['android', 'ios'] as const)(
  'on %s the app signs in and out, opens links and draws its screens and parts',
  async (system) => {
    const phone = await startPhone(system, 'sv001');
    try {
      await phone.see(SIGN_IN);
      // Whatever else ran would make each start longer.
      expect(phone.filesRun().filter((file) => /\/app\/(forms|screens)\/(?!signIn\/)/.test(file))).toEqual([]);

      await phone.press(SIGN_IN);
      await phone.see('Nguyễn Văn An');

      phone.openLink('tavlo://app/profile/1');
      await phone.see('Thông tin tài khoản');
      await phone.press('Quay lại');

      await openEach(phone, studentScreens);

      await phone.press('Cá nhân');
      await phone.press('Đăng xuất');
      await phone.press('Đồng ý');
      await phone.see(SIGN_IN);

      for (const page of pages) {
        phone.open('GALLERY', { page });
        await phone.see(page);
      }
      phone.open('GALLERY', { page: 'tables' });
      await phone.see('B22DCCN002');
      await phone.press('Thống kê');
      await phone.see('Đại học chính quy');
      expect(phone.errors).toEqual([]);
    } finally {
      phone.close();
    }
  },
);

it('draws the screens of staff, and the long form of their record', async () => {
  const phone = await startPhone('android', 'gv001');
  try {
    await phone.see(SIGN_IN);
    await phone.press(SIGN_IN);
    await phone.see('Trần Thị Hương');
    await openEach(phone, staffScreens);

    phone.open('HOSONHANSU');
    await phone.press('Chức năng khác');
    await phone.press('Chỉnh sửa');
    // The star of a field that must be filled in: the form is there.
    await phone.see('* ');
    for (const [tab, field] of [
      ['Thông tin cơ bản', 'Tình trạng hôn nhân'],
      ['Đào tạo, bồi dưỡng', 'Sở trường công tác'],
    ] as const) {
      await phone.press(tab);
      await phone.see(field);
      expect([tab, ...phone.looseTexts()]).toEqual([tab]);
    }
    expect(phone.errors).toEqual([]);
  } finally {
    phone.close();
  }
});
