/*
 * Holds the news articles as one ordered table, each with a topic, a title and an HTML body.
 * Bodies are either written here or taken whole from the pasted texts. The list is built once,
 * when the module loads, and the three bodies that tell how to join an event get that sentence at
 * the same moment, so the events must be ready by then and later changes to them don't show up
 * here. Articles carry neither id nor date: their place in the list is the only sign of their age.
 */
import type { picture } from '../pictures';
import { eventWith, howToJoin } from './events';
import { feeCalendar, grantDecision, grantList, libraryMail, registrationGuide, volunteersPost } from './pastedTexts';

/**
 * The closed set of subjects an article can have. The table is typed with it, so a misspelt topic
 * in a row fails to compile, and removing one breaks the rows that use it. Adding one needs no
 * change to the rows.
 */
export type Topic = 'study' | 'life' | 'research' | 'work';
/**
 * Taken from the second parameter of picture, so a scene that picture doesn't accept can't be
 * given to an article. Index 1 counts from zero: if the parameters of picture change places, this
 * type silently becomes another one. It checks only the scene field. A picture inside a body, such
 * as "library/mùa thi", is part of a plain string, and a wrong scene there still compiles.
 */
export type Scene = Parameters<typeof picture>[1];

/**
 * Only topic, title and text must be present, so readers have to cope with the absence of the
 * rest. For by, a missing value and an empty one are different cases: the job fair article leaves
 * it out, while the one with advice for interviews sets it to an empty string. Code that tests it
 * with || or plain truthiness merges the two; ?? keeps them apart. Bodies written here begin with
 * a line break and indentation, which HTML ignores between blocks but which an excerpt or a test
 * of the first character has to trim.
 */
type Told = {
  /**
   * Exactly one for each article, even where the content touches two: the AI laboratory is filed
   * under research although its body also speaks of students' graduation projects. It is
   * independent of the scene, so articles on work appear with a stage, a lab, a library or the
   * campus.
   */
  topic: Topic;
  /** Nothing for an article without a picture. */
  scene?: Scene;
  /**
   * Written as plain text, without tags, unlike the body. It has to make sense alone, since
   * several articles have no summary, among them the grant list and the opening of the school
   * year. Nothing enforces that titles differ, so they are no substitute for a key.
   */
  title: string;
  /** Nothing where the title says it all. */
  summary?: string;
  /** Nobody when empty. */
  by?: string;
  /** HTML. Pictures are named by scene and text, as in "library/quầy". */
  text: string;
};

/** The newest first. */
export const told: Told[] = [
  {
    topic: 'study',
    scene: 'library',
    title: 'Mở đăng ký học phần học kỳ tới',
    summary: 'Mỗi khoá có một khung giờ riêng. Chuẩn bị trước kế hoạch học tập để đăng ký trong năm phút.',
    by: 'Phòng Quản lý đào tạo',
    text: `
      <p><b>Từ tuần tới, sinh viên các khoá bắt đầu đăng ký học phần cho học kỳ tiếp theo trên cổng thông tin của nhà trường.</b> Để hệ thống không quá tải, nhà trường chia khung giờ theo khoá và mở thêm hai đợt điều chỉnh sau khi đợt chính kết thúc.</p>
      <img src="library/đăng ký học phần" alt="Sinh viên tra cứu tài liệu tại thư viện">
      <h2>Khung giờ đăng ký</h2>
      <p>Sinh viên chỉ vào được hệ thống trong khung giờ của khoá mình. Người học song ngành dùng khung giờ của ngành chính.</p>
      <table>
        <tr><th>Khoá</th><th>Ngày</th><th>Giờ mở</th><th>Số tín chỉ tối đa</th></tr>
        <tr><td>Năm thứ tư</td><td>Thứ hai</td><td>08:00</td><td>25</td></tr>
        <tr><td>Năm thứ ba</td><td>Thứ ba</td><td>08:00</td><td>25</td></tr>
        <tr><td>Năm thứ hai</td><td>Thứ tư</td><td>08:00</td><td>22</td></tr>
        <tr><td>Năm thứ nhất</td><td>Thứ năm</td><td>08:00</td><td>20</td></tr>
        <tr><td>Tất cả các khoá</td><td>Thứ sáu</td><td>13:30</td><td>Phần còn lại</td></tr>
      </table>
      <h2>Trước khi đăng ký</h2>
      <ol>
        <li>Mở mục <i>Tiến trình học tập</i> của ứng dụng, phần <i>Chương trình đào tạo</i>, để xem những học phần còn thiếu.</li>
        <li>Trao đổi với cố vấn học tập nếu định học vượt hoặc học lại từ hai học phần trở lên.</li>
        <li>Kiểm tra mục <i>Công nợ</i>. Sinh viên còn nợ học phí chưa đăng ký được.</li>
        <li>Chọn sẵn hai lớp dự phòng cho mỗi học phần đông người.</li>
      </ol>
      <h2>Trong khi đăng ký</h2>
      <p>Ở mỗi học phần, cổng thông tin cho biết số chỗ còn lại, lịch học và giảng viên. Lớp trùng lịch được đánh dấu ngay khi chọn. Sau khi bấm <b>Đăng ký</b>, hãy chờ đến khi lớp xuất hiện trong danh sách đã đăng ký rồi mới chuyển sang học phần khác.</p>
      <blockquote>Đừng mở nhiều cửa sổ cùng lúc. Hệ thống chỉ giữ chỗ cho lần đăng ký gửi đến trước, và những lần sau có thể bị từ chối.</blockquote>
      <h2>Những lỗi thường gặp</h2>
      <h3>“Chưa đạt học phần tiên quyết”</h3>
      <p>Điểm của học phần trước có thể chưa được công bố. Sinh viên vẫn đăng ký được trong đợt điều chỉnh, khi điểm đã đầy đủ.</p>
      <h3>“Lớp đã đủ sinh viên”</h3>
      <p>Mỗi sáng, phòng Quản lý đào tạo xem lại các lớp đã đầy và mở thêm lớp nếu có từ 30 sinh viên đang chờ. Bạn không cần gửi đơn, chỉ cần đăng ký chờ ngay trên cổng thông tin.</p>
      <h3>“Vượt quá số tín chỉ”</h3>
      <p>Giới hạn tính cả học phần học lại. Sinh viên có điểm trung bình tích luỹ từ 3.2 trở lên có thể xin đăng ký thêm tối đa ba tín chỉ.</p>
      <img src="lab/phòng máy" alt="Phòng máy mở cửa hỗ trợ đăng ký">
      <h2>Hỗ trợ</h2>
      <p>Trong tuần đăng ký, phòng máy 3 mở cửa từ 07:30 đến 18:00 cho sinh viên không có mạng ổn định. Cán bộ phòng Quản lý đào tạo trực tại quầy số 2, nhà A1, hoặc trả lời qua thư <a href="mailto:daotao@vuxa.example">daotao@vuxa.example</a> và số <a href="tel:02438001234">024 3800 1234</a>.</p>
      <p>Sau đợt chính, sinh viên có một tuần để huỷ hoặc đổi lớp mà không mất học phí. Từ tuần học thứ ba, học phần đã huỷ vẫn được tính phí.</p>`,
  },
  {
    topic: 'work',
    scene: 'stage',
    title: 'Ngày hội việc làm VUXA: 60 doanh nghiệp tuyển dụng trực tiếp',
    summary: 'Hơn 2.000 vị trí thực tập và việc làm đang chờ sinh viên tại sân trung tâm.',
    text: `
      <p>Ngày hội việc làm năm nay có <b>60 doanh nghiệp</b> trong các lĩnh vực phần mềm, viễn thông, tài chính và thương mại điện tử. Tổng cộng hơn 2.000 vị trí được giới thiệu, trong đó một nửa dành cho thực tập sinh.</p>
      <img src="stage/ngày hội việc làm" alt="Sân khấu chính của ngày hội">
      <p>Sinh viên nên mang theo năm bản hồ sơ in sẵn. Tại khu vực “Sửa hồ sơ trong mười phút”, các anh chị cựu sinh viên sẽ góp ý miễn phí.</p>
      <ul><li>Sáng: gian hàng tuyển dụng và phỏng vấn nhanh.</li><li>Chiều: toạ đàm “Công việc đầu tiên” và trao học bổng.</li></ul>
      <p>${howToJoin(eventWith('event-job-fair'))}</p>`,
  },
  {
    topic: 'life',
    scene: 'match',
    title: 'Đội bóng nữ khoa Công nghệ thông tin vô địch giải sinh viên toàn trường',
    summary: 'Bàn thắng ở phút cuối cùng khép lại một trận chung kết nghẹt thở.',
    text: `
      <p>Trước gần một nghìn khán giả, đội nữ khoa Công nghệ thông tin thắng đội khoa Quản trị kinh doanh 2–1 và lần đầu tiên nâng cúp vô địch.</p>
      <img src="match/chung kết" alt="Sân bóng trong trận chung kết">
      <p>Bị dẫn trước từ phút thứ tám, các cô gái áo đỏ kiên nhẫn giữ bóng và gỡ hoà ngay trước giờ nghỉ. Pha đánh đầu ở phút 39 sau một quả phạt góc quyết định trận đấu.</p>
      <blockquote>Chúng em tập vào sáu giờ sáng suốt hai tháng. Hôm nay cả đội chỉ nhắc nhau: đừng dừng chạy.</blockquote>
      <p>Giải nam bước vào vòng bán kết cuối tuần này.</p>`,
  },
  {
    topic: 'research',
    scene: 'lab',
    title: 'Sinh viên năm ba chế tạo thiết bị cảnh báo chất lượng không khí giá rẻ',
    summary: 'Mười hai trạm đo đầu tiên đã được lắp trên mái các toà nhà trong khuôn viên trường.',
    text: `
      <p>Thiết bị nhỏ bằng hộp sữa, dùng pin mặt trời và gửi số liệu năm phút một lần. Chi phí mỗi trạm chưa đến 600.000 đồng, bằng một phần mười thiết bị cùng loại trên thị trường.</p>
      <img src="lab/trạm đo" alt="Nhóm sinh viên trong phòng thí nghiệm">
      <p>Nhóm bốn sinh viên bắt đầu từ bài tập lớn môn Hệ điều hành, sau đó được quỹ nghiên cứu sinh viên hỗ trợ để làm bản thử nghiệm. Số liệu được hiệu chỉnh với trạm đo chuẩn của thành phố và sai lệch dưới 8%.</p>
      <p>Trong học kỳ tới, nhóm sẽ công bố số liệu dưới dạng mở để các lớp học phần khác cùng sử dụng.</p>`,
  },
  {
    topic: 'study',
    scene: 'campus',
    title: 'Công bố danh sách dự kiến nhận học bổng khuyến khích học tập',
    summary: '312 sinh viên đủ điều kiện. Thời gian phản hồi đến hết tuần này.',
    by: 'Phòng Quản lý đào tạo',
    text: `
      <p>Nhà trường công bố danh sách dự kiến gồm <b>312 sinh viên</b> nhận học bổng khuyến khích học tập. Học bổng có ba mức:</p>
      <table><tr><th>Xếp loại</th><th>Mức mỗi tháng</th></tr><tr><td>Xuất sắc</td><td>2.000.000 đ</td></tr><tr><td>Giỏi</td><td>1.600.000 đ</td></tr><tr><td>Khá</td><td>1.300.000 đ</td></tr></table>
      <p>Sinh viên thấy thông tin của mình chưa đúng gửi phản hồi qua ứng dụng trước 17 giờ thứ sáu. Học bổng được chuyển vào tài khoản ngân hàng đã đăng ký với nhà trường.</p>`,
  },
  {
    topic: 'life',
    scene: 'library',
    title: 'Thư viện mở cửa đến 22 giờ trong mùa thi',
    summary: 'Tầng 2 và tầng 3 có thêm 180 chỗ ngồi, phòng học nhóm đặt trước tại quầy.',
    by: 'Trung tâm Thông tin - Thư viện',
    text: `
      <p>Từ hôm nay đến hết kỳ thi, thư viện mở cửa từ <b>07:00 đến 22:00</b>, kể cả thứ bảy. Chủ nhật mở cửa từ 08:00 đến 17:00.</p>
      <img src="library/mùa thi" alt="Giá sách ở tầng hai">
      <p>Tầng 2 và tầng 3 được kê thêm 180 chỗ ngồi có ổ điện. Mười phòng học nhóm có thể đặt trước tối đa hai giờ mỗi ngày.</p>
      <p>Sau 20 giờ, sinh viên ra vào bằng cổng phía sân trung tâm và xuất trình thẻ.</p>`,
  },
  {
    topic: 'research',
    scene: 'lab',
    title: 'Phòng thí nghiệm trí tuệ nhân tạo mới đi vào hoạt động',
    summary: 'Sinh viên làm đồ án được sử dụng cụm máy tính 16 bộ xử lý đồ hoạ.',
    text: `
      <p>Phòng thí nghiệm đặt tại tầng 4 nhà A3, gồm khu làm việc chung cho 40 người và một cụm máy tính với 16 bộ xử lý đồ hoạ.</p>
      <p>Sinh viên làm đồ án tốt nghiệp, nhóm nghiên cứu và các đội thi được ưu tiên. Thời gian tính toán được chia theo tuần, giảng viên hướng dẫn xác nhận đề nghị trên hệ thống.</p>
      <img src="lab/cụm máy tính" alt="Khu làm việc chung">
      <p>Tháng đầu tiên, các buổi hướng dẫn diễn ra vào chiều thứ tư hằng tuần.</p>
      <p>Phòng thí nghiệm được giới thiệu tại Ngày hội Khoa học mở, ở hội trường lớn. ${howToJoin(eventWith('event-open-day'))}</p>`,
  },
  {
    topic: 'life',
    scene: 'campus',
    title: 'Ký túc xá nhận đăng ký ở lại trong kỳ nghỉ Tết',
    summary: 'Sinh viên ở xa hoặc có lịch thực tập đăng ký trước ngày 10 tháng sau.',
    text: `
      <p>Ký túc xá vẫn mở cửa trong kỳ nghỉ Tết cho sinh viên không về quê. Nhà ăn phục vụ bữa trưa và bữa tối, trừ ba ngày đầu năm.</p>
      <p>Sinh viên ở lại được chuyển về cùng một toà nhà để thuận tiện chăm sóc và giữ an ninh. Ban quản lý tổ chức bữa cơm tất niên vào chiều 30 Tết.</p>`,
  },
  {
    topic: 'work',
    scene: 'lab',
    by: '',
    title: 'Mười lời khuyên cho buổi phỏng vấn kỹ thuật đầu tiên',
    summary: 'Kinh nghiệm của ba cựu sinh viên đang làm việc tại các công ty phần mềm.',
    text: `
      <p>Chúng tôi hỏi ba cựu sinh viên đã phỏng vấn hơn một trăm ứng viên. Đây là những điều họ mong ứng viên biết trước.</p>
      <ol><li>Hỏi lại đề bài trước khi viết dòng mã đầu tiên.</li><li>Nói ra điều mình đang nghĩ.</li><li>Bắt đầu bằng cách làm đơn giản nhất.</li><li>Tự thử chương trình với trường hợp rỗng.</li><li>Thừa nhận khi không biết.</li><li>Chuẩn bị một dự án để kể trong hai phút.</li><li>Đọc kỹ sản phẩm của công ty.</li><li>Ngủ đủ giấc.</li><li>Hỏi người phỏng vấn về một ngày làm việc của họ.</li><li>Gửi thư cảm ơn.</li></ol>
      <p>Trung tâm hướng nghiệp tổ chức phỏng vấn thử vào thứ năm hằng tuần.</p>`,
  },
  {
    topic: 'study',
    scene: 'stage',
    title: 'Lễ tốt nghiệp đợt cuối năm: những điều tân cử nhân cần biết',
    summary: 'Lịch nhận lễ phục, sơ đồ chỗ ngồi và thư mời dành cho gia đình.',
    text: `
      <p>Lễ tốt nghiệp được tổ chức tại hội trường lớn, chia thành hai buổi theo khoa. Mỗi tân cử nhân được mời hai người thân.</p>
      <img src="stage/lễ tốt nghiệp" alt="Hội trường lớn trước buổi lễ">
      <p>Lễ phục nhận tại nhà A1 từ ba ngày trước buổi lễ và trả ngay trong ngày. Bằng tốt nghiệp được trao trên sân khấu, bảng điểm nhận tại quầy số 4.</p>`,
  },
  {
    topic: 'study',
    title: 'Danh sách 200 sinh viên nhận học bổng đợt 1',
    by: 'Phòng Quản lý đào tạo',
    text: grantList,
  },
  {
    topic: 'study',
    title: 'Quyết định cấp học bổng khuyến khích học tập',
    by: 'Phòng Quản lý đào tạo',
    text: grantDecision,
  },
  {
    topic: 'life',
    scene: 'library',
    title: 'Bản tin Thư viện: đổi sách cũ lấy cây xanh',
    by: 'Trung tâm Thông tin - Thư viện',
    text: libraryMail,
  },
  {
    topic: 'life',
    title: 'Mùa hè xanh tuyển tình nguyện viên',
    by: 'Đoàn Thanh niên',
    text: volunteersPost,
  },
  {
    topic: 'study',
    title: 'Hướng dẫn đăng ký học phần bằng sơ đồ và video',
    by: 'Phòng Quản lý đào tạo',
    text: registrationGuide,
  },
  {
    topic: 'study',
    title: 'Học phí theo tháng và người phụ trách',
    by: 'Phòng Kế hoạch - Tài chính',
    text: feeCalendar,
  },
  {
    topic: 'research',
    scene: 'stage',
    title: 'Đội Robocon của trường vào vòng chung kết toàn quốc',
    summary: 'Sau ba trận thắng liên tiếp, đội tuyển giành vé đi tiếp với điểm số cao nhất khu vực.',
    text: `
      <p>Đội tuyển thắng cả ba trận vòng loại khu vực phía Bắc và là đội duy nhất hoàn thành nhiệm vụ trong chưa đầy một phút.</p>
      <p>Robot thứ hai của đội dùng camera để tự tìm đường, giải pháp được phát triển từ một đồ án tốt nghiệp năm ngoái. Vòng chung kết diễn ra tại Đà Nẵng.</p>`,
  },
  {
    topic: 'life',
    scene: 'campus',
    title: 'Tuyến xe buýt điện đầu tiên nối ký túc xá với khu giảng đường',
    summary: 'Xe chạy mười lăm phút một chuyến, miễn phí cho người có thẻ của trường.',
    text: `
      <p>Ba xe buýt điện 24 chỗ chạy từ 06:30 đến 21:30. Tuyến có sáu điểm dừng, hai điểm có mái che và giá để xe đạp.</p>
      <p>Sinh viên và cán bộ đi miễn phí khi quét thẻ.</p>`,
  },
  {
    topic: 'study',
    scene: 'library',
    title: 'Thư viện bổ sung 1.200 đầu sách điện tử',
    summary: 'Truy cập miễn phí bằng tài khoản của trường, đọc được cả khi không có mạng.',
    by: 'Trung tâm Thông tin - Thư viện',
    text: `
      <p>Bộ sưu tập mới gồm giáo trình công nghệ thông tin, kinh tế và ngoại ngữ của năm nhà xuất bản. Mỗi cuốn có thể mượn trong 14 ngày.</p>
      <p>Giảng viên đề nghị mua thêm tài liệu cho học phần của mình qua mẫu trực tuyến, thư viện trả lời trong một tuần.</p>`,
  },
  {
    topic: 'work',
    scene: 'campus',
    title: 'Chương trình thực tập hưởng lương mở thêm 150 chỗ',
    summary: 'Sinh viên năm ba và năm tư làm việc ba ngày mỗi tuần, được công nhận tín chỉ.',
    text: `
      <p>Mười hai doanh nghiệp đối tác nhận sinh viên làm việc ba ngày mỗi tuần trong một học kỳ. Kết quả thực tập được công nhận thay cho học phần thực tập tốt nghiệp.</p>
      <p>Sinh viên cần điểm trung bình tích luỹ từ 2.5 và không còn nợ học phần đại cương.</p>`,
  },
  {
    topic: 'life',
    scene: 'match',
    title: 'Giải chạy “Vì cộng đồng”: mỗi cây số góp một cuốn vở',
    summary: 'Cự ly 3 km và 5 km quanh Công viên Hoà Bình, mở cho cả người thân của sinh viên.',
    text: `
      <p>Với mỗi cây số hoàn thành, quỹ sinh viên tặng một cuốn vở cho học sinh vùng cao. Năm ngoái, 860 người chạy đã mang về hơn 3.400 cuốn vở.</p>
      <p>${howToJoin(eventWith('event-run'))} Người tham gia nhận áo và số báo danh tại nhà thể chất.</p>`,
  },
  {
    topic: 'research',
    scene: 'library',
    title: 'Ba bài báo của giảng viên được đăng trên tạp chí quốc tế hàng đầu',
    summary: 'Các nghiên cứu về dữ liệu y tế, an toàn mạng và xử lý tiếng Việt.',
    text: `
      <p>Nghiên cứu về xử lý tiếng Việt đề xuất cách nhận biết từ láy chính xác hơn 6% so với những phương pháp trước đây. Bộ dữ liệu đi kèm được công bố mở.</p>
      <p>Nhà trường hỗ trợ chi phí đăng bài và thưởng cho các nhóm nghiên cứu có sinh viên tham gia.</p>`,
  },
  {
    topic: 'study',
    scene: 'lab',
    title: 'Thi thử chuẩn đầu ra tin học vào thứ bảy hằng tuần',
    summary: 'Đề thi được chấm tự động, sinh viên biết kết quả và lời giải ngay sau khi nộp.',
    text: `
      <p>Bài thi thử gồm 45 phút trắc nghiệm và 45 phút thực hành, giống bài thi chính thức. Mỗi sinh viên được thi thử ba lần.</p>
      <p>Kết quả thi thử không lưu vào bảng điểm.</p>`,
  },
  {
    topic: 'life',
    scene: 'stage',
    title: 'Câu lạc bộ Guitar mừng sinh nhật mười tuổi bằng đêm nhạc ngoài trời',
    summary: 'Hai mươi tiết mục của các thế hệ thành viên, vào cửa tự do.',
    text: `
      <p>Từ bảy thành viên và ba cây đàn, câu lạc bộ nay có hơn một trăm người tập đều đặn vào tối thứ ba và thứ sáu.</p>
      <p>Đêm nhạc có sự trở lại của những thành viên đầu tiên, nay là kỹ sư, giáo viên và cả một người làm đàn.</p>`,
  },
  {
    topic: 'work',
    scene: 'stage',
    title: 'Cựu sinh viên kể chuyện khởi nghiệp: từ phòng trọ đến bảy mươi nhân viên',
    summary: 'Buổi trò chuyện mở đầu chuỗi “Gặp lại người cũ” của trung tâm hướng nghiệp.',
    text: `
      <p>Sản phẩm đầu tiên thất bại sau bốn tháng, sản phẩm thứ hai có đúng một khách hàng. Người sáng lập kể lại vì sao nhóm không bỏ cuộc, và điều gì anh sẽ làm khác đi.</p>
      <p>Buổi trò chuyện được ghi hình và đăng lại cho sinh viên không đến được.</p>`,
  },
  {
    topic: 'study',
    title: 'Học kỳ hè mở 42 lớp học phần',
    summary: 'Ưu tiên học phần đại cương và học phần có nhiều sinh viên học lại.',
    text: `
      <p>Học kỳ hè kéo dài sáu tuần. Mỗi sinh viên đăng ký tối đa tám tín chỉ, lớp có từ 25 sinh viên sẽ được mở.</p>
      <p>Học phí tính như học kỳ chính. Sinh viên học lại trong học kỳ hè được sắp xếp buổi phụ đạo miễn phí.</p>`,
  },
  {
    topic: 'life',
    scene: 'campus',
    title: 'VUXA khai giảng năm học mới với hơn 4.000 tân sinh viên',
    text: `
      <p>Trong tiếng trống khai trường, hơn 4.000 tân sinh viên của 14 ngành chính thức bắt đầu năm học đầu tiên.</p>
      <img src="campus/khai giảng" alt="Sân trung tâm trong ngày khai giảng">
      <p>Hiệu trưởng nhắn gửi các bạn ba điều: giữ sự tò mò, chọn bạn tốt và đừng ngại hỏi.</p>`,
  },
  {
    topic: 'research',
    scene: 'lab',
    title: 'Quỹ nghiên cứu sinh viên tài trợ 35 đề tài',
    summary: 'Mỗi nhóm nhận từ 5 đến 15 triệu đồng và một giảng viên hướng dẫn.',
    text: `
      <p>Hội đồng chọn 35 trong số 128 đề xuất. Gần một phần ba số đề tài có sinh viên của hai khoa trở lên cùng tham gia.</p>
      <p>Các nhóm báo cáo giữa kỳ sau ba tháng và trình bày kết quả tại Ngày hội Khoa học mở.</p>`,
  },
  {
    topic: 'life',
    scene: 'match',
    title: 'Nhà thể chất mở lớp bơi, cầu lông và yoga buổi tối',
    summary: 'Học phí từ 150.000 đồng mỗi tháng, sinh viên năm nhất được học thử một tuần.',
    text: `
      <p>Các lớp diễn ra từ 18:00 đến 20:30, từ thứ hai đến thứ sáu. Mỗi lớp không quá 20 người.</p>
      <p>Sinh viên đăng ký tại quầy nhà thể chất, mang theo thẻ và giấy khám sức khoẻ trong vòng sáu tháng.</p>`,
  },
  {
    topic: 'work',
    scene: 'library',
    title: 'Khảo sát cựu sinh viên: 94% có việc làm trong năm đầu tiên',
    summary: 'Hai phần ba làm đúng ngành học, mức lương khởi điểm tăng 8%.',
    text: `
      <p>Khảo sát có 1.870 cựu sinh viên trả lời. Kỹ năng được nhắc đến nhiều nhất là làm việc nhóm, ngoại ngữ và khả năng tự học.</p>
      <table><tr><th>Thời điểm có việc</th><th>Tỉ lệ</th></tr><tr><td>Trước khi tốt nghiệp</td><td>58%</td></tr><tr><td>Trong sáu tháng</td><td>29%</td></tr><tr><td>Trong một năm</td><td>7%</td></tr></table>
      <p>Kết quả được dùng để điều chỉnh chương trình đào tạo từ khoá tới.</p>`,
  },
  {
    topic: 'study',
    scene: 'stage',
    title: 'Tuần định hướng: cẩm nang cho tân sinh viên',
    summary: 'Làm thẻ, nhận tài khoản, gặp cố vấn học tập và làm quen với khuôn viên trường.',
    text: `
      <p>Tuần định hướng giúp tân sinh viên làm xong mọi thủ tục trước buổi học đầu tiên. Mỗi nhóm mười lăm bạn có một anh chị khoá trên dẫn đường.</p>
      <ul><li>Ngày 1: nhận thẻ và tài khoản.</li><li>Ngày 2: gặp cố vấn học tập, xem chương trình đào tạo.</li><li>Ngày 3: tham quan thư viện, phòng máy và ký túc xá.</li></ul>`,
  },
];
