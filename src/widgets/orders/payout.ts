import { Amount, BigNumber, floorN } from 'kestrova-native-ui';
import { TRANSFER_FEE } from '@/api/money/orders';
import { graphql, type ResultOf } from '@/api/graphql';
import { calculateTransferFee } from '@/api/money/payments';
import { memberQuery } from '@/api/operations/memberQuery';
import { useProfile } from '@/api/profile';
import type { Account } from './AccountRows';

const GET_TERMS = graphql(`
  query GetTransferFees($isCorporate: Boolean!) {
    me {
      simpleUser {
        id
        withdrawalBankAccount {
          bankCode
          bankName
          bankBranchCode
          bankBranchName
          bankAccountNumber
          bankAccountName
          intraBank
        }
      }
    }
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

type Terms = ResultOf<typeof GET_TERMS>;

export type TransferFees = Omit<Terms, 'me'>;

/** Where a payout goes, what the bank charges, and the limits that decide which fee counts for a company. */
const useTerms = memberQuery('_GetTransferFees', GET_TERMS, (terms) => terms, {
  latestOnly: true,
});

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

/** A payment to the member's own account at a bank. */
export type Payout = { bank: Account; net: Amount; fee?: string };

/** What reaches the member's bank account of a payout in TWD, in the form that `Loaded` takes. */
export function useBankPayout(total: Amount, hasFee = false) {
  const profile = useProfile();
  const isCorporate = profile.data?.user.isCorporate === true;
  const { data, ...query } = useTerms('DepositToBank', { isCorporate });
  // After a reload nobody knows yet whose fee counts.
  if (!profile.data) return { ...profile, data: undefined };

  function toPayout(terms: Terms): Payout {
    const bank = terms.me?.simpleUser?.withdrawalBankAccount;
    const isIntraBank = bank?.intraBank === true;
    return { bank: bank ?? {}, ...payoutOf({ total, isCorporate, isIntraBank, hasFee }, terms) };
  }
  return { ...query, data: data && toPayout(data) };
}
