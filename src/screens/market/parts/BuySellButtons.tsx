import { ActionButtonGroup, Alert } from 'kestrova-native-ui';
import type { StyleProp, TextStyle } from 'react-native';
import type { OrderSide } from '@/api/money/orders';
import { useFiatCurrency } from '@/api/records/currencies';
import { useAuth } from '@/api/records/session';
import { useStreamPendingOrder } from '@/api/stream/StreamProvider';
import { translate, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { openSignIn } from '@/widgets/guards';

/** One buy order may await its payment at a time. */
const offerPendingOrder = (orderId: string) =>
  Alert.confirm(
    translate('order:pending_order_exist_alert_title'),
    translate('order:pending_order_exist_alert_message'),
    {
      positive: {
        text: translate('order:pending_order_exist_view_order'),
        onPress: () => NavigationService.navigate('PendingOrderModal', { orderId }),
      },
      negative: { text: translate('ok') },
    },
  );

type BuySellButtonsProps = { currency: string; textStyle?: StyleProp<TextStyle> };

export function BuySellButtons({ currency, textStyle }: BuySellButtonsProps) {
  const t = useTranslate();
  const { isAuth } = useAuth();
  const fiatCurrency = useFiatCurrency();
  const { id, status } = useStreamPendingOrder();

  const trade = (side: OrderSide) => () => {
    if (!isAuth) openSignIn();
    else if (side === 'buy' && id && status === 'pending') offerPendingOrder(id);
    else {
      NavigationService.navigate('TradeModal', {
        screen: 'Trade',
        params: { side, currency, fiatCurrency },
      });
    }
  };
  return (
    <ActionButtonGroup
      left={t('trade:buy')}
      right={t('trade:sell')}
      handleSelectLeft={trade('buy')}
      handleSelectRight={trade('sell')}
      textStyle={textStyle}
    />
  );
}
