const keys = new EventTarget();
Object.assign(globalThis, { document: keys });

const { BackHandler } = require('./backKey.web') as typeof import('./backKey');

const pressKey = (key: string) => keys.dispatchEvent(Object.assign(new Event('keydown'), { key }));

it("makes Escape the browser's back key, which the newest listener gets first", () => {
  const asked: string[] = [];
  const listen = (name: string, answer: boolean) =>
    BackHandler.addEventListener('hardwareBackPress', () => {
      asked.push(name);
      return answer;
    });
  listen('app', true);
  listen('screen', true);
  const modal = listen('modal', false);

  pressKey('Enter');
  pressKey('Escape');
  modal.remove();
  pressKey('Escape');
  expect(asked).toEqual(['modal', 'screen', 'screen']);
});
