import { Kestrova, MLoadingSpinner, ResponsiveScrollView, Text } from 'kestrova-native-ui';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { isMissing } from '@/api/client/errors';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { RichText } from '@/widgets/links/RichText';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { usePendingPayment } from '../usePendingPayment';
import { useReturnToMerchant } from '../useReturnToMerchant';
import type * as native from './ZuvioMerchantPaymentScreen';
import { PaymentBox } from './parts/PaymentBox';

/** Shows a merchant's customer what to scan, and returns to the merchant when that is paid. */
export const ZuvioMerchantPaymentScreen: typeof native.ZuvioMerchantPaymentScreen = ({ route }) => {
  const t = useTranslate();
  const { id } = route.params;
  const { data: payment, error } = usePendingPayment(id, 'graphql-status');
  useReturnToMerchant(payment);

  const isGone = isMissing(error);
  useErrorMessage(isGone ? undefined : error);
  useEffect(() => {
    if (isGone) NavigationService.reset();
  }, [isGone]);

  const title = t('zuvio:merchant_payment_title');
  const openFaq = () =>
    NavigationService.navigateWebView(title, t('zuvio:merchant_payment_faq_link'));
  if (!payment?.title) return <MLoadingSpinner />;
  return (
    <ResponsiveScrollView contentContainerStyle={styles.page}>
      <Kestrova />
      <Text size="title" centred>
        {title}
      </Text>
      <PaymentBox id={id} payment={payment} />
      <RichText
        textKey="zuvio:merchant_payment_tip"
        values={{ faq: t('zuvio:merchant_payment_faq') }}
        components={{ 0: <Text tone="accent" role="link" style={styles.link} onPress={openFaq} /> }}
        centred
      />
    </ResponsiveScrollView>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 24, paddingVertical: 40, paddingHorizontal: 16 },
  link: { textDecorationLine: 'underline' },
});
