import { captureError } from '@/services/errorReports';
import type { FiatCurrency } from '../currency';
import { takeEarlySocket } from './earlySocket';
import { authMessage, INDEX_PRICE_MESSAGE, marketsMessage } from './messages';
import { getNonce } from './nonce';

const RECONNECT_AFTER = 1000;

export type StreamUser = { accessToken: string; fiatCurrency: FiatCurrency };

type Handlers = {
  onMessage: (text: string) => void;
  onOpen: () => void;
  onClose: () => void;
};

const STATES = ['CONNECTING', 'OPEN', 'CLOSING', 'CLOSED'] as const;

/**
 * Keeps one socket open while the app is active. It knows the socket and what is said on it at first; what the
 * messages mean is not its business.
 */
export class StreamConnection {
  #socket?: WebSocket;
  #timer?: ReturnType<typeof setTimeout>;
  #active = true;
  #url: string;
  #user: StreamUser;
  #handlers: Handlers;

  constructor(url: string, user: StreamUser, handlers: Handlers) {
    this.#url = url;
    this.#user = user;
    this.#handlers = handlers;
  }

  getStatus = () => (this.#socket ? STATES[this.#socket.readyState] : 'unknown');

  /** Connects unless a socket is there; answers whether it had to. */
  connect = () => {
    if (this.#socket && this.#socket.readyState !== WebSocket.CLOSED) return false;
    const { accessToken, fiatCurrency } = this.#user;
    const early = takeEarlySocket(this.#url, accessToken ? undefined : fiatCurrency);
    const socket = early?.socket ?? this.#open();
    if (!socket) return false;
    this.#socket = socket;
    const greet = () => {
      this.#handlers.onOpen();
      if (this.#user.accessToken) void this.#authenticate(socket);
      else if (!early?.fiat) this.#send(marketsMessage('sub', this.#user.fiatCurrency));
      this.#send(INDEX_PRICE_MESSAGE);
    };
    // A phone still delivers what was under way when the socket closed, which may be about a member who has left.
    const handleMessage = ({ data }: MessageEvent) => {
      if (socket.readyState === WebSocket.OPEN) this.#handlers.onMessage(String(data));
    };
    socket.onopen = greet;
    socket.onmessage = handleMessage;
    // A socket that was given up isn't replaced.
    socket.onclose = () => {
      if (socket !== this.#socket) return;
      this.#handlers.onClose();
      this.#reconnect();
    };
    if (early?.socket.readyState === WebSocket.OPEN) {
      greet();
      early.messages.forEach(handleMessage);
    }
    return true;
  };

  /** Where a browser forbids the address, the app goes without prices. */
  #open() {
    try {
      return new WebSocket(this.#url);
    } catch (error) {
      captureError(error);
      return undefined;
    }
  }

  setActive(active: boolean) {
    this.#active = active;
    if (active) this.connect();
    else clearTimeout(this.#timer);
  }

  /** A change of the member needs a new socket; a visitor's change of fiat only other markets. */
  setUser(user: StreamUser) {
    const before = this.#user;
    this.#user = user;
    if (before.accessToken !== user.accessToken) {
      this.close();
    } else if (before.fiatCurrency !== user.fiatCurrency) {
      if (user.accessToken) return this.close();
      this.#send(marketsMessage('unsub', before.fiatCurrency));
      this.#send(marketsMessage('sub', user.fiatCurrency));
    }
  }

  close() {
    this.#socket?.close();
  }

  /** Closes for good. */
  dispose() {
    clearTimeout(this.#timer);
    const socket = this.#socket;
    this.#socket = undefined;
    socket?.close();
  }

  #reconnect() {
    clearTimeout(this.#timer);
    if (this.#active) this.#timer = setTimeout(this.connect, RECONNECT_AFTER);
  }

  /** The nonce takes a request, after which another socket or another member may be in place. */
  async #authenticate(socket: WebSocket) {
    const { accessToken, fiatCurrency } = this.#user;
    const nonce = await getNonce();
    if (socket.readyState === WebSocket.OPEN) {
      socket.send(JSON.stringify(authMessage(accessToken, fiatCurrency, nonce)));
    }
  }

  #send(message: object) {
    if (this.#socket?.readyState === WebSocket.OPEN) this.#socket.send(JSON.stringify(message));
  }
}
