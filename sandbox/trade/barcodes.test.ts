import assert from 'node:assert/strict';
import { test } from 'node:test';
import { barcodesOf } from './barcodes.ts';

test('the three lines carry date, number and amount, and check each other', () => {
  // Late on the 30th in UTC is the 31st in Taiwan.
  const expireAt = Date.UTC(2026, 11, 30, 17);
  assert.deepEqual(barcodesOf('7020', expireAt, '123456789012'), {
    code1: '1512316KX',
    code2: '0000123456789012',
    code3: '12314X000007020',
    expireAt: String(expireAt),
  });
});
