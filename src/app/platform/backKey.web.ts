import type { BackHandlerStatic } from 'react-native';

type Listener = Parameters<BackHandlerStatic['addEventListener']>[1];

const listeners: Listener[] = [];

function goBack(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || event.repeat) return;
  const press = { type: 'hardwareBackPress', timeStamp: event.timeStamp };
  [...listeners].reverse().some((listener) => listener(press));
}

// Escape is the browser's back key. As on a phone, the newest listener is asked first and the first yes ends it.
// Caught on its way down, because text fields let no key out.
document.addEventListener('keydown', goBack, { capture: true });

export const BackHandler: BackHandlerStatic = {
  exitApp() {},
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
