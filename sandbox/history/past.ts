import type { record } from '../ledger.ts';
import type { AllCurrency } from '../schema.types.d.ts';

type Entry = Parameters<typeof record>[1];

type Row = [
  daysAgo: number,
  type: Entry['type'],
  currency: AllCurrency,
  value: string,
  more?: Partial<Entry>,
];

const HASH = '4a5e1e4baab89f3a32518a88c31bc87f618f76673e2cc77ab2127b7afdeda33b';
const BITCOIN = { address: 'bc1qw508d6qejxtdg4y5r3zarvary0c5xw7kv8f3t4' };
const ETHEREUM = { address: '0x71C7656EC7ab88b098defB751B7401B5f6d8976F' };
const BANK = { address: '01230456789012' };
const FRIEND = { email: 'friend@example.com' };
const COMPANY = { email: 'company@example.com' };

const WEEKS = 26;

/** What holding the group's token brings every week. */
const REWARDS = Array.from({ length: WEEKS }, (_, week): Row => [
  1 + 7 * week,
  'HOLDING_REWARD',
  'QOX',
  '17.25',
]);

/** Every kind of movement, those that are held for review, and some that came to nothing. */
export const PAST: Row[] = [
  [0.5, 'EXTERNAL_SEND', 'ETH', '0.25', { fee: '0.0018', recipient: ETHEREUM, status: 'SUSPECT' }],
  [0.8, 'FIAT_WITHDRAWAL', 'TWD', '30000', { fee: '15', recipient: BANK, status: 'SUSPECT' }],
  [2, 'EXTERNAL_RECEIVE', 'TWD', '50000'],
  [4, 'LINE_BANK_DEPOSIT', 'TWD', '12000', { sender: FRIEND, txid: '402118907365' }],
  [6, 'FIAT_WITHDRAWAL', 'TWD', '8000', { fee: '15', recipient: BANK }],
  [7, 'LINE_BANK_DEPOSIT', 'TWD', '3000', { sender: FRIEND, status: 'PENDING' }],
  [9, 'EXTERNAL_SEND', 'BTC', '0.01', { fee: '0.0004', recipient: BITCOIN, txid: HASH }],
  [12, 'FIAT_WITHDRAWAL', 'USD', '300.5', { fee: '400', recipient: BANK }],
  [17, 'INTERNAL_SEND', 'USDT', '120', { recipient: COMPANY, note: 'Dinner' }],
  [20, 'EMAIL_SEND', 'BTC', '0.002', { recipient: FRIEND, status: 'UNCLAIMED' }],
  [21, 'EMAIL_SEND', 'BTC', '0.002', { recipient: FRIEND, status: 'CANCELLED_BY_SENDER' }],
  [25, 'EXTERNAL_SEND', 'USDT', '900', { fee: '4', recipient: ETHEREUM, status: 'REJECTED' }],
  [28, 'REDEMPTION_REWARD', 'BTC', '0.0001', { note: 'Lunar New Year' }],
  [33, 'INTERNAL_RECEIVE', 'ETH', '0.05', { sender: COMPANY }],
  [41, 'EXTERNAL_RECEIVE', 'BTC', '0.05', { sender: BITCOIN, txid: HASH }],
  [44, 'CROSS_TRANSFER_RECEIVE', 'QOX', '2000', { sender: COMPANY }],
  [45, 'CROSS_TRANSFER_SEND', 'QOX', '150', { recipient: COMPANY }],
  [52, 'EMAIL_RECEIVE', 'SOL', '0.7', { sender: FRIEND }],
  [58, 'EMAIL_REQUEST', 'USDT', '30.25', { sender: FRIEND }],
  [63, 'PAYMENT_NAME_SEND', 'DOGE', '88', { recipient: FRIEND }],
  [70, 'LENDING', 'ETH', '1'],
  [100, 'LENDING_REFUND', 'ETH', '1.00345205'],
  ...REWARDS,
];
