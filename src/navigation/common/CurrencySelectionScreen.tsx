import { useQuery } from '@apollo/client/react';
import {
  HeaderBackButton,
  HeaderCloseButton,
  QoxList,
  QoxListItem,
  useResponsive,
} from 'kestrova-native-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { graphql } from '@/api/graphql';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { CurrencyRow } from '@/widgets/market/CurrencyRow';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';

const GET_CURRENCIES = graphql(`
  query CurrencySelectionScreen_currencies($isYield: Boolean!) {
    lendableCurrencies @include(if: $isYield)
    cryptoCurrencies @skip(if: $isYield) {
      symbol
    }
  }
`);

/** Whoever needs a currency opens this list, and hears which one was chosen. */
export function CurrencySelectionScreen({
  route: { params = {} },
}: ScreenProps<'CurrencySelection'>) {
  const { isDesktop } = useResponsive();
  const { bottom } = useSafeAreaInsets();
  const { type, currencies: given, onCompleted } = params;
  const query = useQuery(GET_CURRENCIES, {
    variables: { isYield: type === 'yield' },
    skip: given !== undefined,
    fetchPolicy: 'network-only',
  });
  const { lendableCurrencies, cryptoCurrencies } = query.data ?? {};
  const listed = lendableCurrencies ?? cryptoCurrencies?.map((coin) => coin.symbol);

  function choose(code: string) {
    NavigationService.back();
    onCompleted?.(code);
  }

  return (
    <Screen
      kind="list"
      header={{ headerLeft: () => (isDesktop ? <HeaderBackButton /> : <HeaderCloseButton />) }}
    >
      <Loaded query={{ ...query, data: given ?? listed?.filter((code) => code !== null) }}>
        {(codes) => (
          <QoxList
            data={codes}
            contentContainerStyle={{ paddingBottom: bottom }}
            keyExtractor={(code: string) => code}
            renderItem={({ item }) => (
              <QoxListItem onPress={() => choose(item)}>
                <CurrencyRow item={item} />
              </QoxListItem>
            )}
          />
        )}
      </Loaded>
    </Screen>
  );
}
