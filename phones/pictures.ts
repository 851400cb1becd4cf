import { openBrowser } from '../e2e/browser.ts';
import type { Platform } from './app.ts';
import { paint } from './paint.ts';
import type { Screen } from './screen.ts';

/** Keeps pictures of screens in `dist/phones/pictures`, of how a phone would show them. */
export async function openCamera(platform: Platform, { device }: Screen, sandbox: string) {
  const browser = await openBrowser();
  const { width, height } = device;
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 });
  await page.route(/^https?:/, async (route) => {
    const { pathname } = new URL(route.request().url());
    const [, asset] = pathname.split('~assets/');
    const headers = { 'access-control-allow-origin': '*' };
    if (asset) return route.fulfill({ path: `dist/phones/assets/${asset}`, headers });
    const response = await route.fetch({ url: sandbox + pathname });
    return route.fulfill({ response, headers });
  });

  return {
    async photograph(screen: Screen, name: string) {
      await page.setContent(paint(screen));
      const [language, ...screenName] = name.split('/');
      const path = `dist/phones/pictures/${platform}/${language}/${screenName.join('.')}.png`;
      await page.screenshot({ path });
    },
    close: () => browser.close(),
  };
}
