import { switchByAppEnv } from '@/services/environment';
import { EXPLORERS } from '@/services/settings';

const protocol = (key: string, name: string, network: string, coin: string, explorer: string) => ({
  /** Names the chain's icon and texts, and its receiving addresses. */
  key,
  name,
  /** The chain's id in the server's records. */
  network,
  coin,
  /** The addresses in front of a contract's address and of a transaction's id. */
  explorerUrl: explorer && `${explorer}/address/`,
  txExplorerUrl: explorer && `${explorer}/tx/`,
});

const { ethereum = '', polygon = '', ethereumTest = '', polygonTest = '' } = EXPLORERS;

/** The chains that NFTs live on. */
export const PROTOCOLS = switchByAppEnv({
  dev: [
    protocol('eth', 'Ethereum', 'ethgoerli', 'eth', ethereumTest),
    protocol('polygon', 'Polygon', 'polygontestnet', 'polygonmatic', polygonTest),
  ],
  defaultValue: [
    protocol('eth', 'Ethereum', 'ethmainnet', 'eth', ethereum),
    protocol('polygon', 'Polygon', 'polygonmainnet', 'polygonmatic', polygon),
  ],
});

const UNKNOWN = protocol('', '', '', '', '');

/** A chain by its id; all its texts are empty when this environment has no such chain. */
export const getProtocolObj = (network: string | null | undefined) =>
  PROTOCOLS.find((known) => known.network === network) ?? UNKNOWN;
