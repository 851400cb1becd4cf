import { readNumber } from 'kestrova-native-ui';
import { AMOUNT, graphql } from '../graphql';
import { BANK_ACCOUNT_STATUS } from '../profile/verification';
import { memberQuery } from './memberQuery';
import { orNone } from './orNone';

const useHoldings = memberQuery(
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
  (data) => data?.me,
);

/** What the member holds in every currency, and has lent out. */
export function useAssets(caller: string) {
  const { data, ...query } = useHoldings(caller);
  return {
    ...query,
    data: data && {
      ...data,
      assets: orNone(data.assets, [], query.error),
      lendingBalances: orNone(data.lendingBalances, [], query.error),
    },
  };
}

/** An amount as decimal text, once it is known. */
const amountOf = (text: string | null | undefined) => readNumber(text ?? '')?.toFixed();

/** The fiats at the member's disposal, and what the ways to pay with them depend on; undefined until all of it has come. */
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
    const { simpleUser, assets } = data?.me ?? {};
    if (!simpleUser || !assets) return undefined;
    const balanceOf = (fiat: string) => {
      const held = assets.find(({ currency }) => currency === fiat);
      return held ? amountOf(held.balance) : '0';
    };
    return {
      accountLevel: simpleUser.accountLevel ?? 0,
      isActivated: simpleUser.isActivated,
      twdBalance: balanceOf('TWD'),
      usdBalance: balanceOf('USD'),
      isUsdBankVerified: simpleUser.usdBankAccount?.status === BANK_ACCOUNT_STATUS.VERIFIED,
      isLineBankBound: Boolean(simpleUser.lineBankAccount?.bankAccountName),
    };
  },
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
  (data) => amountOf(data?.me?.fiatAsset?.balance),
);

export const useTWDBalance = (caller: string) => useFiatBalance(caller, { currency: 'TWD' });

/** Asked for anew after whatever moves fiat: the balance, and how much may still leave today. */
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
