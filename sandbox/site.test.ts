import assert from 'node:assert/strict';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { createServer, get, type RequestListener, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test, type TestContext } from 'node:test';
import { WEB_HEADERS } from '../scripts/webHeaders.ts';
import { startSandbox } from './server.ts';

const site = mkdtempSync(join(tmpdir(), 'site-'));
mkdirSync(join(site, '_expo'));
for (const [name, content] of [
  ['headers.json', JSON.stringify(WEB_HEADERS)],
  ['index.html', 'The app'],
  ['model_viewer.html', 'A model'],
  ['model_viewer.js', 'How models are shown'],
  ['_expo/0123456789ab.js', 'A screen'],
] as const) {
  writeFileSync(join(site, name), content);
}

test('no page of the web build goes out without its policy', async (t) => {
  const sandbox = await startSandbox({ site });
  t.after(() => sandbox.close());

  const app = [/script-src 'self' 'wasm-unsafe-eval';/, /frame-ancestors 'none'/];
  const model = [/^sandbox allow-scripts;/, /frame-ancestors 'self'/];
  for (const [path, content, rules] of [
    ['/', 'The app', app],
    ['/market/%', 'The app', app],
    ['/model_viewer.html?model-view-src=x', 'A model', model],
    ['//model%5Fviewer.html', 'A model', model],
  ] as const) {
    const answer = await fetch(sandbox.address + path);
    assert.equal(await answer.text(), content, path);
    const policy = answer.headers.get('Content-Security-Policy') ?? '';
    for (const rule of rules) assert.match(policy, rule, path);
  }
});

test('browsers keep what never changes, and no page, not even in place of a missing script', async (t) => {
  const sandbox = await startSandbox({ site });
  t.after(() => sandbox.close());

  for (const [path, status, kept] of [
    ['/_expo/0123456789ab.js', 200, 'public, max-age=31536000, immutable'],
    ['/_expo/ba9876543210.js', 404, null],
    ['/assets/logo.png', 404, null],
    ['/asset', 200, 'no-store'],
    ['/model_viewer.html', 200, 'no-cache'],
    ['/model_viewer.js', 200, 'no-cache'],
  ] as const) {
    const { status: given, headers } = await fetch(sandbox.address + path);
    assert.deepEqual([given, headers.get('Cache-Control')], [status, kept], path);
  }
});

/** A sandbox in front of a server that builds the app. */
async function develop(t: TestContext, answer: RequestListener) {
  const bundler = createServer(answer).listen();
  await once(bundler, 'listening');
  const { port } = bundler.address() as AddressInfo;
  const sandbox = await startSandbox({ site: `http://localhost:${port}` });
  t.after(async () => {
    await sandbox.close();
    bundler.close();
  });
  return { bundler, sandbox };
}

test('whoever leaves before the answer takes nobody along', async (t) => {
  const waiting: ServerResponse[] = [];
  const { bundler, sandbox } = await develop(t, (_request, response) => {
    waiting.push(response);
  });

  const left = get(sandbox.address).on('error', () => {});
  await once(bundler, 'request');
  left.destroy();
  await fetch(`${sandbox.address}/sandbox/accounts`);
  waiting[0]!.end('Too late');
  const stays = fetch(sandbox.address);
  await once(bundler, 'request');
  waiting[1]!.end('The app');
  assert.equal(await (await stays).text(), 'The app');
});

test('code that can’t be built says so on the page', async (t) => {
  const fault = 'App.tsx: Unexpected token (49:3)';
  const { sandbox } = await develop(t, (_request, response) => {
    response.writeHead(500).end(JSON.stringify({ message: fault }));
  });

  const asked = { headers: { 'Sec-Fetch-Dest': 'script' } };
  const script = await fetch(`${sandbox.address}/index.bundle`, asked);
  assert.equal(script.status, 200);
  assert.ok((await script.text()).includes(fault));
});
