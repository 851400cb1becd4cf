import { removeTrailingZeros } from 'kestrova-native-ui';
import { LOADING_PLACEHOLDER } from '../money/hidden';
import { graphql } from '../graphql';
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
  (data) => data?.me,
);

/** The fiats at the member's disposal, and what the ways to pay with them depend on. */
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
    const balanceOf = (fiat: string) =>
      assets
        ? removeTrailingZeros(assets.find(({ currency }) => currency === fiat)?.balance ?? '0')
        : LOADING_PLACEHOLDER;
    return {
      accountLevel: simpleUser?.accountLevel ?? 0,
      isActivated: simpleUser?.isActivated,
      twdBalance: balanceOf('TWD'),
      usdBalance: balanceOf('USD'),
      isUsdBankVerified: simpleUser?.usdBankAccount?.status === BANK_ACCOUNT_STATUS.VERIFIED,
      isLineBankBound: Boolean(simpleUser?.lineBankAccount?.bankAccountName),
    };
  },
);

/** The balance in one fiat. */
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
  (data) => data?.me?.fiatAsset?.balance ?? LOADING_PLACEHOLDER,
);

export const useTWDBalance = (caller: string) => useFiatBalance(caller, { currency: 'TWD' });

/** Asked for anew after whatever moves fiat: the balance, and how much may still leave today. */
export const GET_FIAT_BALANCE = graphql(`
  query GetFiatBalance($currency: FiatCurrency!) {
    me {
      fiatAsset(currency: $currency) {
        balance
      }
    }
    market(currency: BTC) {
      remainingDailyOutboundTWDQuota {
        value
        currency
      }
    }
  }
`);
