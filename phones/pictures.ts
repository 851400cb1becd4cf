import { openBrowser } from '../e2e/browser.ts';
import { PIXELS } from './layout.ts';
import { paint } from './paint.ts';
import type { Screen } from './screen.ts';

/** Keeps pictures of a screen in a folder, of how a phone would show it. */
export async function openCamera(folder: string, screen: Screen, sandbox: string) {
  const browser = await openBrowser();
  const { width, height } = screen.device;
  const viewport = { width: width * PIXELS, height: height * PIXELS };
  const page = await browser.newPage({ viewport });
  await page.route(/^https?:/, async (route) => {
    const { pathname } = new URL(route.request().url());
    const [, asset] = pathname.split('~assets/');
    const headers = { 'access-control-allow-origin': '*' };
    if (asset) return route.fulfill({ path: `dist/phones/assets/${asset}`, headers });
    const response = await route.fetch({ url: sandbox + pathname });
    return route.fulfill({ response, headers });
  });

  return {
    async photograph(name: string) {
      await page.setContent(paint(screen));
      await page.screenshot({ path: `${folder}/${name}.png` });
    },
    close: () => browser.close(),
  };
}
