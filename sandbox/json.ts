import type { IncomingMessage, ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';

/** What was sent along; an empty record when nothing was. */
export const readJson = async (request: IncomingMessage) =>
  JSON.parse((await text(request)) || '{}');

export function sendJson(response: ServerResponse, value: unknown, status = 200) {
  // Nothing follows an answer that was broken off.
  if (response.headersSent) return;
  response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(value));
}
