import { request, type IncomingHttpHeaders } from 'node:http';

type Question = { method?: string; headers?: Record<string, string>; body?: string | URLSearchParams };

/** Asks over node's own HTTP: tests of the app replace the global fetch. Follows no redirects. */
export function send(address: string, { method = 'GET', headers = {}, body }: Question = {}) {
  const isForm = body !== undefined && typeof body !== 'string';
  const type = isForm ? { 'content-type': 'application/x-www-form-urlencoded' } : {};
  return new Promise<{ status: number; headers: IncomingHttpHeaders; text: string }>((resolve, reject) => {
    const question = request(address, { method, headers: { ...type, ...headers } }, (answer) => {
      let text = '';
      answer.setEncoding('utf8').on('data', (part: string) => (text += part));
      // A server that stops in the middle of its answer fails the answer, not the question.
      answer.on('error', reject);
      answer.on('end', () => resolve({ status: answer.statusCode ?? 0, headers: answer.headers, text }));
    });
    question.on('error', reject).end(body?.toString());
  });
}
