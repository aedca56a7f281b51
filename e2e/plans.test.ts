/*
 * Two tests work as the lecturer gv001, one on reporting progress of a task and one on following a
 * yearly plan down to its budget. The texts they look for are taken from the gateway's own data,
 * so they follow when that data changes, while the total of the budget is written out.
 */
import { known } from '../gateway/data/people';
import { annualPlans, rounds, tasksOf } from '../gateway/data/plans';
import { appTest } from './support/appTest';

const [plan] = annualPlans(0);

appTest(
  'progress that is reported shows in the list of tasks and in the history',
  async ({ open, press, fill, see, page }) => {
    const { ssoId } = known('gv001');
    const task = tasksOf(0).find(({ caNhanPhuTrach }) => caNhanPhuTrach?.nhanSuSsoId === ssoId)!;
    // The title joins the task's name and the code of its yearly plan. It has to match the list's
    // text both before and after the save.
    const title = `${task.ten} (${task.keHoachHoatDongNam?.keHoachNam?.maHoatDong})`;
    await open('CONGVIEC');
    await press(title);
    await fill('Mức độ hoàn thành công việc (%)', '60');
    await press('Đánh giá về tiến độ hoàn thành');
    await press('Chậm tiến độ');
    await fill('Chậm tiến độ dự kiến: … ngày', '3');
    await fill('Ghi chú', 'Chờ phòng học');
    await press('Lưu lại');

    await see('60%');
    await press(title);
    await press('Lịch sử tiến độ công việc');
    await see('Nội dung: Chờ phòng học');
    await see('Chậm tiến độ dự kiến: 3 ngày');
    await page.goBack();
    await see('Rà soát công việc');
  },
  { as: 'gv001' },
);

appTest(
  'the year’s plan leads to the plans that carry it out and to what they cost',
  async ({ open, press, fill, see, missing, page }) => {
    await open('KEHOACHNAM');
    await press('Tìm kiếm');
    // Typing just the last 20 characters shows that a longer text is also found by its end. The
    // second plan has to vanish before the first is pressed.
    await fill('Nhập tên hoạt động', plan!.noiDung!.slice(-20));
    await missing(annualPlans(0)[1]!.noiDung!);
    await press(plan!.noiDung!);
    await press('Xem chi tiết');
    await press(plan!.noiDung!);
    await see(rounds()[0]!.ten!);
    await press('Dự toán kinh phí');
    await see('Tổng tiền: 3.750.000 VNĐ');
    await page.goBack();
    await page.goBack();
    await see('Thông tin kế hoạch');
  },
  { as: 'gv001' },
);
