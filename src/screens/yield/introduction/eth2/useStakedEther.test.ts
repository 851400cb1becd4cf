import { readTotal } from './useStakedEther';

const epoch = (totalvalidatorbalance?: unknown, status = 'OK') => ({
  status,
  data: { totalvalidatorbalance },
});

test.each([
  [epoch(1_234_567_500_000_000), '1,234,568 ETH'],
  [epoch(999_499_999_999), '999 ETH'],
  [epoch(34_512_806_500_000_000), '34,512,807 ETH'],
  [epoch(1, 'ERROR'), undefined],
  [epoch(), undefined],
  [epoch(0), undefined],
  [epoch('1'), undefined],
  [{ status: 'OK' }, undefined],
  [null, undefined],
])('%j tells %s', (answer, total) => {
  expect(readTotal(answer)).toBe(total);
});
