import {
  BinaryBitmap,
  Code128Reader,
  Code39Reader,
  DecodeHintType,
  GlobalHistogramBinarizer,
  QRCodeReader,
  RGBLuminanceSource,
  type Reader,
} from '@zxing/library';
import { barcodes } from './barcodes';
import { qrCode } from './qrCode';

const STRAIGHT = new Map([[DecodeHintType.PURE_BARCODE, true]]);

/** Reads a symbol as a scanner would, from a picture with four pixels a module and a quiet zone around it. */
function read(reader: Reader, rows: string[]) {
  const margin = '0'.repeat(10);
  const blank = Array.from({ length: 10 }, () => '0'.repeat(rows[0]!.length));
  const framed = [...blank, ...rows, ...blank].map((row) => margin + row + margin);
  const lines = framed.map((row) =>
    row.split('').flatMap((module) => Array<number>(4).fill(module === '1' ? 0 : 255)),
  );
  const pixels = Uint8ClampedArray.from(lines.flatMap((line) => [line, line, line, line].flat()));
  const picture = new RGBLuminanceSource(pixels, lines[0]!.length, lines.length * 4);
  const bitmap = new BinaryBitmap(new GlobalHistogramBinarizer(picture));
  return reader.decode(bitmap, STRAIGHT).getText();
}

const tall = (bars?: string) => Array<string>(20).fill(bars!);

test.each([
  ['an address', 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq'],
  ['a link', 'otpauth://totp/Kestrova:user%40example.com?secret=JBSWY3DPEHPK3PXP&issuer=Kestrova'],
  ['Chinese', '{"name":"王小明"}'],
  ['the longest text', 'x'.repeat(2331)],
])('a scanner reads the QR code of %s', (_, value) => {
  expect(read(new QRCodeReader(), qrCode(value))).toBe(value);
});

test('no QR code holds nothing, or more than the largest one', () => {
  expect(qrCode('')).toEqual([]);
  expect(qrCode('x'.repeat(2332))).toEqual([]);
});

const ASCII = Array.from({ length: 95 }, (_, code) => String.fromCharCode(32 + code)).join('');
const PAIRS = Array.from({ length: 100 }, (_, pair) => String(pair).padStart(2, '0')).join('');

test.each([
  ['CODE39', '0123456789'],
  ['CODE39', 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'],
  ['CODE39', '-. $/+%'],
  ['CODE128', ASCII],
  ['CODE128', PAIRS],
  ['CODE128', '12345'],
  ['CODE128', 'A1234567B12C3456'],
] as const)('a scanner reads the %s of %.20s', (format, value) => {
  const reader = format === 'CODE39' ? new Code39Reader() : new Code128Reader();
  expect(read(reader, tall(barcodes[format](value)))).toBe(value);
});

test('digits in pairs take half the room', () => {
  expect(barcodes.CODE128('0123456789012345')!.length).toBe((8 + 2) * 11 + 13);
});

test.each([
  ['CODE39', 'abc'],
  ['CODE39', 'A*B'],
  ['CODE128', '條碼'],
  ['CODE39', ''],
  ['CODE128', ''],
] as const)('%s can not hold %j', (format, value) => {
  expect(barcodes[format](value)).toBeUndefined();
});
