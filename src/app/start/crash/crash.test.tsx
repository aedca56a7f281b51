/*
 * Mounts the whole app and lets two of its screens throw while drawing, to check what a person
 * then sees and what the developers' chat is told. `crash` sets `failure` and navigates, so that
 * `Fragile` throws; an error screen replaces it, and `reports` reads the sent text from the mocked
 * `notiToTele`. The store is shared by the tests, so each ends by signing out.
 */
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { navigateScreen, navigationRef } from '@/core/navigation/navigation';
import { appActions } from '@/core/store/appSlice';
import { viewImageActions } from '@/core/store/overlaySlices';
import { store } from '@/core/store/store';
import { notiToTele } from '@/network/calls/outside';
import { hideSplash } from '@/platform/splash';

import { AppContainer } from '../AppContainer';
import { signedOutScreens } from '../screenRegistry';

// Sending fails here: `FallBack` takes its loading sign away with `then` alone, so the report it
// waits for must end well even when the chat can't be reached.
jest.mock('@/network/calls/outside', () => ({ notiToTele: jest.fn(() => Promise.reject(new Error('Offline'))) }));
jest.mock('@/platform/settings', () => {
  const { settings } = jest.requireActual<{ settings: object }>('@/platform/settings');
  return { settings: { ...settings, crashChat: { botToken: 'bot', chatId: 'chat' } } };
});

jest.mock('@/platform/splash', () => ({ hideSplash: jest.fn() }));

/**
 * While this is undefined `Fragile` draws normally, so a test can mend a screen between two tries.
 */
let failure: unknown;
function Fragile() {
  if (failure) throw failure;
  return <Text>Trò chuyện</Text>;
}
// Both keys share a component but are to end differently: CHATBOT fails within its own screen,
// SIGNIN brings up the full apology.
Object.assign(signedOutScreens, { INTRO: () => <Text>Mở đầu</Text>, SIGNIN: Fragile, CHATBOT: Fragile });

const apology = /Xin lỗi/;

async function crash(screenKey: 'SIGNIN' | 'CHATBOT', error: unknown) {
  failure = error;
  await act(async () => navigateScreen(screenKey));
}

const reports = () => jest.mocked(notiToTele).mock.calls.map(([, { text }]) => text);

beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <Provider store={store}>
      <PortalProvider>
        <AppContainer />
      </PortalProvider>
    </Provider>,
  );
  await screen.findByText('Mở đầu');
});
afterEach(() => {
  jest.restoreAllMocks();
  store.dispatch(appActions.logout());
});

it('keeps a failure within its screen, with another try and the way back', async () => {
  await crash('CHATBOT', new Error('Lỗi'));
  const retry = await screen.findByText('Thử lại');
  expect(screen.getByLabelText('Quay lại')).toBeTruthy();
  expect(reports()).toEqual([expect.stringContaining('Error: Lỗi')]);

  // Has to come before the press, since trying again draws `Fragile` at once.
  failure = undefined;
  fireEvent.press(retry);
  expect(screen.getByText('Trò chuyện')).toBeTruthy();
});

it('apologises, leads back to the first screen, and reports each crash once with its own error', async () => {
  await crash('SIGNIN', new Error('Lỗi một'));
  expect(screen.getByText(apology)).toBeTruthy();
  expect(hideSplash).toHaveBeenCalled();
  expect(screen.queryByTestId('loading')).toBeNull();

  await act(async () => fireEvent.press(screen.getByText('Quay lại')));
  expect(screen.queryByText(apology)).toBeNull();
  expect(navigationRef.getCurrentRoute()?.name).toBe('INTRO');

  await crash('SIGNIN', new Error('Lỗi hai'));
  // Nobody is signed in, so the first line has `--` for the name and nothing after the hyphen.
  expect(reports()).toEqual([
    expect.stringMatching(/^-- - \nError: Lỗi một\nPlatform: Iphone\nChi tiết\s+at Fragile/),
    expect.stringMatching(/^-- - \nError: Lỗi hai\n/),
  ]);
});

it('does not crash again over what an overlay was to show', async () => {
  // The viewer can't draw a null picture. This state lies in the store, so it would throw again
  // after going back if `FallBack` didn't reset it first.
  const image = [null] as never;
  await act(async () => void store.dispatch(viewImageActions.setviewImage({ isVisible: true, image })));
  const back = await screen.findByText('Quay lại');
  await act(async () => fireEvent.press(back));
  expect(screen.getByText('Mở đầu')).toBeTruthy();
});

it('reports who met the crash, but no token and no route parameters', async () => {
  store.dispatch(
    appActions.setAppAccount({ username: 'sv001', fullname: 'Lê Nam', token: 'eyJhbGciOi.eyJzdWIi.c2ln' }),
  );
  await crash(
    'SIGNIN',
    new Error(
      'The action "NAVIGATE" with payload {"name":"X","params":{"maSinhVien":"B20"}} failed. ' +
        'GET https://gateway.test/x?access=abc with Bearer opaque123 or eyJhbGciOi.eyJzdWIi.c2ln failed',
    ),
  );
  // Four parts became `…`: the payload from its first to its last brace, `?access=abc`, `Bearer
  // opaque123` and the bare token. The address before the question mark stays.
  expect(reports()[0]).toContain(
    'Lê Nam - sv001\nError: The action "NAVIGATE" with payload … failed. GET https://gateway.test/x… with … or … failed\n',
  );
});
