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
  const widthOf = (letter: string) => {
    const { index, advanceWidth = 0 } = font.charToGlyph(letter);
    // Chinese comes from the phone's own font, whose signs are squares.
    return index === 0 ? 1 : advanceWidth / font.unitsPerEm;
  };
  return (letter: string) => (widths[letter] ??= widthOf(letter));
}
const regular = readFont('Roboto-Regular');
const medium = readFont('Roboto-Medium');

/** The height of a line that has none of its own, for each point of its letters. Chinese signs need more. */
const lineOf = (letter: string) => (letter < '\u2e80' ? 1.172 : 1.448);

interface Style {
  fontSize?: number;
  lineHeight?: number;
  fontFamily?: string;
  fontWeight?: string;
  letterSpacing?: number;
}

function* lettersOf({ props, inner }: Part, around: Style): Generator<Letter> {
  const own = Object.entries(props).filter(([, value]) => value != null);
  const style: Style = { ...around, ...Object.fromEntries(own) };
  const { fontSize = 14, lineHeight, fontFamily = '', fontWeight = '', letterSpacing = 0 } = style;
  const widthOf = /Medium|[5-9]00|bold/.test(fontFamily + fontWeight) ? medium : regular;
  for (const letter of props.text ?? '') {
    const width = letter === '\n' ? 0 : widthOf(letter) * fontSize + letterSpacing;
    yield { letter, width, height: lineHeight ?? fontSize * lineOf(letter) };
  }
  for (const part of inner) yield* lettersOf(part, style);
}

interface Letter {
  letter: string;
  width: number;
  height: number;
}

/** Letters that stay together, up to where a line may end. */
function* wordsOf(letters: Iterable<Letter>) {
  let word: Letter[] = [];
  for (const letter of letters) {
    word.push(letter);
    if (!/[\s\-\u2e80-\uffff]/.test(letter.letter)) continue;
    yield word;
    word = [];
  }
  yield word;
}

/** The size of a text that wraps at the width of the room. */
export function sizeOfText(part: Part, room: number) {
  const { text, placeholder, numberOfLines } = part.props;
  const props = part.inner.length ? {} : { text: text || placeholder || ' ' };
  let line = { width: 0, height: 0 };
  const lines = [line];
  const startLine = () => lines.push((line = { width: 0, height: 0 }));
  const isFull = (width: number) => line.width > 0 && line.width + width > room;

  for (const word of wordsOf(lettersOf({ ...part, props: { ...part.props, ...props } }, {}))) {
    const solid = word.filter(({ letter }) => letter !== ' ');
    if (isFull(solid.reduce((sum, { width }) => sum + width, 0))) startLine();
    for (const { letter, width, height } of word) {
      // A word that is too long for any line breaks anywhere.
      if (letter === '\n' || (letter !== ' ' && isFull(width))) startLine();
      line.width += width;
      line.height = Math.max(line.height, height);
    }
  }
  const shown = lines.slice(0, numberOfLines || undefined);
  return {
    width: Math.min(room, Math.ceil(Math.max(...shown.map(({ width }) => width)))),
    height: shown.reduce((sum, { height }) => sum + height, 0),
  };
}
