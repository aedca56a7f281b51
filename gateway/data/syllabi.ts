/*
 * Gives each course a syllabus: a general one, worded around the name of the course, in which
 * whatever was written down for its code takes the place of the general fields. A course without
 * an entry still gets a complete syllabus.
 */
import type { Course } from './programmes';

/**
 * Only the title, the kind and the flag are sure to be there: the general lecture notes, for one,
 * have a note but neither author, publisher nor year.
 */
type Book = {
  title: string;
  kind: string;
  author?: string;
  publisher?: string;
  year?: number;
  note?: string;
  isRequired: boolean;
};

/**
 * All four fields are required here, while a written entry may leave out some, which the general
 * text then fills.
 */
type Syllabus = { aims: string; outcomes: string[]; chapters: string[]; books: Book[] };

/** What syllabi say, where somebody wrote it down in full. */
const written: Record<string, Partial<Syllabus>> = {
  INT1313: {
    aims: 'Học phần trang bị nền tảng về mô hình dữ liệu quan hệ, ngôn ngữ truy vấn và thiết kế cơ sở dữ liệu, để người học tự xây dựng được cơ sở dữ liệu cho một ứng dụng thực tế.',
    outcomes: [
      'Mô hình hoá yêu cầu bằng sơ đồ thực thể - liên kết và chuyển sang lược đồ quan hệ.',
      'Viết truy vấn SQL có phép nối, gom nhóm và truy vấn lồng nhau.',
      'Chuẩn hoá lược đồ đến dạng chuẩn 3 và giải thích được lý do.',
      'Làm việc nhóm để thiết kế, cài đặt và trình bày một cơ sở dữ liệu hoàn chỉnh.',
    ],
    chapters: [
      'Tổng quan về cơ sở dữ liệu và hệ quản trị cơ sở dữ liệu',
      'Mô hình thực thể - liên kết',
      'Mô hình dữ liệu quan hệ và các ràng buộc toàn vẹn',
      'Đại số quan hệ',
      'Ngôn ngữ truy vấn SQL: định nghĩa và cập nhật dữ liệu',
      'Ngôn ngữ truy vấn SQL: phép nối, gom nhóm, truy vấn lồng nhau',
      'Khung nhìn, thủ tục lưu trữ và trigger',
      'Phụ thuộc hàm và các dạng chuẩn',
      'Thiết kế cơ sở dữ liệu mức vật lý, chỉ mục',
      'Giao dịch và điều khiển tương tranh',
      'Sao lưu, phục hồi và phân quyền',
      'Giới thiệu cơ sở dữ liệu phi quan hệ',
    ],
    books: [
      {
        title: 'Giáo trình Cơ sở dữ liệu',
        kind: 'Giáo trình',
        author: 'Trần Thị Hương',
        publisher: 'Nhà xuất bản Thông tin và Truyền thông',
        year: 2022,
        isRequired: true,
      },
      {
        title: 'Bài tập SQL có lời giải',
        kind: 'Tài liệu tham khảo',
        author: 'Hoàng Đức Minh',
        publisher: 'Nhà xuất bản Giáo dục Việt Nam',
        year: 2021,
        isRequired: false,
      },
    ],
  },
};

/**
 * For a code that isn't in the table, the spread of undefined adds nothing and the general text
 * stays.
 */
export function syllabusOf({ code, name }: Course): Syllabus {
  // The written fields must come last to win. They replace whole fields and aren't merged: INT1313
  // has its own twelve chapters instead of the six general ones, and its own two books. An entry
  // should leave a field out rather than set it to undefined, which would erase the general one.
  // The written lists are the same arrays at each call, so a caller that changed one would change
  // it for all later calls.
  return {
    aims: `Học phần cung cấp kiến thức và kỹ năng cơ bản về ${name}, làm nền tảng cho các học phần tiếp theo và cho công việc sau khi tốt nghiệp.`,
    outcomes: [
      `Trình bày được các khái niệm và phương pháp chính của học phần ${name}.`,
      'Vận dụng kiến thức để giải các bài toán điển hình.',
      'Tự tìm, đọc và đánh giá tài liệu liên quan.',
    ],
    chapters: [
      `Giới thiệu học phần ${name}`,
      'Các khái niệm cơ bản',
      'Phương pháp và công cụ',
      'Bài toán điển hình',
      'Ứng dụng trong thực tế',
      'Ôn tập và tổng kết',
    ],
    books: [
      {
        title: `Giáo trình ${name}`,
        kind: 'Giáo trình',
        author: 'Tập thể giảng viên của trường',
        publisher: 'Nhà xuất bản Đại học Quốc gia Hà Nội',
        year: 2020,
        isRequired: true,
      },
      { title: `Bài giảng ${name}`, kind: 'Bài giảng', note: 'Cập nhật sau mỗi chương', isRequired: false },
    ],
    ...written[code],
  };
}
