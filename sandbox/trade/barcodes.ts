import { randomInt } from 'node:crypto';

const SERVICE = '6KX';
const TAIPEI = 8 * 3_600_000;

/** Letters count as their digits on a punched card: A and J as 1, S as 2. */
const digitOf = (sign: string) =>
  /\d/.test(sign) ? Number(sign) : ((sign.charCodeAt(0) - 65 + (sign > 'R' ? 1 : 0)) % 9) + 1;

/** Sums up every second sign of each code, from the first or from the second on, and keeps the rest by eleven. */
function rest(codes: string[], from: number) {
  const signs = codes.flatMap((code) => Array.from(code).filter((_, index) => index % 2 === from));
  return signs.reduce((sum, sign) => sum + digitOf(sign), 0) % 11;
}

/**
 * The three lines that a convenience store scans: date and service, the payment's number, then month and day, two
 * check signs and the amount.
 */
export function barcodesOf(amount: string, expireAt: number, number = String(randomInt(1e12))) {
  const [year, month, day] = new Date(expireAt + TAIPEI).toISOString().slice(0, 10).split('-');
  const republican = String(Number(year) - 1911).slice(-2);
  const code1 = republican + month + day + SERVICE;
  const code2 = number.padStart(16, '0');
  const [date, total] = [month! + day, amount.padStart(9, '0')];
  const codes = [code1, code2, `${date}00${total}`];
  const [odd, even] = [rest(codes, 0), rest(codes, 1)];
  const checks = ({ 0: 'A', 10: 'B' }[odd] ?? odd) + String({ 0: 'X', 10: 'Y' }[even] ?? even);
  return { code1, code2, code3: date + checks + total, expireAt: String(expireAt) };
}
