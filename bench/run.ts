// Measures the app on a slow phone and its network, beside a bare page made from the same libraries. The app is the
// build in WEB_BUILD, which may be one of an earlier version.
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { openBrowser } from '../e2e/browser.ts';
import { ALL_COINS, LISTED_COINS } from '../sandbox/market/prices.ts';
import { startSandbox } from '../sandbox/server.ts';
import { contentsOf } from './contents.ts';
import { moveAway, PHONE_NETWORKS } from './network.ts';
import { drawsOfOneChange, firstLoads, memoryGrowth, scrolling } from './page.ts';

const { quick } = parseArgs({ options: { quick: { type: 'boolean' } } }).values;

const SILENT = { markets: LISTED_COINS.length, perSecond: 0 };
const BUSY = { markets: ALL_COINS.length, perSecond: 10 };

execFileSync(process.execPath, [resolve('scripts/buildWeb.ts')], {
  cwd: 'bench/bare',
  env: { ...process.env, WEB_BUILD: 'dist/web' },
  stdio: 'pipe',
});
const browser = await openBrowser();

const { WEB_BUILD = 'dist/web' } = process.env;
const SITES = [WEB_BUILD, 'bench/bare/dist/web'];
const serve = (ticks: typeof SILENT) =>
  Promise.all(SITES.map(async (site) => (await startSandbox({ site, ticks })).address));
const silent = await serve(SILENT);
const busy = await serve(BUSY);

console.log('Measuring both pages');
const loads: Awaited<ReturnType<typeof firstLoads>>[] = [];
for (const network of PHONE_NETWORKS) {
  const far = await Promise.all(silent.map((address) => moveAway(address, network)));
  loads.push(await firstLoads(browser, far));
}
const draws: number[] = [];
for (const address of silent) draws.push(await drawsOfOneChange(browser, address));
const scrolls = await scrolling(browser, busy);
// Pages take more memory for a minute: a short look can't tell that from a leak.
if (!quick) console.log('Watching the memory of both for ten minutes');
const growth = !quick && (await Promise.all(busy.map((address) => memoryGrowth(browser, address))));

type Pair = [app: number, bare: number];

function figure(
  reach: string,
  isReached: (values: Pair) => boolean,
  values: number[],
  write: (value: number) => string = String,
) {
  const [own, other] = values.map(write);
  const is = isReached(values as Pair) ? 'reached' : 'MISSED';
  return { app: own, 'bare page': other, 'has to be': reach, is };
}

const crowd = `${BUSY.markets} markets, ${BUSY.perSecond} changes a second each`;
const percent = (share: number) => `${share < 0 ? '' : '+'}${(share * 100).toFixed(1)} %`;

console.table({
  'JavaScript of the first load': figure(
    'at most 365 KB',
    ([app]) => app <= 365_000,
    loads[0]!.map(({ bytes }) => bytes),
    (bytes) => `${Math.round(bytes / 1000)} KB`,
  ),
  ...Object.fromEntries(
    PHONE_NETWORKS.map(({ megabits, roundTrip }, index) => [
      `Live prices on screen, ${megabits} Mbit/s and ${roundTrip} ms away`,
      figure(
        'at most 1.25 times the bare page',
        ([app, bare]) => app <= 1.25 * bare,
        loads[index]!.map(({ time }) => time),
        (time) => `${(time / 1000).toFixed(2)} s`,
      ),
    ]),
  ),
  'Rows drawn when one price changes': figure('1', ([app]) => app === 1, draws),
  [`Longest task, ${crowd}`]: figure(
    'at most 50 ms',
    ([app]) => app <= 50,
    scrolls.map(({ longestTask }) => longestTask),
    (time) => `${Math.round(time)} ms`,
  ),
  'Frames a second when scrolling there': figure(
    'at least 55',
    ([app]) => app >= 55,
    scrolls.map(({ framesPerSecond }) => framesPerSecond),
    (frames) => frames.toFixed(0),
  ),
  ...(growth && {
    'Memory after ten minutes of that, against the first': figure(
      'at most +10 %',
      ([app]) => app <= 0.1,
      growth,
      percent,
    ),
  }),
});
console.log('What the first load is made of:');
console.table(contentsOf(WEB_BUILD));
if (quick) console.log('Without --quick it also tells whether the memory grows.');
process.exit();
