import { graphQLClient } from '@/api/client/client';
import { ifComplete } from '@/api/client/partialResultLink';
import { graphql, type ResultOf } from '@/api/graphql';

const GET_LENDINGS = graphql(`
  query LendingScreen_GetLendings($currency: CryptoCurrency, $kind: String) {
    lendings(currency: $currency, kind: $kind) {
      id
      type
      pageId
      pageUrl
      tag {
        color
        icon
        text
      }
      name
      currency
      maxTotalFunding
      minFundingUnit
      maxFunding
      totalFunding
      interestRate
      minInterestRate
      maxInterestRate
      fundRaisingStartFrom
      fundRaisingEndAt
      days
      status
      isSettled
    }
  }
`);

export type Product = NonNullable<ResultOf<typeof GET_LENDINGS>['lendings']>[number];

/** Fetches the products of a kind and, if one is named, of a coin. They all come at once. */
export const productPages =
  (kind: string, currency: string | undefined) =>
  async ({ after }: { after: string }): Promise<Product[]> => {
    if (after !== '0') return [];
    const { data, error } = await graphQLClient.query({
      query: GET_LENDINGS,
      variables: { kind, currency: (currency ?? null) as null },
      fetchPolicy: 'no-cache',
    });
    const known = ifComplete(data);
    if (!known) throw error ?? new Error('The products are missing');
    return known.lendings ?? [];
  };
