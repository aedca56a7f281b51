import { fireEvent, render, screen } from '@testing-library/react-native';

import { HtmlContent } from './HtmlContent';
import { type HtmlNode, parseSafeHtml } from './safeHtml';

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

test.each([
  ['a script', '<p>Xin<script>steal()</script> chào</p>', 'Xin chào', []],
  ['a script within a dropped element', '<svg><a><script>steal()</script></a></svg>chào', 'chào', []],
  ['an unclosed style', 'chào<style>p{}', 'chào', []],
  ['event attributes', '<img src="x" onerror="steal()"><p onclick="steal()">chào</p>', 'chào', []],
  ['a script link', '<a href="javascript:steal()">chào</a>', 'chào', []],
  ['a script link in disguise', '<a href=" java&#10;script&colon;steal()">chào</a>', 'chào', []],
  ['a page as data', '<iframe src="data:text/html,<script>steal()</script>"></iframe>chào', 'chào', []],
  ['a plain http frame', '<iframe src="http://a.vn"></iframe>chào', 'chào', []],
  ['a vector picture', '<img src="data:image/svg+xml;base64,AAAA">chào', 'chào', []],
  [
    'ordinary links',
    '<a href="mailto:a@b.vn">thư</a> <a href="//b.vn">web</a>',
    'thư web',
    ['mailto:a@b.vn', 'https://b.vn'],
  ],
])('%s', (_, html, shown, kept) => {
  const nodes = parseSafeHtml(html);
  expect(text(nodes)).toBe(shown);
  expect(addresses(nodes)).toEqual(kept);
});

test('keeps harmless styles only', () => {
  const [node] = parseSafeHtml(
    '<p style="COLOR: red; position:fixed; background-color:url(https://a.vn); constructor:x; text-align:center">chào</p>',
  );
  expect(node).toMatchObject({ style: { color: 'red', textAlign: 'center' } });
  expect(Object.keys((node as { style: object }).style)).toHaveLength(2);
});

test('draws text that is nested without end, and a table that claims a billion columns', () => {
  const html = `${'<div>'.repeat(20_000)}sâu${'</div>'.repeat(20_000)}<table><tr><td colspan="1000000000">rộng</td></tr></table>`;
  render(<HtmlContent html={html} contentWidth={343} onLinkPress={() => {}} />);
  expect(screen.getByText('sâu')).toBeOnTheScreen();
  expect(screen.getByText('rộng')).toBeOnTheScreen();
});

const bigCell = '<td colspan="50" rowspan="200">a</td>';
test.each([
  ['tags that nobody closes', '<b>a'.repeat(25_000)],
  ['cells that reach over one another', `<table>${`<tr>${bigCell.repeat(20)}</tr>`.repeat(100)}</table>`],
  ['more paragraphs than anyone reads', '<p>a</p>'.repeat(50_000)],
])('draws only so much of %s', (_, html) => {
  render(<HtmlContent html={html} contentWidth={343} onLinkPress={() => {}} />);
  expect(screen.root.findAll(() => true).length).toBeLessThan(50_000);
});

test('hands pressed links and pictures over; a picture within a link is part of the link', () => {
  const onLinkPress = jest.fn();
  const onPicturePress = jest.fn();
  const html =
    '<p>Xem <a href="https://a.vn/1">lịch</a></p><a href="https://a.vn/2"><img src="https://a.vn/3.png"></a><img src="https://a.vn/4.png">';
  render(<HtmlContent html={html} contentWidth={343} onLinkPress={onLinkPress} onPicturePress={onPicturePress} />);
  screen.getAllByRole('link').forEach((link) => fireEvent.press(link));
  screen.getAllByRole('imagebutton').forEach((picture) => fireEvent.press(picture));
  expect(onLinkPress.mock.calls).toEqual([['https://a.vn/1'], ['https://a.vn/2']]);
  expect(onPicturePress.mock.calls).toEqual([['https://a.vn/4.png']]);
});
