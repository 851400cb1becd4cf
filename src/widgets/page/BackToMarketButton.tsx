import { QoxButton, ResponsiveView } from 'kestrova-native-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/services/i18n';
import { backToMarket } from '@/widgets/links/backToMarket';

/** Ends the road of an order, at the foot of a screen. */
export function BackToMarketButton() {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  return (
    <ResponsiveView style={{ padding: 16, paddingTop: 12, paddingBottom: bottom + 16 }}>
      <QoxButton title={t('back_to_market')} onPress={backToMarket} />
    </ResponsiveView>
  );
}
