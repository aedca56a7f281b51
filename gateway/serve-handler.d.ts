/**
 * Types the default export of serve-handler, which answers one request from the folder in
 * settings.public.
 */
declare module 'serve-handler' {
  import type { IncomingMessage, ServerResponse } from 'node:http';
  export default function serve(
    request: IncomingMessage,
    response: ServerResponse,
    settings: { public: string; rewrites?: { source: string; destination: string }[] },
  ): Promise<void>;
}
