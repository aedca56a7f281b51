/*
 * Serves the topics, a person's feedback with its answers, and the frequent questions. New
 * feedback is stored without an answer; `told` adds one on reading, once enough time has passed.
 */
import type { FeedbackItem } from '@/network/records/feedback';
import { feedback, feedbackTopics, type KeptFeedback } from '../data/feedback';
import { frequentQuestions } from '../data/frequentQuestions';
import { fullName, staffOf } from '../data/people';
import { type UnitCode, units } from '../data/units';
import { isOver, now } from '../dates';
import { picture } from '../pictures';
import { pageOf } from '../query';
import type { Call, Routes } from '../routes';
import { add } from '../rows';

/** Who answers for a unit; general matters go to the office for students. */
const officerOf = (unit = '') => fullName(staffOf(unit in units ? (unit as UnitCode) : 'QLDT').at(-1)!);

function told({ picture: topic, ...item }: KeptFeedback, { origin }: Call): FeedbackItem {
  // What is sent in the app is answered in a minute.
  const isAnswered = item.daTraLoiPhanHoi ?? isOver(item.createdAt ?? '', 1);
  // The order matters: fields stored with the item replace the made-up answer, and the flag comes
  // last so that it fits what was decided above. A stored false keeps an item unanswered however
  // old it is, because `??` passes over null and undefined only.
  return {
    ...(isAnswered && {
      noiDungTraLoiPhanHoi: 'Cảm ơn bạn đã phản hồi. Chúng tôi đã chuyển ý kiến đến bộ phận phụ trách.',
      thoiGianTraLoi: item.createdAt,
      tenChuyenVien: officerOf(item.maDonVi),
    }),
    ...(topic && { urlPhanAnh: picture(origin, 'campus', topic) }),
    ...item,
    daTraLoiPhanHoi: isAnswered,
  };
}

export const routes: Routes = {
  'GET /tavlo/linh-vuc-phan-hoi/many': () => feedbackTopics,
  'GET /tavlo/phan-hoi/me': (call) =>
    pageOf(
      feedback.of(call).map((item) => told(item, call)),
      call,
    ),
  'POST /tavlo/phan-hoi': (call) =>
    Object.assign(add(feedback.of(call) as (KeptFeedback & { _id: string })[], call), {
      createdAt: now(),
      thoiGianHoi: now(),
    }),

  'GET /tavlo/cau-hoi-thuong-gap/many': () => frequentQuestions,
};
