import type { BackHandlerStatic } from 'react-native';

type Listener = Parameters<BackHandlerStatic['addEventListener']>[1];

const listeners: Listener[] = [];

/** As on a phone, the newest listener is asked first and the first yes ends it. */
function pressBack({ timeStamp }: Event) {
  [...listeners].reverse().some((listener) => listener({ type: 'hardwareBackPress', timeStamp }));
}

// The key is caught before it reaches a text field, which would keep it to itself.
document.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !event.isComposing && !event.repeat) pressBack(event);
  },
  { capture: true },
);

// The browser's own "back" would leave the page, so spare entries lie above the page's own in its history. Browsers
// pass over entries that were added without somebody touching the page: hence so many, filled up at each touch.
const SPARE = 10;
let place = Number(history.state ?? 0);

function addSpare() {
  while (place < SPARE) history.pushState(++place, '');
}
document.addEventListener('pointerup', addSpare);
window.addEventListener('popstate', (event) => {
  const next = Number(event.state ?? 0);
  if (next < place) pressBack(event);
  place = next;
  // Firefox passes over all of them at once, and would leave the page next.
  if (!place) addSpare();
});

export const BackHandler: BackHandlerStatic = {
  exitApp: () => history.go(-1 - place),
  addEventListener(_, listener) {
    listeners.push(listener);
    return {
      remove() {
        const at = listeners.lastIndexOf(listener);
        if (at >= 0) listeners.splice(at, 1);
      },
    };
  },
};
