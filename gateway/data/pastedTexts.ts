/*
 * Holds sample bodies of announcements as strings, most of them HTML with the clutter of the
 * program they were copied from. Small helpers wrap a text in the markup of one such source, and
 * the templates put the pieces together. The plain constants are evaluated once, when the module
 * loads, so their dates stay as they were then, and the helpers and data they use must be defined
 * above them. Those that need a group, a chapter or an origin are functions and work out their
 * text at each call. Inserted texts go in unescaped, which is how callers can pass bold or italic
 * tags.
 */
import { dateText } from '../dates';
import { documentAt } from '../documents';
import { picture } from '../pictures';
import { chance, oneOf } from './chance';
import { type Group, groupCode } from './groups';
import { fullName, invented } from './people';

// Offices paste what they have written in Word, in a mail program or on another site. Their texts come with all that
// these add, and the app has to make sense of it.

const day = (days: number) => {
  // Relies on dateText giving three parts with slashes between them: a/b/c becomes "ngày a tháng b
  // năm c". The word "ngày" is already included, so templates must not write it before a call. The
  // empty defaults are there for the type checker, which may see the parts as possibly undefined.
  const [date = '', month = '', year = ''] = dateText(days).split('/');
  return `ngày ${date} tháng ${month} năm ${year}`;
};

/** Word marks each paragraph. */
const word = (text: string) =>
  `<p class="MsoNormal" style="margin-bottom:0in;line-height:normal"><span style="font-size:13.0pt;font-family:&quot;Times New Roman&quot;,serif">${text}<o:p></o:p></span></p>`;
/**
 * Used for single headings and, through side, for each line of the decision's letterhead. The text
 * may hold tags of its own.
 */
const centred = (text: string) =>
  `<p class="MsoNormal" align="center" style="text-align:center"><span style="font-size:12.0pt">${text}</span></p>`;
/**
 * One cell of the letterhead, with each line as its own centred paragraph. The two widths in use,
 * 264 and 378, add up to the table's 642.
 */
const side = (width: number, lines: string[]) =>
  `<td width="${width}" valign="top" style="padding:0in 5.4pt 0in 5.4pt">${lines.map(centred).join('')}</td>`;

/** Five months' worth. */
const grants = { 'Xuất sắc': '10.000.000', Giỏi: '8.000.000', Khá: '6.500.000' };

/**
 * The amounts are listed in the order of the keys in grants and lettered by the list style, so
 * "điểm b Điều 1" below means the second key, Giỏi. Reordering grants would change whom that
 * sentence addresses. Similarly, "bước 2" counts the outer list's items and not the lettered ones
 * nested between them. The footnote's two anchors name each other, so their names have to change
 * together. The number of 200 students is plain text and has to agree with grantRows.
 */
export const grantDecision = `
  <table class="MsoNormalTable" border="0" cellspacing="0" cellpadding="0" width="642" style="width:481.5pt;border-collapse:collapse"><tbody><tr style="mso-yfti-irow:0">
    ${side(264, ['BỘ GIÁO DỤC VÀ ĐÀO TẠO', '<b>TRƯỜNG ĐẠI HỌC VUXA</b>', 'Số: 1234/QĐ-ĐHVX'])}
    ${side(378, ['<b>CỘNG HÒA XÃ HỘI CHỦ NGHĨA VIỆT NAM</b>', '<b><u>Độc lập - Tự do - Hạnh phúc</u></b>', `<i>Hà Nội, ${day(-16)}</i>`])}
  </tr></tbody></table>
  <p class="MsoNormal"><o:p>&nbsp;</o:p></p>
  <p class="MsoNormal" align="center" style="text-align:center"><b><span style="font-size:16.0pt">QUYẾT ĐỊNH</span></b></p>
  ${centred('<b>Về việc cấp học bổng khuyến khích học tập</b>')}
  ${centred('<b>HIỆU TRƯỞNG TRƯỜNG ĐẠI HỌC VUXA</b>')}
  ${word('<i>Căn cứ Luật Giáo dục đại học ngày 18 tháng 6 năm 2012;</i>')}
  ${word('<i>Căn cứ Quy chế đào tạo ban hành kèm theo Thông tư số 08/2021/TT-BGDĐT<a href="#_ftn1" name="_ftnref1"><sup>[1]</sup></a>;</i>')}
  ${word('<b>Điều 1.</b> Cấp học bổng cho 200 sinh viên có tên trong danh sách kèm theo. Tổng kinh phí: 1,5 x 10<sup>9</sup> đồng. Mức của mỗi sinh viên:')}
  <ol style="list-style-type:lower-alpha">${Object.entries(grants)
    .map(([rank, amount]) => `<li>Loại ${rank.toLowerCase()}: ${amount} đồng;</li>`)
    .join('')}</ol>
  ${word(`<b>Điều 2.</b> Sinh viên ở điểm b Điều 1 nộp số tài khoản trước ${day(9)}, theo các bước:`)}
  <ol><li>Điền mẫu đơn</li><ol type="a"><li>Tải mẫu</li><li>Ký tên</li></ol><li>Nộp tại quầy số 2, nhà A1</li><li>Nhận giấy hẹn (ai nộp muộn làm lại từ bước 2)</li></ol>
  <table border="0" width="100%"><tr>
    <td valign="top"><p><b><i>Nơi nhận:</i></b></p><p>- Như Điều 2;<br>- Lưu: VT, QLĐT.</p></td>
    <td valign="top" align="center"><p align="center"><b>KT. HIỆU TRƯỞNG</b></p><p align="center"><b>PHÓ HIỆU TRƯỞNG</b></p><p>&nbsp;</p><p>&nbsp;</p><p align="center"><b>PGS.TS. Nguyễn Thị Phương Thảo</b></p></td>
  </tr></table>
  <div style="mso-element:footnote-list"><br clear="all"><hr align="left" size="1" width="33%"><div id="ftn1"><p class="MsoFootnoteText"><a href="#_ftnref1" name="_ftn1">[1]</a> Sửa đổi, bổ sung hằng năm.</p></div></div>`;

/**
 * Makes one table row. The second argument goes into the cell's tag as raw attributes, while the
 * third is added to the style of the span inside, so it must be CSS declarations.
 */
const cells = (texts: string[], td: string, span: string) =>
  `<tr>${texts.map((text) => `<td ${td}><p class="MsoNormal" align="center" style="text-align:center"><span style="font-size:12.0pt;${span}">${text}<o:p></o:p></span></p></td>`).join('')}</tr>`;

/**
 * The 200 rows that grantList prints. Each random choice has a key of its own with the index in
 * it, so a row's name, mark, year and programme are picked separately.
 */
const grantRows = Array.from({ length: 200 }, (_, i) => {
  const student = invented(`grant ${i}`);
  // A chance of 0.5 gives 2.5 + 0.75 = 3.25, which is Giỏi and is printed as 3,25 with an amount
  // of 8.000.000.
  const mark = 2.5 + chance(`grant mark ${i}`) * 1.5;
  // Tested from the highest limit down, with the limits included: 3.6 is Xuất sắc and 3.2 is Giỏi.
  // The results must be keys of grants, since the amount is looked up by rank.
  const rank = mark >= 3.6 ? 'Xuất sắc' : mark >= 3.2 ? 'Giỏi' : 'Khá';
  // The year 23 and the programme AT give D23CQAT, which the row completes to D23CQAT02-B.
  const group = `D${oneOf(['22', '23', '24', '25'], `grant year ${i}`)}CQ${oneOf(['CN', 'AT', 'KD'], `grant programme ${i}`)}`;
  // Steps of seven keep the codes unique and rising but not consecutive, from SV2001 to SV3394, so
  // all have four digits.
  const code = `SV${2001 + i * 7}`;
  // The order must match the seven headings in grantList. toFixed writes a point, which is
  // replaced by the comma used in Vietnamese.
  return [
    String(i + 1),
    code,
    fullName(student),
    `${group}02-B`,
    mark.toFixed(2).replace('.', ','),
    rank,
    grants[rank],
  ];
});

/**
 * The heading row is made by cells too, so it consists of ordinary td cells inside a thead and
 * stands out only by its colours. Both mentions of the number of students must follow the length
 * of grantRows.
 */
export const grantList = `
  <p>Danh sách 200 sinh viên được cấp học bổng trong đợt 1. Đợt 2 được công bố khi các sinh viên còn lại đã bổ sung số tài khoản.</p>
  <table class="MsoTableGrid" border="1"><thead>${cells(['STT', 'Mã SV', 'Họ và tên', 'Lớp', 'Điểm', 'Xếp loại', 'Số tiền'], 'style="background:#1F4E79;padding:0in 5.4pt"', 'color:white')}</thead><tbody>
  ${grantRows.map((row) => cells(row, 'width="80" nowrap valign="bottom" style="width:60pt;border:solid windowtext 1.0pt;border-top:none;padding:0in 5.4pt"', 'color:black')).join('\n')}
  </tbody></table>
  <p><b>Lưu ý:</b> sinh viên nhận tiền qua tài khoản ngân hàng trước ngày ${dateText(14)}.</p>`;

/**
 * The tables here are for layout and hold no tabular data; even the button is a link in a table of
 * one cell. The quoted older message follows in a blockquote, where the angle brackets around the
 * address are written as entities so that they show as text.
 */
export const libraryMail = `
  <table width="100%" cellpadding="0" cellspacing="0" bgcolor="#f4f4f4"><tr><td align="center"><table width="600" cellpadding="0">
    <tr><td style="background-color:#003366;padding:20px"><table width="100%"><tr><td><h1 style="color:#ffffff;margin:0">Bản tin Thư viện</h1></td></tr></table></td></tr>
    <tr><td style="padding:20px"><table width="100%"><tr><td>
      <p>Kính gửi các bạn sinh viên,</p><p>Mời các bạn đến tầng 3 để nhận thẻ mới và đổi sách cũ lấy cây xanh. Mỗi bạn được đổi tối đa năm cuốn.</p>
      <table><tr><td style="background:#003366;padding:10px 20px"><a href="https://thuvien.vuxa.example/doi-sach" style="color:#ffffff;text-decoration:none">Đăng ký ngay</a></td></tr></table>
    </td></tr></table></td></tr>
  </table></td></tr></table>
  <blockquote style="margin:0 0 0 .8ex;border-left:1px #ccc solid"><div>Vào ${day(-20)}, Trần Minh Anh &lt;<a href="mailto:minhanh@vuxa.example">minhanh@vuxa.example</a>&gt; đã viết:<br><br>Thư viện có nhận sách ngoại ngữ không ạ?<br>Em cảm ơn thư viện.</div></blockquote>`;

/**
 * The sign survives as text only in alt, since the picture is named by its code point in
 * hexadecimal: ☀ becomes 2600.png. Just the first code point is used, so a sign made of several
 * would be named by its first.
 */
const emoji = (sign: string) =>
  `<span><img height="16" width="16" alt="${sign}" src="https://static.example/emoji/${sign.codePointAt(0)?.toString(16)}.png"></span>`;

/**
 * The registration link is bare text without an anchor, and so long without a space that it can't
 * wrap at one. The hashtags are plain text as well.
 */
export const volunteersPost = `
  <div class="xdj266r"><div dir="auto" style="text-align:start">${emoji('☀')} TUYỂN TÌNH NGUYỆN VIÊN ${emoji('★')} Mùa hè xanh</div></div>
  <div dir="auto">Hai tuần dạy tin học và sửa máy tính tại ba xã vùng cao.</div>
  <div dir="auto">${emoji('☛')} Link đăng ký: https://forms.example/mua-he-xanh/dang-ky-tinh-nguyen-vien-dot-mot-danh-cho-sinh-vien</div>
  <div>#muahexanh #VUXA #tinhnguyen</div>`;

/** Pictures of news are named by scene and text. */
export const registrationGuide = `
  <p>Xem sơ đồ các bước đăng ký học phần:</p>
  <p><iframe width="100%" height="400" src="lab/sơ đồ đăng ký" frameborder="0" allowfullscreen></iframe></p>
  <p>Và video hướng dẫn:</p>
  <figure class="media"><oembed url="https://video.vuxa.example/dang-ky-hoc-phan"></oembed></figure>
  <p><b>Hạn đăng ký: 17 giờ ngày ${dateText(12)}.</b></p>`;

const months = Array.from({ length: 12 }, (_, i) => i + 1);
/**
 * Matched by index with the mail names in feeCalendar, so a new contact needs an entry there at
 * the same place.
 */
const contacts = ['Nguyễn Thị Phương Thảo', 'Trần Văn Bách'];

/**
 * Amounts are put together as text: month 1 gives 1.205 and month 12 gives 1.260. This works
 * because 200 + month * 5 always has three digits here; July is 0. In the second table the
 * headings are ordinary cells, and only the first picture has a size.
 */
export const feeCalendar = `
  <table border="1" style="width:1200px"><caption>Học phí thu theo tháng (nghìn đồng)</caption>
    <tr>${months.map((month) => `<th>Tháng ${month}</th>`).join('')}</tr>
    <tr>${months.map((month) => `<td>${month === 7 ? '0' : `1.${200 + month * 5}`}</td>`).join('')}</tr></table>
  <p>Liên hệ</p>
  <table border="1"><tr><td>STT</td><td>Họ tên</td><td>Email</td><td>Ảnh</td></tr>
    ${contacts.map((name, i) => `<tr><td>${i + 1}</td><td>${name}</td><td>${['thaontp.taichinh', 'bachtv.taichinh'][i]}@vuxa.example</td><td><img src="${i ? 'man' : 'woman'}/${name}" ${i ? '' : 'width="300" height="300"'}></td></tr>`).join('')}</table>`;

/**
 * Every row has to fill eight columns, counting cells that reach down from above. The row of
 * period 2 has five cells of its own, as Sáng, the Monday class and Friday's Thể dục cover the
 * other three; that of period 3 has six, as Thể dục ends before it. Free hours appear both as
 * empty cells and as non-breaking spaces.
 */
export const timetableSheet = (group: Group) => `
  <table border="1"><caption>Bảng 1. Thời khoá biểu dự kiến lớp ${groupCode(group)}, áp dụng từ ${dateText(30)}</caption>
    <tr><th rowspan="2">Buổi</th><th rowspan="2">Tiết</th><th colspan="6">Ngày trong tuần</th></tr>
    <tr><th>Thứ 2</th><th>Thứ 3</th><th>Thứ 4</th><th>Thứ 5</th><th>Thứ 6</th><th>Thứ 7</th></tr>
    <tr><td rowspan="3">Sáng</td><td>1</td><td rowspan="3">An toàn mạng<br>A2-305<br>TS. Trần Thị Hương</td><td></td><td>Thực tập</td><td></td><td rowspan="2">Thể dục</td><td></td></tr>
    <tr><td>2</td><td>&nbsp;</td><td>Thực tập</td><td>&nbsp;</td><td>Họp lớp</td></tr>
    <tr><td>3</td><td>Tiếng Anh chuyên ngành</td><td></td><td></td><td></td><td></td></tr></table>`;

/**
 * Plain text without any tags, so line breaks and hyphens alone carry its structure, and indenting
 * these lines would change the text. The break covers days 24 to 37, both included, which is 14
 * days, and classes resume on the next one.
 */
export const holidayLetter = `Kính gửi các em sinh viên,

Nhà trường thông báo lịch nghỉ giữa hai học kỳ:
- Từ ${dateText(24)} đến ${dateText(37)}
- Đi học lại: ${dateText(38)}

Trân trọng,
Phòng Quản lý đào tạo`;

/** Google Docs wraps all in a bold that isn't. */
export const presentationPlan = (origin: string) => `
  <meta charset="utf-8"><b style="font-weight:normal;" id="docs-internal-guid-7c1e"><p dir="ltr" style="line-height:1.38"><span style="font-size:16pt;font-weight:700;">Kế hoạch trình bày bài tập lớn</span></p>
  <p dir="ltr"><span style="font-size:11pt;font-weight:400;font-style:normal;text-decoration:none;">Mỗi nhóm có 15 phút. Nhóm ở xa trình bày qua https://hop.vuxa.example/bai-tap-lon, các nhóm khác tại lớp.</span></p><br>
  <ol><li dir="ltr" style="list-style-type:decimal;font-weight:400"><p role="presentation"><span style="font-weight:400">Nộp bản trình bày: ${dateText(10)}</span></p></li><li><p><span style="font-weight:400">Nộp báo cáo: ${dateText(17)}</span></p></li></ol></b>
  <p><a href="${documentAt(origin, 'Mẫu báo cáo bài tập lớn')}">Mẫu báo cáo</a></p>`;

/** A lesson as a page of exercises. */
export const exercises = (chapter: string, origin: string) => `
  <p>Đọc trước chương “${chapter}” và làm bài tập. Điểm < 5 thì làm lại; 5 ≤ x < 7 thì sửa bài.</p>
  <details><summary>Câu hỏi 1: 2<sup>10</sup> byte là bao nhiêu?</summary>1.024 byte, tức là 1 KiB.</details>
  <p><font color="red">Quan trọng:</font> ghi rõ log<sub>2</sub> hay log<sub>10</sub>.</p>
  <ul><li>Phần lý thuyết<ul><li>Định nghĩa</li></ul></li><ul><li>Ví dụ</li></ul></li><li>Phần bài tập</li></ul>
  <ol><li value="3">Bài 3, trang 12</li><li>Bài 4, trang 13</li></ol>
  <p>Nhấn nút <img src="${picture(origin, 'campus', 'nút nộp bài')}" width="32" height="18" alt="Nộp bài"> để nộp trước giờ học.</p>
  <p style="text-align:right"><i>Chúc các bạn học tốt</i></p>`;
