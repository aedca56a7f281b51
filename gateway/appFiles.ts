import { statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import serve from 'serve-handler';

/** Serves the exported browser build beside the gateway's own paths; false when the request isn't for the build. */
export function serveApp(folder: string, path: string, request: IncomingMessage, response: ServerResponse): boolean {
  const isFile = statSync(join(folder, decodeURIComponent(path)), { throwIfNoEntry: false })?.isFile();
  const isPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
  if (!isFile && !isPage) return false;
  void serve(request, response, {
    public: folder,
    rewrites: isFile ? [] : [{ source: '**', destination: '/index.html' }],
  });
  return true;
}
