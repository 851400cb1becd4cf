import {
  ADDRESS_GENERATED_STATUS,
  CHAIN_TYPE,
  CURRENCY_VERSION_TEXT,
} from '@/api/currency/networks';
import type { useNetworkAddresses } from './operations';

type Networks = NonNullable<ReturnType<typeof useNetworkAddresses>['data']>;

/** The networks of a coin by the labels to choose them by. */
export const labelled = (networks: Networks) =>
  networks.map((network) => ({
    label: CHAIN_TYPE[network.version ?? ''] ?? network.version ?? '',
    address: network.address ?? '',
    code: network.currencyVersion ?? '',
    isGenerated: network.status === ADDRESS_GENERATED_STATUS.GENERATED,
  }));

/** Exchanges share one address on Stellar; the memo tells whose coins they are. */
export function splitMemo(address: string) {
  const [place = '', memo] = address.split(' memo:');
  return memo ? { address: place, memo } : undefined;
}

/** A coin on a network, as it is told apart from others: "USDT (TRC20)". */
export const nameOn = (currency: string, code: string) =>
  [currency, CURRENCY_VERSION_TEXT[code] && `(${CURRENCY_VERSION_TEXT[code]})`]
    .filter(Boolean)
    .join(' ');
