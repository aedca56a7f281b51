/** Without the hair by which sums of decimals are off. */
export const sum = (numbers: readonly number[]) =>
  Number(numbers.reduce((total, number) => total + number, 0).toPrecision(12));

/** An amount of money as "1.234.567 VNĐ"; halves round away from zero. */
export function formatVND(amount: number) {
  const whole = Math.sign(amount) * Math.round(Math.abs(amount));
  return `${String(whole).replace(/\B(?=(\d{3})+$)/g, '.')} VNĐ`;
}

/** Cuts long decimals to two, as text; any other value comes back as it is. */
export const roundNumberWith2DigitsAfterComma = (value: number | string) =>
  (String(value).split('.')[1]?.length ?? 0) > 2 ? Number(value).toFixed(2) : value;
