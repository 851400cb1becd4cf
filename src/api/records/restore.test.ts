import { defaults } from './records';
import { readEntry, writeEntry } from './restore';

const entry = (root: object, old: object = {}) => JSON.stringify({ ROOT_QUERY: root, ...old });

test.each([null, '', '{"ROOT_QUERY":{"auth"', 'null', '[]', '{"auth":{"accessToken":"T"}}'])(
  'the entry %j leaves the defaults',
  (text) => {
    expect(readEntry(text)).toBe(defaults);
  },
);

test.each([
  ['a part of a record', { language: 'en' }, { language: 'en' }],
  ['a field that is unknown', { hideAssets: true, theme: 'dark' }, { hideAssets: true }],
  ['values of another kind', { passcode: 1234, autoLogout: 'yes', navDuration: null }, {}],
  ['values that nobody can choose', { fiatCurrency: 'EUR', language: 'ja', duration: 'HOUR' }, {}],
  ['a count below none', { wrongPins: -1000 }, {}],
  ['a record of another kind', [], {}],
])('%s is laid over the defaults', (_, preference, expected) => {
  const records = readEntry(entry({ auth: { accessToken: 'T' }, preference }));
  expect(records).toEqual({
    ...defaults,
    auth: { ...defaults.auth, accessToken: 'T' },
    preference: { ...defaults.preference, ...expected },
  });
});

test.each([
  ['["BTC"]', '["BTC"]'],
  ['[1]', '[]'],
  ['{}', '[]'],
  ['BTC', '[]'],
])('the favourites %s read %s', (saved, read) => {
  expect(readEntry(entry({ favorite: { currencies: saved } })).favorite.currencies).toBe(read);
});

test('the records of early versions win over those beside them', () => {
  const text = entry(
    { auth: { accessToken: 'late', email: 'late' } },
    { '$ROOT_QUERY.auth': { accessToken: 'early' } },
  );
  expect(readEntry(text).auth).toEqual({ ...defaults.auth, accessToken: 'early' });
});

test('what is written is read back', () => {
  const records = {
    ...defaults,
    auth: { ...defaults.auth, account: 'a', isActivated: true, enabledTwoFactors: ['SMS'] },
    notification: { pushToken: 'P', hasShownPurpose: true },
  };
  expect(readEntry(writeEntry(records))).toEqual(records);
});
