import { useQuery } from '@apollo/client/react';
import { QoxButton, Text, useResponsive } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';
import { openSignIn } from '@/widgets/guards';
import { isFull, isOpen } from '../../rules';
import { GROUND, RED } from '../colors';
import { GET_PRODUCT, GET_PRODUCT_OF_PAGE, type Offer } from '../operations';

const CLOSED: Record<string, TextKey> = {
  pending: 'yield:pending',
  published: 'yield:published',
  preparing: 'yield:preparing',
  running: 'yield:ended',
  finished: 'yield:finished',
};

const titleOf = (offer: Offer): TextKey =>
  CLOSED[offer.status ?? ''] ?? (isFull(offer) ? 'yield:full' : 'yield:subscribe');

type CallToActionProps = {
  pageId: string;
  /** Without it the page's product that is on offer counts. */
  productId?: string;
};

/** Leads from a page into the product that it is about. Without one there is nothing to show. */
export function CallToAction({ pageId, productId }: CallToActionProps) {
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const { isAuth } = useAuth();
  const options = { fetchPolicy: 'network-only' } as const;
  const named = useQuery(GET_PRODUCT, {
    ...options,
    variables: { id: productId ?? '' },
    skip: !productId,
  });
  const offered = useQuery(GET_PRODUCT_OF_PAGE, {
    ...options,
    variables: { pageId },
    skip: Boolean(productId),
  });
  const offer = named.data?.lending ?? offered.data?.lendingByPageId;
  if (!offer && !named.loading && !offered.loading) return null;

  const canSubscribe = offer ? isOpen(offer) : false;
  const subscribe = () =>
    isAuth && offer
      ? NavigationService.navigate('SubscribeModal', {
          screen: 'Subscribe',
          params: { id: offer.id },
        })
      : openSignIn();
  return (
    <View style={styles.bar}>
      {isDesktop && canSubscribe && (
        <Text tone="light">{t('yield:eth2_staking.call_to_action.promote')}</Text>
      )}
      <QoxButton
        title={t(offer ? titleOf(offer) : 'yield:checking')}
        disabled={!canSubscribe}
        style={[isDesktop ? styles.wide : styles.fill, styles.opaque]}
        buttonStyle={canSubscribe ? styles.open : styles.resting}
        onPress={subscribe}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingVertical: 18,
    paddingHorizontal: 16,
    backgroundColor: GROUND,
  },
  wide: { width: 311 },
  fill: { flex: 1 },
  opaque: { opacity: 1 },
  open: { backgroundColor: RED },
  resting: { backgroundColor: 'rgba(244, 244, 244, 0.3)', boxShadow: 'none' },
});
