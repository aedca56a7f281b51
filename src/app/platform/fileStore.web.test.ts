/*
 * Runs the browser's savePicture with fetch, Image and document replaced, and checks both its
 * outcome and whether a link was clicked.
 */
import { fileStore } from './fileStore.web';

const address = 'https://qr.test/a.png';
const click = jest.fn();
/**
 * Fetch rejects like this both without a network and where a host forbids reading, so isShown
 * alone separates 'opened' from 'failed'.
 */
const silent = () => Promise.reject(new TypeError('Failed to fetch'));
const answering = (type: string, status: number) => () =>
  Promise.resolve({ ok: status === 200, status, blob: () => Promise.resolve({ type }) });

beforeEach(() => {
  URL.createObjectURL = () => 'blob:a';
  Object.assign(globalThis, { document: { createElement: () => ({ click }) } });
});

it.each([
  ['saves a picture', answering('image/png', 200), true, 'saved'],
  ['opens one that its host lets pages only show', silent, true, 'opened'],
  ['tells when nobody answers', silent, false, 'failed'],
  ['tells when the service fails', answering('application/json', 500), false, 'failed'],
  ['takes no page about maintenance for a picture', answering('text/html', 200), false, 'failed'],
])('%s', async (_, fetch, isShown, outcome) => {
  const decode = () => (isShown ? Promise.resolve() : Promise.reject(new Error('Not a picture')));
  Object.assign(globalThis, { fetch, Image: jest.fn(() => ({ decode })) });
  // A rejection becomes 'failed', so that thrown and returned outcomes fit one column.
  expect(await fileStore.savePicture(address, 'a.png').catch(() => 'failed')).toBe(outcome);
  expect(click).toHaveBeenCalledTimes(outcome === 'failed' ? 0 : 1);
});
