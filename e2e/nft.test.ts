import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { button, heading, press, sandbox, visit } from './visit.ts';

const MEMBER = 'member@example.com';

/** What a browser says when an answer gets lost. */
const LOST = /Failed to load resource/;

const openMyNfts = (page: Page) => page.getByRole('tab', { name: 'NFTs', exact: true }).click();

async function enterCode(page: Page) {
  const { code = '' } = await sandbox.letter('sms');
  await page.getByRole('textbox').fill(code);
  await press(page, 'Submit');
}

test('an NFT that arrived is hidden, shown again and sent', async (t) => {
  await sandbox.call('set', { account: MEMBER, nft: 'drawing' });
  const page = await visit(t, '/asset', { member: MEMBER, provokes: LOST });
  const drawing = button(page, 'Hills without a Size');
  await openMyNfts(page);

  await drawing.click();
  await press(page, 'More');
  await press(page, 'Hide NFT');
  await page.getByText('Item was hidden.').waitFor();
  await button(page, 'Night Heron #4700').waitFor();
  await drawing.waitFor({ state: 'detached' });

  await page.getByRole('button', { name: 'Hidden' }).click();
  await drawing.click();
  await press(page, 'More');
  await press(page, 'Unhide NFT');
  await page.getByText('No NFTs yet').waitFor();
  await press(page, 'Clear');

  await drawing.click();
  await press(page, 'Withdraw');
  await page.getByText('陳怡安').click();
  await page.getByText('2 QOX').waitFor();
  await page.getByRole('checkbox').click();
  await press(page, 'Submit Transaction');
  // The answer gets lost, and the history tells that it was done.
  await sandbox.call('next', { field: 'nftWithdraw', answer: 'lose' });
  await enterCode(page);
  await heading(page, 'Submitting').waitFor();
  assert.equal((await sandbox.requests('nftWithdraw')).length, 1);
  await page.goBack();
  await drawing.waitFor();
});

test('a drawing with a script does nothing, as large as it may get', async (t) => {
  await sandbox.call('set', { account: MEMBER, nft: 'trap' });
  const page = await visit(t, '/asset', { member: MEMBER, provokes: /Content Security Policy/ });
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await openMyNfts(page);
  await press(page, 'Drawing with a Script');
  await press(page, 'Full Screen');
  await page.waitForURL(/media$/);
  const drawing = page.locator('iframe').last().contentFrame().getByRole('presentation');
  await drawing.evaluate((image: HTMLImageElement) => image.decode());
  const isTrapped = await page.evaluate(() => {
    const script = document.createElement('script');
    script.textContent = 'window.isTrapped = true';
    document.body.append(script);
    return 'isTrapped' in window;
  });
  assert.equal(isTrapped, false);
  assert.deepEqual(
    asked.filter((url) => url.includes('accounts')),
    [],
  );
});

test('a drawing that is never done can be hidden', async (t) => {
  await sandbox.call('set', { account: MEMBER, nft: 'endless' });
  const page = await visit(t, '/asset', { member: MEMBER });
  await openMyNfts(page);
  await press(page, 'Drawing without an End');
  await press(page, 'More');
  await press(page, 'Hide NFT');
  await page.getByText('Item was hidden.').waitFor();
});

const ITEM = '/nft_market/collections/night-heron/shop';

test('an item can be bought as soon as its sale opens', async (t) => {
  const page = await visit(t, `${ITEM}/first-flight`, {
    member: MEMBER,
    hurries: true,
    provokes: LOST,
  });
  assert.ok(await button(page, 'Upcoming').isDisabled());
  await sandbox.call('set', { offer: { id: 'first-flight', startsIn: 0 } });
  await page.clock.fastForward('48:00:01');
  await press(page, 'Buy Now');

  await page.getByText('2,413 TWD').waitFor();
  await page.getByRole('checkbox').click();
  await press(page, 'Buy Now');
  await sandbox.call('next', { field: 'nftMint', answer: 'lose' });
  await enterCode(page);
  await page.waitForURL(/history/);
  await page.getByText('First Flight').waitFor();
  assert.equal((await sandbox.requests('nftMint')).length, 1);
});

test('what an address asks for is refused by what stands against it', async (t) => {
  const page = await visit(t, `${ITEM}/moonlight/buy?amount=3`, { member: MEMBER });
  await page.getByRole('checkbox').click();
  await press(page, 'Buy Now');
  await page.getByText('Only 2 left.').waitFor();

  await page.goto(`${sandbox.address}${ITEM}/snowbird/buy?amount=20`);
  await page.getByRole('checkbox').click();
  assert.ok(await button(page, 'Sold out').isDisabled());

  await page.goto(`${sandbox.address}${ITEM}/wish/buy?amount=1`);
  await page.getByRole('checkbox').click();
  await press(page, 'Buy Now');
  await page.getByText('Balance Insufficient').waitFor();
});

test('money that came in meanwhile pays for an item', async (t) => {
  await sandbox.call('set', { account: MEMBER, balances: { TWD: '0' } });
  const page = await visit(t, `${ITEM}/moonlight/buy?amount=1`, {
    member: MEMBER,
    device: 'desktop',
  });
  await page.getByText('0 TWD available').waitFor();
  await page.getByText('History').click();
  await heading(page, 'History').waitFor();
  await sandbox.call('set', { account: MEMBER, balances: { TWD: '10000' } });
  await page.goBack();
  await page.getByText('10,000 TWD available').waitFor();
});
