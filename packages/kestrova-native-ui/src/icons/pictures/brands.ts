/*
 * Draws the group badges and the wordmarks with their letters as strokes, so no font is needed.
 */
import { circle, ink, pen, picture, word } from './shapes';

/**
 * The callers centre the letters: HQ is 14 + 4 + 20 = 38 wide, so it starts at (56 - 38) / 2 = 9.
 */
const group = (color: string, letters: string) =>
  picture(56, 56, ink(color, circle(28, 28, 28)), pen('#fff', 4.5, letters));

/**
 * Taller than the letters of word(): 24 high instead of 20.
 */
const K = 'M19 16v24M37 16 19 31M26 25.5 38 40';

export const brands = {
  'group-kestrova': group('#EE5457', K),
  'group-qox': group('#293444', word('Q', 18, 18)),
  'group-tolven': group('#1d7a8c', word('T', 21, 18)),
  'group-hq': group('#f5a623', word('HQ', 9, 18, 4)),
  kestrova: picture(
    212,
    36,
    ink('#EE5457', circle(18, 18, 18)),
    pen('#fff', 3, 'M12 10v16M24 10 12 20M16.5 16.5 24.5 26'),
    pen('#EE5457', 3.2, word('KESTROVA', 48, 8)),
  ),
  'kestrova-qox': picture(244, 30.5, pen('currentColor', 3.2, word('KESTROVA QOX', 2, 5.25, 5.5))),
};
