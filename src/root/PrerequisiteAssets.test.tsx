import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'kestrova-native-ui';
import { updateRecord } from '@/api/records/records';
import { useAuth } from '@/api/records/session';
import { startStream } from '@/api/stream/StreamProvider';
import * as fonts from './fonts';
import { PrerequisiteAssets } from './PrerequisiteAssets';
import { captureError } from '@/services/errorReports';
import * as i18n from '@/services/i18n';
import { secrets } from '@/services/secrets';
import { storage } from '@/services/storage';

jest.mock('@/api/stream/StreamProvider', () => ({ startStream: jest.fn() }));
jest.mock('./fonts', () => ({ loadFonts: jest.fn() }));
jest.mock('@/services/errorReports', () => ({
  captureError: jest.fn(),
  setReportedUser: () => {},
}));

const secure: Record<string, string> = { accessToken: 'T', refreshToken: 'R' };
jest.spyOn(secrets, 'write').mockResolvedValue();

function Screen() {
  const t = i18n.useTranslate();
  return <Text testID="screen">{`${useAuth().accessToken} ${t('cancel')}`}</Text>;
}

const show = () =>
  render(
    <PrerequisiteAssets>
      <Screen />
    </PrerequisiteAssets>,
  );

const shown = () => screen.queryByTestId('screen')?.props.children;
const settle = () => act(() => new Promise<void>((resolve) => void setTimeout(resolve, 20)));

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(fonts.loadFonts).mockResolvedValue();
  jest.spyOn(secrets, 'read').mockImplementation(async (name) => secure[name] ?? null);
  const preference = { language: 'zh-TW' };
  await storage.write('kestrova', JSON.stringify({ ROOT_QUERY: { auth: {}, preference } }));
});

test('nothing shows before the state is restored, even when a font has failed', async () => {
  jest.mocked(fonts.loadFonts).mockRejectedValue(new Error('No font'));
  let unlock = () => {};
  jest.spyOn(secrets, 'read').mockImplementation(async (name) => {
    await new Promise<void>((resolve) => (unlock = resolve));
    return secure[name] ?? null;
  });
  await show();
  await settle();
  expect(captureError).toHaveBeenCalledWith(new Error('No font'));
  for (const _ of ['accessToken', 'refreshToken', 'passcode']) {
    expect(shown()).toBeUndefined();
    unlock();
    await settle();
  }
  expect(shown()).toBe('T 取消');
});

test('the app waits for its texts when they can not be loaded at once', async () => {
  jest.spyOn(i18n, 'changeLanguage').mockRejectedValueOnce(new Error('offline'));
  jest.spyOn(i18n, 'hasText').mockReturnValueOnce(false);
  await show();
  await settle();
  expect(shown()).toBeUndefined();
  await act(() => i18n.changeLanguage('zh-TW'));
  await settle();
  expect(shown()).toBe('T 取消');
});

test('whatever fails while the state is restored, the texts are those of the chosen language', async () => {
  await i18n.changeLanguage('en');
  jest.mocked(startStream).mockImplementationOnce(() => {
    throw new Error('No prices');
  });
  await show();
  await settle();
  expect(shown()).toBe('T 取消');
});

test('the language follows the preference', async () => {
  await show();
  await settle();
  await act(() => updateRecord('preference', { language: 'en' }));
  await settle();
  expect(shown()).toBe('T Cancel');
});
