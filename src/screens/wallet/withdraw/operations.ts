import type { FiatCurrency } from '@/api/currency';
import { AMOUNT, graphql, type ResultOf } from '@/api/graphql';
import { GET_FIAT_BALANCE } from '@/api/operations/balances';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import type { OtpInput } from '@/widgets/form/confirmByCode';
import type { Account } from '@/widgets/orders/AccountRows';
import { moveOnce } from '../moveOnce';

const GET_LIMITS = graphql(
  `
    query GetPayoutLimits($fiat: FiatCurrency!, $quoteCurrency: AllCurrency, $isTwd: Boolean!) {
      me {
        fiatAsset(currency: $fiat) {
          balance
        }
      }
      market(currency: BTC, quoteCurrency: $quoteCurrency) {
        perSellTWDQuota @include(if: $isTwd) {
          ...Amount
        }
        remainingDailyOutboundTWDQuota @include(if: $isTwd) {
          ...Amount
        }
        remainingMonthlyOutboundTWDQuota @include(if: $isTwd) {
          ...Amount
        }
        perSellUSDQuota @skip(if: $isTwd) {
          ...Amount
        }
        remainingDailyOutboundUSDQuota @skip(if: $isTwd) {
          ...Amount
        }
        remainingMonthlyOutboundUSDQuota @skip(if: $isTwd) {
          ...Amount
        }
      }
      minimumWithdrawal {
        twd @include(if: $isTwd)
        usd @skip(if: $isTwd)
      }
    }
  `,
  [AMOUNT],
);

export type Limits = ResultOf<typeof GET_LIMITS>;

/** The balance in a fiat, and how much of it may leave. */
export const usePayoutLimits = memberQuery('_GetLimit', GET_LIMITS, (limits) => limits);

/** The member's account at the partner bank, and the name in which it stands. */
export const useUsdAccount = memberQuery(
  '_GetUSDAccount',
  graphql(`
    query GetUSDAccount {
      me {
        simpleUser {
          id
          fullName
          usdBankAccount {
            bankCode
            bankName
            bankBranchCode
            bankBranchName
            bankAccountNumber
          }
        }
      }
    }
  `),
  ({ me }): Account => ({
    ...me?.simpleUser?.usdBankAccount,
    bankAccountName: me?.simpleUser?.fullName,
  }),
  { latestOnly: true },
);

export const sendWithdrawFiatOTP = mutation(
  '_SendWithdrawFiatOTP',
  graphql(`
    mutation SendWithdrawFiatOTP($withdrawFiatInput: WithdrawFiatInput!) {
      sendWithdrawFiatOTP(withdrawFiatInput: $withdrawFiatInput) {
        otpId
      }
    }
  `),
);

const withdrawFiat = mutation(
  '_withdrawFiat',
  graphql(`
    mutation WithdrawFiat($withdrawFiatInput: WithdrawFiatInput!, $otpInput: OTPInput) {
      withdrawFiat(withdrawFiatInput: $withdrawFiatInput, otpInput: $otpInput) {
        id
      }
    }
  `),
  {
    refetch: [GET_FIAT_BALANCE],
    refetchWith: ({ withdrawFiatInput }) => ({ currency: withdrawFiatInput.fiat }),
  },
);

export const screenOf = (fiat: FiatCurrency) => `${fiat}WithdrawDetailScreen`;

type Payout = { fiat: FiatCurrency; funds: string };

export const useWithdrawFiat = moveOnce(
  'payout',
  (withdrawFiatInput: Payout, otpInput: OtpInput) =>
    withdrawFiat(screenOf(withdrawFiatInput.fiat), { withdrawFiatInput, otpInput }),
  ({ fiat, funds }) => ({ currency: fiat, amount: funds }),
);
