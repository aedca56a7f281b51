import { type ColorValue, processColor, type TextStyle } from 'react-native';

import type { HtmlElement } from './safeHtml';

/** What an element hands on to all that stands in it: phones pass no text style from view to view. */
export type Around = {
  style: TextStyle;
  /** The size of ordinary text here, of which the author's sizes are taken. */
  body: Pick<TextStyle, 'fontSize' | 'lineHeight'>;
  /** The colour behind the text. */
  ground: string;
  width: number;
  /** How many lists this one stands in. */
  depth: number;
  raised?: 'sup' | 'sub';
  tagStyles?: Record<string, TextStyle>;
};

const looks = new Map(
  (
    [
      ['a', { textDecorationLine: 'underline', color: '#0B62C4' }],
      ['b strong th caption summary h1 h2 h3 h4 h5 h6', { fontWeight: 'bold' }],
      ['i em figcaption', { fontStyle: 'italic' }],
      ['u ins', { textDecorationLine: 'underline' }],
      ['s strike del', { textDecorationLine: 'line-through' }],
      ['code pre', { fontFamily: 'monospace' }],
      ['mark', { backgroundColor: '#FFF3A3' }],
      // Mails centre a table, and not what it says.
      ['table', { textAlign: undefined }],
    ] satisfies [string, TextStyle][]
  ).flatMap(([tags, look]) => tags.split(' ').map((tag): [string, TextStyle] => [tag, look])),
);

/** Times the size of the text around. */
const sizes = new Map(Object.entries({ h1: 1.6, h2: 1.4, h3: 1.2, h4: 1.1, small: 0.85 }));

const spaced = new Set('p h1 h2 h3 h4 h5 h6 ul ol blockquote pre table img iframe hr'.split(' '));

/** Headings belong to what follows them. */
export function spaceAround({ tag }: HtmlElement, { depth }: Around) {
  if (depth && /^[uo]l$/.test(tag)) return { above: 4, below: 0 };
  if (tag === 'li') return { above: 4, below: 0 };
  const space = spaced.has(tag) ? 10 : 0;
  return { above: /^h[1-3]$/.test(tag) ? space + 10 : space, below: space };
}

/** What an element changes for all in it: its own look, then the caller's, then the author's. */
export function within(element: HtmlElement, around: Around, isInGrid = false): Around {
  const { tag, inline } = element;
  const { fontSize: given, backgroundColor, paddingLeft: _, ...own } = element.style;
  const { fontSize = 14, lineHeight } = around.style;
  const times = sizes.get(tag);
  const sized = times && { fontSize: fontSize * times, lineHeight: lineHeight && lineHeight * times };
  const isCell = tag === 'td' || tag === 'th';
  // Cells that stand below one another are paragraphs, and as large.
  const hasCallers = around.tagStyles && Object.hasOwn(around.tagStyles, tag) && (!isCell || isInGrid);
  const callers = hasCallers ? around.tagStyles![tag] : undefined;
  const body = isCell ? { ...around.body, ...callers } : around.body;
  return {
    ...around,
    body,
    ground: isGround(backgroundColor) ? backgroundColor : around.ground,
    raised: tag === 'sup' || tag === 'sub' ? tag : around.raised,
    style: {
      ...around.style,
      ...looks.get(tag),
      ...sized,
      ...callers,
      ...own,
      ...(typeof given === 'number' && sizeFor(given, body)),
      // Of a block, the whole box is coloured.
      ...(inline && backgroundColor && { backgroundColor }),
    },
  };
}

/** The sizes of office programs differ a little for the same ordinary text. On a phone it has one. */
function sizeFor(given: number, { fontSize = 14, lineHeight }: Around['body']) {
  const times = given > 19.5 ? Math.min(given / 16, 1.5) : given < 12.5 ? 0.85 : 1;
  return { fontSize: fontSize * times, lineHeight: lineHeight && lineHeight * times };
}

/** The style to draw a text with. A font with a file for each face has real bold and italic letters. */
export function textStyleOf({ style, ground }: Around): TextStyle {
  const { fontFamily, fontWeight, fontStyle, color = 'black', ...rest } = style;
  const ink = readable(color, isGround(rest.backgroundColor) ? rest.backgroundColor : ground);
  const face = `${fontWeight === 'bold' ? 'Bold' : ''}${fontStyle === 'italic' ? 'Italic' : ''}`;
  return fontFamily?.includes('-')
    ? { ...rest, color: ink, fontFamily: face ? fontFamily.replace(/-\w+$/, `-${face}`) : fontFamily }
    : { ...rest, color: ink, fontFamily, fontWeight, fontStyle };
}

const link: HtmlElement = { tag: 'a', attributes: {}, style: {}, children: [], inline: true };

/** For addresses that aren't written as links. */
export const linkStyleOf = (around: Around) => textStyleOf(within(link, around));

/** White letters come along without their ground, which may have been a picture or the paper of another page. */
function readable(color: ColorValue, ground: string): ColorValue {
  const [one, other] = [lightOf(color), lightOf(ground)];
  const contrast = (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);
  if (contrast >= 1.9) return color;
  return other > 0.3 ? 'black' : 'white';
}

const lights = new Map<ColorValue, number>();

function lightOf(color: ColorValue) {
  const known = lights.get(color);
  if (known !== undefined) return known;
  const [red = 0, green = 0, blue = 0] = channelsOf(color).map((channel) => (channel / 255) ** 2.2);
  const light = 0.21 * red + 0.72 * green + 0.07 * blue;
  lights.set(color, light);
  return light;
}

function channelsOf(color: ColorValue) {
  const number = Number(processColor(color) ?? 0);
  return [16, 8, 0, 24].map((bits) => (number >>> bits) & 255);
}

const isGround = (color: unknown): color is string => typeof color === 'string' && channelsOf(color)[3]! > 127;
