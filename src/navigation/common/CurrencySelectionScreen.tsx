import { useQuery } from '@apollo/client/react';
import type { StaticScreenProps } from '@react-navigation/native';
import {
  HeaderBackButton,
  HeaderCloseButton,
  MLoadingSpinner,
  QoxList,
  QoxListItem,
  ResponsiveHeader,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import { View } from 'react-native';
import { graphql } from '@/api/graphql';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { RouteParams } from '@/services/routes';
import { CurrencyRow } from '@/widgets/market/CurrencyRow';

const GET_CURRENCIES = graphql(`
  query CurrencySelectionScreen_currencies($isYield: Boolean!) {
    lendableCurrencies @include(if: $isYield)
    cryptoCurrencies @skip(if: $isYield) {
      symbol
    }
  }
`);

export function CurrencySelectionScreen({
  route: { params = {} },
}: StaticScreenProps<RouteParams['CurrencySelection']>) {
  const t = useTranslate();
  const { styles } = useTheme();
  const { isDesktop } = useResponsive();
  const { type, onCompleted } = params;
  // A link can open this page, with texts in place of what only a screen can hand over.
  const given = Array.isArray(params.currencies) ? params.currencies : undefined;
  const { data, loading } = useQuery(GET_CURRENCIES, {
    variables: { isYield: type === 'yield' },
    skip: given !== undefined,
    fetchPolicy: 'network-only',
  });
  const codes =
    given ?? data?.lendableCurrencies ?? data?.cryptoCurrencies?.map((coin) => coin.symbol);

  function choose(code: string) {
    NavigationService.back();
    if (typeof onCompleted === 'function') onCompleted(code);
  }

  return (
    <View style={styles.container}>
      <ResponsiveHeader
        title={t('exportTransactionHistory:coin_placeholder')}
        headerLeft={() => (isDesktop ? <HeaderBackButton /> : <HeaderCloseButton />)}
      />
      {loading ? (
        <MLoadingSpinner />
      ) : (
        <QoxList
          data={codes ?? []}
          keyExtractor={(code: string) => code}
          renderItem={({ item }: { item: string }) => (
            <QoxListItem onPress={() => choose(item)}>
              <CurrencyRow item={item} />
            </QoxListItem>
          )}
        />
      )}
    </View>
  );
}
