/*
 * Writes a text of HTML anew from the nodes that the parser let through, from the inside out,
 * escaping texts and attribute values on the way. A text without tags doesn't take this way: it is
 * escaped, and its lines become breaks within one paragraph.
 */
import type { TextStyle } from 'react-native';

import { type HtmlElement, type HtmlNode, parseSafeHtml } from './safeHtml';

const closedAtOnce = new Set(['br', 'hr', 'img']);

/** The same HTML without what isn't allowed: for the editor, which needs a text. One without any tag keeps its lines. */
export const cleanHtml = (html: string) => (isPlain(html) ? writeLines(html) : writeHtml(parseSafeHtml(html)));

/**
 * Blank text doesn't count as plain: it goes through the parser and comes out empty instead of as
 * "<p></p>".
 */
const isPlain = (text: string) => !!text.trim() && !/<[^>]*>/.test(text);

const writeLines = (text: string) => `<p>${text.trim().split(/\r?\n/).map(escape).join('<br>')}</p>`;

const writeHtml = (nodes: HtmlNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? escape(node) : writeElement(node))).join('');

function writeElement({ tag, attributes, style, children }: HtmlElement) {
  const inner = writeHtml(children);
  const given = Object.entries({ ...attributes, style: styleText(style) || undefined })
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${escape(String(value))}"`)
    .join('');
  // Unknown tags come from the parser as spans. One without attributes and style adds nothing, so
  // only what it holds is written.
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
