/** The numbers of an axis: whole ones from zero to at least the highest value, five steps at most. */
export function stepsUpTo(highest: number): number[] {
  if (!(highest > 0)) return [0, 1];
  const power = Math.max(1, 10 ** Math.floor(Math.log10(highest / 5)));
  const step = [1, 2, 5, 10].map((times) => times * power).find((size) => size * 5 >= highest)!;
  return Array.from({ length: Math.ceil(highest / step) + 1 }, (_, i) => i * step);
}
