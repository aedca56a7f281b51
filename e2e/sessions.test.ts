import { creditClass } from '../gateway/data/records';
import { taughtBy } from '../gateway/data/classes';
import { fullName, known } from '../gateway/data/people';
import { dateText } from '../gateway/dates';
import { appTest } from './support/appTest';
import type { App } from './support/startApp';

/** The lecturer's class that An takes too, with a lesson today. */
const held = taughtBy(known('gv001'), 0).find(({ students }) => students.includes(known('sv001')))!;
const [first, second, third] = held.students.map(fullName) as [string, string, string];

const today = ({ page }: App) => page.getByRole('button', { name: dateText(0) }).last();

const openSessions = (app: App) => app.open('THONGTINBUOIHOC', { infoClass: creditClass(held) });

appTest(
  'attendance of a whole class survives a gap in the connection, and the students see it',
  async (app) => {
    const { page, gateway, press, see, missing } = app;
    const state = (student: string, name: string, checked?: boolean) =>
      page.getByRole('radiogroup', { name: student, exact: true }).getByRole('radio', { name, checked });

    await openSessions(app);
    await today(app).click();
    await gateway.fault({ path: '*/nguoi-day', status: 503, times: 1 });
    await state(first, 'Muộn/Về sớm').click();
    await see(/^Chưa gửi được điểm danh của 1 sinh viên/);
    await gateway.fault({ path: '*/nguoi-day', delay: 1000, times: 1 });
    await state(second, 'Có mặt').click();
    await state(second, 'Vắng có phép').click();
    await state(third, 'Vắng không phép').click();
    await state(first, 'Muộn/Về sớm', true).waitFor();
    await state(second, 'Vắng có phép', true).waitFor();
    await state(third, 'Vắng không phép', true).waitFor();

    await press('Chức năng điểm danh');
    await press('Có mặt tất cả');
    await press('Đồng ý');
    await state(fullName(held.students[3]!), 'Có mặt', true).waitFor();

    await gateway.fault({ path: '*/ket-thuc', status: 500, times: 1 });
    await press('Chức năng điểm danh');
    await press('Kết thúc điểm danh');
    await see(`Có mặt: ${held.students.length - 3}`);
    await press('Xác nhận');
    await see('Đã có lỗi xảy ra');
    await press('Xác nhận');
    await missing('Xác nhận');
    await today(app).getByText('Đã điểm danh').waitFor();

    await page.goBack();
    await app.signOut();
    await see('Đăng nhập với VUXA Tavlo');
    await app.enter('sv001');
    await openSessions(app);
    await today(app).getByText('Muộn/Về sớm').waitFor();
  },
  { as: 'gv001' },
);
