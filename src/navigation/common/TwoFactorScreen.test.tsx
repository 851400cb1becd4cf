import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { hideSnackBar } from 'kestrova-native-ui';
import { NavigationService } from '@/services/navigation';
import type { TwoFactorParams } from '@/services/routes';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { TwoFactorScreen } from './TwoFactorScreen';

jest.mock('@/widgets/page/Screen', () => ({ Screen: () => null }));

// What the code confirms is a function, which no saved state could hold: the app saves none.
jest.spyOn(console, 'warn').mockReturnValue(undefined);

const Page = () => null;
const Navigation = createStaticNavigation(
  createStackNavigator({
    screenOptions: { animation: 'none' },
    screens: { Form: Page, TwoFactorModal: TwoFactorScreen as never, HistoryModal: Page },
  }),
);

const routes = () => NavigationService.getRootState()!.routes;
const names = () => routes().map(({ name }) => name);

/** Has an action confirmed, and gives what the code screen was opened with. */
async function open(send = async () => ({ data: {} })) {
  await act(() => confirmByCode({ factor: 'SMS', send, act: async () => ({ data: {} }) }));
  return routes().at(-1)!.params as TwoFactorParams;
}

beforeEach(async () => {
  await render(<Navigation ref={NavigationService.navigationRef} />);
});
// Its message would outlive the test.
afterAll(hideSnackBar);

test('a request for a code that is refused late closes no code screen but its own', async () => {
  const refused = async () => ({ error: new Error('No') }) as never;
  const first = await open(refused);
  await act(async () => NavigationService.back());
  const second = await open(refused);
  await act(async () => first.onSend!(false));
  expect(names()).toEqual(['Form', 'TwoFactorModal']);
  await act(async () => second.onSend!(false));
  expect(names()).toEqual(['Form']);
});

test('a code screen that is open already closes for whatever it confirms by now', async () => {
  await open();
  await act(async () => NavigationService.navigate('HistoryModal'));
  const { onSubmit } = await open();
  expect(names()).toEqual(['Form', 'TwoFactorModal']);
  await act(async () => onSubmit('123456', '7'));
  expect(names()).toEqual(['Form']);
});
