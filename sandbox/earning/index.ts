import type { Area } from '../brokerage.ts';

const yields: Area = {
  Me: {
    // Nothing can be lent before there are yield products.
    lendingBalances: () => [],
  },
};

export const earning = [yields];
