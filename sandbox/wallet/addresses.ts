import { member } from '../auth/sessions.ts';
import { kept, type Account, type Area, type Call } from '../brokerage.ts';
import type { Holding } from '../holdings.ts';
import { DAY } from '../market/prices.ts';
import {
  depositAddress,
  isSuspended,
  networksOf,
  switchNetwork,
  type Network,
} from './networks.ts';

/** How often each member has asked for an address that is made on demand. */
const asks = kept<Account, Map<string, number>>(() => new Map());

/** Its address is made when somebody asks for it, which takes a while. */
const MADE_ON_DEMAND = 'fil';

const STAGES = ['NO_ADDRESS', 'GENERATING', 'GENERATED'];

function statusOf(account: Account, id: string) {
  if (id !== MADE_ON_DEMAND) return 'GENERATED';
  const count = asks(account).get(id) ?? 0;
  asks(account).set(id, count + 1);
  return STAGES[Math.min(count, 2)]!;
}

function currentAddress(call: Call, network: Network) {
  const account = member(call);
  const status = statusOf(account, network.id);
  const address = status === 'GENERATED' ? depositAddress(account, network) : '';
  return {
    address: isSuspended(call.brokerage, network.id) ? 'suspended' : address,
    version: network.chain,
    currencyVersion: network.id,
    status,
  };
}

/** How many days ago each address of Bitcoin came into use, and what the member calls it. */
const OLDER = [
  [12, ''],
  [75, 'Mining'],
  [75.2, ''],
  [340, 'My first one'],
] as const;

function addressesOf(call: Call, network: Network) {
  const [current, ...older] = OLDER.map(([days, label], age) => ({
    address: depositAddress(member(call), network, age),
    label,
    currencyVersion: network.id,
    createdAt: Date.now() - days * DAY,
  }));
  if (isSuspended(call.brokerage, network.id)) current!.address = 'suspended';
  return network.id === 'btc' ? [current, ...older] : [current];
}

export const addresses: Area = {
  Asset: {
    address: (_, call, { currency }: Holding) =>
      depositAddress(member(call), networksOf(currency)[0]!),
    addresses: (_, call, { currency }: Holding) =>
      networksOf(currency).flatMap((network) => addressesOf(call, network)),
    currencyVersionAddresses: (_, call, { currency }: Holding) =>
      networksOf(currency).map((network) => currentAddress(call, network)),
  },
  setForAll: { suspended: switchNetwork },
  buttons: {
    'Stop or start USDT on Tron': { suspended: 'trc20usdt' },
    'Stop or start Bitcoin': { suspended: 'btc' },
  },
};
