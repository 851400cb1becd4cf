import type { Area } from '../brokerage.ts';

const holdings: Area = {
  SimpleUser: {
    avatarUrl: () => '',
    avatarNftSn: () => '',
    hasNft: () => false,
  },
};

export const nft = [holdings];
