/*
 * Holds two fixed sets of details for personnel records, one for people who teach and one for
 * people in offices, and picks the one that fits a person's unit. Both have the same fields, so
 * whoever builds a record can fill it without asking which kind of person it is for.
 */
import type { Person } from './people';
import { units } from './units';

// What personnel records tell of the work itself, with fields and ids as the records have them.

const teaching = {
  /** Its place among the scales. */
  salaryScale: 0,
  allowances: [
    { loaiPhuCapId: 'loai-phu-cap-1', mucPhuCapId: 'muc-phu-cap-1', heSo: 0.4, mucHuong: 100, phuCapTinhBHXH: true },
    { loaiPhuCapId: 'loai-phu-cap-2', heSo: 12, phuCapTinhBHXH: true },
  ],
  additionalAllowance: { mucPhuCapTangThemId: 'muc-phu-cap-tang-them-2', heSo: 1.6 },
  strength: 'Giảng dạy và nghiên cứu',
  tasks: '<ul><li>Giảng dạy theo phân công của bộ môn</li><li>Nghiên cứu khoa học</li></ul>',
  innovation: { sangKienId: 'sang-kien-1', tenSangKien: 'Ngân hàng bài tập chấm tự động' },
  misconduct: 'Nộp điểm thi chậm hai tuần',
  trip: {
    chucVuCongTac: 'Báo cáo viên',
    noiDungCongTac: 'Hội nghị quốc tế về hệ thống thông tin, trình bày hai bài báo của nhóm nghiên cứu',
    nguonKinhPhi: 'Đề tài cấp Bộ',
  },
  courses: [
    { loaiBoiDuongId: 'loai-boi-duong-1', khoaBoiDuongTapHuan: 'Phương pháp giảng dạy đại học' },
    { loaiBoiDuongId: 'loai-boi-duong-3', khoaBoiDuongTapHuan: 'Thiết kế bài giảng số' },
  ],
  languageCourse: 'Tiếng Anh học thuật cho giảng viên',
  overtime: { work: 'Chấm bài thi giữa kỳ', place: 'Văn phòng bộ môn' },
  reviewForm: 'review-form-teaching',
  advice: 'cần tham gia nghiên cứu khoa học nhiều hơn',
};

/**
 * Typed after the teaching set, so a field added there doesn't compile until it is given here too.
 * The allowance can do without mucPhuCapId and mucHuong, because the second one above lacks them
 * as well.
 */
const office: typeof teaching = {
  salaryScale: 2,
  allowances: [{ loaiPhuCapId: 'loai-phu-cap-4', heSo: 0.2, phuCapTinhBHXH: false }],
  additionalAllowance: { mucPhuCapTangThemId: 'muc-phu-cap-tang-them-3', heSo: 1 },
  strength: 'Hành chính, văn phòng',
  tasks: '<ul><li>Giải quyết thủ tục hành chính</li><li>Quản lý hồ sơ, tổng hợp báo cáo của đơn vị</li></ul>',
  innovation: { sangKienId: 'sang-kien-2', tenSangKien: 'Số hoá hồ sơ lưu trữ' },
  misconduct: 'Nộp báo cáo chậm hai tuần',
  trip: {
    chucVuCongTac: 'Thành viên đoàn',
    noiDungCongTac: 'Hội nghị quốc tế về quản trị đại học, tìm hiểu cách quản lý hồ sơ của trường bạn',
    nguonKinhPhi: 'Ngân sách trường',
  },
  courses: [
    { loaiBoiDuongId: 'loai-boi-duong-4', khoaBoiDuongTapHuan: 'Soạn thảo và lưu trữ văn bản' },
    { loaiBoiDuongId: 'loai-boi-duong-4', khoaBoiDuongTapHuan: 'Chuyển đổi số trong quản trị đại học' },
  ],
  languageCourse: 'Tiếng Anh giao tiếp nơi công sở',
  overtime: { work: 'Tổng hợp báo cáo tháng', place: 'Văn phòng đơn vị' },
  reviewForm: 'review-form-office',
  advice: 'cần chủ động đề xuất cải tiến quy trình',
};

/**
 * A post in QLDT gives the office set, one in HTTT the teaching set. Somebody without a post also
 * gets the teaching set. The result is the shared object itself and not a copy, so a change to it
 * would show up for everyone of that kind; spread it before altering anything.
 */
export const workOf = ({ post }: Person) => (post && units[post.unit].isOffice ? office : teaching);
