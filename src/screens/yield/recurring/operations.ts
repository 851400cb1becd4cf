import { graphql, type ResultOf, type VariablesOf } from '@/api/graphql';
import { memberPages } from '@/api/operations/memberPages';
import { memberQuery } from '@/api/operations/memberQuery';
import { mutation } from '@/api/operations/mutation';
import { NavigationService } from '@/services/navigation';
import { matches, sendOnce } from '@/widgets/orders/sendOnce';

const PLAN = graphql(`
  fragment Plan on RecurringRequest @_unmask {
    id: sn
    frequencyType
    frequencyValue
    state
    baseCurrency
    quoteCurrency
    volume
    funds
    totalVolume
    totalFunds
    successAttempts
    lastOrderTime
    nextOrderTime
    createdAt
    updatedAt
  }
`);

/** Buys a coin again and again. */
export type Plan = ResultOf<typeof PLAN>;

export const planPages = memberPages(
  '_getRecurringRequests',
  graphql(
    `
      query getRecurringRequests($state: String, $pageInput: PageInput) {
        recurringRequests(state: $state, pageInput: $pageInput) {
          ...Plan
        }
      }
    `,
    [PLAN],
  ),
  (data) => data.recurringRequests,
);

export const usePlan = memberQuery(
  '_getRecurringRequest',
  graphql(
    `
      query getRecurringRequest($sn: String!) {
        recurringRequest(sn: $sn) {
          ...Plan
        }
      }
    `,
    [PLAN],
  ),
  (data) => data.recurringRequest ?? undefined,
);

export const useRuns = memberQuery(
  '_GetLogs',
  graphql(`
    query GetLogs($sn: String!) {
      recurringRequestLogs(sn: $sn) {
        success
        createdAt
      }
    }
  `),
  ({ recurringRequestLogs }) => recurringRequestLogs ?? [],
);

/** What a plan is made of: the largest order in its coin, what the member can spend, and the coins on offer. */
export const usePlanChoices = memberQuery(
  '_getAmountPerOrderNote',
  graphql(`
    query getAmountPerOrderNote($currency: CryptoCurrency) {
      me {
        assets {
          currency
          balance
        }
      }
      tradingLimits(currency: $currency) {
        buy {
          max
        }
      }
      cryptoCurrencies {
        symbol
      }
    }
  `),
  ({ me, tradingLimits, cryptoCurrencies }) =>
    cryptoCurrencies === undefined
      ? undefined
      : {
          assets: me?.assets === null ? [] : me?.assets,
          largest: tradingLimits?.[0]?.buy?.max,
          coins: (cryptoCurrencies ?? []).flatMap(({ symbol }) => symbol ?? []),
        },
  { allowPartial: true },
);

const CREATE = graphql(`
  mutation CreateRecurringOrder(
    $market: String!
    $frequencyType: String!
    $frequencyValue: String
    $funds: String
  ) {
    createRecurringOrder(
      market: $market
      frequencyType: $frequencyType
      frequencyValue: $frequencyValue
      funds: $funds
    ) {
      id: sn
    }
  }
`);

const createRecurringOrder = mutation('_CreateRecurringOrder', CREATE);

export const useCreatePlan = sendOnce('plan', {
  send: (plan: VariablesOf<typeof CREATE>) => createRecurringOrder('PreviewRecurringOrder', plan),
  newest: graphql(
    `
      query PreviewRecurringOrder_GetNewest {
        recurringRequests(state: "active", pageInput: { pageSize: "50", after: "0" }) {
          ...Plan
        }
      }
    `,
    [PLAN],
  ),
  entriesOf: ({ recurringRequests }) => recurringRequests,
  isOurs: ({ baseCurrency, quoteCurrency, ...plan }, sent) =>
    matches(
      [baseCurrency && quoteCurrency && (baseCurrency + quoteCurrency).toLowerCase(), sent.market],
      [plan.frequencyType, sent.frequencyType],
      [plan.frequencyValue || undefined, sent.frequencyValue],
      [plan.funds, sent.funds],
    ),
  openList: () =>
    NavigationService.navigate('RecurringRequestModal', { screen: 'RecurringRequests' }),
});

export const terminatePlan = mutation(
  '_TerminateRecurringRequest',
  graphql(`
    mutation TerminateRecurringRequest($sn: String!) {
      terminateRecurringRequest(sn: $sn)
    }
  `),
);
