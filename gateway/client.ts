import { fork } from 'node:child_process';
import type { Fault } from './faults';
import type { LoggedRequest } from './requestLog';
import { send } from './send';

/** The orders that a test can give to a running gateway. */
function gatewayAt(address: string) {
  const order = async <Result = void>(name: string, value?: unknown): Promise<Result> => {
    const { status, text } = await send(`${address}/_test/${name}`, {
      method: 'POST',
      body: JSON.stringify(value ?? null),
    });
    if (status !== 200) throw new Error(`The gateway refuses "${name}": ${text}`);
    return JSON.parse(text) as Result;
  };
  return {
    address,
    /** Puts data, passwords and token life back, drops faults and the log, and ends every session. */
    reset: () => order('reset'),
    fault: (fault: Fault) => order('fault', fault),
    clearFaults: () => order('clearFaults'),
    /** Ends the waiting of all held answers. */
    release: () => order('release'),
    /** In seconds, for the tokens given out from now on. */
    setTokenLife: (seconds: number) => order('tokenLife', seconds),
    /** Every access token is refused from now on; refresh tokens still work. */
    expireTokens: () => order('expireTokens'),
    /** Puts the gateway's clock forward, for what takes an office a minute. */
    passTime: (minutes: number) => order('passTime', minutes),
    /** The calls since the last reset that no file in gateway/features answers. */
    unanswered: () => order<string[]>('unanswered'),
    /** The requests since the last reset whose path contains the text, oldest first. */
    requests: async (path = '') =>
      (await order<LoggedRequest[]>('requests')).filter((request) => request.path.includes(path)),
    forgetRequests: () => order('forgetRequests'),
  };
}

export type StartedGateway = Awaited<ReturnType<typeof startGateway>>;

/** Starts a gateway of one's own, on free ports. With `app` it serves that exported browser build too. */
export async function startGateway({ app }: { app?: string } = {}) {
  const child = fork('gateway/main.ts', ['--port', '0', ...(app ? ['--app', app] : [])], {
    execArgv: ['--import', 'tsx'],
    stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
  });
  const { address, outside } = await new Promise<{ address: string; outside: string }>((resolve, reject) => {
    child.once('message', resolve);
    child.once('exit', (code) => reject(new Error(`The gateway ended with code ${code}`)));
  });
  // Whoever has stopped waiting doesn't close it. So it holds nobody up, and ends with them.
  child.unref();
  child.channel?.unref();
  return { ...gatewayAt(address), outside, close: () => void child.kill() };
}
