/*
 * Seeds the questions that people have sent to the university's units, with the answers they got.
 * A compact table holds the texts and ages in days; for each owner it is filtered, then expanded
 * into full records with times counted from today. Newcomers start with an empty list, and those
 * who don't study see only matters of general concern.
 */
import type { FeedbackItem, FeedbackTopic } from '@/network/records/feedback';
import { collection } from '../collections';
import { inDays } from '../dates';
import { fullName, isNewcomer, staffOf } from './people';

/**
 * The unit code ties a topic to the seeded feedback, which takes its title from here. The FAQ
 * answers mention some of these names as plain text, so renaming a topic means changing them
 * there.
 */
export const feedbackTopics: FeedbackTopic[] = [
  { tenLinhVuc: 'Đào tạo, lịch học, lịch thi', maDonVi: 'QLDT' },
  { tenLinhVuc: 'Học phí, học bổng', maDonVi: 'KHTC' },
  { tenLinhVuc: 'Thư viện, tài liệu học tập', maDonVi: 'TV' },
  { tenLinhVuc: 'Phòng máy và tài khoản công nghệ thông tin của sinh viên, giảng viên', maDonVi: 'CNTT' },
];

/** Feedback as it is kept; the picture gets an address when it is told. */
export type KeptFeedback = FeedbackItem & { picture?: string };

/**
 * Whatever stands in the last element overrides the fields worked out from the others.
 */
type Written = [daysAgo: number, unit: string, question: string, answer?: string, more?: KeptFeedback];

/**
 * Nothing sorts these later, so they have to stand with the newest first. An answer is dated a day
 * after its question, so one to yesterday's question would fall on today at 15:00, perhaps still
 * ahead.
 */
const written: Written[] = [
  [
    1,
    'TV',
    'Thư viện có thể mở cửa đến 22 giờ trong mùa thi không ạ? Buổi tối các phòng tự học ở khoa đều đã đóng cửa, nhiều bạn phải ra quán cà phê để ôn bài.',
  ],
  [
    3,
    'PSV1',
    'Đèn hành lang tầng 3 nhà A2 bị hỏng từ tuần trước, buổi tối đi lại rất khó.',
    'Cảm ơn bạn đã báo. Bộ phận kỹ thuật đã thay đèn vào sáng nay.',
    { tieuDe: 'Cơ sở vật chất', picture: 'corridor-light' },
  ],
  [
    6,
    'QLDT',
    'Em muốn hỏi khi nào có giấy xác nhận vay vốn ạ?',
    'Giấy xác nhận đã được ký, bạn nhận tại bàn số 2 trong giờ hành chính.',
    { loaiPhanHoi: 'Dịch vụ hành chính', idDonDVMC: 'request-done' },
  ],
  [9, 'KHTC', 'Em đã chuyển khoản học phí nhưng ứng dụng vẫn báo còn nợ.', 'Khoản nộp của bạn đã được ghi nhận.'],
  [
    15,
    'QLDT',
    'Lịch thi môn Cơ sở dữ liệu có bị trùng với môn khác không ạ?',
    'Lịch thi chính thức không có môn trùng.',
  ],
  // Somebody has taken it on.
  [
    22,
    'CNTT',
    'Mạng không dây ở giảng đường lớn rất yếu.',
    undefined,
    { tenChuyenVien: fullName(staffOf('CNTT').at(-1)!) },
  ],
  [
    30,
    'TV',
    'Em xin đề nghị bổ sung sách Học máy bản tiếng Việt.',
    'Thư viện đã đặt mua 10 bản, dự kiến có trong tháng sau.',
  ],
  [41, 'QLDT', 'Điểm quá trình môn Giải tích chưa được cập nhật.', 'Điểm đã được giảng viên cập nhật.'],
  [55, 'PSV1', 'Nhà để xe đông vào giờ cao điểm.', 'Nhà trường sẽ mở thêm cổng phía đông.', { tieuDe: 'Nhà để xe' }],
  [70, 'KHTC', 'Bao giờ có kết quả học bổng khuyến khích học tập?', 'Danh sách được công bố vào cuối tháng.'],
  // Its request is no longer kept.
  [
    88,
    'TV',
    'Em làm mất thẻ thư viện thì cần làm gì?',
    'Bạn đến quầy thủ thư để được cấp lại thẻ.',
    { loaiPhanHoi: 'Dịch vụ hành chính' },
  ],
  // Only those who choose "Khác" are asked for a title.
  [
    120,
    'QLDT',
    'Em muốn học song ngành thì đăng ký ở đâu?',
    'Bạn nộp đơn tại phòng, trước khi học kỳ bắt đầu.',
    { tieuDe: undefined },
  ],
];

/** Buildings and the network concern those who don't study, too. */
const generalUnits = ['PSV1', 'CNTT'];

export const feedback = collection((owner): KeptFeedback[] =>
  isNewcomer(owner)
    ? []
    : written
        .filter(([, unit]) => owner.study || generalUnits.includes(unit))
        .map(([daysAgo, maDonVi, noiDungPhanHoi, noiDungTraLoiPhanHoi, more], i) => {
          // The position counts after the filter, so the same entry can differ between owners. The
          // broken light, 3 days old, is second for a student and gets 11:21, but first for
          // somebody who doesn't study and gets 8:21. The ids shift in the same way.
          const askedAt = inDays(-daysAgo, 8 + (i % 5) * 3, (daysAgo * 7) % 60);
          // PSV1 has no topic, so its entries bring their own title. An explicit undefined in more
          // also wins and removes the title found by unit.
          return {
            _id: `feedback-${i + 1}`,
            tieuDe: feedbackTopics.find((topic) => topic.maDonVi === maDonVi)?.tenLinhVuc,
            maDonVi,
            noiDungPhanHoi,
            loaiPhanHoi: 'Khác',
            createdAt: askedAt,
            thoiGianHoi: askedAt,
            daTraLoiPhanHoi: !!noiDungTraLoiPhanHoi,
            ...(noiDungTraLoiPhanHoi && { noiDungTraLoiPhanHoi, thoiGianTraLoi: inDays(1 - daysAgo, 15) }),
            ...more,
          };
        }),
);
