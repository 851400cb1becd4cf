import type { FiatCurrency } from '../currency';
import { graphql } from '../graphql';
import { memberQuery } from './memberQuery';

const useAccount = memberQuery(
  '',
  graphql(`
    query GetDepositAccount($fiat: FiatCurrency!, $isUsd: Boolean!) {
      me {
        fiatDepositBankInfo(fiat: $fiat) {
          bankCode
          bankName
          bankBranchCode
          bankBranchName
          bankAccountNumber
          bankAccountName
          swift @include(if: $isUsd)
        }
      }
    }
  `),
  (data) => data.me?.fiatDepositBankInfo,
  { latestOnly: true },
);

/** The company's bank account for deposits. Those in TWD come from within Taiwan, where no bank asks for SWIFT. */
export const useDepositAccount = (caller: string, fiat: FiatCurrency) =>
  useAccount(caller, { fiat, isUsd: fiat === 'USD' });
