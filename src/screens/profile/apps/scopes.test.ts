import { readScopes } from './scopes';

test.each([
  ['kestrova.member.read kestrova.order.read', ['kestrova.order.read', 'kestrova.member.read']],
  ['kestrova.order.read,kestrova.wallet.steal', ['kestrova.order.read']],
  ['kestrova.order kestrova toString', []],
  ['', []],
])('of "%s" the member is asked for %j', (text, asked) => expect(readScopes(text)).toEqual(asked));
