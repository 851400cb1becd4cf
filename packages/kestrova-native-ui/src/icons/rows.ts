/*
 * Holds the outlines that rowSource in registry.ts loads on demand, put together from shared parts
 * where several icons look alike. A key needs a place in the registry to be found by name. Pens
 * are heavier where the default box is small, because the stroke shrinks with the grid: 1.3 in a
 * box of 32 gives about 1.7 on screen, and the 2.4 of icon-launch in a box of 12 gives 1.2.
 * Drawings that pass a view of their own, such as copy with [14, 16], have the same two sides as
 * their box in the registry.
 */
import { circle, line, solid } from './artwork';

/**
 * Joins the parts into one path with nothing between them, so each has to begin with an absolute
 * M; a part that began with a relative command would go on from where the one before it ended.
 * Being one outline, they also share one pen of 1.3, finer than the 1.5 that line takes by
 * default.
 */
const row = (...parts: string[]) => line(parts.join(''), 1.3);

/**
 * Runs from 3 to 21 on the grid of 24, which leaves 3 free on each side for the pen. It is the
 * ring of language, pref-fees and icon-arrow-in-circle as well as of INFO.
 */
const DISC = circle(12, 12, 9);
/**
 * Used at two weights: pref-about draws it through row with 1.3, icon-info and icon-information
 * through line with 1.5. The last stroke is only .01 long and shows as a dot as wide as the pen.
 */
const INFO = `${DISC}M12 11v5.5M12 7.8h.01`;
/**
 * The body lies between 4.5 and 16.5, with the tail going down to 20.5. What is put inside has to
 * fit the body and not the whole grid: the three dots of pref-online-chat are at 10.5, halfway
 * down it. pref-feedback and pref-faq share the shape.
 */
const BUBBLE =
  'M5 4.5h14a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-6.5l-4.5 4v-4H5a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2z';

// A message by mail or by text, open at the lower right for the sign of what it is about.
const MAIL =
  'M11.5 18h-7A1.5 1.5 0 0 1 3 16.5v-10A1.5 1.5 0 0 1 4.5 5h15A1.5 1.5 0 0 1 21 6.5V10M3.5 6l8.5 6.5L20.5 6';
/**
 * Left open like MAIL: the outline starts at 11.5 16.5 and stops at 21 10, and a closing z would
 * draw a line across the corner kept for the sign. The second line of text ends at 7 + 4.5 = 11.5
 * for the same reason, as the signs begin at 13.5.
 */
const SMS =
  'M11.5 16.5H9l-4 3.5v-3.5A2 2 0 0 1 3 14.5v-8a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2V10M7 8.5h10M7 12h4.5';
/**
 * Goes from 13.5 to 21.5 across and from 12.5 to 20.5 down, inside the open corner of MAIL and
 * SMS. The bar is centred in it: 14.8 + 3.4 / 2 = 16.5.
 */
const COIN = `${circle(17.5, 16.5, 4)}M17.5 14.8v3.4`;
/**
 * As wide as COIN, from 13.5 to 21.5, so either sign fits both kinds of message. The ribbon stands
 * at 17.5, and the two loops of the bow are mirror images about that line; a change to one needs
 * the opposite sign in the other.
 */
const GIFT =
  'M13.5 15h8v5.5h-8zM17.5 15v5.5M17.5 15c-1-3-3.8-2.8-3.3-1.2.3 1 1.8 1.2 3.3 1.2zM17.5 15c1-3 3.8-2.8 3.3-1.2-.3 1-1.8 1.2-3.3 1.2z';
/**
 * Used with MAIL alone, for pref-cs-mail. The hook ends at 15.8 + 2.8 - .9 = 17.7, which is where
 * the dot below it has to stand.
 */
const HELP = 'M15.8 14.7a1.9 1.9 0 1 1 2.8 1.7c-.6.3-.9.7-.9 1.3M17.7 20.2h.01';

/** Glyphs in the caller's colour that only some screens show. */
export const rows = {
  language: row(
    DISC,
    'M3 12h18M12 3c2.5 2.6 3.8 5.6 3.8 9s-1.3 6.4-3.8 9c-2.5-2.6-3.8-5.6-3.8-9S9.5 5.6 12 3z',
  ),
  'pref-line': row(
    'M12 4c5 0 9 3 9 6.8 0 3.7-4 6.7-9 9.7v-3c-5 0-9-2.9-9-6.7S7 4 12 4zM6.7 9v3.5h1.8M10.3 9v3.5M12 12.5V9l2 3.5V9M17.6 9h-1.8v3.5h1.8M15.8 10.7h1.5',
  ),
  'pref-facebook': row(DISC, 'M15 7.5h-.8a2 2 0 0 0-2 2V21M9.7 12.5H15'),
  'pref-youtube': row(
    'M5 5.5h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zM10.2 9v6l5-3z',
  ),
  'pref-telegram': row('M21 4 3 11.2l5.5 2.3L10.5 20l3-3.7 4.5 3.2zM8.5 13.5 21 4l-7.5 12.3'),
  'pref-blog': row(
    'M4 4.5h12.5V17a2.5 2.5 0 0 0 2.5 2.5H6a2 2 0 0 1-2-2zM16.5 9H21v8.5a2 2 0 0 1-2 2M7 8h6.5M7 11.5h6.5M7 15h4',
  ),
  'pref-feedback': row(BUBBLE, 'M7.5 8.8h9M7.5 12.2h5.5'),
  'pref-otc': row(
    circle(12, 12, 4.8),
    'M13.4 10.8c-.3-.5-.8-.7-1.4-.7-2 0-1.9 1.7 0 1.9 2 .2 1.9 1.9 0 1.9-.6 0-1.2-.2-1.4-.7M12 9.3v5.4M7.5 4a9.2 9.2 0 0 0 0 16M16.5 4a9.2 9.2 0 0 1 0 16',
  ),
  'pref-about': row(INFO),
  'pref-touchid': row(
    'M5.5 7A8.5 8.5 0 0 1 18.5 7M4 14c.8-5.5 3.5-8 8-8s8 3.5 8 8M6.5 18c1-2 .8-8.8 5.5-8.8s5.2 5 4.5 9.3M9.8 20.5c1.7-3 .7-8 2.2-8 1.8 0 1.3 5.5.5 8.5',
  ),
  'pref-passcode': row(
    'M6 3.5h12a1.5 1.5 0 0 1 1.5 1.5v14a1.5 1.5 0 0 1-1.5 1.5H6A1.5 1.5 0 0 1 4.5 19V5A1.5 1.5 0 0 1 6 3.5z',
    circle(8.5, 8, 0.5),
    circle(12, 8, 0.5),
    circle(15.5, 8, 0.5),
    circle(8.5, 12, 0.5),
    circle(12, 12, 0.5),
    circle(15.5, 12, 0.5),
    circle(12, 16, 0.5),
  ),
  'pref-password': row(
    'M6.5 10.5h11A1.5 1.5 0 0 1 19 12v7a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 19v-7a1.5 1.5 0 0 1 1.5-1.5zM8 10.5V7.5a4 4 0 0 1 8 0v3M12 14.5v2',
  ),
  'pref-2fa': row('M12 3l8 3v5.5c0 4.5-3 7.8-8 9.5-5-1.7-8-5-8-9.5V6zM8.5 12l2.5 2.5 4.5-5'),
  'pref-cs-phone': row(
    'M4.5 14.5v-3a7.5 7.5 0 0 1 15 0v3M4.5 12.5h2A1.5 1.5 0 0 1 8 14v3a1.5 1.5 0 0 1-1.5 1.5h-1A1.5 1.5 0 0 1 4 17v-3M19.5 12.5h-2A1.5 1.5 0 0 0 16 14v3a1.5 1.5 0 0 0 1.5 1.5h1A1.5 1.5 0 0 0 20 17v-3M18.5 18.5a2.5 2.5 0 0 1-2.5 2h-3',
  ),
  'pref-cs-mail': row(MAIL, HELP),
  'pref-rewards-mail': row(MAIL, GIFT),
  'pref-rewards-sms': row(SMS, GIFT),
  'pref-funds-mail': row(MAIL, COIN),
  'pref-funds-sms': row(SMS, COIN),
  'pref-invoice': row(
    'M5.5 3.5h13v17l-2.2-1.5-2.1 1.5-2.2-1.5-2.2 1.5-2.1-1.5-2.2 1.5zM9 8.5h6M9 12.5h6',
  ),
  'pref-contact-location': row(
    'M12 21c4.5-4.5 7-8 7-11a7 7 0 0 0-14 0c0 3 2.5 6.5 7 11z',
    circle(12, 10, 2.5),
  ),
  'pref-contact-phone': row(
    'M8.5 4.5l2 4.5-2 1.7a11 11 0 0 0 4.8 4.8l1.7-2 4.5 2v3.2a1.5 1.5 0 0 1-1.6 1.5A15.5 15.5 0 0 1 3.8 6.1 1.5 1.5 0 0 1 5.3 4.5z',
  ),
  'pref-contact-mail': row(
    'M4.5 5h15A1.5 1.5 0 0 1 21 6.5v11a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 17.5v-11A1.5 1.5 0 0 1 4.5 5zM3.5 6l8.5 7 8.5-7',
  ),
  'pref-contact-us': row(
    'M4.5 4h9A1.5 1.5 0 0 1 15 5.5v6a1.5 1.5 0 0 1-1.5 1.5H9l-3.5 3v-3h-1A1.5 1.5 0 0 1 3 11.5v-6A1.5 1.5 0 0 1 4.5 4zM18 9h1.5a1.5 1.5 0 0 1 1.5 1.5v6a1.5 1.5 0 0 1-1.5 1.5h-1v3L15 18h-3.5a1.5 1.5 0 0 1-1.5-1.5V16',
  ),
  'pref-online-chat': row(
    BUBBLE,
    circle(8, 10.5, 0.5),
    circle(12, 10.5, 0.5),
    circle(16, 10.5, 0.5),
  ),
  'pref-faq': row(BUBBLE, 'M10.2 8.7a1.9 1.9 0 1 1 2.8 1.7c-.6.3-.9.7-.9 1.2M12.1 13.9h.01'),
  'pref-auto-logout': row('M17 5.5a8.5 8.5 0 1 0 0 13M11.5 7.5V12H21M18 9l3 3-3 3'),
  'pref-api': row('M7.5 7.5 3 12l4.5 4.5M16.5 7.5 21 12l-4.5 4.5M13.8 5l-3.6 14'),
  'pref-fees': row(DISC, 'M8.5 15.5l7-7', circle(9, 9, 1.2), circle(15, 15, 1.2)),
  'payment-methods': row(
    'M4.5 5.5h15A1.5 1.5 0 0 1 21 7v10a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 17V7a1.5 1.5 0 0 1 1.5-1.5zM3 9.5h18M6.5 15h4',
  ),
  'icon-ticket': row(
    'M3 6h18v4a2 2 0 0 0 0 4v4H3v-4a2 2 0 0 0 0-4zM14.5 8.5v.5M14.5 11.8v.4M14.5 15v.5',
  ),

  'icon-info': line(INFO),
  'icon-information': line(INFO),
  'icon-alert': line('M12 4 2.8 19.5h18.4zM12 10v4.5M12 17h.01'),
  'icon-pw-mgr': line(`${circle(7.5, 12, 4)}M11.5 12H21v3.5M17 12v2.5`),
  'icon-timer': line(
    `${circle(10, 14.5, 8.5)}M10 9.5v5l3 2M7.5 2h5M10 2v4M16.5 7.5l1.5-1.5`,
    1.5,
    [20, 24.67],
  ),
  'icon-keypad-delete': line(
    'M8.5 5.5H20A1.5 1.5 0 0 1 21.5 7v10a1.5 1.5 0 0 1-1.5 1.5H8.5L2.5 12zM11.5 9.5l5 5M16.5 9.5l-5 5',
  ),
  'icon-qrcode': line(
    'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2v2M20 14v2.5h-2.5V20H20M14 19v1M7 7h.01M17 7h.01M7 17h.01',
  ),
  'icon-line-chart': line('M3 2v16h18M6.5 13l4-4.5 3.5 3L20 5', 1.6, [24, 20]),
  'icon-pie-chart': line('M12 3.5a8.5 8.5 0 1 0 8.5 8.5H12zM15.5 3.5a8 8 0 0 1 5 5h-5z', 1.9),
  'icon-roi': line(`${circle(7, 7.5, 3.5)}M3.5 19l5-4.5 3.5 2.5L20.5 9M15.5 8.5h5v5`),
  'icon-market-trend': line('M2.5 15.5l6-6.5 4.5 4L21.5 4M15.5 4h6v6', 1.8, [24, 20]),
  'icon-arrow-in-circle': line(`${DISC}M12 16.5v-9M8.5 11 12 7.5l3.5 3.5`),
  'icon-launch': line('M10 4H4v16h16v-6M14 4h6v6M20 4l-9 9', 2.4),
  'icon-overflow': solid(`${circle(5.5, 12, 1.5)}${circle(12, 12, 1.5)}${circle(18.5, 12, 1.5)}`),
  add: line('M12 4v16M4 12h16', 2.2),
  exchange: line('M3.5 8.5h17l-4.5-4.5M20.5 15.5h-17l4.5 4.5', 2.2),
  share: line(
    `${circle(6, 12, 2.5)}${circle(17.5, 5.5, 2.5)}${circle(17.5, 18.5, 2.5)}M8.2 10.8l7-4M8.2 13.2l7 4`,
  ),
  copy: line('M4.5 4.5h8.5v10.5H4.5zM1 11.5V1h8.5', 1.2, [14, 16]),

  'icon-tag-crown': solid('M5.5 8.5l3.5 3 3-5 3 5 3.5-3-1.3 8H6.8z'),
  'icon-tag-diamond': solid('M8.5 7h7l3 4-6.5 7.5L5.5 11z'),
  'icon-tag-rocket': solid(
    'M17.5 6.5c-3.5-.3-6 1-7.8 3.8l-2.7.4-1.5 2.3 2.7.3 2.5 2.5.3 2.7 2.3-1.5.4-2.7c2.8-1.8 4.1-4.3 3.8-7.8zM7 15.5l-1.5 3 3-1.5z',
  ),
  'icon-tag-piggie': solid(
    'M5.5 11.5c.5-2.7 3-4.2 6-4.2 1 0 1.8.1 2.7.5l2.3-1.3-.2 2.5c.6.5 1 1 1.3 1.7h1.2v3.5l-1.7.6c-.4.7-.9 1.2-1.6 1.6V18.5h-2.2v-1.2h-3V18.5H8.1v-2.2c-1.7-.9-2.8-2.6-2.6-4.8z',
  ),
  'icon-tag-fire': solid(
    'M12.5 5c.5 3 4.5 4.5 4.5 8.5a5 5 0 0 1-10 0c0-2 1-3.2 2-4.5.3 1 .7 1.5 1.5 2 .2-2.3.5-4.2 2-6z',
  ),
  'icon-tag-clock': solid(
    'M12 5.5a6.5 6.5 0 1 0 0 13 6.5 6.5 0 1 0 0-13zM11.2 8h1.6v3.7l2.4 1.4-.8 1.4-3.2-1.9z',
  ),
  'icon-tag-calendar': solid('M6 7.5h2V6h1.6v1.5h4.8V6H16v1.5h2V18H6zM7.5 11v5.5h9V11z'),
};
