const accented: Record<string, string> = {
  a: 'àảãáạăằẳẵắặâầẩẫấậ',
  d: 'đ',
  e: 'èẻẽéẹêềểễếệ',
  i: 'ìỉĩíị',
  o: 'òỏõóọôồổỗốộơờởỡớợ',
  u: 'ùủũúụưừửữứự',
  y: 'ỳỷỹýỵ',
};

const baseLetters = new Map(
  Object.entries(accented).flatMap(([base, letters]) =>
    Array.from(letters).flatMap((letter) => [
      [letter, base] as const,
      [letter.toUpperCase(), base.toUpperCase()] as const,
    ]),
  ),
);

export const removeAccents = (text: string) => text.replace(/[À-ỹ]/g, (letter) => baseLetters.get(letter) ?? letter);

/**
 * What to search for. Keyboards add a blank to a word that they suggest, some write an accent as a sign of its own, and
 * pasted texts have line breaks and blanks that don't break: with any of them, nothing would be found.
 */
export const searchedFor = (typed: string) => typed.normalize('NFC').replace(/\s+/g, ' ').trim();

const searchable = (text: string) => removeAccents(searchedFor(text)).toLowerCase();

/** Whether a text holds what was typed. Accents don't count, nor on which vowel they stand: "khóa", "khoá". */
export const matchesSearch = (text: string | null | undefined, typed: string) =>
  searchable(text ?? '').includes(searchable(typed));

/** A text for file names: lower-case letters without accents, digits and single spaces; ends at the first "/". */
export const bodauTiengViet = (text = '') =>
  removeAccents(text.toLowerCase().split('/')[0]!)
    .replace(/[^a-z0-9]/g, ' ')
    .replace(/ +/g, ' ');

/** Titles from the web site hold letters as "&#7913;". */
export const decodeHTMLEntities = (text: string) =>
  text.replace(/&#(\d+);/g, (reference, digits: string) => {
    const code = Number(digits);
    return code <= 0x10ffff ? String.fromCodePoint(code) : reference;
  });

/** A person, unit or course with the code by which offices know it. */
export const withCode = (name?: string | null, code?: string | number | null) => `${name || '--'} (${code || '--'})`;

/** A yes or a no in records. */
export const tick = (isSo?: boolean | null) => (isSo ? '✅' : '❌');
