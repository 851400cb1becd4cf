import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { moveOnce } from '../moveOnce';

const lineBankTopUp = mutation(
  '',
  graphql(`
    mutation LineBankTopUp($amount: NumberString!) {
      lineBankTopUp(amount: $amount) {
        success
        amount
        responseMessage
        id
      }
    }
  `),
);

/** Pulls TWD out of the bound LINE Bank account. */
export const useTopUp = moveOnce(
  'top-up',
  (amount: string) => lineBankTopUp('TWDDepositConfirmScreen', { amount }),
  (amount) => ({ currency: 'TWD', amount, type: /LINE_BANK_DEPOSIT/ }),
);
