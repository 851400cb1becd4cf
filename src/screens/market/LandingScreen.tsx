import { QoxButton, useTheme } from 'kestrova-native-ui';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useAvailableCurrencies } from '@/api/records/currencies';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/app/services/i18n';
import { NavigationService } from '@/app/services/navigation';
import { DesktopPageFooter } from '@/widgets/DesktopPageFooter';
import { ExternalLink } from '@/widgets/ExternalLink';
import { openSignIn } from '@/widgets/guards';
import { CampaignCarousel } from './parts/CampaignCarousel';
import { PriceTile } from './parts/PriceTile';

/** As many columns as fit. The page exists in browsers alone, which know grids. */
const GRID = { gridTemplateColumns: 'repeat(auto-fill, minmax(270px, 1fr))' } as object;

const STEPS = ['step1', 'step2', 'step3', 'step4', 'step5', 'step6'] as const;

/** The web site's front page. */
export function LandingScreen() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { data: currencies } = useAvailableCurrencies();
  const title = [styles.sectionTitle, { color: palette.highlightedTextColor }];
  return (
    <ScrollView style={{ backgroundColor: palette.secondaryBgColor }}>
      <View style={styles.content}>
        <Hero />
        <View style={styles.grid}>
          {currencies.map((code) => (
            <PriceTile key={code} currency={code} />
          ))}
        </View>
        <Text style={[styles.note, { color: palette.tipTextColor }]}>{t('landing:priceNote')}</Text>
        <CampaignCarousel />
        <Features />
        <Text role="heading" style={title}>
          {t('landing:faq.title')}
        </Text>
        <View style={styles.row}>
          {STEPS.map((step) => (
            <ExternalLink
              key={step}
              href={t(`landing:faq.${step}.link`)}
              style={[styles.step, { color: palette.textColor, borderColor: palette.divider }]}
            >
              <Text style={{ color: palette.primaryColor }}>{t(`landing:faq.${step}.num`)}</Text>
              {'  '}
              {t(`landing:faq.${step}.title`)}
            </ExternalLink>
          ))}
        </View>
      </View>
      <DesktopPageFooter />
    </ScrollView>
  );
}

function Hero() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isAuth } = useAuth();
  return (
    <View style={styles.hero}>
      <View style={{ flex: 1 }}>
        <Text role="heading" style={[styles.heroTitle, { color: palette.highlightedTextColor }]}>
          {t('landing:hero.title')}
        </Text>
        <Text style={[styles.heroText, { color: palette.textColor }]}>
          {t('landing:hero.subtitle')}
        </Text>
      </View>
      {!isAuth && (
        <>
          <QoxButton
            noUpperCase
            title={t('landing:logIn')}
            style={styles.heroButton}
            buttonStyle={[styles.outlined, { borderColor: palette.primaryColor }]}
            textStyle={{ color: palette.primaryColor }}
            onPress={() => openSignIn()}
          />
          <QoxButton
            noUpperCase
            title={t('landing:signUp')}
            style={styles.heroButton}
            onPress={() => NavigationService.navigate('SignUpModal')}
          />
        </>
      )}
    </View>
  );
}

function Features() {
  const t = useTranslate();
  const { palette } = useTheme();
  const features = [
    [t('landing:features.feature1.title'), t('landing:features.feature1.desc')],
    [t('landing:features.feature2.title'), t('landing:features.feature2.desc')],
    [t('landing:features.feature3.title'), t('landing:features.feature3.desc2')],
  ];
  return (
    <View style={[styles.row, styles.features]}>
      {features.map(([name, description]) => (
        <View key={name} style={[styles.feature, { backgroundColor: palette.primaryBgColor }]}>
          <Text style={[styles.featureTitle, { color: palette.highlightedTextColor }]}>{name}</Text>
          <Text style={[styles.featureText, { color: palette.textColor }]}>{description}</Text>
        </View>
      ))}
    </View>
  );
}

const COLUMN = { flexGrow: 1, flexBasis: '30%' } as const;

const styles = StyleSheet.create({
  content: {
    width: '100%',
    maxWidth: 1248,
    marginHorizontal: 'auto',
    paddingHorizontal: 24,
    paddingBottom: 48,
  },
  hero: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 32 },
  heroTitle: { fontSize: 34, fontWeight: '500' },
  heroText: { marginTop: 6, fontSize: 17 },
  heroButton: { width: 132 },
  outlined: { backgroundColor: 'transparent', borderWidth: 1, boxShadow: 'none' },
  sectionTitle: { marginTop: 40, marginBottom: 16, fontSize: 24, fontWeight: '500' },
  grid: { display: 'grid' as 'flex', gap: 12, ...GRID },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  note: { marginTop: 12, marginBottom: 40, fontSize: 12 },
  features: { marginTop: 28 },
  feature: { ...COLUMN, padding: 24, borderRadius: 8 },
  featureTitle: { fontSize: 18, fontWeight: '500', marginBottom: 8 },
  featureText: { fontSize: 14, lineHeight: 21 },
  step: { ...COLUMN, padding: 16, borderWidth: 1, borderRadius: 8, fontSize: 15 },
});
