import { lateService } from './lateService';
import { settings } from './settings';

const withClient = lateService(() => (settings.crashDsn ? startClient(settings.crashDsn) : undefined));

/** The library's own part on iPhones would note each request once more, with its query. Its types lack this option. */
const iosOptions = { enableNetworkBreadcrumbs: false };

async function startClient(dsn: string) {
  const client = await import('@sentry/react-native');
  client.init({
    ...iosOptions,
    dsn,
    tracesSampleRate: 1,
    profilesSampleRate: 1,
    // No calls are traced: the client would add headers of its own to each one that goes to the gateway.
    tracePropagationTargets: [],
    beforeBreadcrumb: (crumb) => ({ ...crumb, data: crumb.data && withoutQueries(crumb.data) }),
    beforeSendSpan: (span) => ({ ...span, data: withoutQueries(span.data) }),
  });
  return client;
}

export const crashReports = {
  start: () => void withClient(() => {}),
  capture: (error: unknown) => void withClient((client) => client.captureException(error)),
};

/** Queries hold names and ids of people. */
function withoutQueries<Data extends Record<string, unknown>>(data: Data): Data {
  const entries = Object.entries(data).filter(([key]) => !key.endsWith('.query'));
  return Object.fromEntries(
    entries.map(([key, value]) => [key, /url/i.test(key) ? withoutQuery(value) : value]),
  ) as Data;
}

const withoutQuery = (address: unknown) => (typeof address === 'string' ? address.split('?')[0] : address);
