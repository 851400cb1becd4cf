import { changeLanguage, translate } from '@/services/i18n';
import { usdAccountRow } from './rules';

beforeAll(() => changeLanguage('en'));

const BIND = 'Bind Union Bank of Taiwan';
const BOUND = 'Union Bank of Taiwan';

test.each([
  [{}, BIND, 'Unverified', true],
  [{ status: 'VERIFIED' }, BIND, 'Unverified', true],
  [{ status: 'UNVERIFIED', bankAccountNumber: '005400123456' }, BIND, 'Unverified', true],
  [{ status: 'REJECTED', bankAccountNumber: '005400123456' }, BIND, 'Rejected', true],
  [{ status: 'PROCESSING', bankAccountNumber: '005400123456' }, BOUND, 'Verifying...', false],
  [{ status: 'DISABLED', bankAccountNumber: '005400123456' }, BOUND, 'Disabled', false],
  [{ status: 'VERIFIED', bankAccountNumber: '005400123456' }, BOUND, '*3456', false],
])('%j reads %s, %s', (account, text, value, isOpen) => {
  expect(usdAccountRow(account, translate)).toEqual({ text, value, isOpen });
});
