import { emitEvent, subscribeEvent } from './eventBus';

it('calls the listeners of an event until they stop', () => {
  const heard: string[] = [];
  const stop = subscribeEvent('saved', () => heard.push('first'));
  subscribeEvent('saved', () => heard.push('second'));
  subscribeEvent('deleted', () => heard.push('other'));
  emitEvent('saved');
  stop();
  stop();
  emitEvent('saved');
  expect(heard).toEqual(['first', 'second', 'second']);
});
