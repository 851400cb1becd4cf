import { QoxButton, Text, useResponsive, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import type { getProtocolObj } from '@/api/currency/protocols';
import { useUserProfilesCache } from '@/api/profile';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { checkAccountLevel, openSignIn, STAGE } from '@/widgets/guards';
import { useIsStopped } from '../../operations';
import type { MarketItem } from '../operations';
import { costOf, type SaleState } from '../rules';
import { Price } from './Price';

type BuyBarProps = {
  item: MarketItem;
  collectionId: string;
  chain: ReturnType<typeof getProtocolObj>;
  state: SaleState | undefined;
  /** Empty while none is chosen. */
  amount: string;
};

/** What the chosen pieces cost, and the way to buy them. */
export function BuyBar({ item, collectionId, chain, state, amount }: BuyBarProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { isAuth } = useAuth();
  const { data, loading } = useUserProfilesCache();
  const isStopped = useIsStopped(chain.name, 'depositSuspended');
  const params = { collectionId, marketId: item.id };
  const openItem = () =>
    NavigationService.navigate('NftMarketModal', { screen: 'NftMarketDetail', params });

  function buy() {
    if (!isAuth) openSignIn(openItem);
    // A level that isn't known yet refuses nothing; the server will.
    else if (loading || checkAccountLevel(data.user.accountLevel, STAGE.CAN_TRADE_AND_ABOVE)) {
      NavigationService.navigate('NftMarketBuyConfirmation', { ...params, amount });
    }
  }

  const label = isStopped
    ? 'nft_market:buy_suspended'
    : state
      ? (`nft_market:label.${state}` as const)
      : 'nft_market:buy_now';
  const isDisabled = isAuth && (isStopped || state !== undefined || !(Number(amount) > 0));
  return (
    <View style={styles.bar}>
      <View>
        {isDesktop && <Text size="small">{t('nft_market:price')}</Text>}
        <Price value={costOf(item, amount)?.list} size="figure" />
      </View>
      <QoxButton
        title={t(label)}
        disabled={isDisabled}
        onPress={buy}
        style={[styles.button, isDisabled && styles.disabled]}
        buttonStyle={styles.dark}
        textStyle={{ color: palette.primaryColor }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  button: { flex: 1 },
  disabled: { opacity: 0.4 },
  dark: { backgroundColor: '#262626', boxShadow: 'none' },
});
