import {
  Alert,
  LoadingSpinner,
  MLoadingSpinner,
  QoxButton,
  Sheet,
  showAlertDialog,
  showConfirmDialog,
  showSnackBar,
  Text,
} from 'kestrova-native-ui';
import { View } from 'react-native';
import type { Translate } from '@/services/i18n';
import { Held } from '../parts/Held';
import type { Section } from '../parts/section';

const SPINNER_MS = 1500;

const STATUSES = ['info', 'success', 'warning', 'error'] as const;

const discard = (t: Translate) => ({
  positive: { text: t('discard'), style: 'destructive' as const },
  negative: { text: t('cancel') },
});

/** What is told from anywhere, by the call that brings it up. */
const CALLS: Record<string, (t: Translate) => void> = {
  ...Object.fromEntries(
    STATUSES.map((status) => [
      `showSnackBar, ${status}`,
      (t: Translate) => showSnackBar(t('email_verification:email_resent'), { status }),
    ]),
  ),
  'LoadingSpinner.show': () => {
    LoadingSpinner.show();
    setTimeout(LoadingSpinner.hide, SPINNER_MS);
  },
  'Alert.alert': (t) => Alert.alert('', t('error:please_retry')),
  'Alert.confirm': (t) =>
    Alert.confirm(
      t('order:pending_order_exist_alert_title'),
      t('order:pending_order_exist_alert_message'),
      discard(t),
    ),
  showAlertDialog: (t) => showAlertDialog(t('success'), t('email_verification:email_resent')),
  'showConfirmDialog, with three actions': (t) =>
    showConfirmDialog(t('order:pending_order_exist_alert_title'), '', {
      ...discard(t),
      neutral: { text: t('contact_us') },
    }),
};

export const feedback: Section = {
  ...Object.fromEntries(
    Object.entries(CALLS).map(([name, call]): [string, Section[string]] => [
      name,
      (t) => <QoxButton noUpperCase title={name} onPress={() => call(t)} />,
    ]),
  ),
  Sheet: (t) => (
    <Held start={false}>
      {(isOpen, setIsOpen) => (
        <>
          <QoxButton noUpperCase title="Sheet" onPress={() => setIsOpen(true)} />
          <Sheet isOpen={isOpen} onClose={() => setIsOpen(false)} title={t('price')}>
            <View style={{ padding: 24 }}>
              <Text>{t('trade:market_price_footnote')}</Text>
            </View>
          </Sheet>
        </>
      )}
    </Held>
  ),
  MLoadingSpinner: () => <MLoadingSpinner />,
};
