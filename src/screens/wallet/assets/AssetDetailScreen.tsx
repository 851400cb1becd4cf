import { Card, HeaderIcon, LoadingCard, Text, useTheme } from 'kestrova-native-ui';
import { isFiat, type FiatCurrency } from '@/api/currency';
import { usePortfolio } from '@/api/money/usePortfolio';
import { BANK_ACCOUNT_STATUS, useUserProfilesCache } from '@/api/profile';
import { useFiatCurrency } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { STAGE } from '@/widgets/guards';
import { SlimMarketCard } from '@/widgets/market/SlimMarketCard';
import { useCurrencyName } from '@/widgets/market/useCurrencyName';
import { GuideToVerifyCard } from '@/widgets/page/GuideToVerifyCard';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { StakeCard } from '@/widgets/staking/StakeCard';
import { transformTrendData } from '@/widgets/trend/transformTrendData';
import { useDayTrend } from './operations';
import { HoldingCard } from './parts/HoldingCard';
import { useFreshBalances } from './useFreshBalances';

/** One currency of the wallet. Its figures are the member's own, whatever led here. */
export function AssetDetailScreen({ route }: ScreenProps<'AssetDetail'>) {
  const { currency } = route.params;
  const t = useTranslate();
  const fiat = useFiatCurrency();
  const name = useCurrencyName(currency);
  const portfolio = usePortfolio('AssetDetailScreen', fiat);
  useFreshBalances(portfolio.refetch);
  const openHelp = () =>
    NavigationService.navigateWebView(t('stake:qox_token'), t('stake:qox_token_faq_url'));
  return (
    <Screen
      header={{
        title: `${name} (${currency})`,
        headerRight: () =>
          currency === 'QOX' && (
            <HeaderIcon
              name="ios-help-circle-outline"
              aria-label={t('stake:qox_token')}
              onPress={openHelp}
            />
          ),
      }}
    >
      <Loaded query={portfolio}>
        {({ listData }) => (
          <HoldingCard
            currency={currency}
            held={listData.find((held) => held.currency === currency)}
            fiat={fiat}
          />
        )}
      </Loaded>
      {currency === 'QOX' && <StakeCard />}
      {isFiat(currency) ? (
        <FirstSteps currency={currency} />
      ) : (
        <Today currency={currency} fiat={fiat} />
      )}
    </Screen>
  );
}

/** The coin's last day, and the way to its market. */
function Today({ currency, fiat }: { currency: string; fiat: FiatCurrency }) {
  const { palette } = useTheme();
  const trend = useDayTrend(currency, fiat);
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      {trend?.length ? (
        <SlimMarketCard
          baseCurrency={currency}
          fiatCurrency={fiat}
          data={transformTrendData(trend)}
        />
      ) : (
        <LoadingCard isMini />
      )}
    </Card>
  );
}

/** What a member has to do before a fiat can be paid in. */
function FirstSteps({ currency }: { currency: FiatCurrency }) {
  const t = useTranslate();
  const { data, loading } = useUserProfilesCache();
  const { accountLevel, isActivated, usdBankAccount } = data.user;
  const isReady =
    currency === 'TWD'
      ? accountLevel >= STAGE.CAN_TRADE_AND_ABOVE
      : usdBankAccount && usdBankAccount.status === BANK_ACCOUNT_STATUS.VERIFIED;
  if (loading || isReady !== false) return null;
  return (
    <>
      <Text size="heading">
        {t('asset:before_you_deposit', { currency: t(`trade:${currency}`) })}
      </Text>
      <GuideToVerifyCard
        isActivated={isActivated}
        currency={currency}
        accountLevel={accountLevel}
      />
    </>
  );
}
