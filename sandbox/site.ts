import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join } from 'node:path';
import { pipeline, type Duplex } from 'node:stream';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

interface Site {
  answer(request: IncomingMessage, response: ServerResponse, path: string): unknown;
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}

/** What the app is loaded from: a folder with its web build, or the address of the server that builds it. */
export const serveSite = (site: string): Site =>
  /^https?:/.test(site) ? handOn(new URL(site)) : serveFolder(site);

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

const COMPRESSED = /^text|json|svg|ttf/;

/** Names with a hash in them never get another content. */
const HASHED = /[.-][0-9a-f]{32}\./;

const ENCODERS: Record<string, (content: Buffer) => Promise<Buffer>> = {
  br: (content) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } }),
  gzip: promisify(gzip),
};

function serveFolder(folder: string): Site {
  const files = new Set(
    readdirSync(folder, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map((entry) => join(entry.parentPath, entry.name)),
  );
  const contents = new Map<string, Promise<Buffer>>();

  function contentOf(file: string, encoding?: string): Promise<Buffer> {
    const key = `${file} ${encoding}`;
    const content =
      contents.get(key) ?? (encoding ? contentOf(file).then(ENCODERS[encoding]) : readFile(file));
    contents.set(key, content);
    return content;
  }

  return {
    async answer(request, response, path) {
      const asked = join(folder, decodeURIComponent(path));
      const file = files.has(asked) ? asked : join(folder, 'index.html');
      const type = TYPES[extname(file)] ?? 'application/octet-stream';
      const accepted = request.headers['accept-encoding'] ?? '';
      const encoding = COMPRESSED.test(type)
        ? Object.keys(ENCODERS).find((name) => accepted.includes(name))
        : undefined;
      const content = await contentOf(file, encoding);
      response.writeHead(200, {
        'Content-Type': type,
        'Content-Length': content.length,
        'Cache-Control': HASHED.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
        Vary: 'Accept-Encoding',
        ...(encoding && { 'Content-Encoding': encoding }),
      });
      response.end(request.method === 'HEAD' ? undefined : content);
    },
    upgrade: (_request, socket) => socket.destroy(),
  };
}

function handOn({ hostname, port }: URL): Site {
  return {
    answer(request, response) {
      const { method, url: path, headers } = request;
      const onward = forward({ hostname, port, method, path, headers }, (answer) => {
        response.writeHead(answer.statusCode!, answer.headers);
        pipeline(answer, response, (error) => error && response.destroy());
      });
      onward.on('error', () => {
        if (response.headersSent) response.destroy();
        else response.writeHead(502).end('The app is not being served yet.');
      });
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
      socket.on('error', () => onward.destroy());
    },
  };
}
