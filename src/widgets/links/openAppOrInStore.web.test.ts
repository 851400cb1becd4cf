import { openOutside } from '@/services/openOutside';
import { openAppOrInStore } from '@/widgets/links/openAppOrInStore.web';

jest.mock('@/services/openOutside', () => ({ openOutside: jest.fn() }));
jest.mock('@/widgets/links/mobileDevice', () =>
  jest.requireActual('@/widgets/links/mobileDevice.web'),
);

const pages = { ios: 'app-store', android: 'play' };
const KEY = 'otpauth://totp/Kestrova';

const SAFARI = 'Version/18.0 Mobile/15E148 Safari/604.1';
const CHROME = 'Chrome/140.0 Safari/537.36';

beforeEach(() => {
  jest.useFakeTimers();
  window.open = jest.fn();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['iPhone', SAFARI, KEY, [], ['app-store']],
  ['Android', CHROME, KEY, [KEY], ['play']],
  ['Android', CHROME, '', [], ['play']],
  ['Android', CHROME, 'javascript:alert(1)', [], ['play']],
  ['Macintosh', CHROME, KEY, [], ['app-store']],
  ['Windows', CHROME, '', [], ['play']],
])(
  'on %s with %s the link %j opens %j and the store %j',
  async (system, browser, link, ...opened) => {
    const userAgent = `${system} ${browser}`;
    jest.spyOn(globalThis, 'navigator', 'get').mockReturnValue({ userAgent } as Navigator);
    jest.mocked(openOutside).mockClear();
    await openAppOrInStore(link, pages);
    jest.runAllTimers();
    const first = (calls: unknown[][]) => calls.map(([address]) => address);
    expect([
      first(jest.mocked(window.open).mock.calls),
      first(jest.mocked(openOutside).mock.calls),
    ]).toEqual(opened);
  },
);
