import { render, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/services/i18n';
import type { Transaction } from '@/widgets/history/transaction';
import type { NftOrder, NftTransaction, Order, Subscription } from '../operations';
import { describeOrder, describeTransfer, type DescribedNft } from '../rules/nfts';
import { HistoryLendingReceipt } from './HistoryLendingReceipt';
import { HistoryNftReceipt } from './HistoryNftReceipt';
import { HistoryReceipt } from './HistoryReceipt';

jest.mock('@/services/navigation', () => ({}));
jest.mock('./ReceiptNotices', () => ({ ReceiptNotices: () => null }));

beforeAll(() => changeLanguage('en'));

/** Every text of the card from top to bottom, without the times, which are the same on all. */
const lines = () =>
  screen
    .getAllByText(/./)
    .map(({ props }) => [props.children].flat().join('').replaceAll('\u00a0', ' '))
    .filter((text) => !/^\d{4}-|Time$/.test(text))
    .join(' | ')
    // An amount and its unit stay in one line.
    .replaceAll('\u00a0', ' ');

const amount = (value: string, currency: 'TWD' | 'USD' | 'USDT' | 'BTC' | 'ETH') => ({
  value,
  currency,
  precision: { TWD: 0, USD: 2 }[currency as string] ?? 8,
});

const BUY: Order = {
  id: '1',
  txid: null,
  createdAt: 0,
  updatedAt: 0,
  type: 'BUY',
  status: 'FINAL',
  price: '2000000',
  baseAmount: amount('0.005', 'BTC'),
  quoteAmount: amount('10000', 'TWD'),
  paymentType: 'ATM',
  debit: '0',
  source: null,
};
const SELL: Order = { ...BUY, type: 'SELL' };
const IN_USDT = { quoteAmount: amount('325.12345678', 'USDT'), price: '65024.691356' };

const HEAD = 'Payment Successful | BUY | 0.005 BTC | Unit Price | NT$ 2,000,000';
const SOLD = 'SELL | 0.005 BTC | Unit Price | NT$ 2,000,000';

test.each<[string, Order, boolean, string]>([
  [
    'a buy by bank transfer',
    BUY,
    false,
    `${HEAD} | Payment Method | Bank Transfer | Amount Payable | 10,000 TWD`,
  ],
  [
    'a buy at a store, partly from the balance',
    { ...BUY, paymentType: 'HILIFE', debit: '3000' },
    false,
    `${HEAD} | Payment Method | Hi-Life | Total | 10,000 TWD | Debit from TWD Balance | 3,000 TWD | ` +
      'Convenient Store Fee | 20 TWD | Amount Payable | 7,020 TWD',
  ],
  [
    'a buy by a plan out of LINE Bank',
    { ...BUY, paymentType: 'LINE_BANK', txid: '77', source: 'RecurringRequest' },
    false,
    `${HEAD.replace('BUY', 'RECURRING')} | Payment Method | Recurring Buy\nLINE Bank Account Debit | ` +
      'Transaction # | 77 | Amount Payable | 10,000 TWD',
  ],
  [
    'a buy in a coin',
    { ...BUY, ...IN_USDT, paymentType: 'TWD_BALANCE' },
    false,
    'Payment Successful | BUY | 0.005 BTC | Unit Price | 65,024.691356 USDT | ' +
      'Payment Method | USDT balance | Amount Payable | 325.12345678 USDT',
  ],
  [
    'a buy in a state without a headline',
    { ...BUY, status: 'SENT' },
    false,
    `${HEAD.replace('Payment Successful', 'Submitted')} | Payment Method | Bank Transfer | ` +
      'Amount Payable | 10,000 TWD',
  ],
  [
    'a sell to another bank, on its way',
    { ...SELL, status: 'PENDING' },
    true,
    `Pending for Payout | Order Filled | ${SOLD} | Bank Transfer Fee | 15 TWD | Total | 9,985 TWD`,
  ],
  [
    'a sell that the bank refused',
    { ...SELL, status: 'BLOCKED' },
    false,
    `Transfer Failed | Please check account info and status | ${SOLD} | Total | 10,000 TWD`,
  ],
  [
    'a sell into the balance',
    { ...SELL, paymentType: 'TWD_BALANCE' },
    false,
    `Order Successful | ${SOLD} | Deposit to | TWD Balance | Total | 10,000 TWD`,
  ],
  [
    'a sell whose record keeps fractions that were never paid out',
    { ...SELL, quoteAmount: amount('10000.75', 'TWD') },
    false,
    `Order Successful | ${SOLD} | Total | 10,000 TWD`,
  ],
  [
    'a sell for a coin',
    { ...SELL, ...IN_USDT, paymentType: 'TWD_BALANCE' },
    false,
    'Order Successful | SELL | 0.005 BTC | Unit Price | 65,024.691356 USDT | ' +
      'Deposit to | USDT balance | Total | 325.12345678 USDT',
  ],
])('%s', async (_, order, showTransferFee, text) => {
  await render(<HistoryReceipt order={order} showTransferFee={showTransferFee} />);
  expect(lines()).toBe(text);
});

const SEND: Transaction = {
  id: '1',
  txid: 'ab12',
  createdAt: 0,
  updatedAt: 0,
  type: 'EXTERNAL_SEND',
  status: 'FINAL',
  baseAmount: amount('1', 'BTC'),
  note: 'rent',
  sender: null,
  recipient: { email: null, address: 'bc1q' },
  fee: '0.0005',
};
const PLAIN = { txid: null, note: null, recipient: null, fee: '0' };
const PARTS = 'Actual Amount | 1 BTC | Fee | 0.0005 BTC';

test.each<[string, Transaction, string]>([
  [
    'a send over the network',
    SEND,
    `Transfer Successful | WITHDRAW | 1.0005 BTC | ${PARTS} | To | bc1q | Note | rent | ` +
      'Transaction ID (TxID) | ab12',
  ],
  [
    'a send to a member',
    { ...SEND, type: 'INTERNAL_SEND', recipient: { email: 'a@b.example', address: 'bc1q' } },
    `Transfer Successful | WITHDRAW | 1.0005 BTC | ${PARTS} | To | a@b.example | FREE | ` +
      'QOX & Kestrova Transfer | Note | rent',
  ],
  [
    'a receipt from outside that no explorer knows',
    { ...SEND, ...PLAIN, type: 'EXTERNAL_RECEIVE', txid: 'a-1' },
    'Transfer Successful | DEPOSIT | 1 BTC | Actual Amount | 1 BTC | Fee | 0 BTC | From | Bitcoin address',
  ],
  [
    'a reward for holding',
    { ...SEND, ...PLAIN, type: 'HOLDING_REWARD', note: 'hidden' },
    'Transfer Successful | DEPOSIT | 1 BTC | From | Holding reward',
  ],
  [
    'a redeemed code',
    { ...SEND, ...PLAIN, type: 'REDEMPTION_REWARD', note: 'Summer' },
    'Transfer Successful | DEPOSIT | 1 BTC | From | Redemption Code | Event name | Summer',
  ],
  [
    'a deposit by bank transfer',
    { ...SEND, ...PLAIN, type: 'EXTERNAL_RECEIVE', baseAmount: amount('500', 'TWD') },
    'Deposit Accepted | DEPOSIT | 500 TWD | Deposit to | TWD Balance',
  ],
  [
    'a deposit out of LINE Bank',
    { ...SEND, ...PLAIN, type: 'LINE_BANK_DEPOSIT', txid: '77', baseAmount: amount('500', 'TWD') },
    'Deposit Accepted | DEPOSIT | 500 TWD | Deposit to | TWD Balance | From | LINE Bank | Transaction # | 77',
  ],
  [
    'a payout in TWD',
    {
      ...SEND,
      ...PLAIN,
      type: 'FIAT_WITHDRAWAL',
      baseAmount: amount('9985', 'TWD'),
      recipient: { email: null, address: '012 345' },
      fee: '15',
    },
    'Transfer Successful | WITHDRAW | 10,000 TWD | To | 012 345 | Fee | 15 TWD | Total | 9,985 TWD',
  ],
  [
    'a payout in USD, whose fee is in TWD',
    {
      ...SEND,
      ...PLAIN,
      type: 'FIAT_WITHDRAWAL',
      baseAmount: amount('300.5', 'USD'),
      recipient: { email: null, address: '012 345' },
      fee: '400',
    },
    'Transfer Successful | WITHDRAW | 300.5 USD | To | 012 345 | Fee | 400 TWD | Total | 300.5 USD',
  ],
])('%s', async (_, transaction, text) => {
  await render(<HistoryReceipt transaction={transaction} />);
  expect(lines()).toBe(text);
});

const NFT = { id: '1', name: 'Heron', createdAt: 0, updatedAt: 0, fromAddress: '0x12' };
const NFT_ORDER: NftOrder = {
  ...NFT,
  type: 'BUY',
  state: 'final',
  network: 'polygonmainnet',
  currency: 'TWD',
  price: '1000',
  amount: '2.0',
  serviceFee: '30',
  serviceFeeCurrency: 'TWD',
  tokenIds: ['7', '8'],
  txids: ['0xab', '0xcd'],
};
const NFT_TRANSFER: NftTransaction = {
  ...NFT,
  type: 'withdraw',
  state: 'submitted',
  network: 'moonnet',
  tokenId: '7',
  toAddress: '0x34',
  fee: '12.5',
  txid: null,
};

test.each<[string, DescribedNft, string]>([
  [
    'two NFTs that were bought',
    describeOrder(NFT_ORDER),
    'Transfer Successful | BUY | Heron | Amount | 2 | Token ID | 7, 8 | From | 0x12 | Protocol | POLYGON | ' +
      'Payment Method | TWD Balance | List Price | 1,000 TWD | Fee | 30 TWD | ' +
      'Transaction ID (TxID) | 0xab | Total | 2,030 TWD',
  ],
  [
    'an NFT that went out on an unknown chain',
    describeTransfer(NFT_TRANSFER),
    'Success | WITHDRAW | Heron | Token ID | 7 | To | 0x34 | Fee | 12.5 QOX',
  ],
])('%s', async (_, nft, text) => {
  await render(<HistoryNftReceipt nft={nft} />);
  expect(lines()).toBe(text);
});

const SUBSCRIPTION = {
  state: 'subscribed',
  amount: '0.5',
  interestAmount: '0.00164383',
  lendingProduct: {
    id: 'BTC30',
    type: 'defi',
    currency: 'BTC',
    status: 'running',
    isSettled: false,
    days: 30,
    interestRate: '0.04',
    minInterestRate: '0',
    maxInterestRate: '0.05',
    stakingAmount: '0',
  },
};
const subscription = (own: object, product: object) =>
  ({
    ...SUBSCRIPTION,
    ...own,
    lendingProduct: { ...SUBSCRIPTION.lendingProduct, ...product },
  }) as Subscription;

test.each<[string, Subscription, string]>([
  [
    'a rate that nobody knows yet',
    subscription({}, {}),
    'Successful Subscribe | YIELD | 0.5 BTC | Order Number | BTC30 | Est. Annualized | 0% ~ 5% | ' +
      'Duration | 30 Days',
  ],
  [
    'a product that has yet to begin, and takes a stake',
    subscription({}, { type: 'lending', status: 'preparing', stakingAmount: '10000' }),
    'Pending for Activation | Successful Subscription | YIELD | 0.5 BTC | Order Number | BTC30 | ' +
      'Annualized Return | 0% ~ 5% | Duration | 30 Days | Expected gain | 0.00164383 BTC | ' +
      'Label | QOX Staking Required',
  ],
  [
    'a subscription that has ended',
    subscription({ state: 'settled' }, { isSettled: true }),
    'Settled | YIELD | 0.5 BTC | Order Number | BTC30 | Annualized Return | 4% | ' +
      'Duration | 30 Days | Gain | 0.00164383 BTC',
  ],
])('%s', async (_, record, text) => {
  await render(<HistoryLendingReceipt subscription={record} />);
  expect(lines().split(' | ⓘ')[0]).toBe(text);
});
