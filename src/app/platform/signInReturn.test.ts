/*
 * Runs the browser's onTop with window.open and the alert mocked, so each test decides whether the
 * popup is blocked and which button is pressed. The question is asked before onTop first waits, so
 * its buttons can be read right after the call.
 */
import { Alert } from './alert';

jest.mock('./alert', () => ({ Alert: { alert: jest.fn() } }));

const popup = { close: jest.fn() };
const open = jest.fn();
Object.assign(globalThis, { window: { open }, screen: { width: 1400, height: 900 } });

const { onTop } = require('./signInReturn.web') as typeof import('./signInReturn');

it('asks for another press where the browser blocks the window, and leaves none open after a failure', async () => {
  // The first null stands for a blocked window; the button's press then gets the popup.
  open.mockReturnValueOnce(null).mockReturnValueOnce(popup);
  const answer = onTop(() => Promise.reject(new Error('The app server is away')));
  const [, , buttons] = jest.mocked(Alert.alert).mock.lastCall!;
  expect(popup.close).not.toHaveBeenCalled();
  buttons!.at(-1)!.onPress!();
  await expect(answer).rejects.toThrow('away');
  expect(popup.close).toHaveBeenCalled();
});

it('shows nothing to whoever closes that question', async () => {
  open.mockReturnValueOnce(null);
  const show = jest.fn();
  const answer = onTop(show);
  const [, , buttons] = jest.mocked(Alert.alert).mock.lastCall!;
  buttons!.find(({ style }) => style === 'cancel')!.onPress!();
  // Undefined means a refusal; null would still go on to show.
  await expect(answer).resolves.toBeUndefined();
  expect(show).not.toHaveBeenCalled();
});
