import { Checkbox, MComboRow, Separator, SvgIcon, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { FactorPicture } from '@/widgets/form/FactorPicture';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { canOpenAuthenticator } from './rules';
import { useSeed } from './seed';

/** Offers the ways in which a key gets into an authenticator app. */
export function AppTwoFactorScreen() {
  const t = useTranslate();
  const [setAsDefault, setSetAsDefault] = useState(true);
  return (
    <Screen kind="form">
      <Loaded query={useSeed()}>
        {(key) => (
          <>
            <View style={styles.picture}>
              <FactorPicture type="APP" />
            </View>
            <Text centred>{t('preference:two_factor.app_mfa_desc')}</Text>
            <View>
              {canOpenAuthenticator(Platform.OS, Platform.Version) && (
                <>
                  <Separator />
                  <MComboRow
                    iconView={<FactorPicture type="GA" size={32} />}
                    label={t('preference:two_factor.app_mfa_ga')}
                    tip={`(${t('common:recommended')})`}
                    accessoryType="disclosureIndicator"
                    onPress={() =>
                      NavigationService.navigate('AutoTwoFactor', { ...key, setAsDefault })
                    }
                  />
                </>
              )}
              <Separator />
              <MComboRow
                iconView={<SvgIcon name="icon-qrcode" size={32} />}
                label={t('preference:two_factor.app_mfa_manual')}
                accessoryType="disclosureIndicator"
                onPress={() =>
                  NavigationService.navigate('ManualTwoFactor', { ...key, setAsDefault })
                }
              />
              <Separator />
            </View>
            <Checkbox
              variant="large"
              value={setAsDefault}
              onSelect={setSetAsDefault}
              label={t('preference:two_factor.app_mfa_as_default')}
            />
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center', marginTop: 8 } });
