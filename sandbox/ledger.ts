import { randomUUID } from 'node:crypto';
import type BigNumber from 'bignumber.js';
import { kept, type Account } from './brokerage.ts';
import { acquire, move, pay, priceInTwd } from './holdings.ts';
import { amount, Decimal } from './money.ts';
import type { AllCurrency } from './schema.types.d.ts';

type Received =
  | 'EXTERNAL_RECEIVE'
  | 'INTERNAL_RECEIVE'
  | 'CROSS_TRANSFER_RECEIVE'
  | 'EMAIL_RECEIVE'
  | 'EMAIL_REQUEST'
  | 'LENDING_REFUND'
  | 'HOLDING_REWARD'
  | 'LINE_BANK_DEPOSIT'
  | 'REDEMPTION_REWARD';

type Sent =
  | 'EXTERNAL_SEND'
  | 'INTERNAL_SEND'
  | 'CROSS_TRANSFER_SEND'
  | 'EMAIL_SEND'
  | 'PAYMENT_NAME_SEND'
  | 'LENDING'
  | 'FIAT_WITHDRAWAL';

interface Entry<Type = Received | Sent> {
  type: Type;
  currency: AllCurrency;
  /** What arrives or leaves, without the fee. */
  value: BigNumber.Value;
  /** In the same currency; in TWD for a FIAT_WITHDRAWAL. */
  fee?: BigNumber.Value;
  /** FINAL unless told otherwise. */
  status?: string;
  note?: string;
  sender?: { email?: string; address?: string };
  recipient?: { email?: string; address?: string };
  txid?: string;
  createdAt?: number;
}

export type Transaction = ReturnType<typeof record>;

const party = (known: Entry['sender']) => ({
  email: known?.email ?? null,
  address: known?.address ?? null,
});

/** Everything that moved money on an account, save orders; newest first. Areas add to it, and the history shows it. */
export const transactionsOf = kept<Account, Transaction[]>(() => []);

/** Notes a movement that needs no change of the balance, such as one of the past. */
export function record(account: Account, entry: Entry) {
  const { type, currency, value, createdAt = Date.now() } = entry;
  const transaction = {
    id: randomUUID() as string,
    type: type as string,
    status: entry.status ?? 'FINAL',
    baseAmount: amount(currency, new Decimal(value).toFixed()),
    fee: new Decimal(entry.fee ?? 0).toFixed(),
    note: entry.note ?? null,
    sender: party(entry.sender),
    recipient: party(entry.recipient),
    txid: entry.txid ?? null,
    createdAt,
    updatedAt: createdAt,
  };
  const transactions = transactionsOf(account);
  transactions.unshift(transaction);
  transactions.sort((one, other) => other.createdAt - one.createdAt);
  return transaction;
}

const feeCurrencyOf = (type: string, currency: string) =>
  type === 'FIAT_WITHDRAWAL' ? 'TWD' : currency;

/** Credits what arrives, and notes it. */
export function receive(account: Account, entry: Entry<Received>) {
  const worth = new Decimal(entry.value).times(priceInTwd(entry.currency));
  acquire(account, entry.currency, entry.value, worth);
  return record(account, entry);
}

/** Takes what leaves and its fee, and notes it. Refused, with nothing changed, when the balance doesn't cover them. */
export function spend(account: Account, entry: Entry<Sent>) {
  const { type, currency, value, fee = 0 } = entry;
  pay(account, [currency, value], [feeCurrencyOf(type, currency), fee]);
  return record(account, entry);
}

/** Ends a movement that was sent but hasn't arrived: the amount and its fee come back. */
export function giveBack(account: Account, transaction: Transaction, status = 'CANCELLED') {
  const { type, baseAmount, fee } = transaction;
  move(account, baseAmount.currency, { balance: baseAmount.value });
  move(account, feeCurrencyOf(type, baseAmount.currency), { balance: fee });
  Object.assign(transaction, { status, updatedAt: Date.now() });
}
