import { startSandbox } from '../sandbox/server.ts';
import { openBrowser } from '../e2e/browser.ts';
const site = process.argv[2]!;
const browser = await openBrowser();
const s = await startSandbox({ site, ticks: { markets: 50, perSecond: 10 } });
for (const css of ['', '[role=link]{contain:strict;width:100%}', '[role=link]{content-visibility:auto}', ...process.argv.slice(3)]) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true, locale: 'en-US' });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.goto(s.address, { waitUntil: 'commit' });
  await page.waitForFunction(() => /\d\.\d\d%/.test(document.body?.textContent ?? ''));
  if (css) await page.addStyleTag({ content: css });
  await page.waitForTimeout(3000);
  await browser.startTracing(page, { categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline'] });
  await page.waitForTimeout(4000);
  const trace = JSON.parse((await browser.stopTracing()).toString());
  const main = trace.traceEvents.filter((e: any) => e.name === 'thread_name' && e.args.name === 'CrRendererMain').map((e: any) => e.pid + ':' + e.tid);
  const ev = trace.traceEvents.filter((e: any) => e.ph === 'X' && main.includes(e.pid + ':' + e.tid));
  const tasks = ev.filter((e: any) => e.name === 'RunTask');
  const by = new Map<string, number[]>();
  for (const e of ev) { const a = by.get(e.name) ?? [0, 0, 0]; a[0]! += e.dur / 1000; a[1]!++; a[2] = Math.max(a[2]!, e.dur / 1000); by.set(e.name, a); }
  console.log(JSON.stringify(css), 'longest', tasks.map((t: any) => Math.round((t.dur ?? 0) / 1000)).sort((a: number, b: number) => b - a).slice(0, 12).join());
  for (const [k, v] of [...by].sort((a, b) => b[1][0]! - a[1][0]!).slice(0, 16)) console.log('   ', k.padEnd(28), v.map((x) => Math.round(x)).join('\t'));
  const lay = ev.filter((e: any) => e.name === 'Layout'); for (const l of [lay[40], lay[41], lay[42], lay[43], lay[44]]) console.log(Math.round(l.dur), JSON.stringify(l.args).slice(0, 400));
  await context.close();
}
await browser.close(); await s.close();
