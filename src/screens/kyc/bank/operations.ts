import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { SIMPLE_USER_QUERY } from '@/api/profile/operations';

export const updateBankAccount = mutation(
  '_UpdateBankAccount',
  graphql(`
    mutation UpdateBankAccount($bankAccountInput: BankAccountInput!) {
      updateBankAccount(bankAccountInput: $bankAccountInput) {
        status
        bankCode
        bankName
        bankBranchCode
        bankBranchName
        bankAccountNumber
        bankAccountName
      }
    }
  `),
  { refetch: [SIMPLE_USER_QUERY] },
);
