import { AppState, type AppStateStatus, NativeModules, Platform } from 'react-native';

import { Alert } from './alert';
import { openWhenFree } from './holdNotifications';

type Answer = (action: string, button?: string) => void;

/** Android's dialogs: the next one closes the one before, and none comes up while the app isn't in front. */
const dialogs = {
  shown: undefined as { title: string; answer: Answer } | undefined,
  getConstants: () => ({ buttonClicked: 'clicked', dismissed: 'dismissed', buttonPositive: 'positive' }),
  showAlert({ title }: { title: string }, _: unknown, answer: Answer) {
    if (AppState.currentState !== 'active') return;
    dialogs.shown?.answer('dismissed');
    dialogs.shown = { title, answer };
  },
};
// React Native looks for it when the first alert is shown.
NativeModules.DialogManagerAndroid = dialogs;

const onStateChange = jest.spyOn(AppState, 'addEventListener');
function turnTo(state: AppStateStatus) {
  AppState.currentState = state;
  for (const [, listener] of onStateChange.mock.calls) listener(state);
}

/** Taps a notification. Gives whether it has opened by now. */
function tap() {
  const open = jest.fn();
  openWhenFree(open);
  return () => {
    jest.runAllTimers();
    return open.mock.calls.length > 0;
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  turnTo('active');
});

it('lets notifications open again after an alert that the next one closed', () => {
  const onDismiss = jest.fn();
  Alert.alert('Thoát?', '', undefined, { onDismiss });
  Alert.alert('Thoát?');
  expect(onDismiss).toHaveBeenCalledTimes(1);
  const hasOpened = tap();
  expect(hasOpened()).toBe(false);
  dialogs.shown?.answer('clicked', 'positive');
  expect(hasOpened()).toBe(true);
});

it('shows an alert of the background once somebody is back, and holds notifications only from then on', () => {
  dialogs.shown = undefined;
  turnTo('background');
  Alert.alert('Đánh giá?');
  expect(tap()()).toBe(true);
  turnTo('active');
  expect(dialogs.shown).toMatchObject({ title: 'Đánh giá?' });
  expect(tap()()).toBe(false);
});
