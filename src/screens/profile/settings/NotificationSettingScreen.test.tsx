import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { checkIsNotificationGranted, goToNotificationSystemSettings } from '@/device/push';
import { changeLanguage } from '@/services/i18n';
import { updatePushNotificationFlags, usePushNotificationFlags } from './operations';
import { NotificationSettingScreen } from './NotificationSettingScreen';

jest.mock('@/device/push', () => ({
  checkIsNotificationGranted: jest.fn(),
  goToNotificationSystemSettings: jest.fn(),
  useNotification: () => 'device',
}));
jest.mock('@/widgets/page/Screen', () => ({
  Screen: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('@/widgets/page/useErrorMessage', () => ({ useErrorMessage: jest.fn() }));
jest.mock('@/widgets/page/useOnReturn', () => ({ useOnReturn: jest.fn() }));
jest.mock('./operations', () => ({
  useNotificationFlags: () => ({}),
  usePushNotificationFlags: jest.fn(),
  updatePushNotificationFlags: jest.fn(async () => ({ data: {} })),
}));

beforeAll(() => changeLanguage('en'));

test.each([
  ['on', true, [true], 0],
  ['on without the permission', false, [], 1],
  ['off, which takes no permission', false, [false], 0],
])('a visitor turns price alerts %s', async (turn, isGranted, sent, asked) => {
  jest.clearAllMocks();
  const targetPriceAlert = turn.startsWith('off');
  jest.mocked(checkIsNotificationGranted).mockResolvedValue(isGranted);
  const data = { pushNotificationFlags: { targetPriceAlert } };
  jest.mocked(usePushNotificationFlags).mockReturnValue({ data } as never);
  await render(<NotificationSettingScreen />);
  expect(screen.queryByText('Email Notification')).toBeNull();

  const [alerts] = screen.getAllByRole('switch');
  await act(async () => fireEvent(alerts!, 'valueChange', !targetPriceAlert));
  expect(
    jest
      .mocked(updatePushNotificationFlags)
      .mock.calls.map(([, { pushNotificationFlagsInput: input }]) => input.targetPriceAlert),
  ).toEqual(sent);
  expect(goToNotificationSystemSettings).toHaveBeenCalledTimes(asked);
});
