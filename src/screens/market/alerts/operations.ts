import { graphql } from '@/api/graphql';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';

/** A device's alerts are known by its push token alone, whoever is signed in. */

export const TICKER = graphql(`
  query Ticker($currency: CryptoCurrency!, $quoteCurrency: AllCurrency) {
    ticker(currency: $currency, quoteCurrency: $quoteCurrency) {
      price
      buyPrice
      sellPrice
    }
  }
`);

/** In TWD. */
export const useAverageCost = memberQuery(
  'getAvgCost',
  graphql(`
    query getAvgCost($currency: CryptoCurrency!) {
      me {
        asset(currency: $currency) {
          avgCost
        }
      }
    }
  `),
  (data) => data.me?.asset?.avgCost,
);

export const ALL_ALERTS = graphql(`
  query allTargetPriceAlert($pushToken: String!) {
    allTargetPriceAlert(pushToken: $pushToken) {
      id
      baseCurrency
      quoteCurrency
      type
      price
      createdAt
    }
  }
`);

export const createTargetPriceAlert = mutation(
  '_createTargetPriceAlert',
  graphql(`
    mutation CreateTargetPriceAlert($targetPriceAlertInput: CreateTargetPriceAlertInput!) {
      createTargetPriceAlert(targetPriceAlertInput: $targetPriceAlertInput) {
        id
        baseCurrency
        type
        price
        createdAt
      }
    }
  `),
);

export const updateTargetPriceAlert = mutation(
  '_updateTargetPriceAlert',
  graphql(`
    mutation UpdateTargetPriceAlert($targetPriceAlertInput: UpdateTargetPriceAlertInput!) {
      updateTargetPriceAlert(targetPriceAlertInput: $targetPriceAlertInput) {
        id
        baseCurrency
        type
        price
        createdAt
      }
    }
  `),
);

export const deleteTargetPriceAlert = mutation(
  '_deleteTargetPriceAlert',
  graphql(`
    mutation DeleteTargetPriceAlert($targetPriceAlertInput: DeleteTargetPriceAlertInput!) {
      deleteTargetPriceAlert(targetPriceAlertInput: $targetPriceAlertInput)
    }
  `),
);
