/*
 * Hands out files by path: uploads come from memory, while pictures and documents are drawn when
 * asked for.
 */
import type { ServerResponse } from 'node:http';
import { drawDocument } from './documents';
import { sendJson } from './http';
import { drawPicture } from './pictures';

const files = new Map<string, File>();

/** Keeps an uploaded file and gives the path under which it is handed out. */
export function keepFile(file: File): string {
  // The number keeps two uploads of the same name apart, as nothing is ever removed from the map.
  // The name stays encoded in the key, so sendFile must get the path still encoded.
  const path = `/files/${files.size + 1}-${encodeURIComponent(file.name)}`;
  files.set(path, file);
  return path;
}

const drawn: Record<string, (path: string) => Promise<File | undefined>> = {
  pictures: drawPicture,
  documents: drawDocument,
};

export async function sendFile(response: ServerResponse, path: string) {
  // '/pictures/x' splits into '', 'pictures' and 'x', so index 1 names the drawer.
  const draw = drawn[path.split('/')[1] ?? ''];
  const file = draw ? await draw(path) : files.get(path);
  if (!file) return sendJson(response, 404, { message: 'Không tìm thấy tệp' });
  // Set only once a file is found, so that a 404 isn't cached for an hour.
  response.setHeader('cache-control', 'max-age=3600');
  return sendContent(response, file);
}

export async function sendContent(response: ServerResponse, file: File) {
  const headers = { 'content-type': file.type || 'application/octet-stream' };
  response.writeHead(200, headers).end(Buffer.from(await file.arrayBuffer()));
}
