import { Amount, BigNumber } from 'kestrova-native-ui';
import { CURRENCY_NAME_KEY, EXPLORER_URL, isFiat, MAXIMUM_PRECISION } from '@/api/currency';
import type { Translate } from '@/services/i18n';
import { isDeposit, kindOf } from '../../rules/transactions';
import type { Transaction } from '../operations';
import { statusTitle } from './statusTitle';

/** Where it came from, or went to. */
function partyOf(t: Translate, { type, baseAmount, sender, recipient }: Transaction) {
  const kind = kindOf(type);
  if (kind?.place) return t(kind.place);
  if (kind?.side === 'withdraw') return recipient?.address;
  if (kind?.side === 'send') return recipient?.email || recipient?.address || t('unknown');
  const currencyName = CURRENCY_NAME_KEY[baseAmount?.currency ?? ''];
  const isFromOutside = type === 'EXTERNAL_RECEIVE' && currencyName;
  const outside = isFromOutside && t('history:external_address', { name: t(currencyName) });
  return sender?.email || outside || t('unknown');
}

/** What a transaction's receipt tells. What is undefined has no place on it. */
export function describeTransaction(t: Translate, transaction: Transaction) {
  const { type, status, baseAmount, txid, note } = transaction;
  const value = baseAmount?.value ?? 'NaN';
  const currency = baseAmount?.currency ?? '';
  const fee = transaction.fee || '0';
  const amount = (number: string) => new Amount(number, currency, MAXIMUM_PRECISION);

  const kind = kindOf(type);
  const isMoney = isFiat(currency);
  const isPayout = kind?.side === 'withdraw';
  const isDeposited = isMoney && status === 'FINAL' && isDeposit(type);
  // What a payout costs is in TWD, even one in another currency.
  const feeOnTop = isPayout && currency !== 'TWD' ? 0 : fee;
  const explorer = EXPLORER_URL[currency];

  return {
    title: isDeposited
      ? t('transaction_status_title:TWD_DEPOSIT_ACCEPTED')
      : statusTitle(t, 'transaction_status_title', status),
    side: kind?.side,
    total: amount(new BigNumber(value).plus(feeOnTop).toFixed()).toStringWithUnit(),
    parts: !isMoney &&
      !kind?.place && {
        actual: amount(value).toStringWithUnit(),
        fee: amount(fee).toStringWithUnit(),
      },
    depositTo: isDeposited && t(currency === 'USD' ? 'trade:usd_balance' : 'trade:twd_balance'),
    party: kind && (!isMoney || kind.place || isPayout) && partyOf(t, transaction),
    isFree: kind?.isFree,
    payout: isPayout && {
      fee: (new BigNumber(fee).gt(0) || currency === 'USD') && `${fee} TWD`,
      total: amount(value),
    },
    note: (!kind?.place || kind.note) && note,
    noteLabel: kind?.note ?? ('transaction:note' as const),
    /** The bank's number of a deposit; anything else is the hash on a chain. */
    bankNumber: type === 'LINE_BANK_DEPOSIT' && txid,
    chain: kind?.isOnChain &&
      !isMoney &&
      txid &&
      !txid.includes('-') && { txid, url: explorer && explorer + encodeURIComponent(txid) },
  };
}
