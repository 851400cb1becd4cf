import { Linking } from 'react-native';
import { openOutside } from './openOutside';
import { openOutside as openOnWeb } from './openOutside.web';

const openURL = jest.spyOn(Linking, 'openURL');
const open = jest.fn();
Object.assign(window, { open });

test.each([
  ['https://kestrova.example/x?y=1', true],
  ['HTTP://kestrova.example', true],
  ['javascript:alert(1)', false],
  [' https://kestrova.example', false],
  ['intent://kestrova.example', false],
  ['//kestrova.example', false],
  ['tel:110', false],
  ['', false],
])('%j opens outside of the app: %s', async (url, opens) => {
  openURL.mockReset().mockResolvedValue(undefined);
  open.mockReset();
  expect([await openOutside(url), await openOnWeb(url)]).toEqual([opens, opens]);
  expect([openURL, open].map(({ mock }) => mock.calls.length)).toEqual(opens ? [1, 1] : [0, 0]);
});

test('a page that nothing can open is told', async () => {
  openURL.mockReset().mockRejectedValue(new Error('No app'));
  expect(await openOutside('https://kestrova.example')).toBe(false);
});
