import { readNumber } from 'kestrova-native-ui';
import { AMOUNT, graphql } from '../graphql';
import { BANK_ACCOUNT_STATUS } from '../profile/verification';
import { memberQuery } from './memberQuery';

/** What the member holds in every currency, and has lent out. */
export const useAssets = memberQuery(
  '_GetAssets',
  graphql(`
    query GetAssets {
      me {
        assets {
          currency
          balance
          locked
          avgCost
        }
        lendingBalances {
          currency
          balance
          gain
          fiatCurrency
        }
        currenciesDepositSuspendedStatus {
          currency
          suspended
        }
      }
    }
  `),
  ({ me }) =>
    me && {
      ...me,
      assets: me.assets === null ? [] : me.assets,
      lendingBalances: me.lendingBalances === null ? [] : me.lendingBalances,
    },
  { allowPartial: true },
);

/** An amount as decimal text, once it is known. */
const amountOf = (text: string | null | undefined) => readNumber(text ?? '')?.toFixed();

/** The balance in one currency, undefined until it is known. Members who never had any have no record (null). */
export const balanceIn = (record: { balance: string | null | undefined } | null | undefined) =>
  record === null ? '0' : amountOf(record?.balance);

type Asset = { currency: string | null; balance: string | null; locked?: string | null };

/** Whether a record has something, but doesn't tell of what: that may be any currency without a record of its own. */
export const isNameless = ({ currency, balance, locked = '0' }: Asset) =>
  currency === null && [balance, locked].some((amount) => !readNumber(amount)?.isZero());

/** The same out of all records. */
export function balanceAmong(assets: readonly Asset[] | null, currency: string) {
  const held = assets?.find((record) => record.currency === currency);
  return !held && assets?.some(isNameless) ? undefined : balanceIn(held ?? null);
}

/**
 * The member's balances in fiats, and what decides how they can pay. Undefined until the balances and the member's
 * level are known; an order can do without the bank accounts.
 */
export const useUserFiatBalance = memberQuery(
  '_GetUserFiatBalanceData',
  graphql(`
    query GetUserFiatBalanceData {
      me {
        simpleUser {
          id
          accountLevel
          isActivated
          usdBankAccount {
            status
          }
          lineBankAccount {
            bankAccountName
          }
        }
        assets {
          currency
          balance
          locked
          avgCost
        }
      }
    }
  `),
  (data) => {
    const { simpleUser, assets } = data.me ?? {};
    if (!simpleUser || simpleUser.accountLevel === undefined || assets === undefined)
      return undefined;
    const { usdBankAccount, lineBankAccount } = simpleUser;
    return {
      accountLevel: simpleUser.accountLevel ?? 0,
      isActivated: simpleUser.isActivated,
      twdBalance: balanceAmong(assets, 'TWD'),
      usdBalance: balanceAmong(assets, 'USD'),
      // An unknown account keeps nobody from an order: the server checks it.
      isUsdBankVerified:
        usdBankAccount === undefined || usdBankAccount?.status === BANK_ACCOUNT_STATUS.VERIFIED,
      isLineBankBound: Boolean(lineBankAccount?.bankAccountName),
    };
  },
  { allowPartial: true },
);

/** The balance in one fiat; undefined until it is known. */
export const useFiatBalance = memberQuery(
  '_GetFiatAsset',
  graphql(`
    query GetFiatAsset($currency: FiatCurrency!) {
      me {
        fiatAsset(currency: $currency) {
          balance
        }
      }
    }
  `),
  (data) => balanceIn(data.me?.fiatAsset),
);

export const useTWDBalance = (caller: string) => useFiatBalance(caller, { currency: 'TWD' });

/** Refetched after whatever moves fiat: the balance, and how much may still leave today. */
export const GET_FIAT_BALANCE = graphql(
  `
    query GetFiatBalance($currency: FiatCurrency!) {
      me {
        fiatAsset(currency: $currency) {
          balance
        }
      }
      market(currency: BTC) {
        remainingDailyOutboundTWDQuota {
          ...Amount
        }
      }
    }
  `,
  [AMOUNT],
);
