import { trimAddress } from './addresses';

jest.mock('./memberQuery', () => ({ memberQuery: () => {} }));

test.each([
  ['bitcoin:bc1qar0', 'bc1qar0'],
  ['litecoin:ltc1q?amount=0.1&label=x', 'ltc1q'],
  ['bc1qar0', 'bc1qar0'],
  ['rXRP?dt=5', 'rXRP?dt=5'],
])('the address in %s is %s', (scanned, address) => {
  expect(trimAddress(scanned)).toBe(address);
});
