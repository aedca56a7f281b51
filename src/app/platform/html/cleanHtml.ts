import type { TextStyle } from 'react-native';

import { type HtmlElement, type HtmlNode, parseSafeHtml } from './safeHtml';

const closedAtOnce = new Set(['br', 'hr', 'img']);

/** The same HTML without what isn't allowed: for the editor, which needs a text. */
export const cleanHtml = (html: string) => writeHtml(parseSafeHtml(html));

const writeHtml = (nodes: HtmlNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? escape(node) : writeElement(node))).join('');

function writeElement({ tag, attributes, style, children }: HtmlElement) {
  const inner = writeHtml(children);
  const given = Object.entries({ ...attributes, style: styleText(style) || undefined })
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${escape(String(value))}"`)
    .join('');
  if (tag === 'span' && !given) return inner;
  return closedAtOnce.has(tag) ? `<${tag}${given}>` : `<${tag}${given}>${inner}</${tag}>`;
}

const cssNames: Record<string, string> = { textDecorationLine: 'text-decoration' };

const styleText = (style: TextStyle) =>
  Object.entries(style)
    .map(
      ([name, value]) =>
        `${cssNames[name] ?? name.replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`)}:${value}`,
    )
    .join(';');

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', '\u00a0': '&nbsp;' };
const escape = (text: string) => text.replace(/[&<>"\u00a0]/g, (sign) => entities[sign] ?? sign);
