import type { Area } from '../brokerage.ts';
import { amount } from '../money.ts';

/** What a member may still sell for money that leaves the brokerage; the same in every market. */
export const quotas: Area = {
  Market: {
    perSellTWDQuota: () => amount('TWD', '1500000'),
    remainingDailyOutboundTWDQuota: () => amount('TWD', '3000000'),
    remainingMonthlyOutboundTWDQuota: () => amount('TWD', '20000000'),
    perSellUSDQuota: () => amount('USD', '50000'),
    remainingDailyOutboundUSDQuota: () => amount('USD', '100000'),
    remainingMonthlyOutboundUSDQuota: () => amount('USD', '600000'),
  },
};
