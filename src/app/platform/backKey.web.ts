import type { BackHandlerStatic } from 'react-native';

type Listener = Parameters<BackHandlerStatic['addEventListener']>[1];

const listeners: Listener[] = [];

// Escape is the browser's back key. As on a phone, the newest listener is asked first and the first yes ends it.
document.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.isComposing || event.repeat) return;
  const press = { type: 'hardwareBackPress', timeStamp: event.timeStamp };
  [...listeners].reverse().some((listener) => listener(press));
});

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
