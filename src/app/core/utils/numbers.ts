/** The sum as people count it: 0.1 and 0.2 make 0.3, not 0.30000000000000004. */
export const sum = (numbers: readonly number[]) =>
  Number(numbers.reduce((total, number) => total + number, 0).toPrecision(14));

/** As people write it: 1234567.5 becomes "1.234.567,5". */
export function withThousands(number: number | string) {
  const [whole = '', ...decimals] = String(number).split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, '.'), ...decimals].join(',');
}

/**
 * The digits of an amount that somebody types, with a point before decimals. Dots stand between its thousands; a comma
 * does too when three digits follow.
 */
export const typedAmount = (text: string) => text.replace(/[^\d,]|,(?=\d{3}(?!\d))/g, '').replace(',', '.');

/** Whether dots part the thousands of what people write, as in "1.200". */
const hasThousands = (text: string) => /^[1-9]\d{0,2}(\.\d{3})+(,\d*)?$/.test(text);

/** What an amount looks like in its field. One that was written with its dots already has them. */
export const shownAmount = (amount: string) => (hasThousands(amount) ? amount : withThousands(amount));

/**
 * The number that somebody types as a quantity, or that stands for an amount in older records: dots before groups of
 * three digits stand between thousands, as in "1.200"; any other dot, and a comma, is followed by decimals. A value that
 * is stored as a number stays what it is.
 */
export function readQuantity(typed: unknown) {
  if (typeof typed === 'number') return typed;
  const text = String(typed).trim();
  return Number((hasThousands(text) ? text.replaceAll('.', '') : text).replace(',', '.'));
}

/** A stored amount or count as a number. Some have the dots of their thousands; what is no number stays as it is. */
export const amountOf = <Stored>(stored: Stored) => readQuantity(stored) || stored;

/**
 * As `readQuantity`, for a number that may well have decimals, such as hours or a coefficient. There a single dot parts
 * thousands only before digits that end in 0, as in "350.000", since nobody ends decimals with a nought.
 */
export const readDecimal = (typed: unknown) =>
  /^\d+\.\d\d[1-9]$/.test(String(typed).trim()) ? Number(typed) : readQuantity(typed);

/** Such a number as people write it. Thousands are parted unless they would be read as decimals: 1125 stays whole. */
export function decimalText(stored: number | string) {
  const number = readDecimal(stored);
  if (stored === '' || Number.isNaN(number)) return String(stored);
  const text = withThousands(number);
  return readDecimal(text) === number ? text : String(number).replace('.', ',');
}

/** An amount of money as "1.234.567 VNĐ"; halves round away from zero. */
export const formatVND = (amount: number) => `${withThousands(Math.sign(amount) * Math.round(Math.abs(amount)))} VNĐ`;

/** A stored amount, where 0 means that nothing is known. A text that is no number stays as it is. */
export function knownVND(stored?: number | string | null) {
  const amount = readQuantity(stored ?? 0);
  if (amount) return formatVND(amount);
  return typeof stored === 'string' && Number.isNaN(amount) ? stored : undefined;
}

/** With two decimals; halves round up, as 2.675 does to "2.68". */
export const twoDecimals = (number: number) => (Math.round(sum([number * 100])) / 100).toFixed(2);

/** Cuts long decimals to two, as text; any other value comes back as it is. */
export const roundNumberWith2DigitsAfterComma = (value: number | string) =>
  (String(value).split('.')[1]?.length ?? 0) > 2 ? twoDecimals(Number(value)) : value;
