/*
 * Takes getNonce through a server that fails, answers and fails again, with the clock set by hand.
 */
import { serve } from '../client/testServer';
import { getNonce } from './nonce';

jest.spyOn(console, 'warn').mockReturnValue(undefined);

test("a nonce follows the server's clock, once that is known, and always grows", async () => {
  jest.useFakeTimers({ now: 50_000, doNotFake: ['setTimeout', 'setImmediate', 'queueMicrotask'] });
  serve(() => ({ status: 502 }));
  expect(await getNonce()).toBe(50_000);
  serve(() => ({ data: { timestamp: 12.9 } }));
  // 12.9 is cut to 12 seconds, which puts the device 38,000 ms ahead.
  expect(await getNonce()).toBe(12_000);
  expect(await getNonce()).toBe(12_001);
  serve(() => ({ status: 502 }));
  jest.setSystemTime(50_500);
  // The offset outlives the failure: 50,500 - 38,000.
  expect(await getNonce()).toBe(12_500);
});
