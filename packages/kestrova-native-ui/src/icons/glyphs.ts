/*
 * Holds the paths that come with the registry itself and are handed out through atHand, so an icon
 * made of them is drawn in its first render, with no empty box before it. A key is found by name
 * only if registry.ts also lists it with a box. That box sets the default size on screen, while
 * the paths stay on their own grid, 24 by 24 except for back.
 */
import { line, solid } from './artwork';

/**
 * Shared by icon-evil-close and ion-ios-close. The first has a stroke of 1.4 in a box of 50, about
 * 2.9 on screen (1.4 * 50 / 24); the second has 1.5 in a box of 24.
 */
const CROSS = 'M6 6l12 12M18 6 6 18';
/**
 * A ring, a hook and a dot. The dot is a stroke only .01 long, which shows because its round ends
 * are as wide as the pen.
 */
const QUESTION =
  'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18zM9.4 9.7a2.6 2.6 0 1 1 3.9 2.2c-.8.5-1.3 1-1.3 1.9M12 16.8h.01';

/** The glyphs of the first page. All others load on demand. */
export const glyphs = {
  'nav-market': line(
    'M5.5 4v3M5.5 15v3M3.5 7h4v8h-4zM12 6v3M12 17v3M10 9h4v8h-4zM18.5 3v2M18.5 12v4M16.5 5h4v7h-4z',
  ),
  'nav-wallet': line(
    'M17 8V5H6a2 2 0 0 0-2 2v10a2.5 2.5 0 0 0 2.5 2.5H18a2 2 0 0 0 2-2V10a2 2 0 0 0-2-2H5M16 13.8h.01',
  ),
  'nav-lending': line(
    'M12 20v-9M12 14c0-4-3-6.5-7.5-6.5C4.5 12 7.5 14 12 14zM12 11c0-4 3-6.5 7.5-6.5 0 4.5-3 6.5-7.5 6.5zM7 20h10',
  ),
  'nav-nft': line(
    'M12 2.8l8 4.6v9.2l-8 4.6-8-4.6V7.4zM6.5 16l3.5-4 3 3.2 2-2 2.5 2.8M14.8 9.2h.01',
  ),
  'nav-account': line('M12 11.5a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM4 20.5c.5-3.8 3.7-6 8-6s7.5 2.2 8 6z'),
  'pref-notification': line('M6 16.5V11a6 6 0 0 1 12 0v5.5l1.5 1.5h-15zM12 5V3M10 21h4'),
  'icon-add-notification': line(
    'M12 5.2A6 6 0 0 0 5 11v5.5L3.5 18h15L17 16.5V13M9 21h4M18 3v6M15 6h6',
  ),
  'icon-evil-chevron-left': line('M14.5 6l-6 6 6 6', 1.4),
  'icon-evil-close': line(CROSS, 1.4),
  'icon-evil-question': line(QUESTION),
  'icon-evil-refresh': line(
    'M4.5 10.5A7.7 7.7 0 0 1 19 8.5M19.5 4v4.5H15M19.5 13.5A7.7 7.7 0 0 1 5 15.5M4.5 20v-4.5H9',
  ),
  'icon-evil-share-apple': line('M12 15V3M8 7l4-4 4 4M8.5 10.5h-3V21h13V10.5h-3'),
  'icon-search': line('M10.5 17.5a7 7 0 1 0 0-14 7 7 0 0 0 0 14zM15.6 15.6l5 5'),
  'icon-edit': line(
    'M4 20l1-4.5L16.2 4.3a1.5 1.5 0 0 1 2.1 0l1.4 1.4a1.5 1.5 0 0 1 0 2.1L8.5 19zM14 6.5l3.5 3.5',
  ),
  'icon-showpw': line(
    'M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12zM12 15a3 3 0 1 0 0-6 3 3 0 0 0 0 6z',
  ),
  'icon-hidepw': line(
    'M10 5.7a9 9 0 0 1 2-.2c6 0 9.5 6.5 9.5 6.5a16 16 0 0 1-2.6 3.4M14.1 14.1a3 3 0 0 1-4.2-4.2M6.2 7.4A16 16 0 0 0 2.5 12S6 18.5 12 18.5a9 9 0 0 0 4.7-1.3M4 4l16 16',
  ),
  'icon-arrow-left': line('M20 12H4.5M11 5.5 4.5 12l6.5 6.5'),
  'icon-top': line('M5 4h14M12 20V8M7 13l5-5 5 5'),
  'ion-ios-close': line(CROSS),
  'ion-ios-close-circle': solid(
    'M12 2a10 10 0 1 0 0 20 10 10 0 1 0 0-20zM12 10.7l3.2-3.2 1.3 1.3-3.2 3.2 3.2 3.2-1.3 1.3-3.2-3.2-3.2 3.2-1.3-1.3 3.2-3.2-3.2-3.2 1.3-1.3z',
  ),
  'ion-ios-checkmark': line('M5.5 12.5l4.5 4.5 9-10'),
  'ios-help-circle-outline': line(QUESTION),
  back: line('M6.5 1.5l-5 5 5 5', 1.6, [8, 13]),
};
