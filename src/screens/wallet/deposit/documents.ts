import { graphql, type VariablesOf } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import { moveOnce } from '../moveOnce';

/** Where the member sends a deposit. */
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
  (data) => data?.me?.fiatDepositBankInfo,
);

const TOP_UP = graphql(`
  mutation LineBankTopUp($amount: NumberString!) {
    lineBankTopUp(amount: $amount) {
      success
      amount
      responseMessage
      id
    }
  }
`);

const lineBankTopUp = mutation('', TOP_UP);

/** Pulls TWD out of the bound LINE Bank account. */
export const useTopUp = moveOnce(
  (sent: VariablesOf<typeof TOP_UP>) => lineBankTopUp('TWDDepositConfirmScreen', sent),
  ({ amount }) => ({ currency: 'TWD', amount, type: /LINE_BANK_DEPOSIT/ }),
);
