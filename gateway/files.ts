import type { ServerResponse } from 'node:http';
import { sendJson } from './http';
import { drawPicture } from './pictures';

const files = new Map<string, File>();

/** Keeps an uploaded file and gives the path under which it is handed out. */
export function keepFile(file: File): string {
  const path = `/files/${files.size + 1}/${encodeURIComponent(file.name)}`;
  files.set(path, file);
  return path;
}

export async function sendFile(response: ServerResponse, path: string) {
  const file = path.startsWith('/pictures/') ? await drawPicture(path) : files.get(path);
  if (!file) return sendJson(response, 404, { message: 'Không tìm thấy tệp' });
  const headers = { 'content-type': file.type || 'application/octet-stream', 'cache-control': 'max-age=3600' };
  response.writeHead(200, headers).end(Buffer.from(await file.arrayBuffer()));
}
