import { CryptoIcon, MComboRow, SvgIcon, Text, useTheme, UNKNOWN } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { amountText, exactText } from '@/api/money/amountText';
import { hasFixedGain, rateText } from '@/api/money/lending';
import { hasText, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { LENDING_CAMPAIGN_SITE_LINK } from '@/services/sitePages';
import { openUrl } from '@/widgets/links/openUrl';
import { Panel } from '../../parts/Panel';
import { timeText } from '../../rules';
import type { Product } from '../operations';
import { OTHER_STATUS, ribbonOf, STATUS_LOOK, takenShare } from '../rules';
import { ProductTagRibbon } from './ProductTagRibbon';
import { ProgressBar } from './ProgressBar';
import { SubscribeButton } from './SubscribeButton';

function learnMore({ id, pageUrl, pageId }: Product) {
  if (pageUrl) void openUrl(pageUrl);
  else if (pageId) {
    NavigationService.navigate('YieldProductIntroductionModal', {
      isEmbedded: true,
      pageId,
      productId: id,
    });
  } else void openUrl(LENDING_CAMPAIGN_SITE_LINK);
}

/** A yield product with its terms, and the way into it. */
export function LendingCard({ product }: { product: Product }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { name, id, currency, days } = product;
  const rate = rateText(product);
  const ribbon = ribbonOf(product.tag);
  return (
    <Panel style={styles.card}>
      {ribbon && <ProductTagRibbon {...ribbon} />}
      <View style={[styles.row, ribbon && styles.belowTag]}>
        <CryptoIcon name={(currency ?? '').toLowerCase()} size="S" />
        <View style={styles.fill}>
          <Text size="heading" role="heading" aria-level={3} style={styles.name}>
            {name} ({rate})
          </Text>
          <Text size="small">{id}</Text>
        </View>
        <StatusLabel status={product.status} />
      </View>

      <View style={styles.row}>
        <View style={styles.fill}>
          <Text size="figure">{rate}</Text>
          <Text size="small">
            {t(hasFixedGain(product) ? 'yield:annualized' : 'yield:estimate_annualized')}
          </Text>
        </View>
        <View>
          <Text size="heading" role="none" style={styles.right}>
            {days ?? UNKNOWN}
            {t('yield:days')}
          </Text>
          <Text size="small" style={styles.right}>
            {t('yield:duration')}
          </Text>
        </View>
      </View>

      {product.type === 'lending' && <Funding product={product} />}

      <View>
        <MComboRow
          label={t('yield:subscription_starts')}
          value={timeText(product.fundRaisingStartFrom)}
          {...ROW}
        />
        <MComboRow
          label={t('yield:subscription_ends')}
          value={timeText(product.fundRaisingEndAt)}
          {...ROW}
        />
        <MComboRow
          label={t('yield:individual_quota')}
          value={`${exactText(product.minFundingUnit)} ~ ${amountText(product.maxFunding, currency)}`}
          {...ROW}
        />
      </View>

      <View style={[styles.row, styles.foot]}>
        <Pressable role="link" style={styles.more} onPress={() => learnMore(product)}>
          <Text tone="link">{t('yield:know_more')}</Text>
          <SvgIcon name="icon-launch" size={12} color={palette.linkColor} />
        </Pressable>
        <SubscribeButton product={product} />
      </View>
    </Panel>
  );
}

function StatusLabel({ status }: Pick<Product, 'status'>) {
  const t = useTranslate();
  const { color, backgroundColor } = STATUS_LOOK[status ?? ''] ?? OTHER_STATUS;
  const key = `yield:${status}`;
  if (!hasText(key)) return null;
  return (
    <View style={[styles.status, { backgroundColor }]}>
      <Text size="small" style={{ color }}>
        {t(key)}
      </Text>
    </View>
  );
}

/** How much of a product all members together have taken. */
function Funding({ product }: { product: Product }) {
  const t = useTranslate();
  const { currency, totalFunding, maxTotalFunding } = product;
  const share = takenShare(product);
  return (
    <View style={styles.funding}>
      <View style={styles.row}>
        <Text size="small" tone="strong" style={styles.fill}>
          {exactText(totalFunding)} {currency} / {share ?? UNKNOWN}%
        </Text>
        <Text size="small" tone="strong">
          {exactText(maxTotalFunding)} {currency}
        </Text>
      </View>
      <ProgressBar aria-label={t('yield:subscribed')} percent={Number(share ?? 0)} />
      <Text size="tiny">
        {t('yield:subscribed')} / {t('yield:total')}
      </Text>
    </View>
  );
}

const ROW = {
  style: { paddingVertical: 3 },
  labelStyle: { fontSize: 13 },
  valueStyle: { fontSize: 13 },
};

const styles = StyleSheet.create({
  card: {
    // Beside a taller one it is as high.
    flexGrow: 1,
    gap: 16,
    marginHorizontal: 16,
    marginBottom: 12,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  belowTag: { marginTop: 20 },
  fill: { flex: 1 },
  name: { fontSize: 17 },
  right: { textAlign: 'right' },
  status: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 4 },
  funding: { gap: 4 },
  foot: { marginTop: 'auto' },
  more: { flex: 45, flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 42 },
});
