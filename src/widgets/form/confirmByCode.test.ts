import { Alert } from 'kestrova-native-ui';
import { getUser } from '@/api/profile';
import { changeLanguage } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { confirmByCode } from './confirmByCode';

jest.mock('@/api/profile', () => ({ getUser: jest.fn() }));
jest.mock('@/services/navigation', () => ({ NavigationService: { navigate: jest.fn() } }));
const ask = jest.spyOn(Alert, 'ask').mockResolvedValue(false);

beforeAll(() => changeLanguage('en'));

test.each([
  ['has a second factor after all', async () => ({ twoFactorType: 'SMS' }), 1, 0],
  ['has none', async () => ({ twoFactorType: 'NOT_ACTIVATED' }), 0, 1],
  ['stays unknown', () => Promise.reject(new Error('No answer')), 0, 0],
])('a member whose profile had not come yet %s', async (_, answer, opened, asked) => {
  jest.clearAllMocks();
  jest.mocked(getUser).mockImplementation(answer as never);
  await confirmByCode({ factor: 'NOT_ACTIVATED', act: async () => ({ data: {} }) });
  expect(NavigationService.navigate).toHaveBeenCalledTimes(opened);
  expect(ask).toHaveBeenCalledTimes(asked);
});
