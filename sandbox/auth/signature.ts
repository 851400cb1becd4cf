import { createHmac, timingSafeEqual } from 'node:crypto';
import { CLIENT_ID, Refusal, type Brokerage } from '../brokerage.ts';
import { sessionOf } from './sessions.ts';

const CLOCK_TOLERANCE = 10_000;

/** The code whose texts the app shows to its user. */
export const REFUSED = 3006;
export const IGNORED = 3000;

export interface SignedMessage {
  clientId: string;
  apiKey: string;
  nonce: number;
  signature: string;
}

/** The account that signed a message on the stream: with the secret half of its access token, over a fresh nonce. */
export function signer(
  brokerage: Brokerage,
  { clientId, apiKey, nonce, signature }: SignedMessage,
) {
  const session = sessionOf(brokerage, apiKey);
  if (clientId !== CLIENT_ID) throw new Refusal(REFUSED, 'Unknown client');
  // The app learns of this from its next request, which renews the token or signs out.
  if (!session || session.isRevoked || session.expiresAt < Date.now()) {
    throw new Refusal(IGNORED, 'Invalid key');
  }
  const isNear = Math.abs(nonce - Date.now()) < CLOCK_TOLERANCE;
  if (!isNear || nonce <= session.lastNonce) throw new Refusal(REFUSED, 'Invalid nonce');
  const expected = createHmac('sha256', session.secret).update(String(nonce)).digest();
  const given = Buffer.from(signature, 'hex');
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) {
    throw new Refusal(REFUSED, 'Invalid signature');
  }
  session.lastNonce = nonce;
  return session.account;
}
