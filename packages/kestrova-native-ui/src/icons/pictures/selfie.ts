/*
 * Puts together two portraits from shared layers: the person, then the paper in one of them, then
 * the card. Layers go back to front, so the field of dots is first in person. The shirt ends at
 * 170, past the bottom of both views, and so leaves no gap there.
 */
import { box, circle, dots, ink, pen, picture } from './shapes';

const SKIN = '#FCDECE';
const SHIRT = '#5183B5';
const DARK = '#4F4F4F';
const GREY = '#CECECE';
/**
 * Local to this file: the RED of signs.ts and that of tiles.ts are other shades.
 */
const RED = '#EC5457';

const person = [
  pen('#FBAE94', 3, dots(10, 12, 16, 9, 12.5)),
  ink(DARK, 'M49 78c-4-40 8-60 32-60s36 20 32 60c-1 14-4 24-8 30H57c-4-6-7-16-8-30z'),
  ink(SHIRT, 'M18 170c0-33 14-47 44-51h38c30 4 44 18 44 51z'),
  ink(SKIN, 'M70 92h22v27a11 11 0 0 1-22 0z'),
  ink('#FBAE94', 'M70 100c7 8 15 8 22 0v6c-7 8-15 8-22 0z', 0.6),
  ink(SKIN, 'M57 62c0-18 9-27 24-27s24 9 24 27c0 24-11 40-24 40S57 86 57 62z'),
  ink(DARK, 'M54 66c2-14 10-20 22-23 8 6 18 10 31 12 0-18-10-30-26-30S53 40 54 66z'),
  ink(DARK, `${circle(71, 69, 2.3)}${circle(91, 69, 2.3)}`),
  pen(RED, 2.5, 'M74 86c4 4 10 4 14 0'),
];

/** The identity card with its photo field, lines of text and rows of dots, in the hand that holds it. */
const card = [
  pen(SHIRT, 22, 'M112 148c8 32 36 44 47 0'),
  ink(SKIN, box(147, 122, 24, 26, 9)),
  ink('#FFF', box(122, 86, 72, 46, 5)),
  pen(DARK, 2, box(122, 86, 72, 46, 5)),
  ink(GREY, box(129, 95, 20, 25, 2)),
  pen(GREY, 3, 'M156 98h29M156 106h20'),
  pen(GREY, 2.5, dots(156, 114, 7, 2, 4.8)),
  pen(SKIN, 8, 'M154 136v-10'),
];

/**
 * The hand goes before the paper and the thumb after it, which makes the paper look held: its edge
 * is at 157.3, and the thumb runs across it from 160 up to 151.
 */
const sheet = [
  pen(SHIRT, 22, 'M30 150c-4 22 2 30 14 14'),
  ink(SKIN, box(32, 143, 24, 26, 9)),
  ink('#FFF', box(3, 100, 82.3, 57.3, 2)),
  pen(DARK, 2, box(3, 100, 82.3, 57.3, 2)),
  pen(GREY, 3, 'M14 113h60M14 123h60M14 133h38'),
  pen(RED, 3, 'M58 145h16'),
  pen(SKIN, 8, 'M42 160v-9'),
];

export const selfies = {
  selfie: picture(207, 167, ...person, ...card),
  'selfie-with-paper': picture(208, 169, ...person, ...sheet, ...card),
};
