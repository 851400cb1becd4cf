/*
 * Lets a price arrive before anything is rendered, then mounts the provider and looks at what the
 * first render reads. The socket is a minimal one that counts as open from the start.
 */
import { renderHook } from '@testing-library/react-native';
import { defaults, setRecords } from '../records/records';
import { startStream, StreamDataProvider, useStreamPrice } from './StreamProvider';

test('the first screen has the prices that came while the app was loading', async () => {
  const sockets: FakeSocket[] = [];
  class FakeSocket {
    static OPEN = 1;
    readyState = 1;
    onmessage = (_event: { data: string }) => {};
    constructor() {
      sockets.push(this);
    }
    close() {}
  }
  Object.assign(globalThis, { WebSocket: FakeSocket });
  setRecords(defaults);

  startStream();
  const pr = [{ M: 'btctwd', pr: { bid: '7' } }];
  sockets[0]?.onmessage({ data: JSON.stringify({ c: 'pricing', e: 'snapshot', pr }) });
  const seen: unknown[] = [];
  await renderHook(() => seen.push(useStreamPrice('BTC').sellPrice), {
    wrapper: StreamDataProvider,
  });
  // Only the first render counts; a later one could have the price even if it came too late.
  expect(seen[0]).toBe('7');
  // The provider connects again when it mounts, which must not open a second socket.
  expect(sockets).toHaveLength(1);
});
