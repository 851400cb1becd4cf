import { readdirSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { join, relative } from 'node:path';
import { pipeline, type Duplex } from 'node:stream';
import { text } from 'node:stream/consumers';
import { promisify, stripVTControlCharacters } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { APART, sendFile, typeOf } from './files.ts';

interface Site {
  answer(request: IncomingMessage, response: ServerResponse, path: string): unknown;
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}

/** What the app is loaded from: a folder with its web build, or the address of the server that builds it. */
export const serveSite = (site: string): Site =>
  /^https?:/.test(site) ? handOn(new URL(site)) : serveFolder(site);

const COMPRESSED = /^text|icon|json|svg|ttf|wasm/;

const ENCODERS: Record<string, (content: Buffer) => Promise<Buffer>> = {
  br: (content) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 11 } }),
  gzip: promisify(gzip),
};

/** A path that can't be read is an address like any unknown one: the app tells what it thinks of it. */
function readPath(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    return undefined;
  }
}

function serveFolder(folder: string): Site {
  const files = new Set(
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map((entry) => join(entry.parentPath, entry.name)),
  );
  const contents = new Map<string, Promise<Buffer>>();

  const table = join(folder, 'headers.json');
  const headers: Record<string, Record<string, string>> = files.has(table)
    ? JSON.parse(readFileSync(table, 'utf8'))
    : {};

  function contentOf(file: string, encoding?: string): Promise<Buffer> {
    const key = `${file} ${encoding}`;
    const content =
      contents.get(key) ?? (encoding ? contentOf(file).then(ENCODERS[encoding]) : readFile(file));
    contents.set(key, content);
    return content;
  }

  return {
    async answer(request, response, path) {
      const asked = join(folder, readPath(path) ?? '');
      const within = Object.keys(headers).find(
        (name) => name.endsWith('/') && asked.startsWith(join(folder, name)),
      );
      // The page in place of a script would be kept under its name.
      if (within && !files.has(asked)) return response.writeHead(404).end();
      const file = files.has(asked) ? asked : join(folder, 'index.html');
      const accepted = request.headers['accept-encoding'] ?? '';
      const encoding = COMPRESSED.test(typeOf(file))
        ? Object.keys(ENCODERS).find((name) => accepted.includes(name))
        : undefined;
      sendFile(request, response, file, await contentOf(file, encoding), {
        Vary: 'Accept-Encoding',
        ...(encoding && { 'Content-Encoding': encoding }),
        ...(headers[within ?? `/${relative(folder, file)}`] ?? headers['*']),
      });
    },
    upgrade: (_request, socket) => socket.destroy(),
  };
}

/** Browsers run nothing that comes as an error: code that can't be built would leave an empty page. */
async function showFault(answer: IncomingMessage, response: ServerResponse) {
  const textContent = stripVTControlCharacters(JSON.parse(await text(answer)).message);
  response.writeHead(200, { 'Content-Type': 'text/javascript', 'Cache-Control': 'no-store' });
  response.end(`document.body.replaceChildren(
    Object.assign(document.createElement('pre'), ${JSON.stringify({ textContent })}))`);
}

function handOn({ hostname, port }: URL): Site {
  return {
    answer(request, response, path) {
      const { method, url, headers } = request;
      const isScript = headers['sec-fetch-dest'] === 'script';
      if (isScript) delete headers['accept-encoding'];
      const asked = readPath(path) === undefined ? '/' : url;
      const onward = forward({ hostname, port, method, path: asked, headers }, (answer) => {
        if (isScript && answer.statusCode === 500) {
          return void showFault(answer, response).catch(() => response.destroy());
        }
        response.writeHead(answer.statusCode!, { ...answer.headers, ...APART });
        pipeline(answer, response, (error) => error && response.destroy());
      });
      onward.on('error', () => {
        if (response.headersSent || response.closed) response.destroy();
        else response.writeHead(502).end('The app is not being served yet.');
      });
      // Whoever has left gets no answer: a late one would meet a closed door.
      response.on('close', () => onward.destroy());
      request.pipe(onward);
    },
    upgrade(request, socket, head) {
      const onward = connect(Number(port), hostname, () => {
        const lines = [`${request.method} ${request.url} HTTP/1.1`];
        for (let index = 0; index < request.rawHeaders.length; index += 2) {
          lines.push(`${request.rawHeaders[index]}: ${request.rawHeaders[index + 1]}`);
        }
        onward.write(`${lines.join('\r\n')}\r\n\r\n`);
        onward.write(head);
        onward.pipe(socket).pipe(onward);
      });
      onward.on('error', () => socket.destroy());
      socket.on('error', () => {});
      socket.on('close', () => onward.destroy());
    },
  };
}
