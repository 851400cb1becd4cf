import { useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text } from 'react-native';
import { isFiat } from '@/api/currency';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useTranslate, type Values } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';
import { ContactUs } from '@/widgets/links/ContactUs';
import { RichText } from '@/widgets/links/RichText';
import type { Order } from '../documents';

const checkMyBalance = () =>
  NavigationService.navigate('AssetTab', { screen: 'Asset', params: { screen: 'AssetSpot' } });

const openTransactions = () =>
  NavigationService.navigate('HistoryModal', {
    screen: 'History',
    params: { screen: 'HistoryTransaction' },
  });

type ReceiptNoticesProps = { order?: Order; isRedemptionSuccessful: boolean };

/** Stands under a receipt: what happens next, and where to go with questions. */
export function ReceiptNotices({ order, isRedemptionSuccessful }: ReceiptNoticesProps) {
  const t = useTranslate();
  const isSell = order?.type === 'SELL';
  const currency = order?.quoteAmount?.currency ?? '';
  const isPaidToBalance = isSell && order.paymentType === PAYMENT_METHOD.TWD_BALANCE;
  const fiat = isPaidToBalance && isFiat(currency) && (currency === 'TWD' ? 'twd' : 'usd');
  return (
    <>
      {order?.status === 'BLOCKED' && <Notice textKey="trade:transfer_fail_tip" />}
      {isSell && order.status === 'PENDING' ? (
        <Notice textKey="order:pending_notice" />
      ) : (
        <ContactUs />
      )}
      {fiat && (
        <Notice
          textKey={`trade:${fiat}_balance_tip`}
          values={{ link: t(`trade:check_${fiat}_balance`) }}
          onPress={checkMyBalance}
        />
      )}
      {isRedemptionSuccessful && (
        <Notice
          textKey="yield:detail.history_notice"
          values={{ history: t('yield:detail.history') }}
          onPress={openTransactions}
        />
      )}
    </>
  );
}

type NoticeProps = { textKey: TextKey; values?: Values; onPress?: () => void };

/** A sentence; a press on what is tagged in it leads on. */
function Notice({ onPress, ...text }: NoticeProps) {
  const { palette, styles: shared } = useTheme();
  return (
    <RichText
      {...text}
      style={[styles.notice, { color: palette.textColor }]}
      components={[<Text key="link" role="link" style={shared.clickable} onPress={onPress} />]}
    />
  );
}

const styles = StyleSheet.create({ notice: { fontSize: 13, lineHeight: 20 } });
