import { HeaderButtons } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { usePortfolio } from '@/api/money/usePortfolio';
import { useFiatCurrency } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { Screen } from '@/widgets/page/Screen';
import { PortfolioContext } from './portfolio';

/** The wallet, with a tab for each kind of thing that a member owns. */
export function AssetScreen({ children }: { children: ReactNode }) {
  const t = useTranslate();
  const portfolio = usePortfolio('AssetScreen', useFiatCurrency());
  return (
    <Screen
      kind="list"
      header={{
        headerLeft: null,
        headerRight: () => (
          <HeaderButtons>
            <HeaderButtons.Item
              title={t('history:header_title')}
              onPress={() => NavigationService.navigate('HistoryModal', { screen: 'History' })}
            />
          </HeaderButtons>
        ),
      }}
    >
      <PortfolioContext value={portfolio}>{children}</PortfolioContext>
    </Screen>
  );
}
