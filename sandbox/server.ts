import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { ACCOUNTS, openAccount } from './accounts.ts';
import { PARTS } from './areas.ts';
import { CLIENT_ID, type Brokerage } from './brokerage.ts';
import { serveOperations, type Operation } from './graphql.ts';
import { readJson, sendJson } from './json.ts';
import { LISTED_COINS } from './market/prices.ts';
import { openOutside } from './outside.ts';
import { serveSite } from './site.ts';
import { openStream, type Ticks } from './stream.ts';

interface Options {
  /** Any free port when it is left out. */
  port?: number;
  /** The folder of the exported web build, or the address of the server that builds it while one develops. */
  site?: string;
  ticks?: Ticks;
}

function openBrokerage(tellOrder: Brokerage['tellOrder']) {
  const accounts = [...ACCOUNTS, ...PARTS.flatMap((area) => area.accounts ?? [])].map(openAccount);
  const brokerage = { accounts, outbox: [], requests: [], endings: new Map(), held: [], tellOrder };
  for (const { open } of PARTS) accounts.forEach((account) => open?.(account, brokerage));
  return brokerage;
}

/** Opens a brokerage and its front door: the app, the API and the stream at one address. */
export async function startSandbox({
  port = 0,
  site,
  ticks = { markets: LISTED_COINS.length, perSecond: 0.25 },
}: Options = {}) {
  const stream = openStream(() => brokerage, ticks);
  let brokerage = openBrokerage(stream.tellOrder);

  const operations = serveOperations(PARTS);
  const app = site ? serveSite(site) : undefined;
  const outside = openOutside({
    asked: operations.asked,
    getBrokerage: () => brokerage,
    cut: stream.cut,
    reset() {
      brokerage = openBrokerage(stream.tellOrder);
      stream.cut();
    },
  });

  async function operate(request: IncomingMessage, response: ServerResponse, url: URL) {
    const { headers, method, socket } = request;
    if (headers['client-id'] !== CLIENT_ID) {
      return sendJson(response, { errors: [{ message: 'Unknown Client-ID' }] }, 403);
    }
    const operation = method === 'POST' ? await readJson(request) : fromQuery(url.searchParams);
    const call = {
      brokerage,
      path: url.pathname,
      token: headers.authorization?.replace('Bearer ', '') ?? '',
      device: String(headers['device-id']),
      language: headers['accept-language']?.startsWith('zh') ? 'zh-TW' : 'en',
      origin: url.origin,
      hangUp() {
        // A browser quietly repeats what was cut off before any answer, so one is begun.
        response.writeHead(200, { 'Content-Length': 1 }).flushHeaders();
        socket.destroySoon();
      },
    } as const;
    sendJson(response, await operations.answer(operation, call, method));
  }

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const url = new URL(`http://${request.headers.host}${request.url}`);
    if (operations.paths.includes(url.pathname)) return operate(request, response, url);
    if (/^\/sandbox(\/|$)/.test(url.pathname)) return outside(request, response, url.pathname);
    if (app) return app.answer(request, response, url.pathname);
    return sendJson(response, { error: 'No app is served here' }, 404);
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error: Error) =>
      sendJson(response, { errors: [{ message: error.message }] }, 400),
    );
  });
  server.on('upgrade', (request, socket, head) => {
    if (request.url === '/ws') stream.accept(request, socket, head);
    else if (app) app.upgrade(request, socket, head);
    else socket.destroy();
  });
  await once(server.listen(port), 'listening');

  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    close() {
      stream.close();
      server.closeAllConnections();
      return new Promise((closed) => server.close(closed));
    },
  };
}

function fromQuery(query: URLSearchParams): Operation {
  const parsed = (name: string) => JSON.parse(query.get(name) ?? '{}');
  return {
    query: query.get('query') ?? undefined,
    operationName: query.get('operationName') ?? undefined,
    variables: parsed('variables'),
    extensions: parsed('extensions'),
  };
}

if (import.meta.main) {
  await startSandbox({ port: Number(process.env.PORT ?? 8080), site: process.env.SITE });
  // What goes wrong for one visitor doesn't end it for the others.
  process.on('uncaughtException', (error) => console.error(error));
}
