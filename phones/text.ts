import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Part } from './screen.ts';

// Its types promise names that Node doesn't find in an import.
const { parse } = createRequire(import.meta.url)('opentype.js') as typeof import('opentype.js');

/** How wide the letters of a font are, for each point of their size. */
function readFont(name: string) {
  const file = readFileSync(new URL(`../src/assets/fonts/${name}.ttf`, import.meta.url));
  const font = parse(new Uint8Array(file).buffer);
  const widths: Record<string, number> = {};
  const measure = (letter: string) => {
    const { index, advanceWidth = 0 } = font.charToGlyph(letter);
    // Chinese comes from the phone's own font, whose signs are squares.
    return index === 0 ? 1 : advanceWidth / font.unitsPerEm;
  };
  return (letter: string) => (widths[letter] ??= measure(letter));
}
const regular = readFont('Roboto-Regular');
const medium = readFont('Roboto-Medium');

/** The height of a line that has none of its own, for each point of its letters. Chinese signs need more. */
const lineHeightOf = (letter: string) => (letter < '\u2e80' ? 1.172 : 1.448);

export interface Style {
  fontSize?: number;
  lineHeight?: number;
  fontFamily?: string;
  fontWeight?: string;
  letterSpacing?: number;
}

export interface Letter {
  letter: string;
  width: number;
  height: number;
  style: Style;
}
type Line = Letter[];

function* lettersOf({ props, inner }: Part, around: Style): Generator<Letter> {
  const own = Object.entries(props).filter(([, value]) => value != null);
  const style: Style = { ...around, ...Object.fromEntries(own) };
  const { fontSize = 14, lineHeight, fontFamily = '', fontWeight = '', letterSpacing = 0 } = style;
  const measure = /Medium|[5-9]00|bold/.test(fontFamily + fontWeight) ? medium : regular;
  for (const letter of props.text ?? '') {
    const width = letter === '\n' ? 0 : measure(letter) * fontSize + letterSpacing;
    yield { letter, width, height: lineHeight ?? fontSize * lineHeightOf(letter), style };
  }
  for (const part of inner) yield* lettersOf(part, style);
}

/** Where a line may end: after a space or a hyphen, but no minus, and between Chinese signs, but before no full stop. */
const END = /(?<=[ \n]|-(?!\d)|[\u2e80-\u{1ffff}](?<!\p{Ps})(?![\p{Pe}\p{Po}]))/u;

/** Letters that stay together. */
function wordsOf(letters: Line) {
  const text = letters.map(({ letter }) => letter).join('');
  return text.split(END).map((word) => letters.splice(0, Array.from(word).length));
}

export const widthOf = (line: Line) => line.reduce((sum, { width }) => sum + width, 0);
export const heightOf = (line: Line) => Math.max(0, ...line.map(({ height }) => height));

/** The lines of a text in so much room. The last one that it may have takes the rest, however long. */
export function linesOf(part: Part, room: number) {
  const { text, placeholder, placeholderTextColor, numberOfLines } = part.props;
  const most = part.kind === 'RCTText' ? numberOfLines : 1;
  const own = { text: placeholder || ' ', color: placeholderTextColor };
  const props = text || part.inner.length ? part.props : { ...part.props, ...own };
  let line: Line = [];
  let width = 0;
  const lines = [line];
  const isFull = (more: number) => width > 0 && width + more > room;
  function startLine() {
    if (lines.length === most) return;
    while (line.at(-1)?.letter === ' ') line.pop();
    lines.push((line = []));
    width = 0;
  }

  for (const word of wordsOf([...lettersOf({ ...part, props }, {})])) {
    if (isFull(widthOf(word.filter(({ letter }) => letter !== ' ')))) startLine();
    for (const letter of word) {
      // A word that is too long for any line breaks anywhere.
      if (letter.letter !== ' ' && isFull(letter.width)) startLine();
      line.push(letter);
      width += letter.width;
      if (letter.letter === '\n') startLine();
    }
  }
  return lines;
}

/** The size of a text that wraps at the width of the room. */
export function sizeOfText(part: Part, room: number) {
  const lines = linesOf(part, room);
  return {
    width: Math.min(room, Math.ceil(Math.max(...lines.map(widthOf)))),
    height: lines.reduce((sum, line) => sum + heightOf(line), 0),
  };
}
