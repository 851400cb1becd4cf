import { Refusal, kept, type Account, type Area, type Call, type Text } from '../brokerage.ts';
import { send } from '../letters.ts';
import { randomToken } from './sessions.ts';

const LIFETIME = 86_400_000;

/** What a mailed link does when it is opened. */
type Purpose = 'activation' | 'device' | 'reset' | 'unlock' | 'freeze';

interface Link {
  token: string;
  expiresAt: number;
}

/** The links that still work: a newer one of a purpose takes the place of the older. */
const linksOf = kept<Account, Map<Purpose, Link>>(() => new Map());

/** Mails a link into the app. Its path has `:token` where the link's token belongs. */
export function mailLink(call: Call, account: Account, purpose: Purpose, path: string, text: Text) {
  const token = randomToken();
  linksOf(account).set(purpose, { token, expiresAt: Date.now() + LIFETIME });
  const link = call.origin + path.replace(':token', token);
  send(call, { to: account.email, kind: 'mail', text, link });
}

/** Whose link it is. One that has served, was replaced or is too old is nobody's. */
export function ownerOfLink({ brokerage }: Call, purpose: Purpose, token: string) {
  const owner = brokerage.accounts.find((account) => {
    const link = linksOf(account).get(purpose);
    return link?.token === token && link.expiresAt > Date.now();
  });
  if (!owner) throw new Refusal(5011, 'This link is no longer valid.', '此連結已失效。');
  return owner;
}

/** The same, for the link's one time. */
export function followLink(call: Call, purpose: Purpose, token: string) {
  const owner = ownerOfLink(call, purpose, token);
  linksOf(owner).delete(purpose);
  return owner;
}

export const links: Area = {
  set: {
    expireLinks(account) {
      for (const link of linksOf(account).values()) link.expiresAt = 0;
    },
  },
  buttons: { 'Expire mailed links': { expireLinks: true } },
};
