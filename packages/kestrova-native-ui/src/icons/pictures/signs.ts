/*
 * Draws signs for states and results. The status signs and no-records are used through
 * figures.tsx, the others by name through the registry, whose boxes equal the views given here.
 * White shapes are laid under lenses and badges to hide the lines below them, so the order of the
 * outlines matters.
 */
import { box, circle, ink, pen, picture } from './shapes';

const RED = '#F16E71';
const PINK = '#FDC5C7';

/**
 * The disc of 36 lies on a pale one of 48, which leaves a halo 12 wide. The sign is given in the
 * coordinates of the view, whose middle is 48 48.
 */
const status = (color: string, sign: string) =>
  picture(
    96,
    96,
    ink(color, circle(48, 48, 48), 0.2),
    ink(color, circle(48, 48, 36)),
    pen('#fff', 5, sign),
  );

/**
 * Shared by both redeem icons. The lid covers the lower edge of the bow, and the ribbon comes last
 * because it crosses lid and box, from 37 down to 78.
 */
const GIFT = [
  ink(RED, circle(50, 50, 50), 0.2),
  pen(RED, 3.5, 'M50 37c-4-13-18-15-19-7-.5 5 8 7 19 7zM50 37c4-13 18-15 19-7 .5 5-8 7-19 7z'),
  ink(RED, box(27, 49, 46, 29, 3)),
  ink('#EE5457', box(23, 37, 54, 13, 3)),
  ink('#fff', 'M46 37h8v41h-8z'),
];

/**
 * The badge of icon-redeem-successed stands on a larger white disc, which leaves a ring of 18 - 15
 * = 3 around it; icon-unlock-touchid does the same with 21.5 and 19.3. In icon-unstake the
 * coloured fills lie a few units to the lower left of their black outlines, so a shape that moves
 * has to be moved in both.
 */
export const signs = {
  'status-success': status('#05bb85', 'M33 49l10.5 10.5L64 38'),
  'status-pending': status('#f5a623', 'M48 29v20l12 8'),
  'status-failure': status('#f45531', 'M36 36l24 24M60 36 36 60'),
  'no-records': picture(
    98,
    117,
    ink(PINK, box(22, 4, 66, 88, 6)),
    ink('#fff', box(10, 14, 66, 88, 6)),
    pen('#CECECE', 2.5, `${box(10, 14, 66, 88, 6)}M22 32h28M22 46h42M22 60h24M22 74h16`),
    ink('#fff', circle(64, 80, 17)),
    pen(RED, 5, `${circle(64, 80, 17)}M77 93l14 15`),
    pen(PINK, 3.5, 'M54.5 79a9.5 9.5 0 0 1 9-8.5'),
  ),
  checked: picture(
    20,
    20,
    ink('#fff', circle(10, 10, 10)),
    pen('#EE5457', 2, 'M5.5 10.3l3.2 3.2 5.8-6.5'),
  ),
  'cross-in-circle': picture(
    25,
    25,
    ink('#FFF', circle(12.5, 12.5, 11.5)),
    pen('#979797', 1, circle(12.5, 12.5, 11.5)),
    pen('#E04539', 3, 'M8 8l9 9M17 8l-9 9'),
  ),
  'icon-unlock-pin': picture(
    80,
    80,
    ink(RED, circle(40, 40, 40), 0.2),
    ink(RED, circle(40, 40, 30)),
    ink('#fff', box(29, 37, 22, 17, 3)),
    pen('#fff', 3.5, 'M33 37v-5a7 7 0 0 1 14 0v5'),
    pen(RED, 3.5, 'M40 44v3.5'),
  ),
  'icon-unlock-touchid': picture(
    72,
    90,
    pen(PINK, 4.5, 'M11 15.5C17 8.5 25 5 34 5s17 3.5 23 10.5'),
    pen(PINK, 4.5, 'M4 42c0-18 12-28 30-28s30 10 30 28v4'),
    pen(PINK, 4.5, 'M8 62c4-6 5-12 5-20 0-12 8-19 21-19s21 7 21 19v4'),
    pen(PINK, 4.5, 'M15 72c5-8 7-17 7-29 0-7 4-11 12-11s12 4 12 11v5'),
    pen(PINK, 4.5, 'M24 80c5-10 7.5-20 8-36'),
    pen(PINK, 4.5, 'M3.9 50.5l-.9 4'),
    ink('#fff', circle(52.05, 70.16, 21.5)),
    ink(RED, circle(52.05, 70.16, 19.3)),
    ink('#fff', box(44.5, 68, 15, 11.5, 2)),
    pen('#fff', 2.6, 'M47.3 68v-3.3a4.8 4.8 0 0 1 9.5 0V68'),
  ),
  'icon-unstake': picture(
    117,
    113,
    ink('#F99873', box(16, 48, 62, 54, 8)),
    ink('#FF4A00', circle(90, 32, 19)),
    pen(
      '#000',
      2.5,
      `${box(20, 45, 62, 54, 8)}M33 45V29a17 17 0 0 1 32-8M43 82c4-5 12-5 16 0${circle(93, 29, 19)}M93 19l7 10-7 10-7-10z`,
    ),
    ink('#000', `${circle(41, 68, 2.2)}${circle(61, 68, 2.2)}`),
  ),
  'icon-redeem': picture(100, 100, ...GIFT),
  'icon-redeem-successed': picture(
    100,
    100,
    ...GIFT,
    ink('#fff', circle(76, 76, 18)),
    ink('#05bb85', circle(76, 76, 15)),
    pen('#fff', 3.5, 'M69.5 76.5l4.5 4.5 8.5-9'),
  ),
};
