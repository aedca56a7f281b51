type Listener = (payload?: unknown) => void;
type Subscription = { id: string; event: string; listener: Listener };

let subscriptions: Subscription[] = [];
let made = 0;

/** Calls the listener at every emission of the event. Returns how to stop. */
export const subscribeEvent = (event: string, listener: Listener) =>
  subscribeEventById(`subscription ${++made}`, event, listener);

/** The same under an id of the caller's; stopping ends the oldest subscription with that id. */
export function subscribeEventById(id: string, event: string, listener: Listener) {
  subscriptions.push({ id, event, listener });
  return () => {
    const oldest = subscriptions.findIndex((subscription) => subscription.id === id);
    if (oldest >= 0) subscriptions.splice(oldest, 1);
  };
}

export function emitEvent(event: string, payload?: unknown) {
  const called = subscriptions.filter((subscription) => subscription.event === event);
  for (const { listener } of called) listener(payload);
}

export function unSubscribeAllEvent() {
  subscriptions = [];
}
