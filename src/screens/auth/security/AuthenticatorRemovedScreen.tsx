import { QoxButton, StatusSuccess, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { Screen } from '@/widgets/page/Screen';
import { Notice } from '../parts/Notice';

const leadTo = (screen: 'AppTwoFactor' | 'TwoFactorSetting') => () =>
  NavigationService.navigate('ProfileTab', { screen });

export function AuthenticatorRemovedScreen() {
  const t = useTranslate();
  return (
    <Screen
      kind="form"
      foot={
        <View style={styles.buttons}>
          <QoxButton
            outlined
            title={t('preference:two_factor.set_up_now')}
            style={styles.button}
            onPress={leadTo('AppTwoFactor')}
          />
          <QoxButton
            title={t('preference:two_factor.i_am_done')}
            style={styles.button}
            onPress={leadTo('TwoFactorSetting')}
          />
        </View>
      }
    >
      <Notice
        picture={<StatusSuccess />}
        title={t('preference:two_factor.authentication_app_removed')}
      >
        <Text centred>{t('preference:two_factor.authentication_app_removed_desc')}</Text>
      </Notice>
    </Screen>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
});
