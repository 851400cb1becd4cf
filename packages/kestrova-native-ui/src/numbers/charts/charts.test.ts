import { donut } from './donut';
import { totalText } from './totalText';

const ENGLISH = ['K', 'M', 'B', 'T'];
const CHINESE = ['千', '萬', '億', '兆'];

test.each([
  [' - -', 0, ENGLISH, ' - -'],
  ['0', 2, ENGLISH, '0'],
  ['0.12345678', 2, ENGLISH, '0.12345678'],
  ['1234.56', 2, ENGLISH, '1,234.56'],
  ['100000', 0, ENGLISH, '100,000'],
  ['999999.99', 2, ENGLISH, '999.99K'],
  ['123456', 0, CHINESE, '12.34萬'],
  ['12345678901', 0, ENGLISH, '12.34B'],
  ['1234567890123456', 0, CHINESE, '1,234.56兆'],
])('a total of %s with %i decimals in %j is %s', (total, precision, units, shown) => {
  expect(totalText(total, precision, units)).toBe(shown);
});

test('a ring has a slice for each share above 0, and one share fills it', () => {
  const slices = (...shares: number[]) =>
    donut(
      shares.map((proportion, index) => ({ proportion, color: `#${index}` })),
      50,
      [50, 40],
    );
  expect(slices(70, 0, 30).map(({ fill }) => fill)).toEqual(['#0', '#2']);
  expect(slices(50, 50)[0]!.d).toMatch(/^M50 0A50 50 0 0 1 50\.\d+ 99\.\d+L/);
  expect(slices(0, 100)[0]).toMatchObject({ fill: '#1', fillRule: 'evenodd' });
  expect(slices(0)).toEqual([]);
});
