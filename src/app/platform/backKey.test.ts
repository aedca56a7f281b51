/**
 * Drives the browser's back key with one event target as both document and window, and a history
 * that only notes the places pushed. Listeners write their names into `asked`, which `splice(0)`
 * empties between steps.
 */
const page = new EventTarget();
const entries: number[] = [];
Object.assign(globalThis, {
  document: page,
  window: page,
  history: { state: null, pushState: (place: number) => entries.push(place) },
});

/**
 * Required only now, since the module reads these globals as it loads.
 */
const { BackHandler } = require('./backKey.web') as typeof import('./backKey');

const pressKey = (key: string) => page.dispatchEvent(Object.assign(new Event('keydown'), { key }));
const moveTo = (state: number) => page.dispatchEvent(Object.assign(new Event('popstate'), { state }));

const asked: string[] = [];
const listen = (name: string, answer: boolean) =>
  BackHandler.addEventListener('hardwareBackPress', () => {
    asked.push(name);
    return answer;
  });

it("makes Escape and the browser's own back a back key, which the newest listener gets first", () => {
  listen('app', true);
  listen('screen', true);
  const modal = listen('modal', false);

  pressKey('Enter');
  pressKey('Escape');
  modal.remove();
  pressKey('Escape');
  expect(asked.splice(0)).toEqual(['modal', 'screen', 'screen']);

  page.dispatchEvent(new Event('pointerup'));
  // The touch has filled the history up to place 10. Going to 9 and 8 asks twice, while 9 after 8
  // is a step forward and asks nobody.
  const top = entries.at(-1)!;
  moveTo(top - 1);
  moveTo(top - 2);
  expect(asked.splice(0)).toEqual(['screen', 'screen']);
  moveTo(top - 1);
  expect(asked).toEqual([]);

  // Firefox passes over all entries at once.
  moveTo(0);
  // Asks again only because the first arrival at 0 has refilled the entries.
  moveTo(0);
  expect(asked).toEqual(['screen', 'screen']);
});
