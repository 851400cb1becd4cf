import { Amount } from 'kestrova-native-ui';
import { payoutOf, type TransferFees } from './payout';

jest.mock('@/api/operations/memberQuery', () => ({ memberQuery: jest.fn() }));

const FEES: TransferFees = {
  withdrawalFees: { twd: '15' },
  perTxFiatLimits: {
    customerPerTxFiatLimits: { twd: 'unlimited' },
    globalPerTxFiatLimits: { twd: '2000000' },
    excessFix: '100',
  },
};

const PERSON = { isCorporate: false, isIntraBank: false, hasFee: false };

test.each([
  ['a sale, at another bank', PERSON, '10000', FEES, '9985', '15'],
  ['a sale, at the same bank', { ...PERSON, isIntraBank: true }, '10000', FEES, '10000', undefined],
  ['a withdrawal', { ...PERSON, isIntraBank: true, hasFee: true }, '10000', FEES, '9985', '15'],
  ['a sale of a broken amount', PERSON, '1000.9', FEES, '985', '15'],
  ['a sale while the fees are unknown', PERSON, '10000', undefined, '9985', '15'],
  [
    'a large sale of a company',
    { ...PERSON, isCorporate: true },
    '3000000',
    FEES,
    '2999900',
    '100',
  ],
])('%s', (_, member, value, fees, net, fee) => {
  const payout = payoutOf({ total: new Amount(value, 'TWD', 0), ...member }, fees);
  expect([payout.net.value, payout.fee]).toEqual([net, fee]);
});
