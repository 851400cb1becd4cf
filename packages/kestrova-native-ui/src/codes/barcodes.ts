/** Encodings give the modules from left to right, 1 for a bar; undefined for a value that the format can't hold. */
type Encode = (value: string) => string | undefined;

const bars = (widths: string) =>
  widths
    .split('')
    .map((width, index) => (index % 2 ? '0' : '1').repeat(Number(width)))
    .join('');

const CODE39_SIGNS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ-. $/+%*';

/** The wide ones of a sign's five bars and four spaces, as bits. */
const CODE39_WIDE = [
  0x034, 0x121, 0x061, 0x160, 0x031, 0x130, 0x070, 0x025, 0x124, 0x064, 0x109, 0x049, 0x148, 0x019,
  0x118, 0x058, 0x00d, 0x10c, 0x04c, 0x01c, 0x103, 0x043, 0x142, 0x013, 0x112, 0x052, 0x007, 0x106,
  0x046, 0x016, 0x181, 0x0c1, 0x1c0, 0x091, 0x190, 0x0d0, 0x085, 0x184, 0x0c4, 0x0a8, 0x0a2, 0x08a,
  0x02a, 0x094,
];

const code39Sign = (sign: string) => {
  const wide = CODE39_WIDE[CODE39_SIGNS.indexOf(sign)]!.toString(2).padStart(9, '0');
  return bars(wide.replace(/./g, (bit) => (bit === '1' ? '3' : '1')));
};

const code39: Encode = (value) =>
  /^[0-9A-Z. $/+%-]+$/.test(value) ? `*${value}*`.split('').map(code39Sign).join('0') : undefined;

/** The widths of the bars and spaces of the codes 0 to 105. */
const CODE128_WIDTHS = `
  212222 222122 222221 121223 121322 131222 122213 122312 132212 221213 221312 231212 112232 122132
  122231 113222 123122 123221 223211 221132 221231 213212 223112 312131 311222 321122 321221 312212
  322112 322211 212123 212321 232121 111323 131123 131321 112313 132113 132311 211313 231113 231311
  112133 112331 132131 113123 113321 133121 313121 211331 231131 213113 213311 213131 311123 311321
  331121 312113 312311 332111 314111 221411 431111 111224 111422 121124 121421 141122 141221 112214
  112412 122114 122411 142112 142211 241211 221114 413111 241112 134111 111242 121142 121241 114212
  124112 124211 411212 421112 421211 212141 214121 412121 111143 111341 131141 114113 114311 411113
  411311 113141 114131 311141 411131 211412 211214 211232`
  .trim()
  .split(/\s+/);

const CODE128_STOP = '2331112';

const SETS = {
  text: { start: 104, change: 100, signs: /./g, code: (sign: string) => sign.charCodeAt(0) - 32 },
  digits: { start: 105, change: 99, signs: /../g, code: Number },
};

/** Two digits take the place of one sign where a run of them is long enough to pay for the change of the set. */
const DIGIT_RUNS = /(^(?:\d\d){2,}|(?:\d\d){3,}(?!\d)|(?:\d\d){2,}$)/;

const code128: Encode = (value) => {
  if (!/^[ -~]+$/.test(value)) return undefined;
  const codes: number[] = [];
  value.split(DIGIT_RUNS).forEach((part, index) => {
    if (!part) return;
    const set = index % 2 ? SETS.digits : SETS.text;
    codes.push(codes.length ? set.change : set.start, ...part.match(set.signs)!.map(set.code));
  });
  const check = codes.reduce((sum, code, index) => sum + code * Math.max(1, index), 0) % 103;
  return bars([...codes, check].map((code) => CODE128_WIDTHS[code]).join('') + CODE128_STOP);
};

export const barcodes = { CODE39: code39, CODE128: code128 };
