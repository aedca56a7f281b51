/*
 * Runs two HTTP servers on the loopback address: the gateway and a second one for outside answers.
 * Both pass their requests through the same wrapper, which logs them, handles preflights and
 * applies ordered faults before the real listener runs. The gateway's listener tries control
 * paths, sign-in, stored files and the exported app in that order, and treats what is left as a
 * call by a signed-in person. Such a call is reduced to person, owner, query and body for the
 * features, whose result decides the status and form of the response.
 */
import { createServer, type IncomingMessage, type RequestListener, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { serveApp } from './appFiles';
import { control } from './control';
import { nextFault, type Fault, untilReleased } from './faults';
import { loadFeatures } from './features';
import { sendContent, sendFile } from './files';
import { allowBrowsers, readBody, sendJson } from './http';
import { createIdentity, type Identity } from './identity';
import { outsideAnswer } from './outside';
import { personWithId, type Person } from './data/people';
import { readQuery } from './query';
import { logRequest, type LoggedRequest } from './requestLog';
import { Answer, type Fields } from './routes';

export type GatewayOptions = {
  /** 0 takes any free port. */
  port?: number;
  /**
   * Port of the second server; 0 takes any free port here as well.
   */
  outsidePort?: number;
  /** Folder of an exported browser build to serve on the gateway's own address. */
  app?: string;
  /** Keeps who is signed in over a restart. */
  stateFile?: string;
};

type Features = Awaited<ReturnType<typeof loadFeatures>>;

export async function startGateway({ port = 0, outsidePort = 0, app, stateFile }: GatewayOptions = {}) {
  const features = await loadFeatures();
  // Stands in until the identity exists. The identity needs the gateway's address, and with port 0
  // that is known only once the server listens, so the server has to start first.
  let answer: RequestListener = () => {};
  const gateway = await listen(port, (request, response) => answer(request, response));
  const outside = await listen(outsidePort, watched('outside', outsideAnswer));

  const identity = createIdentity(gateway.address, stateFile);
  answer = watched('gateway', async (request, response, path, entry) => {
    // The first branch that matches wins, so the order of these lines decides who owns a path.
    if (path.startsWith('/_test/')) return control(request, response, identity);
    if (identity.owns(path)) return identity.answer(request, response);
    if (/^\/(files|pictures|documents)\//.test(path)) return sendFile(response, path);
    // A falsy result of serveApp means that it left the request alone, and the path goes on as a
    // call.
    if (app && serveApp(app, path, request, response)) return undefined;
    return answerCall(request, response, path, { identity, features, origin: gateway.address, entry });
  });

  return { address: gateway.address, outside: outside.address, close: () => (gateway.close(), outside.close()) };
}

/**
 * What a call needs besides the request itself; entry is absent when the request is not logged.
 */
type Context = { identity: Identity; features: Features; origin: string; entry?: LoggedRequest };

/**
 * Checks who asks before reading the body, then turns the result of the features into a response.
 * An Answer brings its own status, a File is sent as content and undefined becomes 404; other
 * values, null included, are wrapped as data with 200.
 */
async function answerCall(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  { identity, features, origin, entry }: Context,
) {
  const person = await identity.personWith(request);
  if (!person) return sendJson(response, 401, { message: 'Phiên đăng nhập đã hết hạn' });
  const owner = ownerOf(person, request.headers['x-child-sso-id']);
  if (!owner) return sendJson(response, 403, { message: 'Không có quyền xem dữ liệu này' });

  // request.url holds just path and query, and URL needs a base to parse it.
  const query = readQuery(new URL(request.url ?? '', origin).searchParams);
  const body = await readFields(request);
  // Added late, so the log entry of a call refused with 401 or 403 has no body.
  if (entry) entry.body = body;
  const call = { person, owner, query, origin, body };
  const result = await features(request.method ?? 'GET', path, call);
  if (result instanceof Answer) return sendJson(response, result.status, result.body);
  if (result instanceof File) return sendContent(response, result);
  if (result === undefined) return sendJson(response, 404, { message: 'Không tìm thấy dữ liệu' });
  return sendJson(response, 200, { success: true, data: result });
}

/** The chosen child when the header names one of the person's own; nobody when it names another. */
function ownerOf(person: Person, childId: string | string[] | undefined): Person | undefined {
  if (!childId) return person;
  const child = personWithId(String(childId));
  // The header carries an id while children lists usernames, so the child is looked up first.
  return child && person.children?.includes(child.username) ? child : undefined;
}

/**
 * An empty body gives {} whatever its type. Text that is not valid JSON throws, which the wrapper
 * answers with 500.
 */
async function readFields(request: IncomingMessage): Promise<Fields> {
  const bytes = await readBody(request);
  const type = request.headers['content-type'] ?? '';
  if (!bytes.length) return {};
  if (!type.startsWith('multipart/form-data')) return JSON.parse(bytes.toString()) as Fields;
  // The content type is handed on whole because it contains the boundary that separates the parts.
  const form = await new Response(bytes, { headers: { 'content-type': type } }).formData();
  return { file: form.getAll('file')[0] };
}

type Listener = (request: IncomingMessage, response: ServerResponse, path: string, entry?: LoggedRequest) => unknown;

/** Logs each request, lets browsers in and puts the ordered faults before the real answer. */
function watched(host: LoggedRequest['host'], listener: Listener): RequestListener {
  return (request, response) => {
    const { method = 'GET', headers } = request;
    const [path = '/', query = ''] = (request.url ?? '/').split('?');
    const isControl = path.startsWith('/_test/');
    const isLogged = !isControl && method !== 'OPTIONS';
    const entry = isLogged ? logRequest({ host, method, path, query, headers, status: 0 }) : undefined;
    // The status starts at 0 and stays there when the response does not finish, as after a fault
    // of silence.
    response.on('finish', () => entry && (entry.status = response.statusCode));
    void (async () => {
      allowBrowsers(request, response);
      if (method === 'OPTIONS') return response.writeHead(204).end();
      // Control requests take no fault, and preflights have already been answered, so neither uses
      // up one meant for a call.
      const fault = isControl ? undefined : nextFault(method, path);
      if (fault && (await applied(fault, request, response))) return undefined;
      return listener(request, response, path, entry);
    })().catch((error: unknown) => {
      console.error(`${method} ${path}:`, error);
      // Once the headers are out the status cannot change; cutting the connection tells the client
      // that the answer failed.
      if (!response.headersSent) sendJson(response, 500, { message: 'Lỗi máy chủ' });
      else response.destroy();
    });
  };
}

/** True when the fault was the whole answer; a mere delay lets the real one follow. */
async function applied(fault: Fault, request: IncomingMessage, response: ServerResponse): Promise<boolean> {
  const send = (type: string, text: string) => response.writeHead(200, { 'content-type': type }).end(text);
  // Delay and hold come before any breakage and combine with it: a delay of 500 with status 503
  // waits half a second, then answers 503.
  if (fault.delay) await wait(fault.delay);
  if (fault.isHeld) await untilReleased();
  if (fault.broken === 'connection') request.destroy();
  else if (fault.broken === 'page') send('text/html; charset=utf-8', '<html><body>Hệ thống đang bảo trì</body></html>');
  else if (fault.broken === 'text') send('application/json', '{"data":{"res');
  else if (fault.broken === 'empty') response.end();
  else if (fault.broken === 'silence') return true;
  else if (fault.broken === 'answer') {
    // The real listener still runs and its changes are kept; the client just gets headers and a
    // closed connection.
    response.end = () => {
      // A browser that hears nothing at all sends it again by itself.
      response.flushHeaders();
      response.socket?.destroySoon();
      return response;
    };
    return false;
  } else if (fault.broken === 'proxy') {
    // Both originals are bound before they are replaced, since the new end needs them. The
    // listener does its work, but its status and text give way to the 504; writeHead returns the
    // response so that chained calls still work.
    const writeHead = response.writeHead.bind(response);
    const end = response.end.bind(response);
    response.writeHead = () => response;
    response.end = () => {
      writeHead(504, { 'content-type': 'text/html' });
      return end('Gateway Time-out');
    };
    return false;
  } else if (fault.status || fault.body !== undefined) sendJson(response, fault.status ?? 200, fault.body ?? {});
  else return false;
  // Reached after a branch above has answered or cut the connection, so the real listener must not
  // run too.
  return true;
}

async function listen(port: number, listener: RequestListener) {
  const server = createServer(listener);
  // A port that is taken shows up as an error event, which has to reject here or the start would
  // wait for ever.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, '127.0.0.1', resolve));
  const { port: taken } = server.address() as AddressInfo;
  // A connection that is closed for being idle can take the next request with it.
  server.keepAliveTimeout = 0;
  // Closing the server alone waits for open connections, such as one held in silence, so these are
  // cut as well.
  return { address: `http://localhost:${taken}`, close: () => (server.close(), server.closeAllConnections()) };
}
