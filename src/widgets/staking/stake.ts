import { graphql, type ResultOf } from '@/api/graphql';

export const STAKE = graphql(`
  fragment StakeRecord on Stake @_unmask {
    id
    amount
    agingBoost
    state
    agedDays
    createdAt
  }
`);

/** QOX that a member has locked up, from one press on. */
export type Stake = ResultOf<typeof STAKE>;
