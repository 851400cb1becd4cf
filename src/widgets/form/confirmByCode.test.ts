import { Alert, hideSnackBar } from 'kestrova-native-ui';
import { getUser } from '@/api/profile';
import { changeLanguage } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { confirmByCode } from './confirmByCode';

jest.mock('@/api/profile', () => ({ getUser: jest.fn() }));
jest.mock('@/services/navigation', () => ({
  NavigationService: { navigate: jest.fn(), getActivePageName: jest.fn() },
}));

/** What came of it: a code is asked for, the member is told to set up a second factor, or it is done without one. */
const steps: string[] = [];

beforeAll(() => changeLanguage('en'));
// Its message would outlive the test.
afterAll(hideSnackBar);
beforeEach(() => {
  steps.length = 0;
  jest.mocked(NavigationService.navigate).mockImplementation(() => void steps.push('code'));
  jest.spyOn(Alert, 'ask').mockImplementation(async () => steps.push('advice') < 0);
});

test.each([
  ['has a second factor after all', async () => ({ twoFactorType: 'SMS' }), ['code', 'code']],
  ['has none', async () => ({ twoFactorType: 'NOT_ACTIVATED' }), ['advice', 'done']],
  ['stays unknown', () => Promise.reject(new Error('No answer')), []],
])('a member whose profile had not come yet %s', async (_, answer, expected) => {
  jest.mocked(getUser).mockImplementation(answer as never);
  const act = async () => ({ data: { step: steps.push('done') } });
  await confirmByCode({ act });
  await confirmByCode({ goesWithout: true, act });
  expect(steps).toEqual(expected);
});
