/*
 * Checks the rules of a moving list one step at a time, without drawing anything. Each case hands
 * a state and one event to the function and compares the state that comes back. The days are
 * made-up names, which works because they are only compared as strings: T1 stands above T2.
 */
import { type Motion, moved } from './dayMotion';

const going = { state: 'going', to: 'T3' } as const;
const held = { state: 'resting', at: 'T3', isHeld: true, y: 300 } as const;
const read = { state: 'resting', at: 'T4', y: 400 } as const;
const grown = (day: string, by: number) => ({ type: 'measured', day, by }) as const;
/**
 * Without an offset there is no place, as for a day that holds nothing. The day at the top is T2
 * throughout, so a result at T2 was read from the list and one at T3 was kept as the goal.
 */
const still = (y: number, offset?: number, isMeasured = true) =>
  ({ type: 'still', y, top: 'T2', place: offset === undefined ? undefined : { offset, isMeasured } }) as const;

type Case = [string, Motion, Parameters<typeof moved>[1], Motion];
// With a slack of 16, a move from 300 to 284 is within 16 + 1 and counts as a push, while one from
// 300 to 200 without slack counts as scrolling.
it.each<Case>([
  ['goes to the day of the calendar', read, { type: 'asked', day: 'T3' }, going],
  ['stays where the calendar follows it', read, { type: 'asked', day: 'T4' }, read],
  ['forgets its way when it is taken hold of', going, { type: 'grabbed' }, { state: 'grabbed' }],
  ['reads where it is let go', { state: 'grabbed', at: 'T3' }, still(295, 300), { state: 'resting', at: 'T2', y: 295 }],
  [
    'knows the day that was scrolled to',
    { ...held, isNew: true },
    still(200, 300),
    { state: 'resting', at: 'T2', y: 200 },
  ],
  ['waits until the day is measured', going, still(0, 300, false), going],
  ['corrects its way', going, still(200, 300), { ...going, sentTo: 300 }],
  ['arrives', { ...going, isNew: true }, still(300, 300), { ...held, isNew: true }],
  ['ends where it can go no further', { ...going, sentTo: 350 }, still(300, 350), held],
  ['stays for a day that holds nothing', going, still(200), { state: 'resting', y: 200 }],
  ['tries again when others grow on the way', { ...going, sentTo: 300 }, grown('T1', 8), going],
  ['knows how far others may have pushed it', { ...held, slack: 8 }, grown('T2', -13), { ...held, slack: 21 }],
  ['is pushed by nothing below it', held, grown('T4', 8), held],
  ['returns to its day when it was pushed', { ...held, slack: 16 }, still(284, 308), { ...going, sentTo: 308 }],
  ['reads no day to which it was pushed', { ...read, slack: 16 }, still(384, 408), { ...read, y: 384, slack: 0 }],
])('%s', (_, before, event, after) => expect(moved(before, event)).toEqual(after));
