import type { IncomingMessage, ServerResponse } from 'node:http';
import { readBody, sendJson } from './http';

/** Stands for the services that aren't the university's: they must never see a person's credentials. */
export async function outsideAnswer(request: IncomingMessage, response: ServerResponse) {
  await readBody(request);
  return sendJson(response, 200, { success: true, data: { result: [], total: 0 } });
}
