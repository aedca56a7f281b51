/*
 * Turns a fixed list of articles into posts in the shape that the public web site sends, and names
 * the topics under which they are found. postsAt works out nearly everything from an article's
 * place in the list: the id falls by one and the date by two days with each step, so both orders
 * agree. Place 0 gets id 500 and yesterday's date, place 19 gets id 481 and the date 39 days ago.
 * Dates are counted from today at each call, so a result that is kept overnight falls a day
 * behind. The origin only goes into the addresses of the pictures.
 */
import type { WebsitePost } from '@/network/records/news';
import { onDay } from '../dates';
import { picture } from '../pictures';

/**
 * The one source of the category numbers. websiteTopics puts them into idCategoryWp and postsAt
 * into each post's categories, so a topic and its posts meet only as long as both read them from
 * here. The keys are also the names that an article may use: a new key is at once allowed in Told,
 * and its posts get the "stage" picture, because postsAt tells only "admission" apart. The alumni
 * topic has no number here, so no article can be filed under it.
 */
const categories = { admission: 12, partners: 34 };

/** The topics that are categories of the public web site. Nobody has told yet which one is that of the last. */
export const websiteTopics = [
  { _id: 'topic-admission', name: 'Tuyển sinh', isTinTucWP: true, idCategoryWp: categories.admission },
  { _id: 'topic-partners', name: 'Hợp tác quốc tế', isTinTucWP: true, idCategoryWp: categories.partners },
  { _id: 'topic-alumni', name: 'Cựu sinh viên', isTinTucWP: true },
];

/**
 * The order matters more than the compiler can tell: the last three parts are all strings, so a
 * title and a summary that change places still compile. All three go into the post as HTML without
 * escaping, which is why a title may hold "&#8211;" and why a bare "<" or "&" must not be typed as
 * plain text. The summary is used twice, as the excerpt and in bold above the text. It may be
 * empty, as in the invitation to the class with German students; the excerpt is then an empty
 * string instead of an empty paragraph.
 */
type Told = [category: keyof typeof categories, title: string, summary: string, text: string];

/** The newest first. Titles hold characters as the web site writes them. */
const told: Told[] = [
  [
    'admission',
    'Tuyển sinh đại học chính quy: ba phương thức xét tuyển và 4.200 chỉ tiêu',
    'Thí sinh được đăng ký đồng thời nhiều phương thức, hồ sơ nộp trực tuyến.',
    `<p>Nhà trường giữ ổn định ba phương thức xét tuyển và tăng thêm 300 chỉ tiêu cho các ngành kỹ thuật.</p>
    <table><tr><th>Phương thức</th><th>Chỉ tiêu</th></tr><tr><td>Điểm thi tốt nghiệp</td><td>2.500</td></tr><tr><td>Đánh giá năng lực</td><td>1.100</td></tr><tr><td>Xét tuyển kết hợp</td><td>600</td></tr></table>
    <p>Đề án đầy đủ được đăng tại <a href="https://vuxa.example/tuyen-sinh">trang tuyển sinh</a>. Câu hỏi gửi về <a href="mailto:tuyensinh@vuxa.example">tuyensinh@vuxa.example</a>.</p>`,
  ],
  [
    'partners',
    'Hợp tác quốc tế với mười trường đối tác mới',
    'Sinh viên có thêm 120 suất trao đổi mỗi năm tại sáu quốc gia.',
    '<p>Mười thoả thuận vừa ký mở ra 120 suất trao đổi một học kỳ. Kết quả học tập được công nhận tương đương.</p><p>Sinh viên đóng học phí tại trường và được miễn học phí ở trường đối tác.</p>',
  ],
  [
    'admission',
    'Ngày hội tư vấn tuyển sinh: &#8220;Một ngày làm sinh viên&#8221;',
    'Học sinh lớp 12 học thử, tham quan phòng thí nghiệm và ăn trưa cùng sinh viên.',
    '<p>Hơn 1.500 học sinh đã đăng ký. Các bạn chọn hai trong mười hai lớp học thử, từ lập trình robot đến phân tích quảng cáo.</p>',
  ],
  [
    'partners',
    'Đoàn giảng viên Nhật Bản thăm và giảng dạy trong hai tuần',
    'Sáu chuyên đề mở cho sinh viên năm ba và năm tư.',
    '<p>Các chuyên đề được giảng bằng tiếng Anh, mỗi chuyên đề ba buổi. Sinh viên tham dự đủ được cấp chứng nhận.</p>',
  ],
  [
    'admission',
    'Mở ngành mới &#8211; Kỹ thuật dữ liệu',
    'Chương trình bốn năm với một học kỳ làm việc tại doanh nghiệp.',
    '<p>Ngành Kỹ thuật dữ liệu tuyển 80 sinh viên trong khoá đầu tiên. Một phần ba thời lượng là thực hành trên dữ liệu thật của doanh nghiệp.</p>',
  ],
  [
    'partners',
    'Học kỳ tại Hàn Quốc: nhật ký của ba sinh viên',
    'Điều khó nhất không phải là ngôn ngữ, mà là mùa đông.',
    '<p>Ba sinh viên kể về lớp học, ký túc xá và những bữa cơm tự nấu. Cả ba đều khuyên nên học tiếng trước ít nhất sáu tháng.</p>',
  ],
  [
    'admission',
    'Học bổng tài năng cho 100 tân sinh viên xuất sắc',
    'Miễn toàn bộ học phí trong năm đầu và hỗ trợ chỗ ở.',
    '<p>Học bổng dành cho thí sinh đoạt giải quốc gia hoặc có điểm thi trong nhóm 1% cao nhất. Không cần nộp hồ sơ riêng.</p>',
  ],
  [
    'partners',
    'Hội thảo quốc tế về mạng thế hệ mới thu hút 200 nhà khoa học',
    '86 bài báo được trình bày trong ba ngày.',
    '<p>Hội thảo có đại biểu từ mười bốn nước. Ban tổ chức dành một phiên riêng cho nghiên cứu của sinh viên.</p>',
  ],
  [
    'admission',
    'Điểm chuẩn các năm và cách đọc cho đúng',
    'Vì sao điểm chuẩn tăng không có nghĩa là ngành khó vào hơn.',
    '<p>Điểm chuẩn phụ thuộc vào đề thi, chỉ tiêu và số nguyện vọng. Hãy so sánh vị trí của mình trong phổ điểm thay vì so điểm của hai năm.</p>',
  ],
  [
    'partners',
    'Chương trình liên kết cấp hai bằng đón khoá thứ mười',
    '420 cử nhân đã tốt nghiệp, một nửa học tiếp sau đại học.',
    '<p>Sinh viên học ba năm tại Việt Nam và một năm ở nước ngoài. Học bổng bán phần dành cho 20% sinh viên đứng đầu.</p>',
  ],
  [
    'admission',
    'Tuyển sinh cao học đợt hai',
    'Nhận hồ sơ đến hết tháng sau, ba ngành mở lớp buổi tối.',
    '<p>Người học có chứng chỉ ngoại ngữ bậc 4 được miễn thi. Lớp buổi tối học từ 18:30, ba buổi mỗi tuần.</p>',
  ],
  [
    'partners',
    'Sinh viên VUXA đoạt giải nhì cuộc thi an toàn thông tin ASEAN',
    'Đội gồm bốn sinh viên, thi đấu liên tục trong 24 giờ.',
    '<p>Đội giải được 31 trong số 36 thử thách, chỉ kém đội vô địch một bài. Đây là thành tích cao nhất của trường từ trước đến nay.</p>',
  ],
  [
    'admission',
    'Hỏi đáp: chọn ngành theo sở thích hay theo việc làm?',
    'Chuyên gia tâm lý và doanh nghiệp cùng trả lời.',
    '<p>Câu trả lời ngắn gọn là cả hai. Một ngành bạn không ghét và có nhu cầu ổn định thường tốt hơn một ngành đang “nóng”.</p>',
  ],
  [
    'partners',
    'Quỹ trao đổi sinh viên nhận tài trợ 5 tỉ đồng',
    'Khoản hỗ trợ dành cho vé máy bay và sinh hoạt phí.',
    '<p>Sinh viên có hoàn cảnh khó khăn được ưu tiên. Mỗi suất trị giá từ 20 đến 40 triệu đồng.</p>',
  ],
  [
    'admission',
    'Thủ tục nhập học trực tuyến trong năm bước',
    'Thí sinh trúng tuyển xác nhận, nộp hồ sơ và chọn ký túc xá tại nhà.',
    '<ol><li>Xác nhận nhập học.</li><li>Khai hồ sơ.</li><li>Tải ảnh và giấy tờ.</li><li>Đóng học phí.</li><li>Chọn chỗ ở.</li></ol>',
  ],
  [
    'partners',
    'Thư mời tham gia lớp học chung với sinh viên Đức',
    '',
    '<p>Mỗi nhóm bốn người từ hai nước cùng làm một sản phẩm. Lớp học diễn ra trực tuyến vào tối thứ tư. Tuần cuối cùng, các nhóm gặp nhau tại Hà Nội.</p>',
  ],
  [
    'admission',
    'Thi đánh giá năng lực: lịch thi và địa điểm',
    'Bốn đợt thi tại sáu tỉnh thành.',
    '<p>Mỗi thí sinh được thi tối đa hai lần trong năm. Kết quả có giá trị trong 24 tháng.</p>',
  ],
  [
    'partners',
    'Khai trương góc văn hoá Pháp trong thư viện',
    'Sách, phim và buổi trò chuyện bằng tiếng Pháp mỗi thứ sáu.',
    '<p>Góc văn hoá có 600 đầu sách và một phòng chiếu nhỏ. Người mới học cũng được chào đón.</p>',
  ],
  [
    'admission',
    'Tham quan trường qua bản đồ 360 độ',
    'Đi một vòng giảng đường, thư viện và ký túc xá ngay trên điện thoại.',
    '<p>Bản đồ do sinh viên ngành truyền thông thực hiện trong bốn tháng, gồm 58 điểm dừng có thuyết minh.</p>',
  ],
  [
    'partners',
    'Gặp mặt cựu sinh viên tại Singapore',
    'Hơn 80 người tham dự và lập quỹ hỗ trợ thực tập.',
    '<p>Quỹ hỗ trợ chi phí đi lại cho năm sinh viên thực tập tại Singapore mỗi năm.</p>',
  ],
];

/** The posts of the public web site with pictures at that address. */
export const postsAt = (origin: string) =>
  told.map(([category, title, summary, text], index): WebsitePost & { categories: number[] } => ({
    id: 500 - index,
    // The web site writes its own time, without a zone.
    date: `${onDay(-1 - index * 2).slice(0, 10)}T09:15:00`,
    title: { rendered: title },
    excerpt: { rendered: summary && `<p>${summary}</p>` },
    content: { rendered: `<p><b>${summary}</b></p>${text}` },
    categories: [categories[category]],
    _embedded: isWithoutPicture(index)
      ? undefined
      : { 'wp:featuredmedia': [{ source_url: picture(origin, category === 'admission' ? 'campus' : 'stage', title) }] },
  }));

/**
 * True for the places 3, 11 and 19, so three of the twenty posts have no _embedded, and screens
 * meet posts without a picture too. Articles of the two categories take turns in the list, which
 * makes all three "partners" posts. An article added at the top moves every other one a place
 * down, and with it the id, the date and the choice made here. This constant stands below postsAt,
 * which works because it is read only when postsAt is called, after the module has loaded.
 */
const isWithoutPicture = (index: number) => index % 8 === 3;
