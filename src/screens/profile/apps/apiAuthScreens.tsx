import { Card, QoxButton, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { steppedBack } from '@/services/steppedBack';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { openUrl } from '@/widgets/links/openUrl';
import { RichText } from '@/widgets/links/RichText';
import { Screen } from '@/widgets/page/Screen';
import { authApp, sendAuthAppOTP } from './operations';
import { readScopes } from './scopes';

/** Where an application's link leads: tells what is about to happen. */
export function ApiAuthScreen({ route: { params } }: ScreenProps<'ApiAuth'>) {
  const t = useTranslate();
  return (
    <Screen
      kind="form"
      foot={
        <QoxButton
          title={t('continue')}
          onPress={() => NavigationService.navigate('ApiAuthPermissionRequest', params)}
        />
      }
    >
      <Text size="title">{t('api_auth:caption')}</Text>
      <Text>{t('api_auth:desc1')}</Text>
      <Text tone="strong" style={styles.steps}>
        {t('api_auth:steps')}
      </Text>
      <RichText
        textKey="api_auth:desc2"
        values={{ path: t('api_auth:desc2_path') }}
        components={{ 0: <Text tone="strong" bold /> }}
      />
    </Screen>
  );
}

const SCREEN = 'ApiAuthPermissionRequestScreen';

/** Shows what an application asks for. Nothing is granted that didn't stand here. */
export function ApiAuthPermissionRequestScreen({
  route: { params },
}: ScreenProps<'ApiAuthPermissionRequest'>) {
  const t = useTranslate();
  const { palette } = useTheme();
  const scopes = readScopes(params.scope);

  function allow() {
    const { clientId, redirectUri, state } = params;
    const authCodeInput = { clientId, redirectUri, state, scope: scopes.join(' ') };
    return confirmByCode({
      send: () => sendAuthAppOTP(SCREEN, { authCodeInput }),
      act: (otpInput) => authApp(SCREEN, { authCodeInput, otpInput }),
      async onDone({ authCodeVerify }) {
        NavigationService.close('ApiAuthModal');
        await steppedBack();
        const address = authCodeVerify?.redirectUrl;
        if (address) void openUrl(address, { isRedirect: true });
      },
    });
  }

  if (scopes.length === 0) {
    return (
      <Screen kind="form">
        <Text>{t('api_auth_request:nothing_asked')}</Text>
      </Screen>
    );
  }
  return (
    <Screen
      kind="form"
      foot={<QoxButton title={t('api_auth_request:allow_access')} onPress={() => void allow()} />}
    >
      {/* Its name is known to the server alone, which tells it once the access is granted. */}
      <Text size="title">{t('api_auth_request:caption', { partner: params.clientId })}</Text>
      <Text>{t('api_auth_request:permissions_caption')}</Text>
      <Card backgroundColor={palette.primaryBgColor}>
        <View style={styles.scopes}>
          {scopes.map((scope) => (
            <Text key={scope} tone="strong">
              • {t(`api_auth_scopes:${scope}`)}
            </Text>
          ))}
        </View>
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  steps: { lineHeight: 32 },
  scopes: { gap: 8, padding: 16 },
});
