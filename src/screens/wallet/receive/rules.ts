import { UNKNOWN } from 'kestrova-native-ui';
import { hasFailed } from '@/api/client/partialResultLink';
import {
  ADDRESS_GENERATED_STATUS,
  CHAIN_TYPE,
  CURRENCY_VERSION_TEXT,
} from '@/api/currency/networks';
import type { useNetworkAddresses } from './operations';

type Networks = NonNullable<ReturnType<typeof useNetworkAddresses>['data']>;

/** The networks of a coin by the labels to choose them by. */
export const labelled = (networks: Networks) =>
  networks.map((network) => {
    const { address, version, currencyVersion, status } = network;
    const code = currencyVersion ?? '';
    return {
      label:
        CHAIN_TYPE[version ?? ''] ??
        version ??
        CURRENCY_VERSION_TEXT[code] ??
        currencyVersion ??
        UNKNOWN,
      // What is sent over another network is lost.
      address: (!hasFailed(network, 'currencyVersion') && address) || '',
      code,
      isGenerated: status === ADDRESS_GENERATED_STATUS.GENERATED || hasFailed(network, 'status'),
    };
  });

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
