/*
 * Supplies the yearly evaluation of staff: its forms, its rounds, and how each person's review
 * stands at the start. reviewOf first settles the state from the round and the person, and the
 * state then decides which scores and opinions exist. The form comes from the person's work and
 * not from the round. Nothing is stored here, so reviews are worked out again at each call.
 */
import type { ReviewState, StaffEvaluationRound } from '@/network/records/staffReviews';
import type { SurveyForm, SurveyQuestion } from '@/network/records/surveys';
import { inDays } from '../dates';
import { chance } from './chance';
import { type Person, staffOf } from './people';
import { semester } from './semesters';
import { workOf } from './work';

/**
 * The upper limit comes before the lower one, because most questions start from 0. Only the
 * teaching question sets both, 35 and 5. The limits of a form should add up to 100, as in 10 + 10
 * + 35 + 20 + 10 + 10 + 5.
 */
const question = (_id: string, noiDungCauHoi: string, highest: number, lowest = 0): SurveyQuestion => ({
  _id,
  noiDungCauHoi,
  batBuoc: true,
  gioiHanDuoiTuyenTinh: lowest,
  gioiHanTrenTuyenTinh: highest,
});

/** A hundred points each, but for the one that is only tried out: it sets no limits. */
export const reviewForms: (SurveyForm & { _id: string })[] = [
  {
    _id: 'review-form-teaching',
    tieuDe: 'Phiếu đánh giá giảng viên',
    danhSachKhoi: [
      {
        _id: 'conduct',
        tieuDe: '1. Chính trị tư tưởng, đạo đức, lối sống',
        danhSachCauHoi: [
          question('policy', 'Chấp hành chủ trương của Đảng, pháp luật của Nhà nước và quy định của nhà trường', 10),
          question('ethics', 'Giữ gìn đạo đức nhà giáo, đoàn kết nội bộ, giúp đỡ đồng nghiệp và người học', 10),
        ],
      },
      {
        _id: 'work',
        tieuDe: '2. Kết quả thực hiện nhiệm vụ',
        danhSachCauHoi: [
          question('teaching', 'Hoàn thành khối lượng giảng dạy, đúng giờ lên lớp, đúng đề cương học phần', 35, 5),
          question('research', 'Nghiên cứu khoa học và hướng dẫn sinh viên', 20),
          question('training', 'Học tập, bồi dưỡng nâng cao trình độ', 10),
        ],
      },
      {
        _id: 'attitude',
        tieuDe: '3. Ý thức tổ chức, kỷ luật',
        danhSachCauHoi: [
          question('meetings', 'Tham gia đầy đủ các cuộc họp và hoạt động của đơn vị', 10),
          question('reports', 'Báo cáo, nộp điểm đúng hạn', 5),
        ],
      },
    ],
  },
  {
    _id: 'review-form-office',
    tieuDe: 'Phiếu đánh giá viên chức hành chính',
    danhSachKhoi: [
      {
        _id: 'office',
        tieuDe: 'Kết quả công tác',
        danhSachCauHoi: [
          question('tasks', 'Hoàn thành công việc được giao đúng hạn', 60),
          question('service', 'Thái độ phục vụ người học và đồng nghiệp', 40),
        ],
      },
    ],
  },
  {
    _id: 'review-form-trial',
    tieuDe: 'Phiếu đánh giá mới (dùng thử)',
    danhSachKhoi: [
      {
        _id: 'trial',
        tieuDe: 'Kết quả trong năm',
        danhSachCauHoi: [
          { _id: 'result', noiDungCauHoi: 'Kết quả công tác, tính trên thang điểm 100', batBuoc: true },
          { _id: 'reward', noiDungCauHoi: 'Điểm thưởng cho sáng kiến được công nhận, nếu có' },
        ],
      },
    ],
  },
];

/**
 * Flattens the blocks into one list in the order of the form. An unknown id gives an empty list,
 * and so no scores.
 */
export const questionsOf = (formId: string) =>
  reviewForms
    .filter(({ _id }) => _id === formId)
    .flatMap(({ danhSachKhoi = [] }) => danhSachKhoi)
    .flatMap(({ danhSachCauHoi = [] }) => danhSachCauHoi);

/**
 * The current round began 14 days ago and ends in 16, so it is open whatever the date. The one
 * before lies 365 days earlier, from 379 to 349 days ago. Only the past one names a form, the
 * first in reviewForms, and only the current one has a note.
 */
const yearly = (ago: number): StaffEvaluationRound => {
  const { year } = semester(0);
  // stateIn recognises the yearly rounds by this id, so it compares with yearly() instead of a
  // written-out text.
  return {
    _id: `review-${year - ago}`,
    tenDot: `Đánh giá, xếp loại viên chức năm học ${year - ago} - ${year - ago + 1}`,
    loaiDot: 'Hằng năm',
    idBieuMau: ago ? reviewForms[0]!._id : undefined,
    ghiChu: ago ? undefined : 'Trưởng đơn vị gửi kết quả trước khi đợt đánh giá kết thúc',
    thoiGianBatDau: inDays(-14 - 365 * ago, 8),
    thoiGianKetThuc: inDays(16 - 365 * ago, 17),
  };
};

/** The one that runs now comes first. */
export const reviewRounds = (): StaffEvaluationRound[] => [
  yearly(0),
  {
    _id: 'review-half',
    tenDot: 'Đánh giá sáu tháng',
    loaiDot: 'Sáu tháng',
    thoiGianBatDau: inDays(-180, 8),
    thoiGianKetThuc: inDays(-160, 17),
  },
  yearly(1),
  { _id: 'review-trial', tenDot: 'Làm quen với phiếu đánh giá mới', loaiDot: 'Thử nghiệm' },
];

/** In the order in which an evaluation goes through them. */
const states: ReviewState[] = [
  'Chờ đánh giá',
  'Đơn vị đánh giá - Chưa gửi',
  'Chưa đánh giá',
  'Đã đánh giá - Chưa gửi',
  'Đơn vị đánh giá - Đã gửi',
  'Hội đồng đã duyệt',
  'Đã gửi',
  'Chưa gửi',
  'Chưa đủ điều kiện đánh giá',
];
/**
 * States in which reviewOf leaves out the person's own scores.
 */
const withoutScores: ReviewState[] = ['Chưa đánh giá', 'Chưa gửi', 'Chưa đủ điều kiện đánh giá'];
/**
 * None of these is in withoutScores, so scores from the unit always come with the person's own.
 * 'Chờ đánh giá' and 'Đã đánh giá - Chưa gửi' are in neither list and have own scores only.
 */
const withUnitScores: ReviewState[] = [
  'Đơn vị đánh giá - Chưa gửi',
  'Đơn vị đánh giá - Đã gửi',
  'Hội đồng đã duyệt',
  'Đã gửi',
];

/** In this year's round, whoever can sign in to try it has not begun; their colleagues are everywhere on the way. */
function stateIn(roundId: string, person: Person): ReviewState {
  // Tested before person.about, so those who can sign in also have a finished review from last
  // year, unless their post is new.
  if (roundId === yearly(1)._id) return person.post?.isNew ? 'Chưa đủ điều kiện đánh giá' : 'Hội đồng đã duyệt';
  if (roundId !== yearly(0)._id || person.about) return 'Chưa đánh giá';
  // Leaving out those who can sign in keeps the places of the others free of gaps, so that the
  // states are dealt out in turn.
  const colleagues = person.post ? staffOf(person.post.unit).filter(({ about }) => !about) : [];
  // Nine states are dealt out by place in the unit: the first colleague gets the first state and
  // the tenth starts over, as 9 % 9 is 0. indexOf compares by identity, so person must be the very
  // object that staffOf returns.
  return states[colleagues.indexOf(person) % states.length]!;
}

/**
 * Scores by question id, kept as texts, such as "31.5".
 */
export type Scores = Record<string, string>;

/**
 * The optional parts are absent, not empty, when the state doesn't call for them. reviewOf never
 * sets note.
 */
export type Review = {
  state: ReviewState;
  formId: string;
  own?: Scores;
  unit?: Scores;
  opinion?: string;
  proposal?: string;
  note?: string;
};

/** How a person's evaluation in a round stands before anybody does anything in the app. */
export function reviewOf(roundId: string, person: Person): Review {
  const state = stateIn(roundId, person);
  const { reviewForm: formId, advice } = workOf(person);
  // The least share of the full mark is 0.8 for own scores and 0.7 for the unit's. A question
  // without an upper limit counts as 0 and scores "0".
  const scores = (side: string, least: number) =>
    Object.fromEntries(
      questionsOf(formId).map(({ _id, gioiHanTrenTuyenTinh: highest = 0 }) => {
        // The text names the person, the round, the question and the side, so each score has a key
        // of its own.
        const part = least + chance(`${person.username} ${roundId} ${_id} ${side}`) * (1 - least);
        // Doubling before rounding and halving after gives steps of half a point. With a limit of
        // 35 and a part of 0.9, 63 is halved to 31.5.
        return [_id, String(Math.round(highest * part * 2) / 2)];
      }),
    );
  return {
    state,
    formId,
    ...(!withoutScores.includes(state) && { own: scores('own', 0.8) }),
    ...(withUnitScores.includes(state) && {
      unit: scores('unit', 0.7),
      opinion: `Đồng chí hoàn thành tốt nhiệm vụ, ${advice}.`,
      proposal: 'Hoàn thành tốt nhiệm vụ',
    }),
  };
}
