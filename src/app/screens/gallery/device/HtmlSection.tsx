/*
 * Renders one fixed article through HtmlView and shows the link last handed to onLinkPress.
 */
import { useState } from 'react';

import { HtmlView } from '@/platform/HtmlView';

import { Section } from './Section';

/**
 * Mixes inline styles, a list nested in a list item, a table, a quotation and an embedded image.
 * In the table the first data row has a cell spanning two rows, so the next row lists only two
 * cells; the last row has one cell spanning two columns plus an empty one. Each row thus fills
 * three columns.
 */
const article = `
<h2>Thông báo nghỉ lễ</h2>
<p>Nhà trường thông báo lịch nghỉ <strong>Quốc khánh</strong> cho <em>sinh viên</em> và <u>giảng viên</u>. Xem
  <a href="https://example.edu.vn/lich">lịch chi tiết</a>.</p>
<ul><li>Nghỉ từ 01/09</li><li>Học lại ngày 04/09<ol><li>Sáng: 07:00</li><li>Chiều: 13:00</li></ol></li></ul>
<table>
  <tr><th>STT</th><th>Học phần</th><th>Phòng</th></tr>
  <tr><td rowspan="2">1</td><td>Toán cao cấp cho ngành kỹ thuật</td><td>A101</td></tr>
  <tr><td>Vật lý đại cương</td><td style="color:#BC221B">B202</td></tr>
  <tr><td colspan="2" style="text-align:center">Cả lớp</td><td></td></tr>
</table>
<blockquote>Mọi thắc mắc xin gửi về <a href="mailto:daotao@example.edu.vn">phòng Đào tạo</a>.</blockquote>
<hr><p style="text-align:center"><img alt="Mẫu" width="120" src="data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAABCAYAAAD0In+KAAAAEUlEQVR4nGNkYPj/n4GBgQEACQQBAYx3a1QAAAAASUVORK5CYII="></p>
<script>document.title = 'hacked'</script><img src="x" onerror="document.title = 'hacked'">
<a href="javascript:document.title='hacked'">Liên kết không mở được</a>`;

export function HtmlSection() {
  // Empty until a link is pressed. The setter is passed directly, so the view's string is shown
  // unchanged.
  const [pressed, setPressed] = useState('');
  return (
    <Section title="HtmlView" result={pressed}>
      <HtmlView html={article} contentWidth={343} baseStyle={{ lineHeight: 22 }} onLinkPress={setPressed} />
    </Section>
  );
}
