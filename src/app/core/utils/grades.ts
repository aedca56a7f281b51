type Mark = number | string | null | undefined;

// From the best down: a mark belongs to the first band that it reaches.
export const gradeBands = [
  { from: 9, points: '4', letter: 'A+' },
  { from: 8.5, points: '3.7', letter: 'A' },
  { from: 8, points: '3.5', letter: 'B+' },
  { from: 7, points: '3', letter: 'B' },
  { from: 6.5, points: '2.5', letter: 'C+' },
  { from: 5.5, points: '2', letter: 'C' },
  { from: 5, points: '1.5', letter: 'D+' },
  { from: 4, points: '1', letter: 'D' },
  { from: 0, points: '0', letter: 'F' },
];

function bandOf(value: Mark) {
  const mark = Number(value ?? NaN);
  return mark <= 10 ? gradeBands.find(({ from }) => mark >= from) : undefined;
}

/** A mark of ten as a mark of four. */
export const convertDiemHe10SangHe4 = (mark: Mark) => bandOf(mark)?.points ?? '--';

/** A mark of ten as a letter. */
export const convertNumberScoreToAlphabet = (mark: Mark) => bandOf(mark)?.letter ?? '--';

const colors = { good: 'rgba(57, 149, 0, 1)', fair: 'rgba(255, 175, 11, 1)', failed: 'rgba(169, 11, 0, 1)' };

export function getBookmarkColorByGrade(letter?: string) {
  if (/^([AB]\+?|P)$/.test(letter ?? '')) return colors.good;
  if (/^[CD]\+?$/.test(letter ?? '')) return colors.fair;
  return letter === 'F' ? colors.failed : 'rgba(171, 171, 171, 0.4)';
}
