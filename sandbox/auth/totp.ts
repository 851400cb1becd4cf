import { createHmac } from 'node:crypto';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const STEP = 30_000;

function bytesOf(seed: string) {
  const bits = Array.from(seed, (letter) => LETTERS.indexOf(letter).toString(2).padStart(5, '0'));
  return Buffer.from(
    bits
      .join('')
      .match(/.{8}/g)!
      .map((byte) => parseInt(byte, 2)),
  );
}

/** Bytes as the letters that people type into an authenticator app; five at a time. */
export const seedOf = (bytes: Buffer) =>
  Array.from(bytes, (byte) => byte.toString(2).padStart(8, '0'))
    .join('')
    .replace(/.{5}/g, (bits) => LETTERS[parseInt(bits, 2)]!);

/** The code that an authenticator app shows at a time (RFC 6238). */
export function totp(seed: string, time: number) {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(Math.floor(time / STEP)));
  const digest = createHmac('sha1', bytesOf(seed)).update(counter).digest();
  const number = digest.readUInt32BE(digest.at(-1)! & 15) & 0x7fffffff;
  return String(number % 1_000_000).padStart(6, '0');
}

/** Clocks differ, so the codes just before and after count as well. */
export const isTotp = (seed: string, code: string, time = Date.now()) =>
  [-STEP, 0, STEP].some((shift) => totp(seed, time + shift) === code);
