import { member } from '../auth/sessions.ts';
import type { Area } from '../brokerage.ts';

export const payouts: Area = {
  Query: {
    withdrawalFees: () => ({ twd: '15' }),
    perTxFiatLimits(_, call) {
      const everybody = { twd: '2000000' };
      return {
        customerPerTxFiatLimits: member(call).isCompany ? { twd: 'unlimited' } : everybody,
        globalPerTxFiatLimits: everybody,
        excessFix: '30',
      };
    },
  },
};
