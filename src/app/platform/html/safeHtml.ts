import { Parser } from 'htmlparser2';
import type { TextStyle } from 'react-native';

import { settings } from '../settings';
import { addressOf } from './addresses';
import { checkStyle, type Css, pixelsOf, readCss } from './safeStyle';

// Notices, news and records are written by others. Only what is named here gets through: known tags, checked
// addresses, plain numbers and a few harmless styles.

export type HtmlElement = {
  tag: string;
  attributes: HtmlAttributes;
  style: TextStyle;
  children: HtmlNode[];
  /** It and all within it can stand in a line of text. */
  inline: boolean;
};

export type HtmlNode = string | HtmlElement;

export type HtmlAttributes = {
  href?: string;
  src?: string;
  alt?: string;
  width?: number;
  height?: number;
  colspan?: number;
  rowspan?: number;
  start?: number;
  value?: number;
  /** How a list is numbered or marked. */
  type?: string;
  /** 0 where a table only puts things in their places. */
  border?: number;
};

const inlineTags = new Set('a b strong i em u ins s strike del mark small sub sup span code br'.split(' '));
const blockTags = new Set(
  'p div h1 h2 h3 h4 h5 h6 ul ol li blockquote pre hr img iframe table tr td th caption figcaption summary dd'.split(
    ' ',
  ),
);
const likeDiv = new Set(
  'section article main header footer aside nav address center figure dl dt form details fieldset'.split(' '),
);
/** Players of all kinds: known by their address alone. */
const mediaTags = new Set('video audio embed object oembed'.split(' '));
/** Gone with all that they hold. Other unknown tags only lose their own name. */
const droppedTags = new Set('script style svg math applet template noscript title textarea select canvas'.split(' '));
const withoutText = new Set(['br', 'hr', 'img', 'iframe']);

/** Deeper elements become lines of the last one that counts: no honest text nests so far. */
const DEEPEST = 50;

/** Higher pictures don't stand in a line of text. */
export const LINE_PICTURE = 36;

/** How large pictures turned out to be whose text doesn't tell, by address. */
export type KnownSizes = Record<string, { width: number; height: number }>;

/** A text without any was typed as plain text. */
export const TAG = /<(!--|\/?[a-z][\w:-]*(\s[^>]*)?\/?>)/i;

export function parseSafeHtml(html: string, sizes: KnownSizes = {}): HtmlNode[] {
  // It has its lines, and perhaps a "<" that begins no tag or an address with "&section=2", which is no "§".
  const isPlain = !TAG.test(html);
  const root = newElement('div', {}, {});
  const open = [{ element: root, keepsSpace: isPlain, isBlock: true }];
  let dropped = 0;
  let afterSpace = true;
  let media: HtmlElement | undefined;
  const styles = new Map<string, Css>();
  const cssOf = (text = '') => {
    const css = styles.get(text) ?? readCss(text);
    styles.set(text, css);
    return css;
  };

  const parser = new Parser({
    onopentag(name, given) {
      const { element: parent, keepsSpace } = open.at(-1)!;
      const css = cssOf(given.style);
      if (dropped || droppedTags.has(name) || mediaTags.has(name) || css.display === 'none') {
        if (!dropped && mediaTags.has(name)) {
          media = newElement(name, given, css);
          parent.children.push(media);
        } else if (name === 'source' && media) {
          media.attributes.src ??= sourceOf(given.src);
        } else if (!dropped && name === 'math' && css.display !== 'none') {
          // Its signs in a row would be another formula.
          addText(parent, given.alttext || '[công thức]');
          afterSpace = false;
        }
        dropped += 1;
        return;
      }
      const element = newElement(name, given, css, sizes);
      const isBlock = element.tag === 'br' || !canStandInLine(element);
      const kept = (open.length <= DEEPEST || withoutText.has(element.tag)) && showsSomething(element);
      if (kept) parent.children.push(element);
      else if (isBlock) endLine(parent);
      open.push({
        isBlock,
        element: kept ? element : parent,
        keepsSpace: css['white-space'] ? css['white-space'].startsWith('pre') : keepsSpace || element.tag === 'pre',
      });
      if (isBlock || element.tag === 'img') afterSpace = isBlock;
    },
    ontext(text) {
      if (dropped) return;
      const { element: parent, keepsSpace } = open.at(-1)!;
      let shown = text.replace(/\r\n?/g, '\n');
      if (!keepsSpace) {
        // As in any browser, space in the source counts once, and not at all where a line begins.
        shown = text.replace(/[ \t\r\n\f]+/g, ' ');
        if (afterSpace) shown = shown.replace(/^ /, '');
        if (shown) afterSpace = shown.endsWith(' ');
      }
      if (shown) addText(parent, shown);
    },
    onclosetag() {
      if (dropped) {
        dropped -= 1;
        return;
      }
      const { element, isBlock } = open.pop()!;
      // `open` holds an element once more for each one in it that was left out: it is looked through at its own end.
      if (element !== open.at(-1)?.element) {
        element.inline = canStandInLine(element) && element.children.every(isInline);
      } else if (isBlock) {
        endLine(element);
      }
      if (isBlock) afterSpace = true;
    },
  });
  parser.end(isPlain ? html.trim().replace(/<|&(?!#?\w+;)/g, (sign) => (sign === '<' ? '&lt;' : '&amp;')) : html);
  return root.children;
}

/** The parser gives each "&amp;" apart, but an address may hold some. */
function addText({ children }: HtmlElement, text: string) {
  const last = children.at(-1);
  if (typeof last === 'string') children[children.length - 1] = last + text;
  else children.push(text);
}

export const isInline = (node: HtmlNode) => typeof node === 'string' || node.inline;

function canStandInLine({ tag, attributes: { alt, width = 0, height = Infinity } }: HtmlElement) {
  if (tag !== 'img') return inlineTags.has(tag);
  return isEmoji(alt) || (height <= LINE_PICTURE && width <= LINE_PICTURE * 6);
}

/** Messengers and web sites put pictures in the place of these signs, and keep the sign as the picture's text. */
export const isEmoji = (alt = '') => alt.charCodeAt(0) > 0x2190 && !/[\s\w\u00c0-\u1eff]/.test(alt);

function endLine({ children }: HtmlElement) {
  const last = children.at(-1);
  if (last && (typeof last === 'string' || last.tag !== 'br')) children.push(newElement('br', {}, {}));
}

const showsSomething = ({ tag, attributes: { src, alt, width, height } }: HtmlElement) => {
  // Mails count their readers with pictures of one point.
  if (tag === 'img') return Boolean(src ?? alt) && !(width === 1 && height === 1);
  return tag !== 'iframe' || !!src;
};

function tagOf(name: string) {
  if (inlineTags.has(name) || blockTags.has(name) || mediaTags.has(name)) return name;
  return likeDiv.has(name) ? 'div' : 'span';
}

function newElement(name: string, given: Record<string, string>, css: Css, sizes?: KnownSizes): HtmlElement {
  const attributes = checkAttributes(name, given, css, sizes);
  const leadsNowhere = name === 'a' && !attributes.href;
  const tag = leadsNowhere ? 'span' : tagOf(name);
  return {
    tag: (tag === 'span' && raised[css['vertical-align'] ?? '']) || tag,
    attributes,
    style: { ...oldStyle(name, given), ...checkStyle(css) },
    children: [],
    inline: !mediaTags.has(name),
  };
}

const raised: Record<string, string> = { super: 'sup', sub: 'sub' };

/** Looks that once were attributes: mails and office programs still write them. */
const oldStyle = (name: string, { align, bgcolor, color }: Record<string, string>): TextStyle => ({
  ...(align && name !== 'table' && name !== 'img' && checkStyle({ 'text-align': align.toLowerCase() })),
  ...(name === 'center' && { textAlign: 'center' }),
  ...(bgcolor && checkStyle({ background: bgcolor.toLowerCase() })),
  ...(name === 'font' && color && checkStyle({ color: color.toLowerCase() })),
});

function checkAttributes(
  name: string,
  given: Record<string, string>,
  css: Css,
  sizes: KnownSizes = {},
): HtmlAttributes {
  switch (name) {
    case 'a':
      return { href: addressOf(given.href) };
    case 'img': {
      const allowed = /^(https:\/\/|data:image\/(png|jpeg|gif|webp);base64,)/i;
      const src = pictureNames.map((place) => sourceOf(given[place], allowed)).find(Boolean);
      return { src, alt: given.alt, ...sizeOf(given, css), ...sizes[src ?? ''] };
    }
    case 'iframe':
      return { src: sourceOf(given.src), ...sizeOf(given, css) };
    case 'video':
    case 'audio':
    case 'embed':
    case 'object':
    case 'oembed':
      return { src: sourceOf(given.src ?? given.data ?? given.url) };
    case 'table':
      return { border: /^(0|none)/.test(css.border ?? '') ? 0 : countOf(given.border, 1) };
    case 'td':
    case 'th':
      return {
        colspan: numberOf(given.colspan, 50),
        rowspan: numberOf(given.rowspan, 200),
        border: /solid|dashed|dotted|double/.test(`${css.border} ${css['border-top']} ${css['border-bottom']}`)
          ? 1
          : undefined,
      };
    case 'ul':
    case 'ol':
    case 'li': {
      const type = listTypes[css['list-style-type'] ?? css['list-style'] ?? ''] ?? given.type;
      return {
        start: name === 'ol' ? countOf(given.start, 9999) : undefined,
        value: name === 'li' ? countOf(given.value, 9999) : undefined,
        type: type && /^([1aAiI]|disc|circle|square|none)$/.test(type) ? type : undefined,
      };
    }
    default:
      return {};
  }
}

/** Sites that load a picture only when it comes into view name it beside a stand-in. */
const pictureNames = ['data-src', 'data-lazy-src', 'data-original', 'src'];

/** How HTML itself writes what styles call otherwise. */
const listTypes: Record<string, string> = {
  decimal: '1',
  'lower-alpha': 'a',
  'lower-latin': 'a',
  'upper-alpha': 'A',
  'upper-latin': 'A',
  'lower-roman': 'i',
  'upper-roman': 'I',
  disc: 'disc',
  circle: 'circle',
  square: 'square',
  none: 'none',
};

/** Phones and browsers load nothing by "http:" into a page, but most hosts also answer by "https:". */
function sourceOf(value?: string, allowed = /^https:\/\//i) {
  if (value?.startsWith(`${settings.gatewayUrl}/`)) return value;
  const address = value?.trim().replace(/^(http:)?\/\//i, 'https://');
  return address && allowed.test(address) ? address : undefined;
}

const sizeOf = ({ width, height }: Record<string, string>, css: Css) => ({
  width: numberOf(width, 5000) ?? pointsOf(css.width),
  height: numberOf(height, 5000) ?? pointsOf(css.height),
});

/** Shares of the page tell nothing about a picture's proportions. */
const pointsOf = (length?: string) => (length?.endsWith('%') ? undefined : pixelsOf(length));

const numberOf = (value: string | undefined, most: number) => countOf(value, most) || undefined;

/** 0 is one, too. */
function countOf(value: string | undefined, most: number) {
  const number = /^\s*(\d+)(px)?\s*$/.exec(value ?? '')?.[1];
  return number ? Math.min(Number(number), most) : undefined;
}
