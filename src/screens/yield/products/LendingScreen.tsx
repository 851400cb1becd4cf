import {
  HeaderButtons,
  HeaderIcon,
  ResponsiveView,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/api/records/session';
import { useLanguage, useTranslate } from '@/services/i18n';
import { LENDING_CAMPAIGN_SITE_LINK } from '@/services/sitePages';
import { openUrl } from '@/widgets/links/openUrl';
import { PinnedTabsList } from '@/widgets/page/PinnedTabsList';
import { Screen } from '@/widgets/page/Screen';
import { usePages } from '@/widgets/page/usePages';
import { useLendingBalances } from '../operations';
import { BalanceHeader } from '../parts/BalanceHeader';
import { NoRecords } from '../parts/NoRecords';
import { KINDS, type Kind } from '../rules';
import { productPages } from './operations';
import { CurrencyFilter } from './parts/CurrencyFilter';
import { LendingCard } from './parts/LendingCard';
import { Welcome } from './parts/Welcome';

const VISITORS_GROUND = '#a9ece0';

/** Everything that coins can be put into. */
export function LendingScreen() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { isAuth } = useAuth();
  const balances = useLendingBalances('LendingHeader');
  const [kind, setKind] = useState<Kind>('lending');
  const [currency, setCurrency] = useState<string>();
  const list = usePages({
    pages: productPages(kind, currency),
    // The server has words of its own for each language.
    question: [kind, currency, useLanguage()].join(),
    reloadsOnReturn: false,
  });

  const header = (
    <>
      <View style={{ backgroundColor: isAuth ? palette.primaryColor : VISITORS_GROUND }}>
        <ResponsiveView style={styles.column}>
          {isAuth ? <BalanceHeader balances={balances.data} /> : <Welcome />}
        </ResponsiveView>
      </View>
      <ResponsiveView style={[styles.column, styles.filter]}>
        <CurrencyFilter currency={currency} onChange={setCurrency} />
      </ResponsiveView>
    </>
  );
  return (
    <Screen
      kind="list"
      header={{
        headerLeft: null,
        headerRight: () => (
          <HeaderButtons>
            <HeaderIcon
              name="icon-evil-question"
              aria-label={t('yield:how_this_works')}
              onPress={() => void openUrl(LENDING_CAMPAIGN_SITE_LINK)}
            />
          </HeaderButtons>
        ),
      }}
    >
      <PinnedTabsList
        header={header}
        tabs={{ items: KINDS, value: kind, onSelect: setKind }}
        list={list}
        columns={isDesktop ? 2 : 1}
        renderEntry={(product) => <LendingCard product={product} />}
        empty={<NoRecords text={t('yield:no_record')} />}
        isHeaderDark={isAuth}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 16 },
  filter: { marginVertical: 12 },
});
