import { graphql } from '../graphql';
import { memberQuery } from './memberQuery';

/** The company's account that a member sends a fiat to. */
export const useDepositAccount = memberQuery(
  '',
  graphql(`
    query GetDepositAccount($fiat: FiatCurrency!) {
      me {
        fiatDepositBankInfo(fiat: $fiat) {
          bankCode
          bankName
          bankBranchCode
          bankBranchName
          bankAccountNumber
          bankAccountName
          swift
        }
      }
    }
  `),
  (data) => data.me?.fiatDepositBankInfo,
);
