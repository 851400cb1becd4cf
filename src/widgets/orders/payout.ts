import { Amount, BigNumber, floorN } from 'kestrova-native-ui';
import { TRANSFER_FEE } from '@/api/money/orders';
import { graphql, type ResultOf } from '@/api/graphql';
import { calculateTransferFee } from '@/api/money/payments';
import { memberQuery } from '@/api/operations/memberQuery';
import { useProfile, type User } from '@/api/profile';

const GET_FEES = graphql(`
  query GetTransferFees($isCorporate: Boolean!) {
    withdrawalFees {
      twd
    }
    perTxFiatLimits @include(if: $isCorporate) {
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

/** What the bank charges for a payout, and the limits that decide which fee counts for a company. */
const useTransferFees = memberQuery('_GetTransferFees', GET_FEES, (fees) => fees);

type Payment = {
  total: Amount;
  isCorporate: boolean;
  /** Whether the account is at the bank that pays out, which then charges nothing. */
  isIntraBank: boolean;
  /** Charges the fee in any case. */
  hasFee: boolean;
};

/** What reaches the member's bank account out of a total, and the fee in TWD if there is one. */
export function payoutOf(
  { total, isCorporate, isIntraBank, hasFee }: Payment,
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

type Member = User<'withdrawalBankAccount'>;
type BankAccount = Omit<Member['withdrawalBankAccount'], 'status' | 'intraBank'>;

/** A payment to the member's own account at a bank. */
export type Payout = { bank: BankAccount; net: Amount; fee?: string };

/**
 * What reaches the member's bank account of a payout in TWD, in the form that `Loaded` takes. Nobody should agree to an
 * account or a fee from the cache: there are data only once the server has sent both.
 */
export function useBankPayout(total: Amount, hasFee = false) {
  const profile = useProfile({ skipCache: true, needs: ['withdrawalBankAccount'] });
  const isCorporate = profile.data?.user.isCorporate === true;
  const fees = useTransferFees('DepositToBank', { isCorporate });
  const error = profile.error ?? fees.error;

  function toPayout({ withdrawalBankAccount: bank }: Member): Payout {
    const isIntraBank = bank.intraBank === true;
    return { bank, ...payoutOf({ total, isCorporate, isIntraBank, hasFee }, fees.data) };
  }
  return {
    data: profile.data && fees.data && !error ? toPayout(profile.data.user) : undefined,
    loading: profile.loading || fees.loading,
    error,
    refetch() {
      void profile.refetch();
      void fees.refetch();
    },
  };
}
