import { changeLanguage, translate as t } from '@/services/i18n';
import type { NftOrder, NftTransaction, Order, Subscription, Transaction } from '../operations';
import { subscriptionItem } from './lending';
import { nftOrderItem, nftTransactionItem } from './nfts';
import { orderItem } from './orders';
import { stakeItem } from './stakes';
import { isHeld, transactionItem } from './transactions';

beforeAll(() => changeLanguage('en'));

const amount = (value: string, currency: 'TWD' | 'BTC') => ({ value, currency, precision: 8 });

const BUY: Order = {
  id: '1',
  createdAt: 1,
  type: 'BUY',
  status: 'FINAL',
  baseAmount: amount('0.005', 'BTC'),
  quoteAmount: amount('1000', 'TWD'),
  paymentType: 'TWD_BALANCE',
  source: null,
  account: null,
};
const SELL: Order = { ...BUY, type: 'SELL', paymentType: 'ATM' };

test.each<[string, Order, object]>([
  ['from the balance', BUY, { title: 'Bought BTC', amount: '0.005', detail: '1,000 TWD' }],
  ['at a store', { ...BUY, paymentType: 'SEVEN_ELEVEN' }, { detail: '1,025 TWD' }],
  ['to another bank', SELL, { title: 'Sold BTC', detail: '985 TWD' }],
  ['to our own bank', { ...SELL, account: { intraBank: true } }, { detail: '1,000 TWD' }],
  ['to a bank that isn’t known', { ...SELL, account: undefined }, { detail: '--' }],
  [
    'on its way to the bank',
    { ...SELL, status: 'PENDING' },
    { status: 'Pending for Payout', outcome: 'warning', detail: false },
  ],
  [
    'that was cancelled',
    { ...BUY, status: 'CANCELLED' },
    { outcome: 'error', isDimmed: true, detail: '1,000 TWD' },
  ],
  ['of a plan', { ...BUY, source: 'RecurringRequest' }, { label: 'recurring' }],
  [
    'that may be a sale',
    Object.assign({ ...SELL, type: null }, { failedFields: ['type'] }),
    { side: undefined, title: 'BTC', detail: '--' },
  ],
  ['in no known state', { ...BUY, status: null }, { status: '--', outcome: undefined }],
])('an order %s', (_, order, item) => {
  expect(orderItem(t, order)).toMatchObject(item);
});

const SEND: Transaction = {
  id: '1',
  createdAt: 1,
  type: 'EXTERNAL_SEND',
  status: 'DONE',
  baseAmount: amount('1', 'BTC'),
  sender: null,
  recipient: { email: null, address: 'ABCDEFGHIJKLMNOPQRST' },
};
const RECEIVED: Transaction = { ...SEND, type: 'EXTERNAL_RECEIVE', recipient: null };
const TWD = { baseAmount: amount('500', 'TWD') };

test.each<[string, Transaction, object]>([
  ['to an address', SEND, { title: 'Withdrew BTC', detail: 'To ABCDEFG...NOPQRST' }],
  ['under way', { ...SEND, status: 'SENT' }, { detail: false }],
  ['from outside', RECEIVED, { title: 'Deposited BTC', detail: 'From BTC address' }],
  ['of money', { ...RECEIVED, ...TWD }, { title: 'Deposited TWD', detail: '' }],
  [
    'from LINE Bank',
    { ...RECEIVED, ...TWD, type: 'LINE_BANK_DEPOSIT', status: 'PENDING', sender: { email: 'a@b' } },
    { title: 'Deposited TWD', detail: 'From a@b' },
  ],
  ['into yield', { ...SEND, type: 'LENDING' }, { detail: 'To Yield wallet' }],
  ['of a new kind', { ...SEND, type: 'BARTER' }, { title: '-', side: undefined, detail: '' }],
])('a transaction %s', (_, transaction, item) => {
  expect(transactionItem(t, transaction)).toMatchObject(item);
});

test('only what leaves can be held for review', () => {
  expect(isHeld({ ...SEND, status: 'SUSPECT' })).toBe(true);
  expect(isHeld({ ...RECEIVED, status: 'SUSPECT' })).toBe(false);
  expect(isHeld(SEND)).toBe(false);
});

const NFT = {
  id: '1',
  name: 'Heron',
  createdAt: 1,
  updatedAt: 1,
  fromAddress: '0x123456789abcdef',
};
const NFT_ORDER: NftOrder = {
  ...NFT,
  type: 'BUY',
  state: 'final',
  currency: 'TWD',
  price: '1000.5',
  amount: '2',
  serviceFee: '30',
  serviceFeeCurrency: 'TWD',
  tokenIds: ['7', '8'],
};
const NFT_TRANSFER: NftTransaction = {
  ...NFT,
  type: 'withdraw',
  state: 'processing',
  tokenId: '7',
  toAddress: '0xfedcba987654321',
};

test('NFTs', () => {
  expect(nftOrderItem(t, NFT_ORDER)).toMatchObject({
    title: 'Bought Heron',
    amount: '2,031 TWD',
    detail: 'From 0x12345...9abcdef',
  });
  expect(nftTransactionItem(t, NFT_TRANSFER)).toMatchObject({
    label: 'withdraw',
    amount: '#7',
    status: 'Processing',
    outcome: 'warning',
    detail: false,
  });
});

const SUBSCRIPTION = {
  id: '1',
  amount: '1000',
  state: 'subscribed',
  lendingProduct: {
    id: 'P',
    type: 'lending',
    name: 'BTC 30D',
    currency: 'BTC',
    status: 'running',
    isSettled: false,
    days: 30,
    interestRate: '0.05',
    minInterestRate: null,
    maxInterestRate: null,
    runningAt: '1',
    endedAt: '2',
  },
} satisfies Subscription;

const ofProduct = (product: object) => ({
  ...SUBSCRIPTION,
  lendingProduct: { ...SUBSCRIPTION.lendingProduct, ...product },
});

test.each<[string, Subscription, object]>([
  [
    'that runs',
    SUBSCRIPTION,
    { title: 'BTC 30D (5%)', status: 'Succeed', detail: 'Expected gain 4.10958904 BTC' },
  ],
  [
    'that has ended',
    { ...SUBSCRIPTION, state: 'settled' },
    { status: 'Settled', detail: 'Gain 4.10958904 BTC' },
  ],
  [
    'that has yet to begin',
    ofProduct({ status: 'fundraising' }),
    { status: 'Pending', outcome: 'warning' },
  ],
  [
    'whose gain nobody knows',
    ofProduct({ type: 'defi', minInterestRate: '0.0525', maxInterestRate: '0.08' }),
    { title: 'BTC 30D (5.25% ~ 8%)', detail: false },
  ],
])('a subscription %s', (_, subscription, item) => {
  expect(subscriptionItem(t, subscription)).toMatchObject(item);
});

test.each([
  ['staked', '0.125', { title: 'QOX 12.5 %', status: 'Staked', outcome: 'success' }],
  ['unstaked', '0.00005', { title: 'QOX 0.01 %', status: 'Unstaked', outcome: 'error' }],
  ['melted', '0', { title: 'QOX 0 %', status: '-', outcome: undefined }],
])('a stake that is %s', (state, agingBoost, item) => {
  const stake = { id: '1', state, agingBoost, amount: '500', agedDays: 3, createdAt: 1 };
  expect(stakeItem(t, stake)).toMatchObject(item);
});
