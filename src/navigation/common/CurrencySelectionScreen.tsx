import { useQuery } from '@apollo/client/react';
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
import type { ScreenProps } from '@/services/routes';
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
}: ScreenProps<'CurrencySelection'>) {
  const t = useTranslate();
  const { styles } = useTheme();
  const { isDesktop } = useResponsive();
  const { type, currencies: given, onCompleted } = params;
  const { data, loading } = useQuery(GET_CURRENCIES, {
    variables: { isYield: type === 'yield' },
    skip: given !== undefined,
    fetchPolicy: 'network-only',
  });
  const codes =
    given ??
    (data?.lendableCurrencies ?? data?.cryptoCurrencies?.map((coin) => coin.symbol))?.filter(
      (code) => code !== null,
    );

  function choose(code: string) {
    NavigationService.back();
    onCompleted?.(code);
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
