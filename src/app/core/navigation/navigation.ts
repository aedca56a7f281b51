import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';

import { deepEqual } from '../store/deepEqual';
import type { Opening, ScreenKey } from './screens';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The container's `ref`. When Android starts the app's window anew, the old one may go after the new one has come. */
export function holdNavigation(container: typeof navigationRef.current) {
  navigationRef.current = container;
  return () => {
    if (navigationRef.current === container) navigationRef.current = null;
  };
}

if (__DEV__) {
  // The navigator warns of parameters that could not be stored. Here they needn't be, and many are callbacks.
  // oxlint-disable no-console
  const { warn } = console;
  console.warn = (...words: unknown[]) => {
    if (!String(words[0]).startsWith('Non-serializable values')) warn(...words);
  };
  // oxlint-enable no-console
}

// A call before the container is there is lost: nothing is queued.
const whenReady = (change: () => void) => {
  if (navigationRef.isReady()) change();
};

/** Opens a screen; the navigator may reuse one of that name that is already open. */
export function navigateScreen<Key extends ScreenKey>(key: Key, ...[params]: Opening<Key>) {
  whenReady(() => navigationRef.dispatch(CommonActions.navigate(key, params)));
}

/** Opens a screen on top, also when one of that name is already open. */
export function pushScreen<Key extends ScreenKey>(key: Key, ...[params]: Opening<Key>) {
  whenReady(() => navigationRef.dispatch(StackActions.push(key, params)));
}

/** The same for the rows of a form: two quick presses on a slow phone open one screen. */
export function pushScreenOnce<Key extends ScreenKey>(key: Key, ...[params]: Opening<Key>) {
  whenReady(() => {
    const front = navigationRef.getCurrentRoute();
    if (front?.name === key && deepEqual(front.params, params ?? {})) return;
    navigationRef.dispatch(StackActions.push(key, params));
  });
}

export function replaceScreen<Key extends ScreenKey>(key: Key, ...[params]: Opening<Key>) {
  whenReady(() => navigationRef.dispatch(StackActions.replace(key, params)));
}

/** Makes a screen the only one that is open. */
export function resetScreen<Key extends ScreenKey>(key: Key, ...[params]: Opening<Key>) {
  whenReady(() => navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: key, params }] })));
}

/** Serves as a press handler as it is. */
export function goBack() {
  whenReady(() => {
    if (navigationRef.canGoBack()) navigationRef.goBack();
  });
}
