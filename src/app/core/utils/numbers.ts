import { EKieuDuLieu } from '../constants/formFields';

/**
 * The sum as people count it: 0.1 and 0.2 make 0.3, not 0.30000000000000004. Some records have their amounts and credits
 * as texts.
 */
export const sum = (numbers: readonly number[]) =>
  Number(numbers.reduce((total, number) => total + readNumber(number, 'amount'), 0).toPrecision(14));

/** As people write it: 1234567.5 becomes "1.234.567,5". */
export function withThousands(number: number | string) {
  const [whole = '', ...decimals] = String(number).split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, '.'), ...decimals].join(',');
}

const { NUMBER, DECIMAL } = EKieuDuLieu;

export type NumberKind = typeof NUMBER | typeof DECIMAL | 'year' | 'amount' | 'count';

type Kind = {
  keyboardType: 'numeric' | 'decimal-pad';
  /** Whether the only dot or comma in a text such as "1.200" parts thousands there. Where it comes twice, it does. */
  partsThousands: (text: string) => boolean;
  /** Whether thousands are parted where the number is shown. */
  showsThousands: boolean;
  /** The least that there can be, where a field says nothing else. */
  min?: number;
};

/** The kinds of numbers that people type. The server's forms know the first two. */
export const numberKinds: Record<NumberKind, Kind> = {
  /** A percentage, and what the server calls a number though it is a phone's. */
  [NUMBER]: { keyboardType: 'numeric', partsThousands: () => true, showsThousands: false },
  year: { keyboardType: 'numeric', partsThousands: () => false, showsThousands: false },
  /** Hours, a coefficient: "66.667" has decimals, and "350.000" has none, since nobody ends them with a nought. */
  [DECIMAL]: { keyboardType: 'decimal-pad', partsThousands: (text) => /\.\d\d0$/.test(text), showsThousands: true },
  /** In đồng, where decimals hardly occur. */
  amount: { keyboardType: 'numeric', partsThousands: () => true, showsThousands: true, min: 0 },
  /** An area, or how many there are. */
  count: { keyboardType: 'decimal-pad', partsThousands: (text) => text.includes('.'), showsThousands: true, min: 0 },
};

/** Whether that is a kind of numbers, and not of texts. */
export const isNumber = (type?: string | null): type is NumberKind => !!type && type in numberKinds;

const parted = /^-?[1-9]\d{0,2}(?:([.,])\d{3})(?:\1\d{3})*(?:(?!\1)[.,]\d*)?$/;

/**
 * The number that people wrote, or that a record holds as a text; NaN for anything else. What a form holds has been read
 * already, and needs no kind.
 */
export function readNumber(written: unknown, kind: NumberKind = DECIMAL) {
  if (typeof written === 'number') return written;
  // What stands after "2, " is another number.
  const text = String(written).replace(/(?<!,)\s|(vn[dđ]|đ(ồng)?)?\s*$/gi, '');
  const mark = parted.exec(text)?.[1] ?? '';
  const isSure = text.split(/[.,]/).length > 2;
  const plain = isSure || numberKinds[kind].partsThousands(text) ? text.replaceAll(mark, '') : text;
  return /^-?(\d+[.,]?\d*|[.,]\d+)$/.test(plain) ? Number(plain.replace(',', '.')) : NaN;
}

/** A stored number, which some records have as a text; what is none stays as it is. */
export const storedNumber = <Stored>(stored: Stored, kind?: NumberKind) => readNumber(stored, kind) || stored;

/** A stored number as people write it; what is none stays as it is. */
export function numberText(stored: number | string, kind: NumberKind = DECIMAL) {
  const number = readNumber(stored, kind);
  // A phone number begins with a nought.
  if (Number.isNaN(number) || /^0\d/.test(String(stored))) return String(stored);
  const text = withThousands(number);
  // 1125 hours would be read as 1,125 again.
  const isClear = numberKinds[kind].showsThousands && readNumber(text, kind) === number;
  return isClear ? text : String(number).replace('.', ',');
}

/** An amount of money as "1.234.567 VNĐ"; halves round away from zero. */
export const formatVND = (amount: number) => `${withThousands(Math.sign(amount) * Math.round(Math.abs(amount)))} VNĐ`;

/** A stored amount, where 0 means that nothing is known. A text that is no number stays as it is. */
export function knownVND(stored?: number | string | null) {
  const amount = readNumber(stored ?? 0, 'amount');
  if (amount) return formatVND(amount);
  return typeof stored === 'string' && Number.isNaN(amount) ? stored : undefined;
}

/** With two decimals; halves round up, as 2.675 does to "2.68". */
export const twoDecimals = (number: number) => (Math.round(sum([number * 100])) / 100).toFixed(2);

/** Cuts long decimals to two, as text; any other value comes back as it is. */
export const roundNumberWith2DigitsAfterComma = (value?: number | string) =>
  (String(value).split('.')[1]?.length ?? 0) > 2 ? twoDecimals(Number(value)) : value;
