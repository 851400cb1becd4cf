/** What an application may ask for, in the order in which the member reads it. */
const SCOPES = [
  'kestrova.order.read',
  'kestrova.order.history',
  'kestrova.order.write',
  'kestrova.wallet.read',
  'kestrova.wallet.history',
  'kestrova.wallet.write',
  'kestrova.wallet.execute',
  'kestrova.member.read',
] as const;

/** The scopes of a link that the member can be told about: nothing else is asked for in their name. */
export function readScopes(text: string) {
  const asked = text.split(/[\s,]+/);
  return SCOPES.filter((scope) => asked.includes(scope));
}
