import { Text, useTheme } from 'kestrova-native-ui';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAvailableCurrencies } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { DesktopPageFooter } from '@/widgets/page/DesktopPageFooter';
import { CampaignCarousel } from './parts/CampaignCarousel';
import { Features } from './parts/landing/Features';
import { Guide } from './parts/landing/Guide';
import { Hero } from './parts/landing/Hero';
import { PriceTile } from './parts/PriceTile';

/** As many columns as fit. The page exists in browsers alone, which know grids. */
const GRID = { gridTemplateColumns: 'repeat(auto-fill, minmax(270px, 1fr))' } as object;

/** The web site's front page. */
export function LandingScreen() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { data: currencies } = useAvailableCurrencies();
  return (
    <ScrollView style={{ backgroundColor: palette.secondaryBgColor }}>
      <View style={styles.content}>
        <Hero />
        <Text size="tiny" tone="quiet" style={styles.note}>
          {t('landing:priceNote')}
        </Text>
        <View style={styles.grid}>
          {currencies.map((code) => (
            <PriceTile key={code} currency={code} />
          ))}
        </View>
        <CampaignCarousel />
        <Features />
        <Guide />
      </View>
      <DesktopPageFooter />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {
    width: '100%',
    maxWidth: 1248,
    marginHorizontal: 'auto',
    paddingHorizontal: 24,
    paddingBottom: 48,
  },
  note: { marginBottom: 12 },
  grid: { display: 'grid' as 'flex', gap: 12, marginBottom: 40, ...GRID },
});
