import type { FiatCurrency } from '../currency';

/** What `public/stream.js` has got while a browser was still loading the app. */
type EarlySocket = {
  socket: WebSocket;
  /** Whose markets it has asked for, if any. */
  fiat?: FiatCurrency;
  messages: MessageEvent[];
};

declare global {
  var earlyStream: EarlySocket | undefined;
}

/** Hands the socket out once, unless it is lost, leads elsewhere or has asked for other markets than these. */
export function takeEarlySocket(url: string, fiat: FiatCurrency | undefined) {
  const early = globalThis.earlyStream;
  globalThis.earlyStream = undefined;
  if (!early) return undefined;
  const { socket } = early;
  const isOfUse = socket.url === url && (!early.fiat || early.fiat === fiat);
  if (isOfUse && socket.readyState <= WebSocket.OPEN) return early;
  socket.close();
  return undefined;
}
