import { randomBytes } from 'node:crypto';
import { member } from '../auth/sessions.ts';
import { Refusal, type Account, type Area, type Brokerage } from '../brokerage.ts';
import { checkCode, sendCode } from '../codes.ts';
import { holdingOf, notEnough } from '../holdings.ts';
import { receive, spend } from '../ledger.ts';
import { limitsOf } from '../market/markets.ts';
import { ALL_COINS, LISTED_COINS } from '../market/prices.ts';
import { Decimal } from '../money.ts';
import type { TransactionInput } from '../schema.types.d.ts';
import { contactOf, type Contact } from './contacts.ts';
import { feeOf, isSuspended, networksOf } from './networks.ts';

const FEES = Object.fromEntries(
  LISTED_COINS.flatMap(networksOf).map((network) => [network.id, feeOf(network)]),
);

const PURPOSE = 'withdraw';

/** Members pay no fee among themselves, and may send as little as they like. */
const feeTo = ({ isInternal, currencyVersion }: Contact) =>
  isInternal ? '0' : FEES[currencyVersion!]!;

function checkTransfer(account: Account, input: TransactionInput, brokerage: Brokerage) {
  const { currency, amount, contactId } = input;
  const contact = contactOf(account, contactId);
  if (account.level < 1) throw new Refusal(7003, 'This takes level 1.', '此功能需要 LV1。');
  if (contact.currency !== currency) {
    throw new Refusal(8004, 'This contact takes another coin.', '此聯絡人的幣種不符。');
  }
  if (!contact.isInternal && isSuspended(brokerage, contact.currencyVersion!)) {
    throw new Refusal(
      8005,
      `${contact.currencyProtocolName} is suspended for ${currency} at the moment. Nothing was sent.`,
      `${currency} 的 ${contact.currencyProtocolName} 目前暫停發送，款項並未送出。`,
    );
  }
  const value = new Decimal(amount);
  if (!value.gt(0) || value.dp()! > 8) throw new Refusal(7013, 'This is no amount.', '金額有誤。');
  if (value.gt(holdingOf(account, currency).balance)) throw notEnough();
  const least = Decimal.max(limitsOf(currency).min, feeTo(contact));
  if (!contact.isInternal && value.lt(least)) {
    const text = `${least.toFixed()} ${currency}`;
    throw new Refusal(8006, `Please send at least ${text}.`, `發送數量至少須為 ${text}。`);
  }
  return contact;
}

/** Until the chain has it; its number is known from then on. */
const ON_ITS_WAY = 30_000;

function sendOut(account: Account, { currency, amount }: TransactionInput, contact: Contact) {
  const fee = feeTo(contact);
  const transaction = spend(account, {
    type: 'EXTERNAL_SEND',
    currency,
    value: new Decimal(amount).minus(fee),
    fee,
    status: 'PENDING',
    recipient: { address: contact.address },
  });
  const arrive = () => {
    if (transaction.status !== 'PENDING') return;
    const txid = randomBytes(32).toString('hex');
    Object.assign(transaction, { status: 'FINAL', txid, updatedAt: Date.now() });
  };
  setTimeout(arrive, ON_ITS_WAY).unref();
  return transaction;
}

function sendToMember(
  account: Account,
  { currency, amount: value }: TransactionInput,
  { email, address }: Contact,
  { accounts }: Brokerage,
) {
  const sent = spend(account, {
    type: email ? 'INTERNAL_SEND' : 'CROSS_TRANSFER_SEND',
    currency,
    value,
    recipient: { email, address },
  });
  const recipient = accounts.find((each) => each.email === email);
  if (recipient) {
    const sender = { email: account.email };
    receive(recipient, { type: 'INTERNAL_RECEIVE', currency, value, sender });
  }
  return sent;
}

const explorerOf = (chain: string) =>
  `https://${chain.toLowerCase().replaceAll(' ', '-')}.explorer.example`;

export const transfers: Area = {
  Query: {
    withdrawalFees: () => ({
      ...Object.fromEntries(ALL_COINS.map((coin) => [coin.toLowerCase(), null])),
      ...FEES,
      twd: '15',
    }),
    transferLimits: ({ currency }) =>
      LISTED_COINS.filter((coin) => !currency || coin === currency).map((coin) => ({
        currency: coin,
        withdrawal: limitsOf(coin),
        networks: networksOf(coin).map((network) => ({
          networkName: network.protocol,
          withdrawalFee: feeOf(network),
          depositConfirmations: network.chain === 'Bitcoin' ? 3 : 64,
          explorerUrl: explorerOf(network.chain),
        })),
      })),
  },
  Mutation: {
    sendWithdrawOTP: (_, call) => sendCode(call, member(call), PURPOSE),

    withdraw({ transactionInput, otpInput }, call) {
      const account = member(call);
      const contact = checkTransfer(account, transactionInput, call.brokerage);
      checkCode(account, PURPOSE, otpInput);
      return contact.isInternal
        ? sendToMember(account, transactionInput, contact, call.brokerage)
        : sendOut(account, transactionInput, contact);
    },
  },
};
