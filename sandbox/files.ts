import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http';
import { extname } from 'node:path';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.glb': 'model/gltf-binary',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webm': 'video/webm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

export const typeOf = (file: string) => TYPES[extname(file)] ?? 'application/octet-stream';

/** The app's page has it too: pages that differ in it never find each other's window again. */
export const APART = { 'Cross-Origin-Opener-Policy': 'same-origin' };

/** The part that is asked for. Whoever asks for anything else than one plain part gets the whole. */
function readRange(range = '', size: number) {
  const [, start, end] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  const first = Number(start);
  const last = Math.min(Number(end || size), size - 1);
  return first <= last ? { first, last } : undefined;
}

/**
 * Answers with a file. Players can't seek in sounds and videos without getting parts of them, and the page that shows
 * models has no origin that could be allowed by its name.
 */
export function sendFile(
  request: IncomingMessage,
  response: ServerResponse,
  file: string,
  content: Buffer,
  headers?: OutgoingHttpHeaders,
) {
  const type = typeOf(file);
  const isMedia = /^(audio|model|video)/.test(type);
  const part = isMedia ? readRange(request.headers.range, content.length) : undefined;
  const sent = part ? content.subarray(part.first, part.last + 1) : content;
  response.writeHead(part ? 206 : 200, {
    'Content-Type': type,
    'Content-Length': sent.length,
    ...headers,
    ...(isMedia && { 'Accept-Ranges': 'bytes', 'Access-Control-Allow-Origin': '*' }),
    ...(part && { 'Content-Range': `bytes ${part.first}-${part.last}/${content.length}` }),
  });
  response.end(request.method === 'HEAD' ? undefined : sent);
}
