// Measures the app on a slow phone, beside a bare page made from the same libraries.
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { openBrowser } from '../e2e/browser.ts';
import { ALL_COINS, LISTED_COINS } from '../sandbox/market/prices.ts';
import { startSandbox } from '../sandbox/server.ts';
import { drawsOfOneChange, firstLoad, memoryGrowth, scrolling } from './page.ts';

const { quick } = parseArgs({ options: { quick: { type: 'boolean' } } }).values;
const minute = quick ? 6 : 60;

const SILENT = { markets: LISTED_COINS.length, perSecond: 0 };
const BUSY = { markets: ALL_COINS.length, perSecond: 10 };

execFileSync(process.execPath, [resolve('scripts/buildWeb.ts')], {
  cwd: 'bench/bare',
  stdio: 'pipe',
});
const browser = await openBrowser();

async function measure(site: string) {
  console.log(`Measuring ${site}`);
  const silent = await startSandbox({ site, ticks: SILENT });
  const busy = await startSandbox({ site, ticks: BUSY });
  return {
    ...(await firstLoad(browser, silent.address)),
    draws: await drawsOfOneChange(browser, silent.address),
    ...(await scrolling(browser, busy.address)),
    watchMemory: () => memoryGrowth(browser, busy.address, minute),
  };
}
const app = await measure('dist/web');
const bare = await measure('bench/bare/dist/web');
console.log(`Watching the memory of both for ${10 * minute} seconds`);
const growth = await Promise.all([app.watchMemory(), bare.watchMemory()]);

function figure(
  reach: string,
  isReached: boolean,
  values: number[],
  write: (value: number) => string = String,
) {
  const [own, other] = values.map(write);
  return { app: own, 'bare page': other, 'has to be': reach, is: isReached ? 'reached' : 'MISSED' };
}

const crowd = `${BUSY.markets} markets, ${BUSY.perSecond} changes a second each`;
const percent = (share: number) => `${share < 0 ? '' : '+'}${(share * 100).toFixed(1)} %`;

console.table({
  'JavaScript of the first load': figure(
    'at most 400 KB',
    app.bytes <= 400_000,
    [app.bytes, bare.bytes],
    (bytes) => `${Math.round(bytes / 1000)} KB`,
  ),
  'Live prices on screen after': figure(
    'at most 2.5 s and 1.5 times the bare page',
    app.time <= Math.min(2500, 1.5 * bare.time),
    [app.time, bare.time],
    (time) => `${(time / 1000).toFixed(2)} s`,
  ),
  'Rows drawn when one price changes': figure('1', app.draws === 1, [app.draws, bare.draws]),
  [`Longest task, ${crowd}`]: figure(
    'at most 50 ms',
    app.longestTask <= 50,
    [app.longestTask, bare.longestTask],
    (time) => `${Math.round(time)} ms`,
  ),
  'Frames a second when scrolling there': figure(
    'at least 55',
    app.framesPerSecond >= 55,
    [app.framesPerSecond, bare.framesPerSecond],
    (frames) => frames.toFixed(0),
  ),
  [`Memory after ${10 * minute} s of that, against ${minute} s`]: figure(
    'at most +10 %',
    growth[0] <= 0.1,
    growth,
    percent,
  ),
});
if (quick) console.log('The memory was watched for a tenth of the time, which says less.');
process.exit();
