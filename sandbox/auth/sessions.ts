import { randomBytes } from 'node:crypto';
import { forgetDevice } from '../alerts/devices.ts';
import { kept, Refusal, type Account, type Area, type Brokerage, type Call } from '../brokerage.ts';

/** In seconds. */
export const LIFETIME = 30 * 86_400;

interface Session {
  account: Account;
  /** The two halves of the access token. */
  key: string;
  secret: string;
  refreshToken: string;
  expiresAt: number;
  isRevoked: boolean;
  /** The last number that was signed on the stream with it. */
  lastNonce: number;
}

const sessionsOf = kept<Brokerage, Map<string, Session>>(() => new Map());

export const randomToken = () => randomBytes(24).toString('hex');

export function openSession(brokerage: Brokerage, account: Account) {
  const [key, secret, refreshToken] = [randomToken(), randomToken(), randomToken()];
  sessionsOf(brokerage).set(key, {
    account,
    key,
    secret,
    refreshToken,
    expiresAt: Date.now() + LIFETIME * 1000,
    isRevoked: false,
    lastNonce: 0,
  });
  return { accessToken: `${key}:${secret}`, refreshToken, createdAt: new Date().toISOString() };
}

/** The session that the first half of an access token belongs to. */
export const sessionOf = (brokerage: Brokerage, key: string) => sessionsOf(brokerage).get(key);

function sessionOfToken(brokerage: Brokerage, token: string) {
  const [key = '', secret] = token.split(':');
  const session = sessionOf(brokerage, key);
  return session?.secret === secret ? session : undefined;
}

/** Whose request it is; nobody's without an access token. */
export function visitor({ brokerage, token }: Call): Account | undefined {
  if (!token) return undefined;
  const session = sessionOfToken(brokerage, token);
  if (!session) throw new Refusal(2001, 'Please sign in again.', '請重新登入。');
  if (session.isRevoked) throw new Refusal(2009, 'You have been signed out.', '您已被登出。');
  if (session.expiresAt < Date.now()) {
    throw new Refusal(2010, 'Your session has expired.', '登入已逾時。');
  }
  return session.account;
}

export function member(call: Call): Account {
  const account = visitor(call);
  if (!account) throw new Refusal(40102, 'Please sign in.', '請先登入。');
  return account;
}

const sessionsOfAccount = (brokerage: Brokerage, account: Account) =>
  [...sessionsOf(brokerage).values()].filter((session) => session.account === account);

/** Signs an account out everywhere, save where the given token is in use. */
export function endSessions(brokerage: Brokerage, account: Account, token = '') {
  const kept = sessionOfToken(brokerage, token);
  for (const session of sessionsOfAccount(brokerage, account)) {
    if (session !== kept) session.isRevoked = true;
  }
}

export const sessions: Area = {
  Query: {
    timestamp: () => Date.now() / 1000,
  },
  Mutation: {
    renewToken({ authInput: { accessToken, refreshToken } }, { brokerage }) {
      const session = sessionOfToken(brokerage, accessToken);
      if (!session || session.isRevoked || session.refreshToken !== refreshToken) {
        throw new Refusal(12008, 'Please sign in again.', '請重新登入。');
      }
      sessionsOf(brokerage).delete(session.key);
      return openSession(brokerage, session.account);
    },

    signOut({ token, pushToken }, { brokerage }) {
      const session = sessionOfToken(brokerage, token);
      if (!session) throw new Refusal(2001, 'You have signed out already.', '您已登出。');
      sessionsOf(brokerage).delete(session.key);
      if (pushToken) forgetDevice(brokerage, pushToken);
      return true;
    },
  },
  set: {
    expire(account, _: true, brokerage) {
      for (const session of sessionsOfAccount(brokerage, account)) session.expiresAt = 0;
    },
    revoke: (account, _: true, brokerage) => endSessions(brokerage, account),
  },
  buttons: {
    'Expire session': { expire: true },
    'End session': { revoke: true },
  },
};
