import { Amount, BigNumber, floorN } from 'kestrova-native-ui';
import { TRANSFER_FEE } from '@/api/money/orders';
import { graphql, type ResultOf } from '@/api/graphql';
import { calculateTransferFee } from '@/api/money/payments';
import { memberQuery } from '@/api/operations/memberQuery';

const GET_FEES = graphql(`
  query GetTransferFees {
    withdrawalFees {
      twd
    }
    perTxFiatLimits {
      customerPerTxFiatLimits {
        twd
      }
      globalPerTxFiatLimits {
        twd
      }
      excessFix
    }
  }
`);

export type TransferFees = ResultOf<typeof GET_FEES>;

/** What the bank charges for a payout, and the limits that decide which fee counts. */
export const useTransferFees = memberQuery('_GetTransferFees', GET_FEES, (fees) => fees);

type Payout = {
  total: Amount;
  isCorporate: boolean;
  /** Whether the account is at the bank that pays out, which then charges nothing. */
  isIntraBank: boolean;
  /** Charges the fee in any case. */
  hasFee: boolean;
};

/** What reaches the member's bank account out of a total, and the fee in TWD if there is one. */
export function payoutOf(
  { total, isCorporate, isIntraBank, hasFee }: Payout,
  fees: TransferFees | undefined,
) {
  if (isIntraBank && !hasFee) return { net: total };
  const limits = fees?.perTxFiatLimits;
  const fee = calculateTransferFee({
    isCorporate,
    customerLimit: limits?.customerPerTxFiatLimits?.twd,
    globalLimit: limits?.globalPerTxFiatLimits?.twd ?? '0',
    amount: total.value,
    excessFee: limits?.excessFix ?? '0',
    transferFee: fees?.withdrawalFees?.twd ?? String(TRANSFER_FEE),
  });
  const net = floorN(new BigNumber(total.value).minus(fee), 0);
  return { net: new Amount(net, total.currency, total.precision), fee };
}
