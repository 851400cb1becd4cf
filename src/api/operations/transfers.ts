import { graphql } from '../graphql';
import { GET_FIAT_BALANCE } from './balances';
import { mutation } from './mutation';

/** Coins and fiat money on their way out. */

export const sendWithdrawOTP = mutation(
  '_SendWithdrawOTP',
  graphql(`
    mutation SendWithdrawOTP($transactionInput: TransactionInput!) {
      sendWithdrawOTP(transactionInput: $transactionInput) {
        otpId
      }
    }
  `),
);

export const withdraw = mutation(
  '_Withdraw',
  graphql(`
    mutation Withdraw($transactionInput: TransactionInput!, $otpInput: OTPInput!) {
      withdraw(transactionInput: $transactionInput, otpInput: $otpInput) {
        id
      }
    }
  `),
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

export const withdrawFiat = mutation(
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
