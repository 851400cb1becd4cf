import { secrets } from '@/services/secrets';
import { storage } from '@/services/storage';
import { eraseStorage, keepRecords, restoreRecords } from './persistence';
import { defaults, getRecords, setRecords, updateRecord } from './records';
import { signOut, storeAuth } from './session';

const held: Record<string, string> = {};
jest.spyOn(secrets, 'read').mockImplementation(async (key) => held[key] ?? null);
jest.spyOn(secrets, 'write').mockImplementation(async (key, text) => {
  held[key] = text;
});

const TOKENS = { accessToken: 'T', refreshToken: 'R' };
const NONE = { accessToken: '', refreshToken: '', passcode: '' };

const entry = (auth: object = {}) =>
  JSON.stringify({
    ROOT_QUERY: { auth: { account: 'a', ...auth }, preference: { language: 'en' } },
  });

async function start(text: string | null, secure: object) {
  Object.assign(held, NONE, secure);
  if (text === null) await storage.remove('kestrova');
  else await storage.write('kestrova', text);
  setRecords(defaults);
  await restoreRecords();
  const { auth, preference } = getRecords();
  return [auth.accessToken, auth.account, preference.passcode, preference.language];
}

const secure = { ...TOKENS, passcode: '1234' };

test.each([
  ['its entry and its secrets', entry(), ['T', 'a', '1234', 'en'], secure],
  ['no entry, as after a new installation', null, ['', '', '', 'default'], NONE],
  ['an entry that is broken', '{"ROOT', ['', '', '', 'default'], NONE],
  ['an entry of another shape', '{"version":9}', ['', '', '', 'default'], NONE],
  [
    'an early entry with its own token',
    entry({ accessToken: 'E' }),
    ['E', 'a', '1234', 'en'],
    secure,
  ],
  ['a token that no header takes', entry({ accessToken: 'é' }), ['', '', '1234', 'en'], secure],
])('a phone with %s', async (_, text, expected, left) => {
  expect(await start(text, secure)).toEqual(expected);
  expect(held).toEqual(left);
});

test('a secret that can not be read signs out, and keeps what is no secret', async () => {
  jest.mocked(secrets.read).mockImplementation(async (key) => {
    if (key === 'passcode') throw new Error('The device is locked');
    return held[key] ?? null;
  });
  expect(await start(entry(), secure)).toEqual(['', '', '', 'en']);
});

test('changes are saved once they have come to rest, a session and a wrong PIN at once', async () => {
  await start(null, {});
  jest.useFakeTimers();
  const write = jest.spyOn(storage, 'write');
  keepRecords();
  for (const hideAssets of [true, false, true]) {
    updateRecord('preference', { hideAssets });
    await jest.advanceTimersByTimeAsync(100);
  }
  await jest.advanceTimersByTimeAsync(399);
  expect(write).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(write).toHaveBeenCalledTimes(1);

  storeAuth({ account: 'a', ...TOKENS });
  await jest.advanceTimersByTimeAsync(0);
  expect(held).toMatchObject(TOKENS);
  const text = await storage.read('kestrova');
  expect(JSON.parse(text!).ROOT_QUERY.auth).toMatchObject({ account: 'a', accessToken: '' });

  updateRecord('preference', { wrongPins: 1 });
  await jest.advanceTimersByTimeAsync(0);
  expect(await storage.read('kestrova')).toContain('"wrongPins":1');

  signOut();
  await jest.advanceTimersByTimeAsync(0);
  expect(held).toEqual(NONE);
});

test('erasing waits for a save that is under way, and none follows', async () => {
  const write = storage.write;
  let finish = () => {};
  const slow = new Promise<void>((resolve) => (finish = resolve));
  jest
    .spyOn(storage, 'write')
    .mockImplementationOnce((...given) => slow.then(() => write(...given)));
  storeAuth({ account: 'a', ...TOKENS });
  await jest.advanceTimersByTimeAsync(0);
  const erasing = eraseStorage();
  updateRecord('preference', { wrongPins: 2 });
  finish();
  await erasing;
  await jest.advanceTimersByTimeAsync(1000);
  expect(await storage.read('kestrova')).toBeNull();
  expect(held).toEqual(NONE);
});
