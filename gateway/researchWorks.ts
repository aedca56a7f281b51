/*
 * Answers requests for a person's research works, activities and awards from fixed lists. The end
 * of the path picks the answer, and the works and activities are narrowed by the query's condition
 * and filters, while the awards come whole. The dates are worked out once, when the module loads.
 */
import type { ResearchActivity, ResearchAward, ResearchWork } from '@/network/records/researchProfile';
import { inDays } from './dates';
import { readQuery, selected } from './query';

const PROJECT = 'Đề tài/ nhiệm vụ KHCN';

/**
 * The index spreads the works over time: the second (i = 1) runs from inDays(-400) to
 * inDays(-200), and it alone is not marked as accepted.
 */
const works = [
  [PROJECT, 'Nghiên cứu phương pháp phát hiện sớm sinh viên có nguy cơ bỏ học'],
  [PROJECT, 'Hệ thống cảnh báo cháy dùng mạng cảm biến không dây cho khu ký túc xá'],
  ['Bài báo khoa học', 'Nhận dạng chữ viết tay tiếng Việt bằng mạng nơ-ron tích chập'],
  ['Giáo trình/ sách/ chương sách', 'Giáo trình Cấu trúc dữ liệu và giải thuật'],
  ['Khác', 'Bằng độc quyền giải pháp hữu ích: Thiết bị điểm danh bằng khuôn mặt'],
].map(([danhMucNCKH, tenSanPhamNCKH], i): ResearchWork => ({
  _id: `cong-trinh-${i + 1}`,
  danhMucNCKH,
  tenSanPhamNCKH,
  thoiGianThucHienBatDau: inDays(-200 * (i + 1)),
  thoiGianToChuc: inDays(-200 * i),
  trangThaiNghiemThu: { isNghiemThu: i !== 1 },
  namCap: 2020 + i,
}));

const activities: ResearchActivity[] = [
  {
    _id: 'hoat-dong-1',
    danhMucNCKH: 'Khác',
    tenSanPhamNCKH: 'Phản biện cho hội thảo quốc gia về công nghệ thông tin',
    startDate: inDays(-90),
    endDate: inDays(-60),
  },
];

const awards: ResearchAward[] = [
  {
    _id: 'giai-thuong-1',
    tenGiaiThuong: 'Giải thưởng Sáng tạo khoa học công nghệ Việt Nam',
    loaiGiaiThuong: 'Nhì',
    capGiaiThuong: 'Quốc gia',
  },
];

/**
 * Returns every fitting row: page, limit and sort have no effect here.
 */
const pageOf = (rows: object[]) => (search: URLSearchParams) => ({ result: selected(rows, readQuery(search)) });

/** What the research service tells of a person, by the end of the path. */
const answers: Record<string, (search: URLSearchParams) => unknown> = {
  'cong-trinh-cua-toi': pageOf(works),
  'khai-bao-nckh/pageable': pageOf(activities),
  'giai-thuong': () => awards,
};

/**
 * Gives undefined when no known name ends the path, so the caller can answer in another way.
 */
export function researchAnswer({ pathname, searchParams }: URL) {
  const end = Object.keys(answers).find((name) => pathname.endsWith(name));
  return end && { data: answers[end]?.(searchParams) };
}
