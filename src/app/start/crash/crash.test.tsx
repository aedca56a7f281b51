import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { navigateScreen, navigationRef } from '@/core/navigation/navigation';
import { appActions } from '@/core/store/appSlice';
import { store } from '@/core/store/store';
import { viewImageActions } from '@/core/store/overlaySlices';
import { notiToTele } from '@/network/calls/outside';

import { ViewMedia } from '../overlays/ViewMedia';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/network/calls/outside', () => ({ notiToTele: jest.fn(() => Promise.reject(new Error('Offline'))) }));
jest.mock('@/platform/settings', () => {
  const { settings } = jest.requireActual<{ settings: object }>('@/platform/settings');
  return { settings: { ...settings, crashChat: { botToken: 'bot', chatId: 'chat' } } };
});

const Stack = createNativeStackNavigator<Record<string, object | undefined>>();

let failure: unknown;
function Failing(): ReactElement {
  throw failure;
}

const apology = /Xin lỗi/;

async function crash(error: unknown) {
  failure = error;
  await act(async () => navigateScreen('CHATBOT'));
}

const reports = () => jest.mocked(notiToTele).mock.calls.map(([, { text }]) => text);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <ErrorBoundary>
          <Stack.Navigator>
            <Stack.Screen name="INTRO">{() => <Text>Mở đầu</Text>}</Stack.Screen>
            <Stack.Screen name="CHATBOT" component={Failing} />
          </Stack.Navigator>
          <ViewMedia />
        </ErrorBoundary>
      </NavigationContainer>
    </Provider>,
  );
});
afterEach(() => jest.restoreAllMocks());

it('apologises, leads back to the first screen, and reports each crash once with its own error', async () => {
  await crash(new Error('Lỗi một'));
  expect(screen.getByText(apology)).toBeTruthy();
  expect(screen.queryByTestId('loading')).toBeNull();

  await act(async () => fireEvent.press(screen.getByText('Quay lại')));
  expect(screen.queryByText(apology)).toBeNull();
  expect(navigationRef.getCurrentRoute()?.name).toBe('INTRO');

  await crash(new Error('Lỗi hai'));
  expect(reports()).toEqual([
    expect.stringMatching(/^-- - \nError: Lỗi một\nPlatform: Iphone\nChi tiết\s+at Failing/),
    expect.stringMatching(/^-- - \nError: Lỗi hai\n/),
  ]);
});

it('does not crash again over what an overlay was to show', async () => {
  const image = [null] as never;
  await act(async () => void store.dispatch(viewImageActions.setviewImage({ isVisible: true, image })));
  await act(async () => fireEvent.press(screen.getByText('Quay lại')));
  expect(screen.getByText('Mở đầu')).toBeTruthy();
});

it('reports who met the crash, but no token and no route parameters', async () => {
  store.dispatch(
    appActions.setAppAccount({ username: 'sv001', fullname: 'Lê Nam', token: 'eyJhbGciOi.eyJzdWIi.c2ln' }),
  );
  await crash(
    new Error(
      'The action "NAVIGATE" with payload {"name":"X","params":{"maSinhVien":"B20"}} failed. ' +
        'GET https://gateway.test/x?access=abc with Bearer opaque123 or eyJhbGciOi.eyJzdWIi.c2ln failed',
    ),
  );
  expect(reports()[0]).toContain(
    'Lê Nam - sv001\nError: The action "NAVIGATE" with payload … failed. GET https://gateway.test/x… with … or … failed\n',
  );
});
