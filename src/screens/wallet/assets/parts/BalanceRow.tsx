import {
  BigNumber,
  CryptoIcon,
  IconButton,
  SvgIcon,
  Text,
  useHover,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import type { FiatCurrency } from '@/api/currency';
import type { HeldCurrency } from '@/api/money/usePortfolio';
import type { Profile } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { useCurrencyName } from '@/widgets/market/useCurrencyName';
import { mayTrade } from '../rules';
import { Actions } from './Actions';
import { columns, fitted } from './columns';
import { HeldAmounts } from './HeldAmounts';
import { useAmounts } from './useAmounts';
import { Return } from './Return';

type BalanceRowProps = {
  held: HeldCurrency;
  fiat: FiatCurrency;
  profile: Profile;
};

/** One currency of the wallet. A phone opens its page; a wide page has the buttons of that page here. */
export function BalanceRow({ held, fiat, profile }: BalanceRowProps) {
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { currency } = held;
  const hasReturn = mayTrade(profile.data?.user);
  const content = (
    <>
      <Name currency={currency} />
      <Held held={held} fiat={fiat} />
      {hasReturn && (
        <View style={columns.figures}>
          <Return held={held} fiat={fiat} />
        </View>
      )}
    </>
  );
  const row = [columns.row, styles.row, { backgroundColor: palette.secondaryBgColor }];
  if (isDesktop) {
    return (
      <View style={row}>
        <View style={columns.cells}>
          {content}
          {hasReturn && <AverageCost {...held} />}
          <Actions currency={currency} profile={profile} suspended={held.suspended} inRow />
        </View>
      </View>
    );
  }
  return (
    <Pressable
      role="link"
      style={({ pressed }) => [row, pressed && styles.pressed]}
      onPress={() => NavigationService.navigate('AssetDetail', { currency })}
    >
      <View style={columns.cells}>{content}</View>
      <SvgIcon name="back" rotate={180} width={8} height={13} color={palette.tabBarItemColor} />
    </Pressable>
  );
}

function Name({ currency }: { currency: string }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const name = useCurrencyName(currency);
  const openHelp = () =>
    NavigationService.navigateWebView(t('stake:qox_token'), t('stake:qox_token_faq_url'));
  return (
    <View style={[columns.name, isDesktop && columns.wideName]}>
      <CryptoIcon name={currency.toLowerCase()} size="XS" />
      <View style={styles.fill}>
        <View style={styles.code}>
          <Text tone="strong" {...fitted} style={styles.codeText}>
            {currency}
          </Text>
          {isDesktop && currency === 'QOX' && (
            <IconButton
              name="ios-help-circle-outline"
              size={17}
              color={palette.tipTextColor}
              aria-label={t('stake:qox_token')}
              onPress={openHelp}
            />
          )}
        </View>
        {isDesktop && (
          <Text size="small" tone="quiet" numberOfLines={1}>
            {name}
          </Text>
        )}
      </View>
    </View>
  );
}

type HeldProps = { held: HeldCurrency; fiat: FiatCurrency };

function Held({ held, fiat }: HeldProps) {
  const { amount, worth } = useAmounts();
  const { isDesktop } = useResponsive();
  const [hover, isOver] = useHover();
  const isHovered = isOver && isDesktop;
  const { fiatBalance, fiatPrecision } = held;
  return (
    <View style={[columns.figures, isHovered && styles.inFront]} {...hover}>
      <Text tone="strong" {...fitted}>
        {amount(held.amount)}
      </Text>
      <Text size="small" {...fitted}>
        {worth(fiatBalance, fiat, { decimals: fiatPrecision, mode: BigNumber.ROUND_DOWN })}
      </Text>
      {isHovered && <HeldAmounts {...held} />}
    </View>
  );
}

function AverageCost({ avgCostDisplay }: HeldCurrency) {
  const { isHidden, amount } = useAmounts();
  return (
    <View style={columns.figures}>
      <Text size="small">{isHidden ? amount('0') : avgCostDisplay}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, paddingVertical: 8, outlineOffset: -2 },
  pressed: { opacity: 0.6 },
  fill: { flex: 1 },
  inFront: { zIndex: 1 },
  code: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  codeText: { fontSize: 17 },
});
