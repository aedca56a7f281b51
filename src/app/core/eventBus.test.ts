/*
 * Checks the order of calls and the ending of subscriptions through a log that the listeners
 * write.
 */
import { emitEvent, subscribeEvent, subscribeEventById, unSubscribeAllEvent } from './eventBus';

const heard: string[] = [];
const listener = (name: string) => (payload?: unknown) => heard.push(`${name} ${String(payload)}`);

beforeEach(() => {
  // Subscriptions live in the module, so they would carry over into the next test.
  unSubscribeAllEvent();
  heard.length = 0;
});

it('calls the listeners of an event in the order in which they came', () => {
  const stop = subscribeEvent('saved', listener('first'));
  subscribeEvent('saved', listener('second'));
  subscribeEvent('deleted', listener('other'));
  emitEvent('saved', 7);
  stop();
  // A second stop finds nothing under its id and must leave the other listeners alone.
  stop();
  emitEvent('saved');
  expect(heard).toEqual(['first 7', 'second 7', 'second undefined']);
});

it('ends the oldest subscription of an id', () => {
  subscribeEventById('list', 'saved', listener('older'));
  const stop = subscribeEventById('list', 'saved', listener('newer'));
  stop();
  emitEvent('saved');
  expect(heard).toEqual(['newer undefined']);
});
