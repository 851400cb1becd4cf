import { Card, CryptoIcon, MComboRow, Separator, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { isFiat, type FiatCurrency } from '@/api/currency';
import type { HeldCurrency } from '@/api/money/usePortfolio';
import { useProfile } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { mayTrade } from '../rules';
import { Actions } from './Actions';
import { Return } from './Return';
import { useAmounts } from './useAmounts';

type HoldingCardProps = {
  currency: string;
  /** Missing when the member has nothing of it. */
  held?: HeldCurrency;
  fiat: FiatCurrency;
};

const NOTHING = { amount: '0', balance: '0', locked: '0', fiatBalance: '0', fiatPrecision: 0 };

/** How much of a currency there is, what it is worth, and what can be done with it. */
export function HoldingCard({ currency, held, fiat }: HoldingCardProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { amount, worth } = useAmounts();
  const profile = useProfile();
  const { fiatBalance, fiatPrecision: decimals, ...amounts } = held ?? NOTHING;
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      <View style={styles.card}>
        <View style={styles.head}>
          <CryptoIcon name={currency.toLowerCase()} size="M" />
          <Text size="figure" centred>
            {amount(amounts.amount)} {currency}
          </Text>
          <Text centred>{worth(fiatBalance, fiat, { decimals })}</Text>
        </View>
        <Separator variant="plain" />
        <View>
          <MComboRow label={t('asset:available')} value={amount(amounts.balance)} />
          <MComboRow label={t('asset:locked')} value={amount(amounts.locked)} />
          {held && mayTrade(profile.data?.user) && <Earned held={held} fiat={fiat} />}
        </View>
        <Actions currency={currency} profile={profile} suspended={held?.suspended ?? false} />
      </View>
    </Card>
  );
}

/** What was paid for a coin, and what came of it, while there is something to sell. */
function Earned({ held, fiat }: { held: HeldCurrency; fiat: FiatCurrency }) {
  const t = useTranslate();
  const { isHidden, amount } = useAmounts();
  if (!(Number(held.balance) > 0) || isFiat(held.currency)) return null;
  return (
    <>
      <MComboRow label={t('roi:avg_cost')} value={isHidden ? amount('0') : held.avgCostDisplay} />
      <MComboRow
        label={t('roi:return_on_investment')}
        onLabelPress={() =>
          NavigationService.navigateWebView(t('roi:return_on_investment'), t('roi:faq_link'))
        }
        valueView={
          <View style={styles.earned}>
            <Return held={held} fiat={fiat} />
          </View>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  head: { alignItems: 'center', gap: 4 },
  earned: { alignItems: 'flex-end' },
});
