/*
 * Replaces the global `fetch` and `XMLHttpRequest` with versions that run on node's HTTP client.
 * Both send through one shared exchange, which swaps the origin of an address by the given table
 * and gathers the whole answer before handing it on. Form bodies are first turned into multipart
 * bytes, while other bodies pass through as they are.
 */
import { request } from 'node:http';

type Question = { method?: string; headers?: Record<string, string>; body?: string | Buffer; signal?: AbortSignal };

/** Gives tests the phone's two ways to the network, on node's own HTTP. `hosts` tells where each address really is. */
export function connect(hosts: Record<string, string>) {
  // Resolves for any HTTP status, 500 included. It rejects when the connection fails, the signal
  // aborts or the address cannot be requested.
  const exchange = (address: string, { body = '', headers, ...question }: Question) =>
    new Promise<{ status: number; bytes: Buffer }>((resolve, reject) => {
      const { origin } = new URL(address);
      // The length counts bytes, not characters: "é" is one character but two bytes in UTF-8.
      const sent = { ...question, headers: { ...headers, 'content-length': Buffer.byteLength(body) } };
      // An origin missing from `hosts` stays as it is. If that is https, node's http client
      // throws, which rejects the promise.
      request(address.replace(origin, hosts[origin] ?? origin), sent, (answer) => {
        const parts: Buffer[] = [];
        answer.on('data', (part: Buffer) => parts.push(part)).on('error', reject);
        answer.on('end', () => resolve({ status: answer.statusCode ?? 0, bytes: Buffer.concat(parts) }));
      })
        .on('error', reject)
        .end(body);
    });

  const fetch = async (address: string, question: Question = {}) => {
    const { status, bytes } = await exchange(address, question);
    return { ok: status < 300, status, json: async () => JSON.parse(bytes.toString()) as unknown };
  };

  class Request {
    status = 0;
    timeout = 0;
    responseType = '';
    response?: ArrayBuffer;
    responseText = '';
    onload?: () => void;
    onabort?: () => void;
    onerror?: () => void;
    ontimeout?: () => void;
    onloadend?: () => void;
    /** Tests tell themselves how the bytes move. */
    readonly upload: { onprogress?: () => void } = {};
    private readonly question = { method: 'GET', headers: {} as Record<string, string> };
    private readonly controller = new AbortController();
    private address = '';

    open(method: string, address: string) {
      this.question.method = method;
      this.address = address;
    }
    setRequestHeader(name: string, value: string) {
      this.question.headers[name] = value;
    }
    abort() {
      this.controller.abort();
    }
    send(body?: string | FormData) {
      const { signal } = this.controller;
      // The reason given here is what later tells a timeout from a call to `abort()`, since both
      // reject the exchange.
      const timer = setTimeout(() => this.controller.abort('timeout'), this.timeout);
      multipart(body)
        .then(({ headers, content }) =>
          exchange(this.address, {
            method: this.question.method,
            headers: { ...this.question.headers, ...headers },
            body: content,
            signal,
          }),
        )
        .then(({ status, bytes }) => {
          // Status and body are set before `onload`, because handlers read them from this object.
          this.status = status;
          // Copying gives a buffer of exactly the body's length; a Buffer's own `.buffer` can be a
          // larger shared pool.
          this.response = new Uint8Array(bytes).buffer;
          this.responseText = bytes.toString();
          this.onload?.();
        })
        .catch(() => {
          if (signal.reason === 'timeout') this.ontimeout?.();
          else if (signal.aborted) this.onabort?.();
          else this.onerror?.();
        })
        .finally(() => {
          clearTimeout(timer);
          this.onloadend?.();
        });
    }
  }

  Object.assign(globalThis, { fetch, XMLHttpRequest: Request });
}

async function multipart(body?: string | FormData) {
  if (!(body instanceof FormData)) return { content: body };
  const parts: Buffer[] = [];
  for (const [name, value] of body as unknown as Iterable<[string, string | File]>) {
    // Only file parts carry a file name and content type.
    const file = typeof value === 'string' ? '' : `; filename="${value.name}"\r\ncontent-type: ${value.type}`;
    parts.push(
      Buffer.from(`--limit\r\ncontent-disposition: form-data; name="${name}"${file}\r\n\r\n`),
      typeof value === 'string' ? Buffer.from(value) : Buffer.from(await value.arrayBuffer()),
      Buffer.from('\r\n'),
    );
  }
  return {
    headers: { 'content-type': 'multipart/form-data; boundary=limit' },
    content: Buffer.concat([...parts, Buffer.from('--limit--\r\n')]),
  };
}
