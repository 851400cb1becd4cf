import { transformTrendData } from './transformTrendData';

test('a price that is missing, or none, is a hole in the line, not a fall to nothing', () => {
  const points = [
    { datetime: 1000, price: '5' },
    null,
    { datetime: 2000, price: null },
    { datetime: null, price: '6' },
    { datetime: 2500, price: 'n/a' },
    { datetime: '3000', price: '7.5' },
  ];
  expect(transformTrendData(points).map(({ x, y }) => [x.getTime(), y])).toEqual([
    [1000, 5],
    [3000, 7.5],
  ]);
});
