import { showSnackBar } from 'kestrova-native-ui';
import { Linking } from 'react-native';
import { serve } from '@/api/client/testServer';
import { changeLanguage } from '@/services/i18n';
import { hasNewStoreUpdate } from './store';
import { isNewerVersion } from './versions';

jest.mock('kestrova-native-ui', () => ({
  ...jest.requireActual('kestrova-native-ui'),
  showSnackBar: jest.fn(),
}));

jest.spyOn(console, 'warn').mockReturnValue(undefined);
beforeAll(() => changeLanguage('en'));

test.each([
  ['4.2.0', '4.10.0', true],
  ['4.2.0', '5', true],
  ['4.2.0', '4.2.1-rc', true],
  ['5.0.0', '4.9.9', false],
  ['4.2.0', '4.2.0', false],
  ['4.2', '4.2.1', false],
  ['4.2.0', '4.2.0.1', false],
  ['4.2.0', '', false],
  ['', '4.2.0', false],
  [undefined, '4.2.0', false],
])('for %s the version %s is newer: %s', (installed, other, isNewer) => {
  expect(isNewerVersion(installed, other)).toBe(isNewer);
});

const current = (version: string) => ({
  data: { appVersion: { __typename: 'AppVersion', current: version, minimum: '1' } },
});

test.each([
  ['a newer version', current('9.0.0'), true, 1, 0],
  ['the installed version', current('4.2.0'), false, 0, 0],
  ['an error', { errors: [{ message: 'No' }] }, false, 0, 1],
  ['no answer', undefined, false, 0, 1],
])('a store with %s', async (_, answer, hasUpdate, opened, told) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  jest.mocked(showSnackBar).mockClear();
  serve(() => answer);
  expect(await hasNewStoreUpdate('4.2.0', true)).toBe(hasUpdate);
  expect(open).toHaveBeenCalledTimes(opened);
  expect(showSnackBar).toHaveBeenCalledTimes(told);
});
