/*
 * Replaces WebSocket in tests, which play the server through open, say and end. Each of these runs
 * inside act, so React has settled before the test goes on.
 */
import { act } from '@testing-library/react-native';

/** A socket whose server is the test. */
export class FakeSocket {
  static CLOSED = 3;
  static OPEN = 1;
  static all: FakeSocket[] = [];

  url: string;
  readyState = 0;
  sent: Record<string, unknown>[] = [];
  onopen = () => {};
  onclose = () => {};
  onmessage: (event: { data: string }) => void = () => {};

  constructor(url: string) {
    this.url = url;
    FakeSocket.all.push(this);
  }
  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  close() {
    // Closing only begins here: 0 or 1 becomes 2, a closed 3 stays, and onclose waits for end.
    this.readyState = Math.max(2, this.readyState);
  }
  open = () =>
    act(async () => {
      this.readyState = 1;
      this.onopen();
    });
  end = () =>
    act(async () => {
      this.readyState = 3;
      this.onclose();
    });
  say = (...messages: unknown[]) =>
    act(async () => {
      for (const message of messages) this.onmessage({ data: JSON.stringify(message) });
      // Gives work that waits on a short timer its turn; this needs jest's fake timers.
      await jest.advanceTimersByTimeAsync(20);
    });
}
