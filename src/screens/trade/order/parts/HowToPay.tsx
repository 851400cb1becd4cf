import { Text } from 'kestrova-native-ui';
import { isFiat } from '@/api/currency';
import type { OrderSide } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';
import { GuideToVerifyCard } from '@/widgets/page/GuideToVerifyCard';
import { DepositMethods } from './DepositMethods';
import { PaymentMethods, type PaymentMethodsProps } from './PaymentMethods';

type HowToPayProps = Omit<PaymentMethodsProps, 'quoteCurrency'> & {
  side: OrderSide;
  quote: string;
  mayTrade: boolean;
  member: { accountLevel: number; isActivated?: boolean | null };
};

/** How the money of an order in a fiat moves, or what is missing before any may. Coins move without a choice. */
export function HowToPay({ side, quote, mayTrade, member, ...payment }: HowToPayProps) {
  const t = useTranslate();
  if (!isFiat(quote)) return null;
  if (!mayTrade) {
    return (
      <>
        <Text style={{ marginBottom: 12 }}>
          {t('trade:before_you_trade', { currency: t(`trade:${quote}`) })}
        </Text>
        <GuideToVerifyCard {...member} currency={quote} />
      </>
    );
  }
  if (side === 'sell') return <DepositMethods {...payment} quoteCurrency={quote} />;
  return <PaymentMethods {...payment} quoteCurrency={quote} />;
}
