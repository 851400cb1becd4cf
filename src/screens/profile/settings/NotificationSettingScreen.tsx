import { QoxList, QoxListItem } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import { useAuth } from '@/api/records/session';
import {
  checkIsNotificationGranted,
  goToNotificationSystemSettings,
  useNotification,
} from '@/device/push';
import { useTranslate } from '@/services/i18n';
import { blocking } from '@/widgets/form/useSubmit';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import {
  updateNotificationFlags,
  updatePushNotificationFlags,
  useNotificationFlags,
  usePushNotificationFlags,
} from './operations';

const SCREEN = 'NotificationSettingScreen';
const HAS_PUSHES = Platform.OS !== 'web';

type Switch = ComponentProps<typeof QoxListItem>;

/** What this device gets pushes about, and the member mails. A switch shows what the server says, and no more. */
export function NotificationSettingScreen() {
  const { isAuth } = useAuth();
  const flags = useNotificationFlags(SCREEN);
  return (
    <Screen kind="list">
      {isAuth ? (
        <Loaded query={flags}>{(mails) => <Switches mails={mails} />}</Loaded>
      ) : (
        <Switches />
      )}
    </Screen>
  );
}

type Mails = { emailOrder?: boolean | null; emailTransaction?: boolean | null };

function Switches({ mails }: { mails?: Mails }) {
  const t = useTranslate();
  const priceAlerts = usePriceAlerts();

  const mailSwitch = (name: keyof Mails, text: string): Switch => {
    const isOn = mails?.[name] === true;
    const change = () => {
      const notificationFlagsInput = { [name]: !isOn };
      return blocking(updateNotificationFlags(SCREEN, { notificationFlagsInput }));
    };
    return { text, value: isOn, onValueChange: () => void change() };
  };

  const sections = [
    HAS_PUSHES && {
      headerTitle: t('preference:notification.push_title'),
      data: [{ text: t('preference:notification.price_alert'), ...priceAlerts }],
    },
    mails && {
      headerTitle: t('preference:notification.email_title'),
      data: [
        mailSwitch('emailOrder', t('preference:notification.email_order')),
        mailSwitch('emailTransaction', t('preference:notification.email_transaction')),
      ],
    },
  ].filter((section) => !!section);
  return (
    <QoxList
      sectionType="grouped"
      sections={sections}
      keyExtractor={({ text }) => text ?? ''}
      renderItem={({ item }) => <QoxListItem {...item} allowsSelection={false} />}
    />
  );
}

/** The switch for price alerts, which takes the system's permission for pushes. */
function usePriceAlerts(): Switch {
  const pushToken = useNotification();
  const { data, error, refetch } = usePushNotificationFlags(pushToken);
  useErrorMessage(error);
  useOnReturn(() => {
    if (pushToken) void refetch();
  });
  const isOn = data?.pushNotificationFlags?.targetPriceAlert === true;

  async function change() {
    if (!isOn && !(await checkIsNotificationGranted())) return goToNotificationSystemSettings();
    const pushNotificationFlagsInput = { pushToken, targetPriceAlert: !isOn };
    await blocking(updatePushNotificationFlags(SCREEN, { pushNotificationFlagsInput }));
  }
  return { value: isOn, onValueChange: () => void change() };
}
