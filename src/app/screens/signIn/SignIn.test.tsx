/*
 * Checks who gets past the sign-in screen, and to which screen, when parts of the gateway fail.
 * The provider's page is mocked. The first test therefore works through the button, while the
 * others take a signed-in person, set a fault and call `enterApp` directly.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { authorize } from '@/platform/signInClient';
import { app, currentScreen, renderScreen } from '@/testing/renderScreen';

import SignIn from './SignIn';
import { enterApp } from './signInSteps';

jest.mock('@/platform/signInClient', () => ({ authorize: jest.fn() }));

it('opens the provider’s page once for two quick presses, and again after it was closed', async () => {
  // The promise stays open like the page itself until `close` is called; an undefined answer means
  // that the person closed it.
  let close = () => {};
  jest.mocked(authorize).mockImplementation(() => new Promise((resolve) => (close = () => resolve(undefined))));
  await renderScreen(SignIn, { as: 'sv001' });
  const press = () => fireEvent.press(screen.getByText('Đăng nhập với VUXA Tavlo'));

  press();
  press();
  await waitFor(() => expect(authorize).toHaveBeenCalled());
  // `waitFor` is content with the first call, so pending work gets a turn before the count, in
  // case a second call comes late.
  await new Promise(setImmediate);
  expect(authorize).toHaveBeenCalledTimes(1);

  close();
  // The `finally` of `signIn` has to run before the next press, or that press would still be
  // ignored.
  await new Promise(setImmediate);
  press();
  await waitFor(() => expect(authorize).toHaveBeenCalledTimes(2));
});

it('lets parents in though the provider refuses to tell the portals, and nobody else', async () => {
  const refusal = { path: '/sso/*/token', status: 400 };
  await renderScreen(SignIn, { as: 'ph001' });
  await app.gateway.fault(refusal);
  await enterApp();
  // For a parent `enterApp` returns before it asks for the portals, so the refusal is never met.
  expect(currentScreen()).toMatchObject(['SWITCHROLE', { isPhuHuynh: true }]);
  await app.gateway.clearFaults();
  await app.signIn('sv001');
  await app.gateway.fault(refusal);
  await expect(enterApp()).rejects.toThrow('portals');
});

it('lets whoever has a portal in though the provider doesn’t tell who they are, and nobody who may be a parent', async () => {
  await renderScreen(SignIn, { as: 'sv001' });
  await app.gateway.fault({ path: '/sso/*/userinfo', status: 500 });
  await enterApp();
  expect(currentScreen()[0]).toBe('TABMAIN');
  // Each may be a parent for a different reason: ph001 has no portal, and gv001 has one but came
  // with the parents' client.
  for (const [username, client] of [
    ['ph001', 'vuxa-connect'],
    ['gv001', 'vuxa-connect-ph'],
  ] as const) {
    await app.signIn(username, client);
    await expect(enterApp()).rejects.toThrow('who signed in');
  }
});

it('lets people in though the colours of their calendar don’t come', async () => {
  await renderScreen(SignIn, { as: 'sv001' });
  await app.gateway.fault({ path: '/tavlo/setting-lich/me', broken: 'silence' });
  // `enterApp` doesn't await the colours, so their silence can't hold it up.
  await enterApp();
  expect(currentScreen()[0]).toBe('TABMAIN');
});

it('asks for the portal though one of them is listed twice', async () => {
  await renderScreen(SignIn, { as: 'cb001' });
  // Three entries for two portals: the list is neither shortened nor refused, and reaches the
  // choice as it came.
  const listChucNang = ['cong-can-bo', 'cong-can-bo', 'cong-hoc-vien'].map((rsname) => ({ rsname }));
  await app.gateway.fault({ path: '/sso/*/token', body: listChucNang });
  await enterApp();
  expect(currentScreen()).toMatchObject(['SWITCHROLE', { listChucNang }]);
});
