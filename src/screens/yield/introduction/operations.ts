import type { PartialResult } from '@/api/client/partialResultLink';
import { graphql, type ResultOf } from '@/api/graphql';

const OFFER = graphql(`
  fragment Offer on LendingProduct @_unmask {
    id
    status
    totalFunding
    maxTotalFunding
  }
`);

export type Offer = PartialResult<ResultOf<typeof OFFER>>;

export const GET_PRODUCT = graphql(
  `
    query CallToAction_GetLendingProduct($id: String!) {
      lending(id: $id) {
        ...Offer
      }
    }
  `,
  [OFFER],
);

/** What is on offer at the moment on an introduction page. */
export const GET_PRODUCT_OF_PAGE = graphql(
  `
    query CallToAction_GetLendingProductByPageId($pageId: String!) {
      lendingByPageId(pageId: $pageId) {
        ...Offer
      }
    }
  `,
  [OFFER],
);
