import { type Motion, moved } from './dayMotion';

const going = { state: 'going', to: 'T3' } as const;
const held = { state: 'resting', at: 'T3', isHeld: true } as const;
const read = { state: 'resting', at: 'T4' } as const;
const still = (y: number, offset?: number, isMeasured = true) =>
  ({ type: 'still', y, top: 'T2', place: offset === undefined ? undefined : { offset, isMeasured } }) as const;

type Case = [string, Motion, Parameters<typeof moved>[1], Motion];
it.each<Case>([
  ['goes to the day of the calendar', read, { type: 'asked', day: 'T3' }, going],
  ['stays where the calendar follows it', read, { type: 'asked', day: 'T4' }, read],
  ['forgets its way when it is taken hold of', going, { type: 'grabbed' }, { state: 'resting' }],
  ['reads no day that it passes', going, { type: 'scrolled' }, going],
  ['is let go by scrolling on', { ...held, isNew: true }, { type: 'scrolled' }, { state: 'resting', at: 'T3' }],
  ['knows the day that was scrolled to', read, still(200), { state: 'resting', at: 'T2' }],
  ['waits until the day is measured', going, still(0, 300, false), going],
  ['corrects its way', going, still(200, 300), { ...going, sentTo: 300 }],
  ['arrives', { ...going, isNew: true }, still(300, 300), { ...held, isNew: true }],
  ['ends where it can go no further', { ...going, sentTo: 300 }, still(250, 300), held],
  ['stays for a day that holds nothing', going, still(200), { state: 'resting' }],
  ['returns to its day when others grow', held, { type: 'measured' }, going],
  ['tries again when others grow on the way', { ...going, sentTo: 300 }, { type: 'measured' }, going],
  ['leaves the person where they scrolled', read, { type: 'measured' }, read],
])('%s', (_, before, event, after) => expect(moved(before, event)).toEqual(after));
