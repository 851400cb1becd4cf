import { findContacts, trimAddress } from './contact';

const contact = (id: string, fields: object) => ({ id, name: null, suspended: false, ...fields });

const contacts = [
  contact('exchange', { name: 'My other exchange', address: 'bc1qw508d6qejxtdg4y5r3zarvary0c5' }),
  contact('amy', { name: 'Amy', email: 'amy.chen@example.com' }),
  contact('nameless', { address: '0xAbC.1' }),
];

test.each([
  ['', ['exchange', 'amy', 'nameless']],
  ['EXCHANGE', ['exchange']],
  ['y.c', ['amy']],
  ['abc', ['nameless']],
  ['amy ', []],
])('"%s" finds %j', (text, ids) => {
  expect(findContacts(contacts, text).map(({ id }) => id)).toEqual(ids);
});

test.each([
  ['bitcoin:bc1qar0', 'bc1qar0'],
  ['litecoin:ltc1q?amount=0.1&label=x', 'ltc1q'],
  [' bitcoin:bc1qar0\n', 'bc1qar0'],
  ['bc1qar0', 'bc1qar0'],
  ['rXRP?dt=5', 'rXRP?dt=5'],
  ['ａｍｙ＠example.com', 'amy@example.com'],
])('the address in %s is %s', (scanned, address) => {
  expect(trimAddress(scanned)).toBe(address);
});
