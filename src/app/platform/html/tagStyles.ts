import type { TextStyle } from 'react-native';

import type { HtmlElement, HtmlNode } from './safeHtml';

const looks = new Map(
  (
    [
      ['a', { textDecorationLine: 'underline', color: '#0B62C4' }],
      ['b strong th h1 h2 h3 h4 h5 h6', { fontWeight: 'bold' }],
      ['i em figcaption', { fontStyle: 'italic' }],
      ['u ins', { textDecorationLine: 'underline' }],
      ['s strike del', { textDecorationLine: 'line-through' }],
      ['code pre', { fontFamily: 'monospace' }],
      ['mark', { backgroundColor: '#FFF3A3' }],
    ] satisfies [string, TextStyle][]
  ).flatMap(([tags, look]) => tags.split(' ').map((tag): [string, TextStyle] => [tag, look])),
);

/** Times the size of the text around. */
const sizes = new Map(Object.entries({ h1: 1.6, h2: 1.4, h3: 1.2, h4: 1.1, small: 0.85, sub: 0.75, sup: 0.75 }));

const spaced = new Set('p h1 h2 h3 h4 h5 h6 ul ol blockquote pre table img iframe hr'.split(' '));

const isSpaced = (block: HtmlElement | HtmlNode[]) => !Array.isArray(block) && spaced.has(block.tag);

export const needSpace = (above: HtmlElement | HtmlNode[] | undefined, below: HtmlElement | HtmlNode[]) =>
  above !== undefined && (isSpaced(above) || isSpaced(below));

/** What an element changes in the text style around it: its own look, then the caller's, then the author's. */
export function textStyleOf({ tag, style }: HtmlElement, around: TextStyle, tagStyles: Record<string, TextStyle> = {}) {
  const { fontSize = 14, lineHeight, fontFamily } = around;
  const times = sizes.get(tag);
  const sized = times && { fontSize: fontSize * times, lineHeight: lineHeight && lineHeight * times };
  const callers = Object.hasOwn(tagStyles, tag) ? tagStyles[tag] : undefined;
  return withFace({ fontFamily, ...looks.get(tag), ...sized, ...callers, ...style });
}

/** A font with a file for each face has real bold and italic letters: better than the upright ones made thick or slanted. */
function withFace({ fontFamily, fontWeight, fontStyle, ...style }: TextStyle): TextStyle {
  const face = fontWeight === 'bold' ? 'Bold' : fontStyle === 'italic' ? 'Italic' : undefined;
  if (face && fontFamily?.endsWith('-Regular')) return { ...style, fontFamily: fontFamily.replace('Regular', face) };
  return { ...style, fontFamily, fontWeight, fontStyle };
}
