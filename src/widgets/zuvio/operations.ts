import { graphql } from '@/api/graphql';

/** A request to pay a fixed amount of one coin, as both sides see it. */
export const GET_ZUVIO_PAYMENT_TRANSACTION = graphql(`
  query MarketScreen_GetZuvioPaymentTransaction($id: String!) {
    zuvioPaymentTransaction(id: $id) {
      id
      title
      currency
      amount
      rebateCurrency
      rebate
      state
      customerMember
      fee
      feeCurrency
      paidAt
      createdAt
      updatedAt
      expireAt
      agentName
    }
  }
`);
