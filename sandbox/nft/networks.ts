/*
 * Describes the two chains that NFTs live on and keeps which of them are stopped. Collections
 * point to a chain by its key in CHAINS, while the stopped set holds the chain's network name, so
 * code goes through CHAINS to get from one to the other. Purchases and withdrawals call
 * demandMoving before they charge anything.
 */
import { randomBytes } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { kept, Refusal, type Account, type Area, type Brokerage } from '../brokerage.ts';
import { depositAddress, networksOf } from '../wallet/networks.ts';

interface Chain {
  /** The lower-case name of the chain, by which its state is asked for. */
  network: string;
  /**
   * Clients ask for the withdrawal fee by this name.
   */
  protocol: string;
  coin: string;
  /** In QOX. */
  fee: string;
}

/** By the id that collections name. */
export const CHAINS: Record<string, Chain> = {
  ethmainnet: { network: 'ethereum', protocol: 'eth', coin: 'eth', fee: '12.5' },
  polygonmainnet: { network: 'polygon', protocol: 'polygon', coin: 'polygonmatic', fee: '2' },
};

/**
 * 32 random bytes make 64 hex digits, 66 characters with the prefix.
 */
export const newHash = () => `0x${randomBytes(32).toString('hex')}`;

/** Both chains know the same addresses. */
export const addressOf = (account: Account) => depositAddress(account, networksOf('ETH')[0]!);

/** The chains on which nothing moves at the moment. */
const stopped = kept<Brokerage, Set<string>>(() => new Set());

/**
 * Takes the lower-case network name, such as 'ethereum', not the key 'ethmainnet'.
 */
export const isStopped = (brokerage: Brokerage, network: string) => stopped(brokerage).has(network);

export function demandMoving(brokerage: Brokerage, { network }: Chain) {
  if (!isStopped(brokerage, network)) return;
  throw new Refusal(9204, 'Transfers on this chain are suspended.', '此區塊鏈目前暫停轉移 NFT。');
}

export const networks: Area = {
  Query: {
    nftNetworkSuspendedStatus: (_, { brokerage }) =>
      Object.values(CHAINS).map(({ network }) => ({
        network,
        withdrawSuspended: isStopped(brokerage, network),
        depositSuspended: isStopped(brokerage, network),
      })),
    nftAddresses: (_, call) =>
      Object.values(CHAINS).map(({ protocol }) => ({
        protocol,
        address: addressOf(member(call)),
      })),
    // A protocol that no chain has gives null instead of a refusal.
    nftWithdrawalFee: ({ protocol }) =>
      Object.values(CHAINS).find((chain) => chain.protocol === protocol)?.fee ?? null,
  },
  setForAll: {
    stoppedNfts(network: string, brokerage: Brokerage) {
      const all = stopped(brokerage);
      // Works as a switch: delete returns false when the name wasn't in the set, and only then is
      // it added. Setting 'ethereum' twice leaves the chain moving again.
      if (!all.delete(network)) all.add(network);
    },
  },
  buttons: {
    'Stop or start Ethereum': { stoppedNfts: 'ethereum' },
    'Stop or start Polygon': { stoppedNfts: 'polygon' },
  },
};
