/*
 * Checks which drawing the catalogue finds for a text, once with Vietnamese texts and once in a
 * language where the keys stand in for them. The catalogue builds its map while it loads, so every
 * test calls `start` to load a new copy under the language it needs. A drawing is recognised by
 * its first title, which `nameOf` returns.
 */
import { KEY_STORAGE } from '@/core/storage/keys';

// The language is read once, when the app starts.
function start(language: 'vi' | 'en') {
  // Assigned inside the callback below, which runs at once; the `!` tells TypeScript so.
  let catalogue!: typeof import('./catalogue');
  jest.isolateModules(() => {
    // Storage is required in the same isolated registry as the catalogue, so both work with one
    // instance of it. The language must be saved before the catalogue is required, because its
    // texts are looked up during that load.
    const { save } = require('@/core/storage/storage') as typeof import('@/core/storage/storage');
    save(KEY_STORAGE.LANGUAGUE, language);
    catalogue = require('./catalogue');
  });
  // Gives undefined for the folder, which has no titles.
  return { ...catalogue, nameOf: (text?: string) => catalogue.drawingFor(text).titles[0] };
}

/** A text of the Vietnamese app, and the first title of the drawing beside it. */
const translated = [
  ['Chatbot - Hỏi & đáp', 'tavlo:Chat_bot'],
  ['Đã lưu', 'tavlo:Saved'],
  ['Cài đặt', 'tavlo:Setting'],
  ['Sự kiện', 'tavlo:Su_kien'],
  ['Hợp đồng', 'tavlo:Contract'],
  ['Bảng làm thêm giờ', 'tavlo:Ot_table'],
  ['Thống kê', 'tavlo:Statistical'],
  ['Điểm rèn luyện', 'tavlo:Diem_ren_luyen'],
  ['Lịch thi', 'tavlo:Lich_thi'],
  ['Đăng ký dạy bù', 'tavlo:Dang_ky_day_bu'],
  ['Ngôn ngữ', 'tavlo:Language'],
  ['Office 365', 'tavlo:Office_365'],
  ['Đánh giá trong đơn vị', 'tavlo:In-unit_evaluation'],
  ['Đánh giá cá nhân', 'tavlo:Personal_review'],
  ['Quá trình cử đi đào tạo, bồi dưỡng', 'tavlo:Process_sending_for_training'],
  ['Quá trình cử đi công tác', 'tavlo:Process_sending_for_business_trip'],
  ['Kê khai tài sản', 'tavlo:Asset_declaration'],
  ['Kết quả đăng ký học phần', 'tavlo:Course_registration_results'],
  ['Đăng ký tín chỉ', 'tavlo:Course_registration_results'],
  ['Xét tốt nghiệp', 'tavlo:Graduation'],
  ['Đổi tư cách', 'tavlo:Child_change'],
  ['Lưu & Gửi sau', 'tavlo:Save_to_send_later'],
  ['Chỉnh sửa', 'tavlo:Edit'],
  ['Nội dung chuẩn bị', 'tavlo:Edit'],
  ['Máy tính thông minh', 'tavlo:Smart_computer'],
  ['Đề cương học phần', 'tavlo:Course_document'],
  ['Câu hỏi thường gặp', 'tavlo:Frequently_asked_questions'],
  ['Lịch sinh nhật', 'tavlo:BirthDayCal'],
  ['Lịch sử chỉnh sửa', 'tavlo:Lich_su_chinh_sua'],
  ['Lịch sử đăng ký dạy bù', 'tavlo:Lich_su_dang_ky_day_bu'],
  ['Lịch tuần Học viện', 'tavlo:Academy_weekly_calender'],
  ['Thành công', 'tavlo:Success'],
  ['Kết quả khoa học và công nghệ', 'tavlo:Scientific_and_technological_results'],
  ['Đánh giá giảng viên', 'tavlo:Danh_gia_giang_vien'],
  ['Thông tin sinh viên', 'tavlo:Student_info'],
  ['Xem', 'tavlo:See'],
  ['Mã lớp thực hành', 'tavlo:Ma_lop_thuc_hanh'],
  ['Đăng xuất', 'tavlo:Logout'],
  ['Hướng dẫn', 'tavlo:Guide'],
  ['Hỗ trợ', 'tavlo:Support'],
  ['Học liệu', 'tavlo:Courseware'],
  ['Lớp thực hành', 'tavlo:Lop_thuc_hanh'],
  ['Kết quả học tập', 'tavlo:Grade'],
  ['Văn bản hướng dẫn', 'tavlo:Guidelines_doc'],
  ['Đổi mật khẩu', 'tavlo:Change_pass'],
  ['Cá nhân', 'tavlo:Personal'],
  ['Hồ sơ nhân sự', 'tavlo:Personal'],
  ['Tổ chức nhân sự', 'tavlo:Personal'],
  ['Thông tin cá nhân', 'tavlo:Personal'],
  ['Tin tức', 'tavlo:News'],
  ['Công nợ', 'tavlo:Debt'],
  ['Giới thiệu về VUXA', 'tavlo:Introduce_about'],
  ['Khảo sát trực tuyến', 'Xem phiếu tổng hợp'],
  ['Phản hồi', 'tavlo:Feedback'],
  ['Dịch vụ một cửa', 'tavlo:Administrative_service'],
  ['Giảng viên', 'tavlo:Teacher'],
  ['Địa chỉ', 'tavlo:Address'],
  ['Trang chủ', 'tavlo:Home'],
  ['Học tập', 'tavlo:Study'],
  ['Công việc', 'tavlo:Job'],
  ['Tiện ích', 'tavlo:Utilities'],
  ['Thời gian', 'tavlo:time'],
  ['Thời khoá biểu', 'tavlo:TimeTable'],
  ['Lịch cá nhân', 'tavlo:TimeTable'],
  ['Lớp hành chính', 'tavlo:Lop_hanh_chinh'],
  ['Lớp tín chỉ', 'tavlo:Lop_tin_chi'],
  ['Tiến trình môn học', 'tavlo:Tien_trinh_mon_hoc'],
  ['Tiến trình học tập', 'tavlo:Tien_trinh_mon_hoc'],
  ['Khảo sát', 'tavlo:Survey'],
  ['Lớp', 'tavlo:Class'],
  ['Sĩ số', 'tavlo:Number_of_students'],
  ['Ngành', 'tavlo:Majors'],
  ['Thông tin chung', 'tavlo:General_information'],
  ['Thông báo', 'tavlo:Notice_t'],
  ['Kế hoạch năm', 'tavlo:Year_work_plan'],
  ['Bảng chấm công', 'tavlo:Attendance_sheet'],
  ['Đánh giá ứng dụng', 'tavlo:Rating'],
  ['Đăng ký ký túc xá', 'tavlo:Dorm_register'],
  ['Ký túc xá', 'tavlo:Dorm_register'],
  ['Tải xuống hồ sơ', 'tavlo:Tai_xuong_ho_so'],
] as const;

test('finds the drawing of every text', () => {
  const { drawings, nameOf } = start('vi');
  // Comparing whole pairs makes a failure show each text beside the title it really got.
  expect(translated.map(([text]) => [text, nameOf(text)])).toEqual(translated);

  // Titles without the 'tavlo:' prefix are written out in the drawings themselves, so they can be
  // tested without a row in the table above.
  const literals = drawings.flatMap(({ titles }) => titles.filter((title) => !title.startsWith('tavlo:')));
  // Keeps the literals whose lookup ends at a drawing that doesn't list them. 'Thống kê' is one:
  // the text of 'tavlo:Statistical' is the same, and that drawing comes earlier.
  const elsewhere = literals.filter(
    (title) => !drawings.find(({ titles }) => titles[0] === nameOf(title))?.titles.includes(title),
  );
  // Also the name of an earlier function.
  expect(elsewhere).toEqual(['Thống kê']);
  // A literal title added to a drawing raises the first count and a row added to the table raises
  // the second, so this total has to change with either.
  expect(literals.length + translated.length).toBe(142);
});

test('draws a folder for any other text', () => {
  const { drawingFor } = start('vi');
  // Kept so that `toBe` below can check for the very same object, not merely one that looks like
  // it.
  const folder = drawingFor(undefined);
  expect(folder.titles).toEqual([]);
  // Only the whole text matches: 'Giới thiệu về' lacks the name that is inserted into the full
  // text, and a key finds nothing once it has a translation.
  for (const text of ['', 'Xóa', 'save', 'Arrow Right', 'Giới thiệu về', 'tavlo:Chat_bot'])
    expect(drawingFor(text)).toBe(folder);
});

// A key without a text is looked up as its own name, less the prefix: 'tavlo:Teacher' is found by
// 'Teacher'. Literal titles stay as they are, and 'Thống kê' now reaches the drawing that lists
// it, since no translated key claims it first. 'Library' matches nothing, so its name is
// undefined.
test('goes by the names of the keys where a language has no texts', () => {
  const { nameOf } = start('en');
  expect(['Emulation_and_Reward', 'Thống kê', 'Teacher', 'Introduce_about', 'Thư viện', 'Library'].map(nameOf)).toEqual(
    [
      'tavlo:Emulation_and_Reward',
      'Thống kê giờ giảng',
      'tavlo:Teacher',
      'tavlo:Introduce_about',
      'Thư viện',
      undefined,
    ],
  );
});
