/*
 * Walks through screens while one of the gateway's answers is missing or refused, and checks that
 * the user still gets an explanation or can finish the task. Each entry joins a path pattern with
 * a way written as one line, and the loop at the end turns each user's entries into one test. The
 * entries of a user run one after the other in the same page. Each therefore sets its fault before
 * entering, and clears it and reloads afterwards.
 */
import { appTest } from './support/appTest';

/** What somebody may not have begun or got yet, or isn't told, and how they go on without it. */
const ways: Record<string, [missing: string, way: string, status?: number][]> = {
  sv001: [
    ['/tavlo/phieu-diem-ren-luyen/*/Sinh*', 'DIEMRENLUYEN > Phiếu điểm rèn luyện > Chấm điểm ngay > Gửi phiếu'],
    ['/tavlo/danh-gia-giang-vien/*', 'LOPTINCHI > Cơ sở dữ liệu > Đánh giá giảng viên > Trần Thị Hương (GV001) > Gửi'],
    ['/tavlo/cau-tra-loi-khao-sat/me/*', 'KHAOSATTRUCTUYEN > Góp ý về ứng dụng của trường > Gửi'],
    ['/tavlo/cau-tra-loi-khao-sat/me/*', 'KHAOSATTRUCTUYEN > Góp ý về ứng dụng của trường > Gửi', 403],
    ['/qldt/dang-ky-tin-chi/lop-dang-ky/*', 'DANGKYTINCHISINHVIEN > Lập trình web (INT1434) > Lớp đã hết chỗ'],
    ['/qldt/dang-ky-tin-chi/validate/*', 'DANGKYTINCHISINHVIEN > Không có đợt đăng ký tín chỉ trong học kỳ này !'],
    ['/qldt/dot-xet-tot-nghiep/*', 'XETTOTNGHIEP > Xét tốt nghiệp > Bạn không có trong đợt xét tốt nghiệp này.'],
    ['/qldt/diem-hoc-phan/sinh-vien', 'MAYTINHTHONGMINH > Dự kiến điểm > Không có dữ liệu', 200],
    ['/qldt/lop-hoc-phan/sinh-vien/diem-so*', 'LOPTINCHI > Cơ sở dữ liệu > Kết quả học tập > Điều kiện dự thi'],
  ],
  sv002: [
    ['/tai-chinh/transaction/wallet/*', 'CONGNO > Phải thanh toán: > Thanh toán > Tạo lệnh thanh toán', 403],
    ['/tai-chinh/transaction/wallet/*', 'CONGNO > Phải thanh toán: > Thanh toán > Tạo lệnh thanh toán > Mã thanh toán'],
    ['/tavlo/form-dong/*', 'KHAIBAOQUYTRINH > Cấp bảng điểm > Số bản cần cấp = 2 > Khai báo > Khai báo thành công'],
  ],
  sv004: [
    ['/qldt/lop-hoc-phan/sinh-vien/page*', 'LOPTINCHI > Không có dữ liệu'],
    ['/qldt/lop-hanh-chinh/sinh-vien/page*', 'LOPHANHCHINHSV > Không có dữ liệu'],
    ['/khao-thi/lich-thi/me/*', 'LICHTHI > Không có dữ liệu'],
    ['/tavlo/dot-khao-sat/my/*', 'KHAOSATTRUCTUYEN > Không có dữ liệu'],
    ['/tavlo/dot-quy-trinh-dong/*', 'KHAIBAOQUYTRINH > Nghỉ học tạm thời và bảo lưu kết quả học tập > Chưa có đợt'],
    ['/qldt/dot-cap-nhat-ho-so/*', 'TRANGCANHAN > Chỉnh sửa: Ảnh đại diện > Chưa đến thời gian cập nhật!'],
    ['/tavlo/dot-cham-diem-ren-luyen/*', 'DIEMRENLUYEN > Phiếu điểm rèn luyện > Không có dữ liệu'],
    ['/tavlo/dot-cham-diem-ren-luyen/*', 'DIEMRENLUYEN > Khai báo minh chứng > Hiến máu nhân đạo > Không có dữ liệu'],
  ],
  gv001: [
    [
      '/core/cau-tra-loi-khao-sat/*',
      'DANHGIACANHAN > Trưởng đơn vị gửi kết quả trước khi đợt đánh giá kết thúc > Tiếp tục > Ngày sinh',
    ],
    ['/tcns/ke-khai-tai-san/*', 'KEKHAITAISAN > Chưa kê khai > Nơi thường trú'],
    ['/tcns/thong-tin-nhan-su/lich-su-chinh-sua/*', 'HOSONHANSU > Chức năng khác > Chỉnh sửa > Gửi ngay'],
  ],
  // A guest lecturer has no personnel record at all.
  gv002: [
    ['/tcns/thong-tin-nhan-su/me', 'THONGKENCKH > Giờ chuẩn nghiên cứu khoa học'],
    ['/qldt/lop-hoc-phan/nhan-su/page*', 'LOPTINCHI > Không có dữ liệu'],
    ['/qldt/lop-hanh-chinh/nhan-su/page*', 'LOPHANHCHINHGV > Không có dữ liệu'],
  ],
};

for (const [username, missing] of Object.entries(ways)) {
  appTest(
    `${username} goes on where there is nothing yet`,
    async ({ page, gateway, enter, open, press, fill, see }) => {
      // An entry without a status of its own answers 404; a few give 403 or 200 instead.
      for (const [path, way, status = 404] of missing) {
        // The first part is the key of the screen, the last is what has to show, and those between
        // are steps. `LICHTHI > Không có dữ liệu` has no steps at all.
        const [screen = '', ...steps] = way.split(' > ');
        // `pop` also takes the last part out of `steps`, so that the loop below doesn't press it.
        // Every way needs at least two parts for this.
        const shown = steps.pop()!;
        // Only reading is disturbed: a form that the steps send to the same path by another method
        // still gets through.
        await gateway.fault({ path, method: 'GET', status });
        await enter(username);
        await open(screen);
        for (const step of steps) {
          // `Số bản cần cấp = 2` fills that field with 2. A step without an equals sign leaves
          // `text` undefined and is pressed.
          const [label = '', text] = step.split(' = ');
          await (text ? fill(label, text) : press(label));
        }
        await see(shown);
        // Has to come before the reload, or the app would start again with the fault still in
        // force.
        await gateway.clearFaults();
        await page.reload();
      }
    },
  );
}
