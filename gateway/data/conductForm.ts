/*
 * Turns one table of criteria into the questionnaire for conduct points, in two shapes. The form
 * gets a heading block and then a block for each criterion, while the flat list serves code that
 * looks questions up by id, such as the seeded answers and the caps on evidence points. Both hold
 * the same question objects.
 */
import type { SurveyForm, SurveyQuestion } from '@/network/records/surveys';

/**
 * The extras are spread last, so they can replace the default bounds too. Saved answers and
 * evidence refer to the _id.
 */
const upTo = (points: number, _id: string, noiDungCauHoi: string, more?: Partial<SurveyQuestion>): SurveyQuestion => ({
  _id,
  noiDungCauHoi,
  gioiHanDuoiTuyenTinh: 0,
  gioiHanTrenTuyenTinh: points,
  ...more,
});

/**
 * Questions marked like this get no typed answer from scoresBy.
 */
const fromEvidence = { loai: 'diemMinhChung' } as const;

/**
 * The upper limits add up to 20 + 25 + 20 + 25 + 10 = 100, so raising one means lowering another.
 */
const criteria: [title: string, ...questions: SurveyQuestion[]][] = [
  [
    '1. Ý thức tham gia học tập',
    upTo(10, 'conduct-attendance', 'Đi học đầy đủ, đúng giờ, có chuẩn bị bài'),
    upTo(6, 'conduct-results', 'Kết quả học tập của học kỳ'),
    upTo(4, 'conduct-research', 'Nghiên cứu khoa học, thi học thuật', fromEvidence),
  ],
  [
    '2. Ý thức chấp hành nội quy, quy chế của nhà trường',
    upTo(15, 'conduct-rules', 'Chấp hành nội quy lớp học, thư viện, ký túc xá'),
    upTo(10, 'conduct-duties', 'Đóng học phí và làm các thủ tục đúng thời hạn'),
  ],
  [
    '3. Ý thức tham gia hoạt động chính trị, xã hội, văn hoá, văn nghệ, thể thao',
    upTo(10, 'conduct-meetings', 'Sinh hoạt lớp, tuần sinh hoạt công dân'),
    upTo(10, 'conduct-volunteering', 'Hoạt động tình nguyện, hiến máu nhân đạo', fromEvidence),
  ],
  [
    '4. Ý thức công dân trong quan hệ cộng đồng',
    upTo(15, 'conduct-law', 'Chấp hành pháp luật, giữ gìn trật tự nơi cư trú'),
    upTo(10, 'conduct-help', 'Giúp đỡ bạn bè, người có hoàn cảnh khó khăn'),
  ],
  [
    '5. Công tác cán bộ lớp, đoàn thể và thành tích đặc biệt',
    upTo(8, 'conduct-office', 'Hoàn thành nhiệm vụ của cán bộ lớp, Đoàn, Hội'),
    upTo(2, 'conduct-bonus', 'Thưởng hoặc trừ điểm theo quyết định của trường', { choPhepVuotKhung: true }),
  ],
];

export const conductQuestions = criteria.flatMap(([, ...questions]) => questions);

/** The sheet on which conduct is scored: a hundred points in all. */
export const conductForm: SurveyForm = {
  _id: 'form-conduct',
  loai: 'Điểm rèn luyện',
  tieuDe: 'Phiếu đánh giá kết quả rèn luyện của sinh viên',
  danhSachKhoi: [
    { _id: 'conduct', tieuDe: 'Nội dung đánh giá', isTieuDeDanhMuc: true, danhSachCauHoi: [] },
    ...criteria.map(([tieuDe, ...danhSachCauHoi], i) => ({ _id: `conduct-${i + 1}`, tieuDe, danhSachCauHoi })),
  ],
};
