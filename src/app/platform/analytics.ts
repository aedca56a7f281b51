/*
 * Sends usage events to Mixpanel through a client that is set up only if the settings hold a
 * token. Callers get no promise back, so they can't wait for an event to be sent.
 */
import { isWeb } from './device';
import { lateService } from './lateService';
import { settings } from './settings';

const withClient = lateService(() => (settings.analyticsToken ? startClient(settings.analyticsToken) : undefined));

async function startClient(token: string) {
  const { Mixpanel } = await import('mixpanel-react-native');
  // The last argument turns off the native part of the library, which a browser doesn't have.
  const client = isWeb ? new Mixpanel(token, true, false) : new Mixpanel(token, true);
  await client.init();
  return client;
}

/** Usage counts, the client's own events of the app's life among them. */
export const analytics = {
  start: () => void withClient(() => {}),
  track: (event: string, properties?: Record<string, string>) =>
    void withClient((client) => client.track(event, properties)),
  identify: (id: string) => void withClient((client) => client.identify(id)),
  reset: () => void withClient((client) => client.reset()),
};
