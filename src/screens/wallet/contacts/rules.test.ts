import { canSave, notesOf, toContact, type Draft } from './rules';

const draft = (fields: Partial<Draft>): Draft => ({
  currency: 'XLM',
  name: 'Savings',
  recipient: 'GABC',
  memo: '',
  network: 'xlm',
  ...fields,
});

test.each([
  ['an address without its memo', draft({}), false],
  ['an address with its memo', draft({ memo: '7' }), true],
  ['a member', draft({ recipient: 'amy@example.com' }), true],
  ['another coin', draft({ currency: 'BTC' }), true],
  ['no name', draft({ currency: 'BTC', name: ' ' }), false],
  ['no recipient', draft({ currency: 'BTC', recipient: ' ' }), false],
])('%s', (_, given, isComplete) => {
  expect(canSave(given)).toBe(isComplete);
});

test('an address goes with its memo and its network, a member without either', () => {
  expect(toContact(draft({ recipient: ' GABC\n', memo: '7' }))).toEqual({
    name: 'Savings',
    currency: 'XLM',
    address: 'GABC memo:7',
    currencyVersion: 'xlm',
  });
  expect(toContact(draft({ recipient: 'amy@example.com', memo: '7' }))).toMatchObject({
    address: 'amy@example.com',
    currencyVersion: null,
  });
});

test('tokens on Ethereum share a note', () => {
  expect(notesOf('LINK').networks).toBe('asset:send_info.erc20');
  expect(notesOf('BTC').networks).toBe('asset:send_info.btc');
});
