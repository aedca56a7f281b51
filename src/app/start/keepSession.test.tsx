/*
 * Takes the interval's callback and the network listener from spies and calls them by hand, so
 * that no test waits five minutes, then looks for renewals at the test gateway.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { useFormState } from '@/common/components/fields/formState';
import { InputNBForm } from '@/common/components/fields/InputNBForm';
import { networkState } from '@/platform/networkState';
import { app, renderScreen } from '@/testing/renderScreen';

import { keepSession } from './keepSession';

const NoteScreen = () => <InputNBForm control={useFormState()} name="note" label="Nội dung" />;
const renewals = () => app.gateway.requests('/protocol/openid-connect/token');

it('keeps the session of somebody who writes for long, and of nobody else', async () => {
  const timers = jest.spyOn(globalThis, 'setInterval');
  const network = jest.spyOn(networkState, 'subscribe');
  await renderScreen(NoteScreen, { as: 'sv001' });
  const stop = keepSession();
  const passTime = timers.mock.lastCall![0];
  const [tellOnline] = network.mock.lastCall!;

  // Online, but nothing is typed yet. The second call has typed text but no connection; the third
  // has both and renews.
  passTime();
  fireEvent.changeText(screen.getByLabelText('Nội dung'), 'Em xin phép');
  tellOnline(false);
  passTime();
  // Gives a request that shouldn't be sent the time to show up.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(await renewals()).toEqual([]);

  tellOnline(true);
  passTime();
  await waitFor(async () => expect(await renewals()).toMatchObject([{ status: 200 }]));
  stop();
});
