import type { FaqQuestion } from '@/network/records/feedback';
import type { NewsTopic } from '@/network/records/news';

const asked: [topic: string, ...questions: [question: string, answer: string][]][] = [
  [
    'Học phí',
    ['Hạn đóng học phí là khi nào?', 'Học phí mỗi học kỳ được đóng trong <b>tám tuần đầu</b> của học kỳ đó.'],
    [
      'Có thể đóng học phí bằng những cách nào?',
      '<ul><li>Chuyển khoản theo mã QR trong mục <b>Công nợ</b></li><li>Nộp tại quầy của Phòng Kế hoạch - Tài chính</li></ul>',
    ],
    ['Tôi đã chuyển khoản nhưng vẫn thấy còn nợ?', 'Khoản chuyển được ghi nhận trong một ngày làm việc.'],
    [
      'Làm sao để xin gia hạn học phí?',
      'Nộp đơn xin gia hạn trong mục <b>Dịch vụ một cửa</b> trước hạn đóng một tuần.',
    ],
    ['Học lại một học phần có phải đóng học phí không?', 'Có. Học phí được tính theo số tín chỉ đăng ký.'],
    ['Ai được miễn, giảm học phí?', 'Sinh viên thuộc diện chính sách nộp hồ sơ vào đầu mỗi năm học.'],
  ],
  [
    'Đào tạo',
    ['Tôi đăng ký học phần ở đâu?', 'Trong mục <b>Đăng ký tín chỉ</b>, vào khung giờ của khoá bạn.'],
    ['Một học kỳ được đăng ký bao nhiêu tín chỉ?', 'Tối thiểu 12 và tối đa 25 tín chỉ, trừ học kỳ cuối.'],
    [
      'Vắng bao nhiêu buổi thì bị cấm thi?',
      'Sinh viên vắng quá <b>20%</b> số tiết của học phần thì không được dự thi.',
    ],
    [
      'Điểm chữ được quy đổi thế nào?',
      '<table><tr><th>Điểm số</th><th>Điểm chữ</th></tr><tr><td>8,5 - 10</td><td>A</td></tr><tr><td>7,0 - 8,4</td><td>B</td></tr><tr><td>5,5 - 6,9</td><td>C</td></tr><tr><td>4,0 - 5,4</td><td>D</td></tr></table>',
    ],
    ['Làm sao để phúc khảo bài thi?', 'Nộp đơn trong vòng bảy ngày kể từ ngày công bố điểm.'],
    ['Tôi có thể học song ngành không?', 'Có, sau năm thứ nhất, khi điểm trung bình tích luỹ đạt từ 2,5 trở lên.'],
    [
      'Muốn bảo lưu kết quả học tập thì làm gì?',
      'Nộp đơn bảo lưu trong mục <b>Dịch vụ một cửa</b>, tối đa hai học kỳ.',
    ],
    ['Khi nào tôi được xét tốt nghiệp?', 'Khi đã đủ tín chỉ, đủ chứng chỉ và không còn nợ học phí.'],
    ['Chuẩn đầu ra ngoại ngữ là gì?', 'Trình độ B1 theo khung sáu bậc, hoặc chứng chỉ quốc tế tương đương.'],
    ['Lịch thi được công bố trước bao lâu?', 'Ít nhất hai tuần trước ngày thi đầu tiên, trong mục <b>Lịch thi</b>.'],
  ],
  [
    'Đời sống sinh viên',
    ['Điểm rèn luyện được tính thế nào?', 'Bạn tự chấm theo phiếu, sau đó ban cán sự và cố vấn học tập chấm lại.'],
    ['Hoạt động nào được cộng điểm rèn luyện?', 'Hiến máu, tình nguyện, thi học thuật và các sự kiện có điểm danh.'],
    ['Tôi muốn ở ký túc xá thì đăng ký lúc nào?', 'Tháng 7 và tháng 12 hằng năm. Tân sinh viên được ưu tiên.'],
    ['Trường có những câu lạc bộ nào?', 'Hơn 20 câu lạc bộ. Ngày hội câu lạc bộ diễn ra vào tháng 10.'],
    ['Bảo hiểm y tế có bắt buộc không?', 'Có. Bạn có thể tham gia tại trường hoặc nộp bản sao thẻ đã có.'],
    ['Tôi cần tư vấn tâm lý thì liên hệ ai?', 'Phòng tư vấn mở cửa từ thứ hai đến thứ sáu, không cần hẹn trước.'],
    ['Mất thẻ sinh viên thì làm gì?', 'Yêu cầu cấp lại thẻ trong mục <b>Dịch vụ một cửa</b>; lệ phí 50.000 đồng.'],
  ],
  [
    'Ứng dụng và tài khoản',
    ['Tôi quên mật khẩu thì làm sao?', 'Chọn <b>Quên mật khẩu</b> ở màn hình đăng nhập và làm theo thư hướng dẫn.'],
    ['Vì sao tôi không nhận được thông báo?', 'Hãy cho phép ứng dụng gửi thông báo trong phần cài đặt của điện thoại.'],
    ['Phụ huynh có xem được điểm của con không?', 'Có, bằng tài khoản phụ huynh do nhà trường cấp.'],
    ['Làm sao để đổi ảnh đại diện?', 'Vào <b>Cá nhân</b>, chạm vào ảnh và chọn ảnh mới.'],
    ['Điểm danh bằng mã QR không được thì làm gì?', 'Báo ngay cho giảng viên để được điểm danh trực tiếp.'],
    ['Thông tin cá nhân bị sai thì sửa ở đâu?', 'Gửi phản hồi cho Phòng Quản lý đào tạo kèm ảnh giấy tờ.'],
  ],
  [
    '',
    [
      'Tôi vừa chuyển từ trường khác đến, đã học một số học phần tương đương và muốn được công nhận tín chỉ: cần những giấy tờ gì và nộp ở đâu?',
      'Bảng điểm có dấu và đề cương của từng học phần, nộp tại Phòng Quản lý đào tạo.',
    ],
  ],
];

export const questionTopics = asked
  .filter(([name]) => name)
  .map(([name], i): NewsTopic => ({ _id: `topic-questions-${i}`, name, type: 'Câu hỏi thường gặp', order: i + 1 }));

export const frequentQuestions = asked.flatMap(([name, ...questions]) => {
  const topic = questionTopics.find((known) => known.name === name);
  return questions.map(([cauHoi, cauTraLoi]): FaqQuestion => ({
    _id: `question ${cauHoi}`,
    cauHoi,
    cauTraLoi: `<p>${cauTraLoi}</p>`,
    idTopic: topic?._id,
    topic,
  }));
});
