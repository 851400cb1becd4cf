/*
 * Builds the objects that the stream is sent, without sending them. A member's filters in the auth
 * message name the fiat's market, as marketsMessage does for a subscription without a token.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { CLIENT_ID } from '@/services/credentials';
import { FIAT_CURRENCY, type FiatCurrency } from '../currency';

/** Authenticates without telling the secret half of the token. */
export function authMessage(accessToken: string, fiat: FiatCurrency, nonce: number) {
  // A token of key:secret gives key as the apiKey, while secret only keys the HMAC over the
  // nonce's decimal digits. A missing half becomes an empty text.
  const [apiKey = '', secret = ''] = accessToken.split(':');
  return {
    clientId: CLIENT_ID,
    action: 'auth',
    apiKey,
    filters: ['order', `pricing.${FIAT_CURRENCY[fiat].market}`],
    nonce,
    signature: bytesToHex(hmac(sha256, utf8ToBytes(secret), utf8ToBytes(String(nonce)))),
  };
}

export const marketsMessage = (action: 'sub' | 'unsub', fiat: FiatCurrency) => ({
  action,
  subscriptions: [{ channel: 'pricing', market: `all_${FIAT_CURRENCY[fiat].market}` }],
  combineSnapshots: true,
});

export const INDEX_PRICE_MESSAGE = {
  action: 'sub',
  subscriptions: [{ channel: 'index_price', market: 'usdtwd' }],
};
