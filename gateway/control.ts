/*
 * Carries out what tests order from a running gateway. `control` takes the order's name from the
 * path and its value from the JSON body, then calls the entry in `orders`, which reads or changes
 * state that lives in this process.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { resetData } from './collections';
import { backToNow, passTime } from './dates';
import { clearFaults, orderFault, release, type Fault } from './faults';
import { unanswered } from './features';
import { readBody, sendJson } from './http';
import type { Identity } from './identity';
import { requestLog } from './requestLog';

/** What tests can order under /_test/; gateway/client.ts speaks to it. */
const orders: Record<string, (value: never, identity: Identity) => unknown> = {
  reset(_: null, identity) {
    resetData();
    clearFaults();
    identity.reset();
    // Emptied in place, because an imported binding can't be given a new array.
    requestLog.length = 0;
    unanswered.clear();
    backToNow();
  },
  fault: (fault: Fault) => orderFault(fault),
  clearFaults: () => clearFaults(),
  release: () => release(),
  tokenLife: (seconds: number, identity) => identity.setTokenLife(seconds),
  expireTokens: (_: null, identity) => identity.expireAccessTokens(),
  passTime: (minutes: number) => passTime(minutes),
  // Spread into an array, since a set would turn into `{}` as JSON.
  unanswered: () => [...unanswered],
  requests: () => requestLog,
  forgetRequests: () => void (requestLog.length = 0),
};

export async function control(request: IncomingMessage, response: ServerResponse, identity: Identity) {
  const order = orders[(request.url ?? '').replace('/_test/', '')];
  if (!order || request.method !== 'POST') return sendJson(response, 404, { message: 'No such order' });
  const value = JSON.parse((await readBody(request)).toString() || 'null') as never;
  // Orders without a result answer `null`, so the client still gets JSON that it can parse.
  return sendJson(response, 200, (await order(value, identity)) ?? null);
}
