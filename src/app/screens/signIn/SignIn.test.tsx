import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { authorize } from '@/platform/signInClient';
import { renderScreen } from '@/testing/renderScreen';

import SignIn from './SignIn';

jest.mock('@/platform/signInClient', () => ({ authorize: jest.fn() }));

it('opens the provider’s page once for two quick presses, and again after it was closed', async () => {
  let close = () => {};
  jest.mocked(authorize).mockImplementation(() => new Promise((resolve) => (close = () => resolve(undefined))));
  await renderScreen(SignIn, { as: 'sv001' });
  const press = () => fireEvent.press(screen.getByText('Đăng nhập với VUXA Tavlo'));

  press();
  press();
  await waitFor(() => expect(authorize).toHaveBeenCalled());
  await new Promise(setImmediate);
  expect(authorize).toHaveBeenCalledTimes(1);

  close();
  await new Promise(setImmediate);
  press();
  await waitFor(() => expect(authorize).toHaveBeenCalledTimes(2));
});
