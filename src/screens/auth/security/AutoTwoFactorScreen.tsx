import { Alert, QoxButton, Text } from 'kestrova-native-ui';
import { useEffect, useEffectEvent } from 'react';
import { translate, useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { AUTHENTICATOR_PAGES } from '@/services/settings';
import { openAppOrInStore } from '@/widgets/links/openAppOrInStore';
import { Screen } from '@/widgets/page/Screen';
import { Secret } from './parts/Secret';
import { bindAuthenticator } from './seed';

/** Hands the key to the authenticator app on the same device, and shows it in case that took none. */
export function AutoTwoFactorScreen({ route }: ScreenProps<'AutoTwoFactor'>) {
  const t = useTranslate();
  const { otpAuthUri, secret, setAsDefault } = route.params;
  const open = useEffectEvent(async () => {
    if (await openAppOrInStore(otpAuthUri, AUTHENTICATOR_PAGES)) return;
    Alert.alert('', translate('preference:two_factor.app_mfa_not_opened'));
  });
  useEffect(() => void open(), []);
  return (
    <Screen
      kind="form"
      foot={
        <QoxButton
          title={t('common:next')}
          onPress={() => void bindAuthenticator('AppTwoFactorScreen', secret, setAsDefault)}
        />
      }
    >
      <Text centred>{t('preference:two_factor.app_mfa_auto_secret')}</Text>
      <Secret>{secret}</Secret>
    </Screen>
  );
}
