import { startSandbox } from '../sandbox/server.ts';
import { openBrowser } from '../e2e/browser.ts';
const browser = await openBrowser();
const SITES = { app: 'dist/web', bare: 'bench/bare/dist/web' };
async function open(address: string, rate = 4, prep?: (p: any) => any) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true, locale: 'en-US' });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate });
  await prep?.(page);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(() => /\d\.\d\d%/.test(document.body?.textContent ?? '') && performance.now())).jsonValue() as number;
  return { context, page, cdp, time };
}
for (const [name, site] of Object.entries(SITES)) {
  const s = await startSandbox({ site });
  for (const rate of [1, 4, 4, 4, 4]) {
    const { context, page, time } = await open(s.address, rate);
    await page.waitForLoadState('networkidle');
    const js = await page.evaluate(() => performance.getEntriesByType('resource').filter((e) => /\.js/.test(e.name)).map((e) => [e.name.split('/').pop(), (e as any).encodedBodySize, (e as any).decodedBodySize, Math.round(e.startTime), Math.round((e as any).responseEnd)]));
    const fcp = await page.evaluate(() => performance.getEntriesByType('paint').map((e) => [e.name, Math.round(e.startTime)]).join());
    console.log(name, rate, Math.round(time), js.reduce((a, b) => a + (b[1] as number), 0), rate === 1 ? js : '', fcp);
    await context.close();
  }
  await s.close();
}
for (const [name, site] of Object.entries(SITES)) {
  const s = await startSandbox({ site, ticks: { markets: 50, perSecond: 10 } });
  const { context, page, cdp, time } = await open(s.address);
  await page.waitForLoadState('networkidle').catch(() => {});
  await page.waitForTimeout(3000);
  await browser.startTracing(page, { categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline', 'toplevel'] });
  await page.waitForTimeout(5000);
  const trace = JSON.parse((await browser.stopTracing()).toString());
  const main = trace.traceEvents.filter((e: any) => e.name === 'thread_name' && e.args.name === 'CrRendererMain').map((e: any) => e.pid + ':' + e.tid);
  const tasks = trace.traceEvents.filter((e: any) => /RunTask/.test(e.name) && main.includes(e.pid + ':' + e.tid));
  const names = new Set(tasks.map((t: any) => t.name + '|' + t.cat));
  console.log(name, 'busy load', Math.round(time), names, main, tasks.length, tasks.map((t: any) => Math.round((t.dur ?? 0) / 1000)).sort((a: number, b: number) => b - a).slice(0, 20).join());
  await context.close(); await s.close();
}
await browser.close();
