import { Parser } from 'htmlparser2';
import { processColor, type TextStyle } from 'react-native';

import { settings } from '../settings';

// Notices, news and records are written by others. Only what is named here gets through: known tags, checked
// addresses, plain numbers and a few harmless styles. Both the drawer and the editor take their HTML from here.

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
};

const inlineTags = new Set('a b strong i em u ins s strike del mark small sub sup span code br'.split(' '));
const blockTags = new Set(
  'p div h1 h2 h3 h4 h5 h6 ul ol li blockquote pre hr img iframe table tr td th caption figcaption'.split(' '),
);
const likeDiv = new Set('section article main header footer aside nav address center figure dl dt dd form'.split(' '));
/** Gone with all that they hold. Other unknown tags only lose their own name. */
const droppedTags = new Set(
  'script style svg math object embed applet template noscript title textarea select audio video canvas'.split(' '),
);

/** Deeper elements are drawn as part of the last one that counts: no honest text nests so far. */
const DEEPEST = 50;

/** Of more elements than the most, only the texts are kept. */
export function parseSafeHtml(html: string, most = Infinity): HtmlNode[] {
  const root = newElement('div');
  const open = [root];
  let count = 0;
  let dropped = 0;
  let inPre = 0;
  let afterSpace = true;

  const parser = new Parser({
    onopentag(name, attributes) {
      if (dropped || droppedTags.has(name)) {
        dropped += 1;
        return;
      }
      const element = newElement(tagOf(name), attributes);
      const parent = open.at(-1)!;
      const kept = open.length <= DEEPEST && count < most && showsSomething(element);
      if (kept) {
        parent.children.push(element);
        count += 1;
      }
      open.push(kept ? element : parent);
      if (element.tag === 'pre') inPre += 1;
      if (element.tag === 'br' || blockTags.has(element.tag)) afterSpace = true;
    },
    ontext(text) {
      if (dropped) return;
      const parent = open.at(-1)!;
      let shown = text;
      if (!inPre) {
        // As in any browser, space in the source counts once, and not at all where a line begins.
        shown = text.replace(/[ \t\r\n\f]+/g, ' ');
        if (afterSpace) shown = shown.replace(/^ /, '');
        if (shown) afterSpace = shown.endsWith(' ');
      }
      if (shown) parent.children.push(shown);
    },
    onclosetag(name) {
      if (dropped) {
        dropped -= 1;
        return;
      }
      const element = open.pop()!;
      // `open` holds an element once more for each one in it that was left out: it is looked through at its own end.
      if (element !== open.at(-1)) {
        element.inline = inlineTags.has(element.tag) && element.children.every(isInline);
      }
      if (tagOf(name) === 'pre') inPre -= 1;
      if (blockTags.has(element.tag)) afterSpace = true;
    },
  });
  parser.end(html);
  return root.children;
}

export const isInline = (node: HtmlNode) => typeof node === 'string' || node.inline;

const showsSomething = ({ tag, attributes }: HtmlElement) =>
  !['img', 'iframe'].includes(tag) || Boolean(attributes.src ?? attributes.alt);

function tagOf(name: string) {
  if (inlineTags.has(name) || blockTags.has(name)) return name;
  return likeDiv.has(name) ? 'div' : 'span';
}

function newElement(tag: string, given: Record<string, string> = {}): HtmlElement {
  const attributes = checkAttributes(tag, given);
  const leadsNowhere = tag === 'a' && !attributes.href;
  return {
    tag: leadsNowhere ? 'span' : tag,
    attributes,
    style: checkStyle(given.style ?? ''),
    children: [],
    inline: true,
  };
}

function checkAttributes(tag: string, given: Record<string, string>): HtmlAttributes {
  switch (tag) {
    case 'a':
      return { href: addressOf(given.href, /^(https?|mailto|tel|sms):/i) };
    case 'img':
      return { src: pictureAddress(given.src), alt: given.alt, ...sizeOf(given) };
    case 'iframe':
      return { src: addressOf(given.src, /^https:\/\//i), ...sizeOf(given) };
    case 'td':
    case 'th':
      return { colspan: numberOf(given.colspan, 50), rowspan: numberOf(given.rowspan, 200) };
    case 'ol':
      return { start: numberOf(given.start, 9999) };
    default:
      return {};
  }
}

/** Addresses without a scheme of their own take "https:". */
function addressOf(value: string | undefined, allowed: RegExp) {
  const address = value?.trim().replace(/^\/\//, 'https://');
  return address && allowed.test(address) ? address : undefined;
}

const pictureAddress = (value?: string) =>
  value?.startsWith(`${settings.gatewayUrl}/`)
    ? value
    : addressOf(value, /^(https:\/\/|data:image\/(png|jpeg|gif|webp);base64,)/i);

const sizeOf = ({ width, height }: Record<string, string>) => ({
  width: numberOf(width, 5000),
  height: numberOf(height, 5000),
});

function numberOf(value: string | undefined, most: number) {
  const number = /^\s*(\d+)(px)?\s*$/.exec(value ?? '')?.[1];
  return number && Number(number) > 0 ? Math.min(Number(number), most) : undefined;
}

const styleChecks: Record<string, (value: string) => TextStyle | undefined> = {
  color: (value) => (isColor(value) ? { color: value } : undefined),
  'background-color': (value) => (isColor(value) ? { backgroundColor: value } : undefined),
  'text-align': (value) => oneOf(value, ['left', 'center', 'right', 'justify'], (textAlign) => ({ textAlign })),
  'font-weight': (value) => (/^(bold|bolder|[6-9]00)$/.test(value) ? { fontWeight: 'bold' } : undefined),
  'font-style': (value) => oneOf(value, ['italic'], (fontStyle) => ({ fontStyle })),
  'text-decoration': (value) =>
    oneOf(value, ['underline', 'line-through'], (textDecorationLine) => ({ textDecorationLine })),
};

function checkStyle(text: string): TextStyle {
  const style: TextStyle = {};
  for (const rule of text.toLowerCase().split(';')) {
    const [name = '', value = ''] = rule.split(':').map((part) => part.trim());
    if (Object.hasOwn(styleChecks, name)) Object.assign(style, styleChecks[name]?.(value));
  }
  return style;
}

const isColor = (value: string) => typeof processColor(value) === 'number';

const oneOf = <Value extends string>(value: string, allowed: Value[], style: (value: Value) => TextStyle) =>
  allowed.includes(value as Value) ? style(value as Value) : undefined;
