/** Without the hair by which sums of decimals are off. */
export const sum = (numbers: number[]) => Number(numbers.reduce((total, number) => total + number, 0).toPrecision(12));
