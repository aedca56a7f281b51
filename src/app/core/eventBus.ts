type Listener = () => void;

const subscriptions = new Set<{ event: string; listener: Listener }>();

/** Calls the listener at every emission of the event. Returns how to stop. */
export function subscribeEvent(event: string, listener: Listener) {
  const subscription = { event, listener };
  subscriptions.add(subscription);
  return () => void subscriptions.delete(subscription);
}

export function emitEvent(event: string) {
  for (const subscription of subscriptions) if (subscription.event === event) subscription.listener();
}
