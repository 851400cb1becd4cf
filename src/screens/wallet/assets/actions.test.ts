import { Alert } from 'kestrova-native-ui';
import { NavigationService } from '@/services/navigation';
import { receive, send, withdraw } from './actions';

jest.mock('@/services/navigation', () => ({ NavigationService: { navigate: jest.fn() } }));
jest.mock('@/services/analytics', () => ({}));
jest.mock('@/services/errorReports', () => ({}));
jest.mock('@/services/i18n', () => ({ translate: (key: string) => key }));
jest.mock('@/api/records/session', () => ({
  getIsAuth: () => true,
  getAuth: () => ({ accessToken: 'key:secret', isActivated: true }),
}));

const asked = jest.spyOn(Alert, 'confirm').mockImplementation(() => {});
const { navigate } = jest.mocked(NavigationService);

const member = {
  accountLevel: 2,
  isCorporate: false,
  appTwoFactorSetup: false,
  usdBankAccount: { status: 'VERIFIED' },
};
const at = (accountLevel: number) => ({ ...member, accountLevel });
const company = { ...member, isCorporate: true };
const unbound = { ...member, usdBankAccount: {} };

beforeEach(() => jest.clearAllMocks());

test.each([
  ['a coin is sent from its address book', () => send('BTC', at(1)), 'SendModal'],
  ['a guest verifies first', () => send('BTC', at(0)), 'member_type:tier0_alert'],
  ['a company needs an app', () => send('BTC', company), 'asset:corporate_2fa_warning'],
  [
    'a company with an app',
    () => send('BTC', { ...company, appTwoFactorSetup: true }),
    'SendModal',
  ],
  ['a company may receive without one', () => receive('BTC', company), 'ReceiveModal'],
  ['level 1 may receive coins', () => receive('BTC', at(1)), 'ReceiveModal'],
  ['but no money', () => receive('TWD', at(1)), 'member_type:tier0_alert'],
  ['TWD are paid in', () => receive('TWD', unbound), 'TWDDepositModal'],
  ['USD are paid in', () => receive('USD', member), 'USDDepositModal'],
  ['which takes an account for them', () => receive('USD', unbound), 'BindUnionBankModal'],
  ['so does paying them out', () => withdraw('USD', unbound), 'BindUnionBankModal'],
  ['TWD are paid out', () => withdraw('TWD', unbound), 'TWDWithdrawModal'],
  ['not to a guest', () => withdraw('TWD', at(0)), 'member_type:tier0_alert'],
  ['nor at level 1', () => withdraw('TWD', at(1)), 'member_type:tier1_warning'],
  [
    'nor to a company without an app',
    () => withdraw('TWD', { ...company, accountLevel: 0 }),
    'asset:corporate_2fa_warning_for_withdrawal',
  ],
])('%s', (_, act, leadsTo) => {
  act();
  const ways = [
    ...navigate.mock.calls.map(([route]) => route),
    ...asked.mock.calls.map(([, text]) => text),
  ];
  expect(ways).toEqual([leadsTo]);
});
