/*
 * Builds the guidance documents from a fixed table of rows, with file links that depend on the
 * gateway asked. Each row is a tuple that guidanceAt takes apart by position, and everything after
 * the third value is a file name. Ids come from a row's place in the table and a file's place in
 * its row, so both orders are part of the data. Nothing is kept between calls: each one maps the
 * table anew for its origin.
 */
import { documentAt } from '../documents';

/**
 * The order must match the destructuring in guidanceAt, since two of the first three values are
 * plain strings that could change places unnoticed. A set without a name has null, while one
 * without a description has an empty string; both reach the result unchanged. The rest element
 * allows a row with no files at all.
 */
type Told = [name: string | null, audience: 'Tất cả' | 'Sinh viên' | 'Cán bộ', about: string, ...files: string[]];

/**
 * Counting starts at one: the third file of the first row becomes "document-1-3". A row inserted
 * higher up renumbers all below it, so add new ones at the end if ids must stay the same. The
 * exchange row, the seventeenth, names no files and so gets undefined for danhSachTep, not an
 * empty list.
 */
const told: Told[] = [
  [
    'Quy chế đào tạo trình độ đại học',
    'Tất cả',
    'Áp dụng từ khoá 2021',
    'Quy chế đào tạo',
    'Phụ lục 1: thang điểm và xếp loại',
    'Phụ lục 2: các biểu mẫu',
  ],
  [
    'Hướng dẫn đăng ký học phần',
    'Sinh viên',
    'Các bước trên cổng thông tin',
    'Hướng dẫn đăng ký học phần trên cổng thông tin',
    'Những câu hỏi thường gặp khi đăng ký học phần',
  ],
  ['Quy định về lịch thi và phòng thi', 'Sinh viên', '', 'Nội quy phòng thi', 'Mẫu đơn xin hoãn thi'],
  ['Quy định giờ giảng của giảng viên', 'Cán bộ', '', 'Định mức giờ giảng', 'Bảng hệ số lớp đông'],
  ['Hướng dẫn sử dụng ứng dụng của trường', 'Tất cả', '', 'Cài đặt và đăng nhập', 'Điểm danh bằng mã QR'],
  ['Quy định về học phí và miễn giảm', 'Sinh viên', '', 'Mức thu học phí', 'Hồ sơ miễn giảm học phí'],
  [
    'Đánh giá điểm rèn luyện: thang điểm, minh chứng và các bước thực hiện dành cho sinh viên hệ chính quy',
    'Sinh viên',
    '',
    'Thang điểm rèn luyện',
    'Danh mục minh chứng được chấp nhận',
    'Hướng dẫn tự đánh giá dành cho sinh viên và ban cán sự lớp',
  ],
  ['Sổ tay cố vấn học tập', 'Cán bộ', '', 'Sổ tay cố vấn học tập'],
  ['Quy định nghiên cứu khoa học của sinh viên', 'Sinh viên', '', 'Quy định chung', 'Mẫu đề xuất đề tài'],
  ['Nội quy thư viện', 'Tất cả', '', 'Nội quy thư viện'],
  ['Quy trình mua sắm và bàn giao tài sản', 'Cán bộ', '', 'Quy trình mua sắm', 'Biên bản bàn giao'],
  ['Nội quy ký túc xá', 'Sinh viên', '', 'Nội quy ký túc xá', 'Mẫu đơn xin ở lại kỳ nghỉ'],
  ['Chế độ nghỉ phép và công tác', 'Cán bộ', '', 'Chế độ nghỉ phép', 'Thanh toán công tác phí'],
  ['Phòng cháy chữa cháy', 'Tất cả', '', 'Sơ đồ thoát hiểm'],
  ['Hướng dẫn xét và công nhận tốt nghiệp', 'Sinh viên', '', 'Điều kiện tốt nghiệp', 'Mẫu đơn đăng ký xét tốt nghiệp'],
  ['Bảo hiểm y tế sinh viên', 'Sinh viên', '', 'Thủ tục tham gia bảo hiểm', 'Danh sách nơi khám ban đầu'],
  ['Trao đổi sinh viên quốc tế', 'Sinh viên', ''],
  [null, 'Tất cả', 'Bản quét, chưa đặt tên', 'Thông báo nghỉ Tết'],
];

/** Documents for students, staff or all, with files at that gateway. A set can lack its name or its files. */
export const guidanceAt = (origin: string) =>
  told.map(([ten, doiTuong, moTa, ...files], index) => ({
    _id: `document-${index + 1}`,
    ten,
    doiTuong,
    moTa,
    danhSachTep: files.length
      ? files.map((name, place) => ({
          _id: `document-${index + 1}-${place + 1}`,
          ten: name,
          url: documentAt(origin, name),
        }))
      : undefined,
  }));
