import { startSandbox } from '../sandbox/server.ts';
import { openBrowser } from '../e2e/browser.ts';
const site = process.argv[2]!; const mode = process.argv[3];
const browser = await openBrowser();
const s = await startSandbox({ site, ...(mode === 'busy' && { ticks: { markets: 50, perSecond: 10 } }) });
async function run(profile: boolean) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true, locale: 'en-US' });
  const page = await context.newPage();
  const cdp = await context.newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  if (profile && mode !== 'busy') { await cdp.send('Profiler.enable'); await cdp.send('Profiler.setSamplingInterval', { interval: 500 }); await cdp.send('Profiler.start'); }
  await page.goto(s.address, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(() => /\d\.\d\d%/.test(document.body?.textContent ?? '') && performance.now())).jsonValue();
  if (profile) {
    if (mode === 'busy') { await page.waitForTimeout(3000); await cdp.send('Profiler.enable'); await cdp.send('Profiler.setSamplingInterval', { interval: 500 }); await cdp.send('Profiler.start'); await page.waitForTimeout(4000); }
    const { profile: p } = await cdp.send('Profiler.stop');
    const self = new Map<number, number>(); p.samples!.forEach((id, i) => self.set(id, (self.get(id) ?? 0) + p.timeDeltas![i]! / 1000));
    const nodes = new Map(p.nodes.map((n) => [n.id, n])); const total = new Map<number, number>();
    const sum = (id: number): number => { const n = nodes.get(id)!; const v = (self.get(id) ?? 0) + (n.children ?? []).reduce((a, c) => a + sum(c), 0); total.set(id, v); return v; };
    sum(p.nodes[0]!.id);
    const agg = (m: Map<number, number>, unique: boolean) => { const out = new Map<string, number>(); for (const [id, v] of m) { const n = nodes.get(id)!; const k = n.callFrame.functionName + ' ' + n.callFrame.url.split('/').pop()!.slice(0, 14) + ':' + n.callFrame.lineNumber; out.set(k, (out.get(k) ?? 0) + v); } return [...out].sort((a, b) => b[1] - a[1]); };
    console.log('time', time, 'SELF'); for (const [k, v] of agg(self, false).slice(0, 45)) console.log(v.toFixed(0).padStart(6), k);
    const print = (id: number, depth: number) => { const n = nodes.get(id)!; if (total.get(id)! < (mode === 'busy' ? 60 : 25) || depth > 24) return; console.log(' '.repeat(depth) + total.get(id)!.toFixed(0), n.callFrame.functionName || '(anon)', n.callFrame.lineNumber); for (const c of [...(n.children ?? [])].sort((a, b) => total.get(b)! - total.get(a)!)) print(c, depth + 1); };
    print(p.nodes[0]!.id, 0);
  } else console.log('warm', time);
  await context.close();
}
await run(false); await run(true);
await browser.close(); await s.close();
