import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import { enterCode } from './member.ts';
import { heading, press, sandbox, visit } from './visit.ts';

const MEMBER = 'member@example.com';

async function openStaking(t: TestContext, provokes?: RegExp) {
  const page = await visit(t, '/yield/subscribe/USDT90-0054', { member: MEMBER, provokes });
  await press(page, 'Stake 1,800 more QOX to subscribe');
  return page;
}

async function stake(page: Page, amount: string) {
  await page.getByRole('textbox', { name: 'QOX' }).fill(amount);
  await press(page, 'Stake Now!');
}

test('100 QOX are staked with their code, and released again', async (t) => {
  const page = await openStaking(t);
  await stake(page, '99');
  await page.getByText('The stake amount must be at least 100 QOX.').waitFor();
  await press(page, 'OK');
  await stake(page, '100');
  await enterCode(page, '000000');
  await page.getByText('Wrong code.').waitFor();
  const { code = '' } = await sandbox.letter('sms');
  await enterCode(page, code);
  await heading(page, 'Staking Detail').waitFor();
  await page.getByText('100 QOX').waitFor();
  await page.goBack();
  await page.getByText('Stake 1,700 more QOX to subscribe').waitFor();

  await page.goto(`${sandbox.address}/asset`);
  await page.getByText('QOX', { exact: true }).click();
  await press(page, 'Unstake');
  await press(page, 'Unstake All');
  await sandbox.call('next', { field: 'unstake', answer: false });
  await enterCode(page, '123456');
  await page.getByText('Failed to unstake').waitFor();
  await enterCode(page, '123456');
  await page.getByText('Successfully Unstaked').waitFor();
  assert.equal((await sandbox.requests('unstake')).length, 2);
});

test('an answer that got lost leads to one stake', async (t) => {
  const page = await openStaking(t, /ERR_/);
  await stake(page, '100');
  await sandbox.call('next', { field: 'stake', answer: 'lose' });
  await enterCode(page, '123456');
  await heading(page, 'Staking Detail').waitFor();
  assert.equal((await sandbox.requests('stake')).length, 1);
});
