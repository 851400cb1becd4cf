import { Checkbox, QoxButton, QRCode, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps, Screens } from '@/services/routes';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { AppNames } from './parts/AppNames';
import { Secret } from './parts/Secret';
import { bindAuthenticator, useSeed } from './seed';

const SIDE = 150;

/** Shows the key for an authenticator app to scan, or for its owner to type. */
export const ManualTwoFactorScreen = ({ route: { params } }: ScreenProps<'ManualTwoFactor'>) => (
  <Screen kind="form">{params?.secret ? <GivenKey {...params} /> : <OwnKey />}</Screen>
);

/** The screen before has asked for the key, and whether the app is to be the second factor. */
function GivenKey({ otpAuthUri, secret, setAsDefault }: NonNullable<Screens['ManualTwoFactor']>) {
  const t = useTranslate();
  return (
    <>
      <AppNames centred textKey="preference:two_factor.app_mfa_manual_qrcode" />
      <View style={styles.code}>
        <QRCode value={otpAuthUri} size={SIDE} />
      </View>
      <Text centred>{t('preference:two_factor.app_mfa_manual_secret')}</Text>
      <Secret>{secret}</Secret>
      <QoxButton
        title={t('common:next')}
        onPress={() => void bindAuthenticator('AppTwoFactorScreen', secret, setAsDefault)}
      />
    </>
  );
}

/** On a computer this is where it begins: the app is on another device. */
function OwnKey() {
  const t = useTranslate();
  const [setAsDefault, setSetAsDefault] = useState(true);
  return (
    <Loaded query={useSeed()}>
      {({ otpAuthUri, secret }) => (
        <>
          <AppNames textKey="preference:two_factor.app_mfa_desktop_manual_1" />
          <Text>{t('preference:two_factor.app_mfa_desktop_manual_2')}</Text>
          <QRCode value={otpAuthUri} size={SIDE} />
          <View style={styles.secret}>
            <Text size="small">{t('preference:two_factor.app_mfa_manual_secret_key')}</Text>
            <Secret>{secret}</Secret>
          </View>
          <Text>{t('preference:two_factor.app_mfa_desktop_manual_3')}</Text>
          <Checkbox
            variant="large"
            value={setAsDefault}
            onSelect={setSetAsDefault}
            label={t('preference:two_factor.app_mfa_as_default')}
          />
          <QoxButton
            title={t('common:next')}
            onPress={() => void bindAuthenticator('ManualTwoFactorScreen', secret, setAsDefault)}
          />
        </>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({ code: { alignItems: 'center' }, secret: { gap: 8 } });
