import { setTimeout } from 'node:timers/promises';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { PHONE } from '../e2e/browser.ts';
import { feedOf } from '../sandbox/market/feed.ts';
import { countRowDraws } from './draws.ts';

const SLOWER = 4;

/**
 * For each page the middle one of several results. The pages take turns: a computer has other things to do now and
 * then, and may be slower in a minute.
 */
async function middleOf<Result extends Record<string, number>>(
  count: number,
  by: keyof Result,
  addresses: string[],
  measure: (address: string) => Promise<Result>,
) {
  const results = addresses.map((): Result[] => []);
  for (let round = 0; round < count; round++) {
    for (const [page, address] of addresses.entries()) results[page]!.push(await measure(address));
  }
  return results.map((own) => own.toSorted((a, b) => a[by]! - b[by]!)[count >> 1]!);
}

/** Opens a page on a slow phone and waits until it shows a live price. */
async function open(browser: Browser, address: string, prepare?: (page: Page) => Promise<unknown>) {
  const context = await browser.newContext({ ...PHONE, locale: 'en-US' });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await prepare?.(page);
  await page.goto(address, { waitUntil: 'commit' });
  const found = await page.waitForFunction(
    () => /\d\.\d\d%/.test(document.body?.textContent ?? '') && performance.now(),
  );
  return { context, page, devtools, time: Number(await found.jsonValue()) };
}

async function load(browser: Browser, address: string) {
  const { context, page, time } = await open(browser, address);
  // The coins' marks are asked for once their rows stand. The bare page has neither.
  await page.waitForFunction(
    () => !document.querySelector('[role=link]') || document.querySelector('[role=link] > svg'),
  );
  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).encodedBodySize, 0),
  );
  await context.close();
  return { time, bytes };
}

/** How long it takes until there is a live price, in ms, and how many bytes of JavaScript come until all is there. */
export const firstLoads = (browser: Browser, addresses: string[]) =>
  middleOf(9, 'time', addresses, (address) => load(browser, address));

/** How many rows are drawn, counted anew for each time, when one price changes. The stream has to be silent. */
export async function drawsOfOneChange(browser: Browser, address: string) {
  let tell = (_message: string) => {};
  const { context, page } = await open(browser, address, async (opening) => {
    await opening.addInitScript(countRowDraws);
    await opening.routeWebSocket('**/ws', (socket) => {
      socket.connectToServer();
      tell = (message) => socket.send(message);
    });
  });
  await page.waitForLoadState('networkidle');
  await setTimeout(1000);
  const before = await page.evaluate(() => globalThis.rowDraws);
  tell(JSON.stringify({ c: 'pricing', e: 'update', ...feedOf('BTC', 'twd') }));
  await setTimeout(1000);
  const after = await page.evaluate(() => globalThis.rowDraws);
  await context.close();
  return after - before;
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  dur?: number;
  args: { name?: string };
}

async function scroll(browser: Browser, address: string) {
  const { context, page, devtools } = await open(browser, address);
  await page.waitForLoadState('load');
  await setTimeout(2000);
  const timeline = 'disabled-by-default-devtools.timeline';
  await browser.startTracing(page, { categories: [timeline, `${timeline}.frame`] });
  const start = Date.now();
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 600,
    yDistance: -2500,
    speed: 500,
    gestureSourceType: 'mouse',
  });
  const seconds = (Date.now() - start) / 1000;
  const trace = (await browser.stopTracing()).toString();
  await context.close();

  const { traceEvents: events }: { traceEvents: TraceEvent[] } = JSON.parse(trace);
  const main = events.find(({ args }) => args.name === 'CrRendererMain');
  const ownTasks = events.filter(
    ({ name, pid, tid }) => name === 'RunTask' && pid === main?.pid && tid === main.tid,
  );
  return {
    longestTask: Math.max(...ownTasks.map(({ dur = 0 }) => dur / 1000)),
    framesPerSecond: events.filter(({ name }) => name === 'DrawFrame').length / seconds,
  };
}

/** The longest task in ms, and the frames drawn in a second, while somebody scrolls through moving prices. */
export const scrolling = (browser: Browser, addresses: string[]) =>
  middleOf(3, 'longestTask', addresses, (address) => scroll(browser, address));

async function heapSize(devtools: CDPSession) {
  await devtools.send('HeapProfiler.collectGarbage');
  return (await devtools.send('Runtime.getHeapUsage')).usedSize;
}

const MINUTE = 60_000;

/** How much more memory a page holds after ten minutes than after the first, as a fraction. */
export async function memoryGrowth(browser: Browser, address: string) {
  const { context, devtools } = await open(browser, address);
  await setTimeout(MINUTE);
  const first = await heapSize(devtools);
  await setTimeout(9 * MINUTE);
  const last = await heapSize(devtools);
  await context.close();
  return last / first - 1;
}
