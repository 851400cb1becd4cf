import { alerts } from './alerts/index.ts';
import { auth } from './auth/index.ts';
import type { Area } from './brokerage.ts';
import { earning } from './earning/index.ts';
import { history } from './history/index.ts';
import { identity } from './identity/index.ts';
import { market } from './market/index.ts';
import { nft } from './nft/index.ts';
import { profile } from './profile/index.ts';
import { trade } from './trade/index.ts';
import { wallet } from './wallet/index.ts';
import { zuvio } from './zuvio/index.ts';

/** What the brokerage is made of: a folder each, whose index hands out its parts. */
export const AREAS: Record<string, Area[]> = {
  auth,
  identity,
  profile,
  market,
  alerts,
  trade,
  wallet,
  history,
  earning,
  nft,
  zuvio,
};

export const PARTS = Object.values(AREAS).flat();
