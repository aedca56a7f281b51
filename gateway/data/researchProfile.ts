/*
 * Supplies a person's research profile: works, activities and awards, the same for whoever is
 * asked about. Works and activities are functions because their dates are counted from today,
 * while awards have no dates and can be a constant.
 */
import type { ResearchActivity, ResearchAward, ResearchWork } from '@/network/records/researchProfile';
import { inDays } from '../dates';

/**
 * Used both in the titles and in the test for acceptance, so the two can't drift apart.
 */
const PROJECT = 'Đề tài/ nhiệm vụ KHCN';

/**
 * The order matters: researchWorks derives ids, dates, year formats and missing values from the
 * index. The second project, at index 1, is the one not yet accepted, and the entry at index 3 has
 * no end.
 */
const titles = [
  [PROJECT, 'Nghiên cứu phương pháp phát hiện sớm sinh viên có nguy cơ bỏ học'],
  [PROJECT, 'Hệ thống cảnh báo cháy dùng mạng cảm biến không dây cho khu ký túc xá'],
  ['Bài báo khoa học', 'Nhận dạng chữ viết tay tiếng Việt bằng mạng nơ-ron tích chập'],
  ['Giáo trình/ sách/ chương sách', 'Giáo trình Cấu trúc dữ liệu và giải thuật'],
  ['Khác', 'Bằng độc quyền giải pháp hữu ích: Thiết bị điểm danh bằng khuôn mặt'],
] as const;

/** What a person has worked on, as the research service tells it. */
export const researchWorks = () =>
  titles.map(([danhMucNCKH, tenSanPhamNCKH], i): ResearchWork => ({
    _id: `cong-trinh-${i + 1}`,
    danhMucNCKH,
    tenSanPhamNCKH,
    thoiGianThucHienBatDau: inDays(-200 * (i + 1)),
    thoiGianToChuc: i === 3 ? undefined : inDays(-200 * i),
    // Only projects are accepted or not.
    trangThaiNghiemThu: danhMucNCKH === PROJECT ? { isNghiemThu: i !== 1 } : undefined,
    namCap: i % 2 ? String(2020 + i) : 2020 + i,
  }));

/**
 * The second activity has no end date, so readers must cope with one that is still open.
 */
export const researchActivities = (): ResearchActivity[] => [
  {
    _id: 'hoat-dong-1',
    danhMucNCKH: 'Khác',
    tenSanPhamNCKH: 'Phản biện cho hội thảo quốc gia về công nghệ thông tin',
    startDate: inDays(-90),
    endDate: inDays(-60),
  },
  {
    _id: 'hoat-dong-2',
    danhMucNCKH: 'Khác',
    tenSanPhamNCKH: 'Thành viên ban biên tập Tạp chí Khoa học và Công nghệ VUXA',
    startDate: inDays(-300),
  },
];

/**
 * Only the name is given for the second award, which shows that its type and level are optional.
 */
export const researchAwards: ResearchAward[] = [
  {
    _id: 'giai-thuong-1',
    tenGiaiThuong: 'Giải thưởng Sáng tạo khoa học công nghệ Việt Nam',
    loaiGiaiThuong: 'Nhì',
    capGiaiThuong: 'Quốc gia',
  },
  { _id: 'giai-thuong-2', tenGiaiThuong: 'Bài báo hay nhất hội thảo Công nghệ thông tin' },
];
