/*
 * Small helpers for Node's plain HTTP server: reading bodies, sending JSON and setting the headers
 * that browsers ask for.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

/**
 * A request's stream can be read only once, so whoever calls this takes the body from any later
 * reader.
 */
export async function readBody(request: IncomingMessage): Promise<Buffer<ArrayBuffer>> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  // Joined as bytes before anything is decoded, since a character may be split between two chunks.
  return Buffer.concat(chunks);
}

export const readForm = async (request: IncomingMessage) => new URLSearchParams((await readBody(request)).toString());

export function sendJson(response: ServerResponse, status: number, body: unknown) {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8' }).end(JSON.stringify(body));
}

/** Lets browser builds call from any origin, errors included. */
export function allowBrowsers(request: IncomingMessage, response: ServerResponse) {
  // These headers must be set before writeHead sends the head.
  response.setHeader('access-control-allow-origin', request.headers.origin ?? '*');
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE');
  response.setHeader('access-control-allow-headers', 'Authorization, AuthorizationKey, x-child-sso-id, Content-Type');
  response.setHeader('access-control-max-age', '600');
  response.setHeader('vary', 'Origin');
}
