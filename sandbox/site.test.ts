import assert from 'node:assert/strict';
import { once } from 'node:events';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { createServer, get, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { WEB_HEADERS } from '../scripts/webHeaders.ts';
import { startSandbox } from './server.ts';

test('no page of the web build goes out without its policy', async (t) => {
  const site = mkdtempSync(join(tmpdir(), 'site-'));
  writeFileSync(join(site, 'headers.json'), JSON.stringify(WEB_HEADERS));
  writeFileSync(join(site, 'index.html'), 'The app');
  writeFileSync(join(site, 'model_viewer.html'), 'A model');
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

test('whoever leaves before the answer takes nobody along', async (t) => {
  const waiting: ServerResponse[] = [];
  const bundler = createServer((_request, response) => void waiting.push(response)).listen();
  await once(bundler, 'listening');
  const { port } = bundler.address() as AddressInfo;
  const sandbox = await startSandbox({ site: `http://localhost:${port}` });
  t.after(async () => {
    await sandbox.close();
    bundler.close();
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
