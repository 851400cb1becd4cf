import { graphql, type VariablesOf } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { moveOnce } from '../moveOnce';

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
