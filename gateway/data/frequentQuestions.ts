/*
 * Holds the frequently asked questions and the topics they are grouped under. Some answers are
 * filled in from the data the rest of the program works with: grade bands, certificates, kinds of
 * evidence and the price of repeated courses. All of it is built once on loading, first the
 * fragments, then the table, then the topics and finally the questions, which link back to their
 * topics by name.
 */
import { gradeBands } from '@/core/utils/grades';
import type { FaqQuestion } from '@/network/records/feedback';
import type { NewsTopic } from '@/network/records/news';
import { certificates } from './certificates';
import { evidenceKinds } from './evidence';
import { PRICE } from './fees';

/**
 * Writes numbers with a decimal comma, so the factor 1.2 reads 1,2 in the answer on repeated
 * courses.
 */
const decimal = (number: number) => String(number).replace('.', ',');

/**
 * Relies on the defaults that evidenceKinds adds, since most kinds don't name who may declare
 * them. Blood donation, volunteering and contests remain; the event kind and the one for staff
 * drop out.
 */
const ownEvidence = evidenceKinds
  .filter(({ doiTuongNhap, dungChoSuKien }) => doiTuongNhap?.includes('SINH_VIEN') && !dungChoSuKien)
  .map(({ tenMinhChung }) => `<li>${tenMinhChung}</li>`);

/**
 * Where a certificate has levels, least is a position counted from 1: with A1, A2 and B1, a least
 * of 3 gives B1. Without levels it is itself the score to show. The entry NN has to exist, or
 * loading fails here.
 */
const languageCertificates = certificates
  .find(({ code }) => code === 'NN')!
  .accepted.map(({ name, levels, least }) => `<li>${name} từ ${levels?.[least - 1] ?? least}</li>`);

/**
 * One table row for each band, in the order of gradeBands, giving the lowest mark and its letter.
 */
const letters = gradeBands.map(({ from, letter }) => `<tr><td>${decimal(from)}</td><td>${letter}</td></tr>`);

/**
 * Answers are HTML and get their outer paragraph later. Figures written straight into the text,
 * such as the 20% of missed lessons or the credits allowed per semester, follow no constant and
 * have to be kept up to date by hand. Topic names must differ, because questions find their topic
 * by name.
 */
const asked: [topic: string, ...questions: [question: string, answer: string][]][] = [
  [
    'Học phí',
    ['Hạn đóng học phí là khi nào?', 'Ngày cuối của đợt thu. Mở khoản thu trong mục <b>Công nợ</b> để xem.'],
    [
      'Có thể đóng học phí bằng những cách nào?',
      '<ul><li>Chuyển khoản theo mã QR trong mục <b>Công nợ</b></li><li>Nộp tại quầy của Phòng Kế hoạch - Tài chính</li></ul>',
    ],
    [
      'Tôi đã chuyển khoản nhưng vẫn thấy còn nợ?',
      'Khoản chuyển được ghi nhận khi ngân hàng xác nhận, thường trong vài phút.',
    ],
    [
      'Làm sao để xin gia hạn học phí?',
      'Gửi đề nghị trong mục <b>Phản hồi</b>, chủ đề <b>Học phí, học bổng</b>, trước hạn đóng một tuần.',
    ],
    [
      'Học lại một học phần có phải đóng học phí không?',
      `Có, bằng ${decimal(PRICE.again)} lần học phí của lần học đầu.`,
    ],
    [
      'Ai được miễn, giảm học phí?',
      'Sinh viên thuộc diện chính sách. Nộp đơn <b>Miễn, giảm học phí</b> trong mục <b>Dịch vụ một cửa</b>.',
    ],
  ],
  [
    'Đào tạo',
    [
      'Tôi đăng ký học phần ở đâu?',
      'Trên cổng thông tin của nhà trường, vào khung giờ của khoá bạn. Ứng dụng chưa nhận đăng ký.',
    ],
    [
      'Một học kỳ được đăng ký bao nhiêu tín chỉ?',
      'Tối đa 20 tín chỉ ở năm thứ nhất, 22 ở năm thứ hai và 25 từ năm thứ ba.',
    ],
    [
      'Vắng bao nhiêu buổi thì bị cấm thi?',
      'Sinh viên vắng quá <b>20%</b> số tiết của học phần thì không được dự thi.',
    ],
    [
      'Điểm chữ được quy đổi thế nào?',
      `<table><tr><th>Điểm số từ</th><th>Điểm chữ</th></tr>${letters.join('')}</table>`,
    ],
    ['Làm sao để phúc khảo bài thi?', 'Nộp đơn <b>Phúc khảo bài thi</b> trong mục <b>Dịch vụ một cửa</b>.'],
    ['Tôi có thể học song ngành không?', 'Có, sau năm thứ nhất, khi điểm trung bình tích luỹ đạt từ 2,5 trở lên.'],
    [
      'Muốn bảo lưu kết quả học tập thì làm gì?',
      'Nộp đơn bảo lưu trong mục <b>Dịch vụ một cửa</b>, tối đa hai học kỳ.',
    ],
    ['Khi nào tôi được xét tốt nghiệp?', 'Khi đã học hết chương trình và đủ các chứng chỉ đầu ra.'],
    ['Chuẩn đầu ra ngoại ngữ là gì?', `Một trong các chứng chỉ sau:<ul>${languageCertificates.join('')}</ul>`],
    ['Lịch thi được công bố trước bao lâu?', 'Ngay từ đầu học kỳ, trong mục <b>Thời khoá biểu</b>.'],
  ],
  [
    'Đời sống sinh viên',
    ['Điểm rèn luyện được tính thế nào?', 'Bạn tự chấm theo phiếu, sau đó ban cán sự và cố vấn học tập chấm lại.'],
    [
      'Hoạt động nào được cộng điểm rèn luyện?',
      `Những hoạt động sau, khi bạn <b>Khai báo minh chứng</b> trong mục <b>Điểm rèn luyện</b>:<ul>${ownEvidence.join('')}</ul>`,
    ],
    ['Tôi muốn ở ký túc xá thì đăng ký lúc nào?', 'Tháng 7 và tháng 12 hằng năm. Tân sinh viên được ưu tiên.'],
    ['Trường có những câu lạc bộ nào?', 'Hơn 20 câu lạc bộ. Ngày hội câu lạc bộ diễn ra vào tháng 10.'],
    ['Bảo hiểm y tế có bắt buộc không?', 'Có. Bạn có thể tham gia tại trường hoặc nộp bản sao thẻ đã có.'],
    ['Tôi cần tư vấn tâm lý thì liên hệ ai?', 'Phòng tư vấn mở cửa từ thứ hai đến thứ sáu, không cần hẹn trước.'],
    ['Mất thẻ sinh viên thì làm gì?', 'Yêu cầu cấp lại thẻ trong mục <b>Dịch vụ một cửa</b>. Lệ phí ghi bên cạnh.'],
  ],
  [
    'Ứng dụng và tài khoản',
    ['Tôi quên mật khẩu thì làm sao?', 'Chọn <b>Hỗ trợ</b> ở màn hình đăng nhập để được cấp lại.'],
    [
      'Vì sao tôi không nhận được thông báo?',
      'Hãy cho phép ứng dụng gửi thông báo trong phần cài đặt của điện thoại, và bật lại chuông ở trang <b>Thông báo</b> nếu bạn đã tắt.',
    ],
    ['Phụ huynh có xem được điểm của con không?', 'Có, bằng tài khoản phụ huynh do nhà trường cấp.'],
    [
      'Làm sao để đổi ảnh đại diện?',
      'Vào <b>Cá nhân</b>, mở <b>Thông tin cá nhân</b> và bấm bút chì cạnh ảnh. Cán bộ đổi ảnh khi chỉnh sửa <b>Hồ sơ nhân sự</b>.',
    ],
    ['Điểm danh bằng mã QR không được thì làm gì?', 'Báo ngay cho giảng viên để được điểm danh trực tiếp.'],
    [
      'Thông tin cá nhân bị sai thì sửa ở đâu?',
      'Gửi ảnh giấy tờ trong mục <b>Phản hồi</b>, chủ đề <b>Đào tạo, lịch học, lịch thi</b>.',
    ],
  ],
  [
    '',
    [
      'Tôi vừa chuyển từ trường khác đến, đã học một số học phần tương đương và muốn được công nhận tín chỉ: cần những giấy tờ gì và nộp ở đâu?',
      'Bảng điểm có dấu và đề cương của từng học phần, nộp tại Phòng Quản lý đào tạo.',
    ],
  ],
];

/**
 * Entries without a name are dropped before numbering, so ids and order have no gaps: Học phí gets
 * topic-questions-0 with order 1, Đào tạo topic-questions-1 with order 2. Putting a new topic in
 * between changes the ids of those after it.
 */
export const questionTopics = asked
  .filter(([name]) => name)
  .map(([name], i): NewsTopic => ({ _id: `topic-questions-${i}`, name, type: 'Câu hỏi thường gặp', order: i + 1 }));

export const frequentQuestions = asked.flatMap(([name, ...questions]) => {
  // Finds nothing for the entry without a name, because questionTopics has left it out; its
  // questions then have neither topic nor id.
  const topic = questionTopics.find((known) => known.name === name);
  // The id is made from the wording, so two questions under named topics must not read the same,
  // and rewording one gives it a new id. Questions of one topic share a single topic object.
  return questions.map(([cauHoi, cauTraLoi]): FaqQuestion => ({
    // The last ones came without ids.
    _id: topic && `question ${cauHoi}`,
    cauHoi,
    cauTraLoi: `<p>${cauTraLoi}</p>`,
    idTopic: topic?._id,
    topic,
  }));
});
