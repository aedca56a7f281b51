/*
 * Checks how HTML from others is read and drawn. Some tests call the parser or the functions for
 * addresses and phone numbers by themselves; the others render the content and look at the screen
 * as a user or a screen reader finds it. There, a test renders first, mostly by `show`, and then
 * reads the paragraphs back by `shown` or searches the tree. The content is 343 wide throughout,
 * and the expected sizes of pictures follow from that.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { addressOf, partsOf, phoneOf } from './addresses';
import { HtmlContent } from './HtmlContent';
import { type HtmlNode, parseSafeHtml } from './safeHtml';

jest.mock('../WebView', () => ({ WebView: () => null }));

/**
 * Lists an element's own addresses before those within it, so the expected lists follow the order
 * of the source.
 */
const addresses = (nodes: HtmlNode[]): string[] =>
  nodes.flatMap((node) =>
    typeof node === 'string'
      ? []
      : [node.attributes.href, node.attributes.src, ...addresses(node.children)].filter(
          (address) => address !== undefined,
        ),
  );

const text = (nodes: HtmlNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? node : text(node.children))).join('');

// Each row holds a name, the HTML, the words that have to be left and the addresses that may be
// left. A refused address goes alone: the words of its link stay. The picture that waits has two
// usable sources, but "data-src" is tried before "src", and the copy in "noscript" goes with its
// element, so one address is left.
test.each([
  ['a script', '<p>Xin<script>steal()</script> chào</p>', 'Xin chào', []],
  ['a script within a dropped element', '<svg><a><script>steal()</script></a></svg>chào', 'chào', []],
  ['an unclosed style', 'chào<style>p{}', 'chào', []],
  ['event attributes', '<img src="x" onerror="steal()"><p onclick="steal()">chào</p>', 'chào', []],
  ['a script link', '<a href="javascript:steal()">chào</a>', 'chào', []],
  ['a script link in disguise', '<a href=" java&#10;script&colon;steal()">chào</a>', 'chào', []],
  ['a page as data', '<iframe src="data:text/html,<script>steal()</script>"></iframe>chào', 'chào', []],
  [
    'plain http',
    '<iframe src="http://a.vn"></iframe><img src="http://a.vn/b.png">',
    '',
    ['https://a.vn', 'https://a.vn/b.png'],
  ],
  [
    'a picture that waits to be seen',
    '<img src="data:image/gif;base64,R0lG" data-src="https://a.vn/b.png"><noscript><img src="https://a.vn/b.png"></noscript>',
    '',
    ['https://a.vn/b.png'],
  ],
  ['a vector picture', '<img src="data:image/svg+xml;base64,AAAA">chào', 'chào', []],
  [
    'ordinary links',
    '<a href="mailto:a@b.vn">thư</a> <a href="//b.vn">web</a>',
    'thư web',
    ['mailto:a@b.vn', 'https://b.vn'],
  ],
])('%s', (_, html, words, kept) => {
  const nodes = parseSafeHtml(html);
  expect(text(nodes)).toBe(words);
  expect(addresses(nodes)).toEqual(kept);
});

// "constructor" is a name that any plain object inherits, so looking it up among the allowed
// styles without care would find something.
test('keeps harmless styles only', () => {
  const [node] = parseSafeHtml(
    '<p style="COLOR: red; position:fixed; background-color:url(https://a.vn); constructor:x; text-align:center">chào</p>',
  );
  expect(node).toMatchObject({ style: { color: 'red', textAlign: 'center' } });
  // `toMatchObject` overlooks further keys; only their number shows that the other three styles
  // are gone.
  expect(Object.keys((node as { style: object }).style)).toHaveLength(2);
});

// The parser keeps 50 levels and adds the text of deeper ones to the last of them, so functions
// that call themselves for each level don't run out of stack. The colspan of 1000000000 is cut to
// 50.
test('draws text that is nested without end, and a table that claims a billion columns', () => {
  const html = `${'<div>'.repeat(20_000)}sâu${'</div>'.repeat(20_000)}<table><tr><td colspan="1000000000">rộng</td></tr></table>`;
  render(<HtmlContent html={html} contentWidth={343} onLinkPress={() => {}} />);
  expect(screen.getByText('sâu')).toBeOnTheScreen();
  expect(screen.getByText('rộng')).toBeOnTheScreen();
});

const show = (html: string) => render(<HtmlContent html={html} contentWidth={343} onLinkPress={() => {}} />);
/** The texts that stand on the page, one for each paragraph. */
const shown = () => screen.UNSAFE_getAllByProps({ selectable: true }).filter(isHost).map(wordsOf);
/**
 * The tree holds components as well as the native elements they draw, often with the same props.
 * Without this filter a paragraph would be counted more than once.
 */
const isHost = ({ type }: ReactTestInstance) => typeof type === 'string';
const wordsOf = (node: ReactTestInstance | string): string =>
  typeof node === 'string' ? node : node.children.map(wordsOf).join('');

// Both texts are small but could grow when drawn. The table has 20 × 100 = 2000 cells, and each
// claims 50 × 200 places: 20 million, if each place were filled.
test.each([
  ['tags that nobody closes', '<b>a'.repeat(25_000)],
  [
    'cells that reach over one another',
    `<table>${`<tr>${'<td colspan="50" rowspan="200">a</td>'.repeat(20)}</tr>`.repeat(100)}</table>`,
  ],
])('draws %s in a moment', (_, html) => {
  show(html);
  // The elements are counted instead of the time, so that the result doesn't depend on the
  // machine.
  expect(screen.root.findAll(() => true).length).toBeLessThan(50_000);
});

// The first 200 rows come at once and 200 more with each timer, so 1000 rows need four further
// steps. The fake timers have to be there before the first timer is set, which happens while
// rendering.
test('draws 200 rows at once and thousands by and by, and leaves nothing out', () => {
  jest.useFakeTimers();
  const rows = Array.from({ length: 1000 }, (_, i) => `<tr><td>số ${i + 1}</td><td>An</td></tr>`);
  show(`<table>${rows.join('')}</table><p>Hết</p>`);
  screen.getByText('số 200');
  expect(screen.queryByText('số 1000')).toBeNull();
  // Each step needs an `act` of its own: the next timer is set by an effect, which runs only when
  // the step before it has been drawn.
  for (let part = 1; part < 5; part += 1) act(() => jest.advanceTimersByTime(50));
  // Two cells in each of 1000 rows, and the paragraph below the table.
  expect(shown()).toHaveLength(2001);
  jest.useRealTimers();
});

// One expected text stands for one paragraph, so these rows also check where paragraphs part. With
// 60 open divs the limit of 50 is passed: the two paragraphs there lose their elements and become
// lines of one text, with a break between them.
test.each([
  ['lines of plain text', 'Kính gửi,\r\n\r\n- Điểm < 5', ['Kính gửi,\n\n- Điểm < 5']],
  ['powers', '<p>10<sup>9</sup> H<sub>2</sub>O<sup>[1]</sup></p>', ['10⁹ H₂O[1]']],
  [
    'formulas by their text, or that there is one',
    '<p>Giải <math alttext="x^{2} = 4"><mi>x</mi></math> và <math><mn>1</mn><mn>2</mn></math>.</p>',
    ['Giải x^{2} = 4 và [công thức].'],
  ],
  ['signs that came as pictures', '<p><img alt="📌" src="https://a.vn/b.png"> Mới</p>', ['📌 Mới']],
  ['an answer below its question', '<details><summary>Hỏi</summary>Đáp</details>', ['Hỏi', 'Đáp']],
  ['captions', '<table border="1"><caption>Bảng 1</caption><tr><td>a</td></tr></table>', ['Bảng 1', 'a']],
  ['what stands too deep in lines of its own', `${'<div>'.repeat(60)}<p>số 150</p><p>1.</p>`, ['số 150\n1.']],
  [
    'players and documents as links',
    '<video><source src="https://a.vn/b.mp4">cũ</video><iframe src="https://a.vn/c.pdf"></iframe>',
    ['Xem video', 'Xem tài liệu'],
  ],
])('shows %s', (_, html, texts) => {
  show(html);
  expect(shown()).toEqual(texts);
});

// What stands before decides as much as the raised text. "1,5" after a number is a power, and as
// the comma has no raised form it goes behind "^"; "1/2" gets brackets too. "1,2" after the word
// "Hương" is a footnote and keeps its signs. Of "3/h" only the 3 is raised, since the unit isn't
// part of the power.
test.each([
  ['10<sup>1,5</sup> lần', '10^1,5 lần'],
  ['x<sup>1/2</sup>, e<sup><i>&minus;0,5t</i></sup>', 'x^(1/2), e^(−0,5t)'],
  ['10<sup>6 đồng</sup>, 10<sup>2.</sup>', '10⁶ đồng, 10².'],
  ['10<sup>–3</sup> m, 2<sup>–0,5</sup>', '10⁻³ m, 2^–0,5'],
  ['5 m<sup>3/h</sup>, 37<sup>0C</sup>, 25 km<sup>2&nbsp;</sup>', '5 m³/h, 37⁰C, 25 km²\u00a0'],
  ['Hương<sup>1,2</sup>, giá 500<sup>(*)</sup>, 1<sup>ST</sup>, PM<sub>2.5</sub>', 'Hương1,2, giá 500(*), 1ST, PM2.5'],
])('raises %s so that it reads naturally', (html, text) => {
  show(`<p>${html}</p>`);
  expect(shown()).toEqual([text]);
});

// The second row has no "th", yet its bold cells name their columns, in place of the wider "Ngày"
// above them. The row that spans the whole table gets no label.
test('names the column of each cell of a table to phones’ screen readers', () => {
  show(`<table border="1">
    <tr><th rowspan="2">Tiết</th><th colspan="2">Ngày</th></tr>
    <tr><td><b>Thứ 2</b></td><td><b>Thứ 3</b></td></tr>
    <tr><td colspan="3"><b>Buổi sáng</b></td></tr>
    <tr><td>1</td><td rowspan="2">Giải tích</td><td>25 m<sup>2</sup></td></tr>
    <tr><td>2</td><td><a href="https://a.vn">Vật lý</a></td></tr>
  </table>`);
  const labels = screen.root
    .findAll((node) => isHost(node) && node.props.accessible)
    .flatMap(({ props }) => (props.accessibilityLabel as string | undefined) ?? []);
  // The lesson goes on in the second row. A link has to be reached by itself.
  expect(labels).toEqual(['Tiết: 1', 'Thứ 2: Giải tích', 'Thứ 3: 25 m²', 'Tiết: 2', 'Thứ 2: Giải tích']);
});

// The list that stands directly within a list takes an empty mark and doesn't count, so the next
// item is "2.". A start of 4 sets the counter to 3, and the first item raises it to 4, "IV".
test.each([
  ['<ol type="a"><li>x</li><li>x</li></ol>', ['a.', 'b.']],
  ['<ol style="list-style-type: upper-roman" start="4"><li>x</li></ol>', ['IV.']],
  ['<ol><li>x</li><ol type="a"><li>y</li></ol><li>x</li><li value="7">x</li></ol>', ['1.', '', 'a.', '2.', '7.']],
  ['<ul><li>x<ul><li>y</li></ul></li></ul>', ['•', '◦']],
])('numbers %s as a browser does', (html, marks) => {
  show(html);
  // Paragraphs can be selected and marks can't, which is how the two are told apart.
  const texts = screen.UNSAFE_getAllByType(Text).filter(({ props }) => !props.selectable);
  expect(texts.map((text) => String(text.props.children))).toEqual(marks);
});

// Light letters stay where the table or row brings its own dark ground. In the last row no ground
// came with them, and white would vanish on a light page.
test.each([
  [
    'a colour by its old name',
    '<table bgcolor="#003366"><tr><td><font color="white">a</font></td></tr></table>',
    'white',
  ],
  [
    'a row’s colour',
    '<table><tr style="background:#036 none"><td style="color:#fff">a</td><td>b</td></tr></table>',
    '#fff',
  ],
  ['white letters whose ground stayed behind', '<p style="color:white">a</p>', 'black'],
])('can be read: %s', (_, html, color) => {
  show(html);
  expect(screen.getByText('a')).toHaveStyle({ color });
});

// Bold shows in the name of the font here, so the base style has to name one: "A-Regular" becomes
// "A-Bold".
test('lets an outer bold be taken back, as texts from web editors do', () => {
  const html = '<b style="font-weight:normal"><p>a</p><p><span style="font-weight:700">b</span></p></b>';
  render(<HtmlContent html={html} contentWidth={343} baseStyle={{ fontFamily: 'A-Regular' }} onLinkPress={() => {}} />);
  expect(screen.getByText('a')).toHaveStyle({ fontFamily: 'A-Regular' });
  expect(screen.getByText('b')).toHaveStyle({ fontFamily: 'A-Bold' });
});

// Pictures shrink in proportion: 900 × 343 / 1200 = 257.25. In a list 319 is left of the width,
// and 100 × 319 / 638 = 50. A video takes 16:9 whatever height it states, 343 × 9 / 16 = 192.9375,
// while a document keeps its 400.
test.each([
  ['a wide picture', '<img src="https://a.vn/b.png" width="1200" height="900">', { width: 343, height: 257.25 }],
  [
    'one within a list',
    '<ul><li><img src="https://a.vn/b.png" width="638" height="100"></li></ul>',
    { width: 319, height: 50 },
  ],
  [
    'a video',
    '<iframe src="https://youtube.com/embed/a" width="100%" height="400"></iframe>',
    { width: 343, height: 192.9375 },
  ],
  [
    'a document',
    '<iframe src="https://drive.google.com/file/d/1/preview" width="100%" height="400"></iframe>',
    { width: 343, height: 400 },
  ],
])('gives %s the room that it takes', (_, html, size) => {
  show(html);
  expect(
    screen.root.findAll(({ props }) => props.style?.height === size.height && props.style?.width === size.width),
  ).not.toEqual([]);
});

// Signs that end a sentence stay outside the address, but a bracket that was opened within it
// belongs to it. A semicolon or comma parts two addresses only where another one begins behind it;
// in "1;x=2" it is part of the first.
test.each([
  ['Vào https://zoom.us/j/12?pwd=a_b.', ['https://zoom.us/j/12?pwd=a_b']],
  ['(xem www.vuxa.edu.vn/lich), hỏi a.b@vuxa.edu.vn;', ['https://www.vuxa.edu.vn/lich', 'mailto:a.b@vuxa.edu.vn']],
  ['Link: forms.gle/AbC\nMeet.google.com/abc-defg', ['https://forms.gle/AbC', 'https://Meet.google.com/abc-defg']],
  ['https://vi.wikipedia.org/wiki/Huế_(tỉnh)', ['https://vi.wikipedia.org/wiki/Huế_(tỉnh)']],
  ['qldt.vuxa.edu.vn:8443, vuxa.edu.vn:8080/lich', ['https://qldt.vuxa.edu.vn:8443', 'http://vuxa.edu.vn:8080/lich']],
  [
    'https://a.vn/1;x=2;https://b.vn;c.vn/3; d@e.vn',
    ['https://a.vn/1;x=2', 'https://b.vn', 'https://c.vn/3', 'mailto:d@e.vn'],
  ],
  ['https://a.vn/@21.02,105.85,https://b.vn', ['https://a.vn/@21.02,105.85', 'https://b.vn']],
  ['PGS.TS.Nguyễn, TP.HCM/2026, 1.5/10, v.v., 12.12.2026, javascript:alert(1)', []],
])('finds the addresses in "%s"', (text, found) => {
  const parts = partsOf(text);
  expect(parts.flatMap(({ href }) => href ?? [])).toEqual(found);
  // The parts together have to give the text again, or words between the addresses would be lost
  // on the page.
  expect(parts.map((part) => part.text).join('')).toBe(text);
});

// File names, version numbers and titles have dots like a host, but must not become links. An
// address inside a script or an "intent:" doesn't make the whole one either.
test.each([
  ['meet.google.com/abc', 'https://meet.google.com/abc'],
  ['//vuxa.edu.vn', 'https://vuxa.edu.vn'],
  ['phongdaotao@vuxa.edu.vn', 'mailto:phongdaotao@vuxa.edu.vn'],
  ['tel:024 3756 2186', 'tel:02437562186'],
  ['mailto: a@b.vn?subject=Hỏi lịch', 'mailto:a@b.vn?subject=Hỏi lịch'],
  ...[
    '/files/www.a.vn.pdf',
    'uploads/x.pdf',
    'bai-giang.pdf',
    'chuong1.docx',
    'v2.0',
    'PGS.TS.Nguyễn',
    '#_ftn1',
    '',
  ].map((none): [string, undefined] => [none, undefined]),
  ['javascript:open("https://a.vn")', undefined],
  ['intent://www.a.vn#Intent;end', undefined],
])('reads "%s" as the address %s', (written, address) => {
  expect(addressOf(written)).toBe(address);
});

// A slash, dash or bracket ends the first number only if what stands before it can be dialled:
// "024/3756 2186" goes on, because 024 alone is just a prefix.
test.each([
  ['(+84) 912 345 678 / 024 3756 2186', '+84912345678'],
  ['024.3756.2186 - 0912 345 678', '02437562186'],
  ['0912 345 678 (máy lẻ 101)', '0912345678'],
  ['1900 1234', '19001234'],
  ['1900 1234 - nhánh 2', '19001234'],
  ['1900 1234 - 1800 555', '19001234'],
  ['3756 2186 / 3756 2187', '37562186'],
  ['3756 2186 (101)', '37562186'],
  ['024/3756 2186, 0912 345 678', '02437562186'],
])('dials the first number of "%s"', (written, number) => {
  expect(phoneOf(written)).toBe(number);
});

test('hands pressed links and pictures over; a picture within a link is part of the link', () => {
  const onLinkPress = jest.fn();
  const onPicturePress = jest.fn();
  const html =
    '<p>Xem <a href="https://a.vn/1">lịch</a></p><a href="https://a.vn/2"><img src="https://a.vn/3.png"></a><img src="https://a.vn/4.png">';
  render(<HtmlContent html={html} contentWidth={343} onLinkPress={onLinkPress} onPicturePress={onPicturePress} />);
  screen.getAllByRole('link').forEach((link) => fireEvent.press(link));
  screen.getAllByRole('button').forEach((picture) => fireEvent.press(picture));
  expect(onLinkPress.mock.calls).toEqual([['https://a.vn/1'], ['https://a.vn/2']]);
  // The picture within the link is missing here, so it was not offered as a button of its own.
  expect(onPicturePress.mock.calls).toEqual([['https://a.vn/4.png']]);
});

// The parser hands over each "&amp;" as a text apart, and the pieces have to be joined before
// addresses are looked for. The second text has no tag: its "&section" is escaped before parsing,
// or it would be read as "§ion".
test.each([
  ['<p>Đăng ký: https://a.vn/x?a=1&amp;b=2&#38;c=3 nhé</p>', 'https://a.vn/x?a=1&b=2&c=3'],
  ['Đăng ký: https://a.vn/x?a=1&section=2&amp;c=3 nhé', 'https://a.vn/x?a=1&section=2&c=3'],
])('opens a typed address whole: %s', (html, address) => {
  const onLinkPress = jest.fn();
  render(<HtmlContent html={html} contentWidth={343} onLinkPress={onLinkPress} />);
  fireEvent.press(screen.getByRole('link', { name: address }));
  expect(onLinkPress).toHaveBeenCalledWith(address);
});

test('offers another try for a picture that didn’t come', () => {
  const html = '<img src="https://a.vn/1.png" alt="Lịch">';
  render(<HtmlContent html={html} contentWidth={343} onLinkPress={() => {}} onPicturePress={() => {}} />);
  fireEvent(screen.getAllByLabelText('Lịch').at(-1)!, 'error', { nativeEvent: {} });
  expect(screen.queryByLabelText('Lịch')).toBeNull();
  fireEvent.press(screen.getByText('Lịch: ảnh chưa tải được. Thử lại'));
  // `getByRole` throws if it finds nothing, so this line checks that pressing brought the picture
  // back.
  screen.getByRole('button', { name: 'Lịch' });
});
