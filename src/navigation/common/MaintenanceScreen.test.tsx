import { render } from '@testing-library/react-native';
import { useAppState } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { serve } from '@/api/client/testServer';
import { NavigationService } from '@/services/navigation';
import { MaintenanceScreen } from './MaintenanceScreen';

jest.mock('kestrova-native-ui', () => ({
  ...jest.requireActual('kestrova-native-ui'),
  useAppState: jest.fn(),
}));
jest.mock('@/widgets/page/DarkStatusBar', () => ({ DarkStatusBar: () => null }));

const dismissAll = jest.spyOn(NavigationService, 'dismissAll').mockReturnValue(undefined);
jest.spyOn(console, 'warn').mockReturnValue(undefined);

const props = { route: { params: {} } } as ComponentProps<typeof MaintenanceScreen>;

test.each([
  ['stays', 'is out of reach', undefined, 0],
  ['stays', 'answers with an error status', { status: 503 }, 0],
  ['stays', 'is still at it', { errors: [{ message: '', code: 9999999 }] }, 0],
  ['closes', 'answers', { data: { me: null } }, 1],
  ['closes', 'answers with errors', { errors: [{ message: 'No' }] }, 1],
])('the notice %s when the server %s', async (_, __, answer, times) => {
  serve(() => answer);
  await render(<MaintenanceScreen {...props} />);
  dismissAll.mockClear();
  await jest.mocked(useAppState).mock.lastCall?.[0].onForeground?.();
  expect(dismissAll).toHaveBeenCalledTimes(times);
});
