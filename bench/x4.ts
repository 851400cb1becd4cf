import { startSandbox } from '../sandbox/server.ts';
import { openBrowser } from '../e2e/browser.ts';
const browser = await openBrowser();
for (let round = 0; round < 2; round++) for (const site of process.argv.slice(2)) {
  const s = await startSandbox({ site, ticks: { markets: 50, perSecond: 10 } });
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true, locale: 'en-US' });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: Number(process.env.RATE ?? 4) });
  await page.goto(s.address, { waitUntil: 'commit' });
  await page.waitForFunction(() => /\d\.\d\d%/.test(document.body?.textContent ?? ''));
  await page.waitForTimeout(2500);
  await browser.startTracing(page, { categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline'] });
  const frames = page.evaluate(() => new Promise<string>((done) => { const gaps: number[] = []; let last = performance.now(); const start = last; const f = () => { const now = performance.now(); gaps.push(now - last); last = now; if (now - start < 4000) requestAnimationFrame(f); else { gaps.sort((a, b) => b - a); done(`fps ${(gaps.length / 4).toFixed(0)} gaps ${gaps.slice(0, 8).map(Math.round)} p95 ${gaps[Math.floor(gaps.length * 0.05)]!.toFixed(0)}`); } }; requestAnimationFrame(f); }));
  if (process.env.SCROLL) await cdp.send('Input.synthesizeScrollGesture', { x: 200, y: 500, yDistance: -2500, speed: 700, gestureSourceType: 'touch' });
  const f = await frames;
  const trace = JSON.parse((await browser.stopTracing()).toString());
  const main = trace.traceEvents.filter((e: any) => e.name === 'thread_name' && e.args.name === 'CrRendererMain').map((e: any) => e.pid + ':' + e.tid);
  const tasks = trace.traceEvents.filter((e: any) => e.ph === 'X' && e.name === 'RunTask' && main.includes(e.pid + ':' + e.tid));
  const by: Record<string, number> = {}; for (const e of trace.traceEvents.filter((e: any) => e.ph === 'X' && main.includes(e.pid + ':' + e.tid))) by[e.name] = (by[e.name] ?? 0) + (e.tdur ?? e.dur) / 1000;
  console.log(Object.entries(by).sort((a, b) => b[1] - a[1]).slice(0, 9).map(([k, v]) => k + ' ' + Math.round(v)).join(', '));
  console.log(site, 'cpu', Math.round(tasks.reduce((a: number, t: any) => a + (t.tdur ?? NaN) / 1000, 0)), 'busy', Math.round(tasks.reduce((a: number, t: any) => a + t.dur / 1000, 0)), 'longest', tasks.map((t: any) => Math.round((t.dur ?? 0) / 1000)).sort((a: number, b: number) => b - a).slice(0, 10).join(), f);
  await context.close(); await s.close();
}
await browser.close();
