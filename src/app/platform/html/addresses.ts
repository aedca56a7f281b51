/** A part of a text; with `href`, an address that somebody typed. */
export type TextPart = { text: string; href?: string };

const usual = 'vn|com|org|net|edu|gov';
const withPath = `(?:${usual}|gle|me|us|ly|be|io|co|gd|app|info|link|page|site)`;
const names = String.raw`(?:[A-Za-z\d][a-z\d-]*\.)+`;
const sign = String.raw`[^\s<>"'“”‘’;,]`;
// A ";" or "," belongs to an address, but not before the next one.
const rest = String.raw`${sign}+(?:[;,](?![Hh][Tt]{2}[Pp]|[Ww]{3}\.|${names}${withPath}\b)${sign}*)*`;
const web = String.raw`(?:[Hh][Tt]{2}[Pp][Ss]?:\/\/|[Ww]{3}\.)${rest}`;
const mail = String.raw`[\w.+-]+@[\w-]+(?:\.[\w-]+)+`;
// "forms.gle/abc" is one as well, "TP.HCM/VP" is none.
const site = String.raw`(?<![\w.@/\u00C0-\u1EF9-])${names}`;
const port = String.raw`(?::\d{3,5})?`;
const bare = `${site}(?:${withPath}${port}/${rest}|(?:${usual})${port}(?![\\w-]|\\.\\w))`;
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
  if (/^[^/]*@/.test(address)) return `mailto:${address}`;
  // Of the ports that have to be named, only 8443 and its like speak "https:".
  return `${/^[^/]*:(?!\d*443)/.test(address) ? 'http' : 'https'}://${address}`;
};

/**
 * What opens for the address in a link, a record or a form: people leave out "https://". Nothing for what is none, such
 * as a path or the name of a file.
 */
export function addressOf(written = ''): string | undefined {
  const address = written.trim().replace(/^\/\//, 'https://');
  if (/^https?:/i.test(address)) return address;
  if (/^(mailto|tel|sms):/i.test(address)) return address.replace(/^[^?]+/, (to) => to.replace(/\s/g, ''));
  return partsOf(address)[0]?.href;
}

/** What to dial: of two numbers in one field the first, and no extension. */
export const phoneOf = (written: string) =>
  written
    // There may be one of these signs behind the area code, too.
    .replace(/^((?:\D*\d){8,}?)\D*?[/;,(a-z].*/is, '$1')
    .replace(/[^+\d]/g, '')
    .replace(/^((?:\+84|0)(?:2\d|[35789])\d{8}|1[89]00\d{4}(?:\d\d)??(?=1[89]00|0\d{8})).+/, '$1');

/** Older iPhones take no address with blanks or accents. */
export const escaped = (address: string) => encodeURI(address).replaceAll('%25', '%');
