import { Receipt, SvgIcon, Text, useAppState, useResponsive, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { graphQLClient } from '@/api/client/client';
import { graphql } from '@/api/graphql';
import { useAuth } from '@/api/records/session';
import { useStream, useStreamPendingOrder } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import { LinkTo } from '@/widgets/links/LinkTo';
import { useOrderCountdown } from './useOrderCountdown';

const GET_STATUS = graphql(`
  query PendingOrderReceipt_GetPendingBuyOrder($orderId: String) {
    me {
      order(id: $orderId) {
        id
        status
      }
    }
  }
`);

async function getStatus(orderId: string) {
  const { data } = await graphQLClient.query({
    query: GET_STATUS,
    variables: { orderId },
    fetchPolicy: 'network-only',
  });
  return data?.me?.order?.status;
}

/** A bar at the bottom of the market for as long as the member has a buy order to pay. */
export function PendingOrderReceipt() {
  const { isAuth } = useAuth();
  const { id, status, createdAt = 0 } = useStreamPendingOrder();
  const isShown = isAuth && id && status === 'pending';
  return isShown ? <Banner orderId={id} createdAt={createdAt} /> : null;
}

function Banner({ orderId, createdAt }: { orderId: string; createdAt: number }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { timeLeft } = useOrderCountdown(createdAt);
  const { setPendingOrderStatus } = useStream();

  // The stream is closed in the background: the order may have been paid meanwhile.
  useAppState({
    skipFirstForeground: true,
    onForeground: async () => {
      const status = await getStatus(orderId).catch(() => undefined);
      if (status && status !== 'PENDING') setPendingOrderStatus(status.toLowerCase());
    },
  });

  const link = { routeName: 'PendingOrderModal', params: { orderId } } as const;
  if (isDesktop) {
    return (
      <LinkTo {...link} style={[styles.bar, styles.desktopBar]}>
        <SvgIcon name="icon-timer" width={25} height={32} color="white" />
        <Text tone="light" style={{ fontSize: 37 }}>
          {timeLeft}
        </Text>
        <Text tone="light">{t('order:receipt_tip')}</Text>
        <View style={[styles.button, { backgroundColor: palette.buttonBgColor }]}>
          <Text tone="light">{t('order:receipt_button')}</Text>
        </View>
      </LinkTo>
    );
  }
  return (
    <Receipt
      backgroundColor={palette.secondaryBgColor}
      style={[styles.receipt, { borderColor: palette.primaryColor }]}
    >
      <LinkTo {...link} style={styles.bar}>
        <SvgIcon name="icon-timer" color={palette.primaryColor} />
        <Text tone="strong" style={{ flex: 1 }}>
          {t('order:receipt_tip')}
        </Text>
        <Text size="heading" tone="accent">
          {timeLeft}
        </Text>
        <SvgIcon name="back" rotate={180} width={8} height={13} color={palette.tabBarItemColor} />
      </LinkTo>
    </Receipt>
  );
}

const styles = StyleSheet.create({
  receipt: { borderRadius: 0, borderTopWidth: 3 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
  },
  desktopBar: { justifyContent: 'center', height: 72, backgroundColor: '#424242' },
  button: {
    height: 36,
    justifyContent: 'center',
    marginLeft: 12,
    paddingHorizontal: 20,
    borderRadius: 4,
  },
});
