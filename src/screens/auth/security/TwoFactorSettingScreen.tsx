import { QoxList, QoxListItem, useTheme } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useProfile, type User } from '@/api/profile';
import { useStreamPendingOrder } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { FactorPicture } from '@/widgets/form/FactorPicture';
import { ContactUs } from '@/widgets/links/ContactUs';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { changePhone, remove, setUp, switchTo } from './changes';
import { methodsOf, type Method } from './rules';

/** How a member proves, beside the password, to be the one who signs in or moves money. */
export function TwoFactorSettingScreen() {
  const profile = useProfile({ skipCache: true });
  useOnReturn(() => void profile.refetch());
  return (
    <Screen kind="list">
      <Loaded query={profile}>{({ user }) => <Factors user={user} />}</Loaded>
    </Screen>
  );
}

const TEXTS: Record<Method, { title: TextKey; tip?: TextKey }> = {
  APP: { title: 'preference:two_factor.app_mfa', tip: 'preference:two_factor.app_mfa_tip' },
  SMS: { title: 'preference:two_factor.sms_mfa' },
};

type Item = ComponentProps<typeof QoxListItem>;

function Factors({ user }: { user: User }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const hasPendingOrder = useStreamPendingOrder().status === 'pending';

  const methods = methodsOf(user).map(({ method, isSetUp, isCurrent, action }): Item => {
    const { title, tip } = TEXTS[method];
    const change = () =>
      action === 'setUp' ? setUp(method, user, hasPendingOrder) : switchTo(method);
    return {
      iconView: <FactorPicture type={method} size={40} />,
      text: t(title),
      detailText: [tip && t(tip), isSetUp && t('preference:two_factor.connected')]
        .filter(Boolean)
        .join('\n'),
      value: isSetUp ? '' : t('preference:two_factor.unset'),
      accessoryType: isCurrent ? 'checkmark' : isSetUp ? 'none' : 'disclosureIndicator',
      accessoryColor: isCurrent ? palette.primaryColor : undefined,
      onPress: action && (() => void change()),
    };
  });

  const toItem = (title: TextKey, change: () => Promise<void>): Item => ({
    text: t(title),
    accessoryType: 'disclosureIndicator',
    onPress: () => void change(),
  });
  const changes = [
    ...(user.smsTwoFactorSetup && !user.isCorporate
      ? [toItem('preference:two_factor.reset_sms', () => changePhone(user, hasPendingOrder))]
      : []),
    ...(user.appTwoFactorSetup
      ? [toItem('preference:two_factor.remove_reset_authenticator', () => remove(user))]
      : []),
  ];

  return (
    <QoxList
      sectionType="grouped"
      sections={[
        {
          data: methods,
          headerTitle: t('preference:two_factor.choose_mfa_method'),
          footerTitle: t('preference:two_factor.desc'),
        },
        ...(changes.length > 0 ? [{ data: changes }] : []),
      ]}
      keyExtractor={({ text }) => text ?? ''}
      renderItem={({ item }) => <QoxListItem {...item} />}
      ListFooterComponent={
        user.appTwoFactorSetup ? (
          <ContactUs titleKey="preference:two_factor.lost_tip" style={styles.note} />
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ note: { padding: 16 } });
