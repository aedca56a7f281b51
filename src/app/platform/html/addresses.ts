/** A part of a text; with `href`, an address that somebody typed. */
export type TextPart = { text: string; href?: string };

const rest = String.raw`[^\s<>"'“”‘’]`;
const web = String.raw`(?:[Hh][Tt]{2}[Pp][Ss]?:\/\/|[Ww]{3}\.)${rest}+`;
const mail = String.raw`[\w.+-]+@[\w-]+(?:\.[\w-]+)+`;
// "forms.gle/abc" is one as well, "TP.HCM/VP" is none.
const site = String.raw`(?<![\w.@/\u00C0-\u1EF9-])(?:[A-Za-z\d][a-z\d-]*\.)+`;
const usual = 'vn|com|org|net|edu|gov';
const withPath = `(?:${usual}|gle|me|us|ly|be|io|co|gd|app|info|link|page|site)`;
const bare = `${site}(?:${withPath}/${rest}+|(?:${usual})(?![\\w-]|\\.\\w))`;
const typed = new RegExp(`${web}|${mail}|${bare}`, 'g');

export const hasAddress = (text: string) => partsOf(text).some(({ href }) => href);

/** Parts a text at the web and mail addresses in it. */
export function partsOf(text: string): TextPart[] {
  // Most texts have none, and these signs are found quickly.
  if (!/[\w-]\.[a-z]|:\/\//i.test(text)) return [{ text }];
  const parts: TextPart[] = [];
  let end = 0;
  for (const { 0: found, index } of text.matchAll(typed)) {
    const address = withoutEnd(found);
    if (index > end) parts.push({ text: text.slice(end, index) });
    parts.push({ text: address, href: hrefOf(address) });
    end = index + address.length;
  }
  if (end < text.length) parts.push({ text: text.slice(end) });
  return parts;
}

/** The sentence's own signs: the point at its end, and a bracket that was opened before the address. */
function withoutEnd(address: string): string {
  const shorter = address.replace(/[.,;:!?…]+$/, '');
  const isOutside = shorter.endsWith(')') && !shorter.includes('(');
  return isOutside || shorter.endsWith(']') ? withoutEnd(shorter.slice(0, -1)) : shorter;
}

const hrefOf = (address: string) => {
  if (/^https?:/i.test(address)) return address;
  return /^[^/]*@/.test(address) ? `mailto:${address}` : `https://${address}`;
};
