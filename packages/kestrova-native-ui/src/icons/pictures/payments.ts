/*
 * Builds the payment marks from layers listed back to front, mostly a ground of one colour and
 * then the strokes on it; in another order the ground would hide the mark. Widths and points are
 * in units of the view, not of the screen: union-bank is drawn on 40 and shown at 32, line-app is
 * drawn on 24 and shown at 36.
 */
import { box, circle, ink, pen, picture } from './shapes';

/**
 * Fills a view of 40 from edge to edge. A drawing on another view needs a ground of its own, as
 * line-app has.
 */
const DISC = circle(20, 20, 20);

/** Ways to pay: plain marks in the colours that people know the payees by. */
export const payments = {
  'icon-payment-bank': picture(
    40,
    40,
    ink('#327bdd', DISC),
    pen('#fff', 2, 'M10.5 16.5 20 10.5l9.5 6zM13.5 20v7M20 20v7M26.5 20v7M10.5 30.5h19'),
  ),
  'icon-payment-fiat-balance': picture(
    40,
    40,
    ink('#05bb85', DISC),
    pen(
      '#fff',
      2,
      'M26 15v-3.5H12.5a2.2 2.2 0 0 0-2.2 2.2v12.6a2.5 2.5 0 0 0 2.5 2.5h14.5a2.2 2.2 0 0 0 2.2-2.2V17.2A2.2 2.2 0 0 0 27.3 15H12.5M25 21.9h.01',
    ),
  ),
  'icon-payment-711': picture(
    40,
    40,
    ink('#0b7d55', DISC),
    pen('#fff', 5.5, 'M12 12.5h16c-5 5-7.5 10-8 17'),
    pen('#f58220', 2.5, 'M12 12.5h16'),
  ),
  'icon-payment-hilife': picture(
    40,
    40,
    ink('#e5383b', DISC),
    pen('#fff', 3.6, 'M11.5 11v14M21 11v14M11.5 18H21M27.5 17.5V25M27.5 11.8h.01'),
    pen('#ffd23f', 2.6, 'M11.5 30.5h16'),
  ),
  'union-bank': picture(
    40,
    40,
    ink('#16407f', DISC),
    pen('#fff', 4, 'M12 11v9.5a8 8 0 0 0 16 0V11'),
    pen('#f5a623', 4, 'M20 11v9'),
  ),
  'line-bank': picture(
    36,
    36,
    ink('#13CF36', 'M5 3.4h8v29H7a2 2 0 0 1-2-2z'),
    ink('#0389E5', 'M14.5 3.4h8a7 7 0 0 1 0 14h-8z'),
    ink('#284EDB', 'M14.5 18.9h9.5a6.75 6.75 0 0 1 0 13.5h-9.5z'),
  ),
  'line-app': picture(
    24,
    24,
    ink('#00C300', box(0, 0, 24, 24, 5.5)),
    ink('#fff', 'M12 4.5c5 0 9 3.2 9 7.2 0 3.7-4 6.8-9 9.8v-2.7c-5 0-9-3-9-7.1s4-7.2 9-7.2z'),
    pen(
      '#00C300',
      1.1,
      'M6.7 9.8v3.6h1.8M10.3 9.8v3.6M12 13.4V9.8l2 3.6V9.8M17.6 9.8h-1.8v3.6h1.8M15.8 11.6h1.5',
    ),
  ),
};
