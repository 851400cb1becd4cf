/*
 * Draws three shortcuts as dark strokes over one red shape, which is listed first so that the
 * strokes stay on top. They are used as components of figures.tsx and have no name in the
 * registry.
 */
import { box, circle, dots, ink, pen, picture } from './shapes';

/**
 * In calendar the red square reaches to 25, past the right edge of the sheet at 21.
 */
const RED = '#EE5457';
const DARK = '#293444';

/** The shortcuts of the market page. */
export const tiles = {
  calendar: picture(
    26,
    26,
    ink(RED, box(9, 9, 16, 16, 1)),
    pen(DARK, 1.6, `${box(2, 4, 19, 18, 2)}M2 9h19M7 1.5v4M16 1.5v4`),
    pen(DARK, 2, dots(7.7, 12.3, 3, 3, 3.6)),
  ),
  scan: picture(
    26,
    26,
    ink(RED, box(7.5, 7.5, 11, 11, 1)),
    pen(
      DARK,
      1.8,
      'M2 8V4a2 2 0 0 1 2-2h4M18 2h4a2 2 0 0 1 2 2v4M24 18v4a2 2 0 0 1-2 2h-4M8 24H4a2 2 0 0 1-2-2v-4M2 13h22',
    ),
  ),
  collect: picture(
    27,
    26,
    ink(RED, circle(12, 14, 7.5)),
    pen(DARK, 1.8, 'M15 3.6A10.8 10.8 0 1 0 22.6 12M24.5 1.5l-7 7M17.5 3.5v5h5'),
    pen(
      DARK,
      1.5,
      'M14.5 11.8c-.4-1-1.3-1.5-2.5-1.5-1.5 0-2.5.7-2.5 1.8 0 2.5 5.2 1.2 5.2 3.8 0 1.2-1.1 1.9-2.7 1.9-1.4 0-2.4-.6-2.7-1.7M12 9v10',
    ),
  ),
};
