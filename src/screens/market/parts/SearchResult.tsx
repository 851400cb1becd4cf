import { QoxList, QoxListItem } from 'kestrova-native-ui';
import { NavigationService } from '@/services/navigation';
import { CurrencyRow } from '@/widgets/market/CurrencyRow';
import { NothingFound } from '@/widgets/page/NothingFound';
import { matching } from '../rules';

/** A found coin takes the place of the search, so that the way back leads to the market. */
export const SearchResult = ({ currencies, text }: { currencies: string[]; text: string }) => (
  <QoxList
    data={matching(currencies, text)}
    keyExtractor={(code: string) => code}
    keyboardShouldPersistTaps="handled"
    ListEmptyComponent={NothingFound}
    renderItem={({ item }: { item: string }) => (
      <QoxListItem onPress={() => NavigationService.replace('MarketDetail', { currency: item })}>
        <CurrencyRow item={item} />
      </QoxListItem>
    )}
  />
);
