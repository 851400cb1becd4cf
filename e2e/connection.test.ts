import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { until } from './sandbox.ts';
import { changes, heading, sandbox, visit } from './visit.ts';

/** Members sign on to the stream with the server's second. Who reloads within it is refused, and connects once more. */
async function nextSecond() {
  const second = () => Math.trunc(Date.now() / 1000);
  const last = second();
  await until(async () => second() > last || undefined, 'The next second');
}

const coins = (page: Page) => page.getByRole('link', { name: '%' });

/** What a browser logs by itself when nobody answers. */
const NO_ANSWER = /ERR_|WebSocket connection/;

for (const { who, fiatCurrency, account } of [
  { who: 'a visitor', fiatCurrency: 'TWD' },
  { who: 'a visitor', fiatCurrency: 'USD' },
  { who: 'a member', fiatCurrency: 'TWD', account: 'member@example.com' },
  { who: 'a member', fiatCurrency: 'USD', account: 'member@example.com' },
]) {
  test(`prices in ${fiatCurrency} move for ${who}, whoever opens the stream`, async (t) => {
    const auth = account && (await sandbox.call('signIn', { account }));
    const kestrova = JSON.stringify({ ROOT_QUERY: { auth, preference: { fiatCurrency } } });
    const page = await visit(t, '/market', { saved: { kestrova } });
    const sockets: string[] = [];
    page.on('websocket', (socket) => sockets.push(socket.url()));
    for (const script of ['there', 'missing']) {
      await changes(coins(page));
      await nextSecond();
      sockets.length = 0;
      await page.reload();
      await changes(coins(page), 20);
      assert.equal(sockets.length, 1, `With the script ${script}`);
      await page.route('**/stream.js', (route) => route.fulfill({ body: '' }));
    }
  });
}

test('the stream is back soon after it was cut, and prices move again', async (t) => {
  const page = await visit(t, '/market');
  await changes(coins(page));
  const reconnected = page.waitForEvent('websocket');
  await sandbox.call('cut', {});
  await reconnected;
  await changes(coins(page));
});

test('everything recovers once the server is back, also what failed meanwhile', async (t) => {
  const page = await visit(t, '/market/BTC', { provokes: NO_ANSWER });
  const price = page.getByText('Buy Price').locator('..');
  await changes(price);
  await sandbox.whileDown(async () => {
    const failed = page.waitForEvent('requestfailed');
    await page.getByRole('tab', { name: '1Y' }).click();
    await failed;
  });
  // No shorter range tells the years below its chart.
  await page
    .getByText(/^\d{4}\/\d\d$/)
    .first()
    .waitFor();
  await changes(price);
});

test('an answer that tells of maintenance opens the notice', async (t) => {
  const answer = { code: 9999999, message: 'Back at six' };
  await sandbox.call('next', { field: 'trendsByCurrenciesV2', answer });
  const page = await visit(t, '/market');
  await heading(page, 'Kestrova 系統升級中').waitFor();
  await page.getByText('Back at six').waitFor();
});
