import { moveEnd, periodError, periodOf, toSeconds } from './period';

test.each([
  ['last1M', '2028-03-15', '2028-02-14', '2028-03-15'],
  ['last1Y', '2029-06-01', '2028-01-01', '2028-12-31'],
  ['this1Y', '2028-01-01', '2028-01-01', '2028-01-01'],
  ['custom', '2029-03-01', '2028-03-01', '2029-03-01'],
] as const)('%s on %s', (preset, day, start, end) => {
  const period = periodOf(preset, day);
  expect(period).toEqual({ start, end });
  expect(periodError(period)).toBeUndefined();
});

const YEAR = { start: '2026-01-01', end: '2026-12-31' };

test.each([
  ['a day within the year', 'end', '2026-03-01', { start: '2026-01-01', end: '2026-03-01' }],
  ['a start too long before', 'start', '2025-06-01', { start: '2025-06-01', end: '2026-06-01' }],
  ['an end too long after', 'end', '2027-06-01', { start: '2026-06-01', end: '2027-06-01' }],
  ['a start after the end', 'start', '2027-02-01', { start: '2027-02-01', end: '2026-12-31' }],
  ['a year that is being typed', 'start', '', { start: '', end: '2026-12-31' }],
] as const)('%s moves the other end only if it has to', (_, moved, day, period) => {
  expect(moveEnd(YEAR, moved, day)).toEqual(period);
});

test('a period that ends before it starts, or is too long, is no period', () => {
  expect(periodError({ start: '2026-01-02', end: '2026-01-01' })).toMatch('start_time');
  expect(periodError({ start: '2026-01-01', end: '2027-01-02' })).toMatch('max_range');
});

test('a period runs from the first to the last second of its days', () => {
  const { startTime, endTime } = toSeconds({ start: '2026-02-28', end: '2026-02-28' });
  expect(new Date(startTime * 1000)).toEqual(new Date(2026, 1, 28));
  expect(new Date(endTime * 1000)).toEqual(new Date(2026, 1, 28, 23, 59, 59));
});
