import { Parser } from 'htmlparser2';

/** The text of HTML without its tags, also without those that were written as characters. */
export function plainText(html: string): string {
  let text = '';
  const parser = new Parser({ ontext: (part) => (text += part) });
  parser.end(html);
  return text.replace(/<[^>]*>?/g, '').trim();
}
