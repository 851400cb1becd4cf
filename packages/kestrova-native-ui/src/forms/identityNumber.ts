/** A letter's number is 10 plus its place here. */
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVXYWZIO';

const WEIGHTS = [1, 9, 8, 7, 6, 5, 4, 3, 2, 1, 1];

/**
 * The official check digit of Taiwan's ID numbers and residence certificates. Older certificates have a letter in the
 * second place, too, of whose number only the last digit counts.
 */
export function hasValidCheckDigit(number: string) {
  const digits = number
    .toUpperCase()
    .replace(/^[A-Z]/, (letter) => String(LETTERS.indexOf(letter) + 10))
    .replace(/[A-Z]/, (letter) => String(LETTERS.indexOf(letter) % 10));
  const sum = WEIGHTS.reduce((total, weight, place) => total + weight * Number(digits[place]), 0);
  return sum % 10 === 0;
}
