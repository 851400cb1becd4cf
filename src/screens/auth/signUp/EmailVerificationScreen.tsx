import { useIsFocused } from '@react-navigation/native';
import { HeaderCloseButton, MLoadingSpinner, Text } from 'kestrova-native-ui';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useProfile, useUserProfilesCache } from '@/api/profile';
import { useRecord } from '@/api/records/records';
import { storeAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { DarkStatusBar } from '@/widgets/page/DarkStatusBar';
import { Screen } from '@/widgets/page/Screen';
import { SvgImgEmailVerify } from '../parts/envelopes';
import { Notice } from '../parts/Notice';
import { resendEmail } from './signUp';

const toProfile = () => NavigationService.reset('ProfileTab');
const closeButton = () => <HeaderCloseButton onPress={toProfile} />;

/** Waits for the new member to open the mailed link, wherever that happens. */
export function EmailVerificationScreen({ route }: ScreenProps<'EmailVerificationModal'>) {
  const t = useTranslate();
  const isFocused = useIsFocused();
  const { account, accessToken } = useRecord('auth');
  const { isActivated } = useUserProfilesCache().data.user;
  const { loading } = useProfile({ skipCache: true });
  const { isFromDesktopHeader, resendEmail: resend } = route.params ?? {};
  const email = route.params?.email || account;

  useEffect(() => {
    if (!isFocused || !isActivated) return;
    storeAuth({ isActivated: true });
    NavigationService.dismissAll();
    NavigationService.navigate('EmailConfirmationModal');
  }, [isFocused, isActivated]);

  return (
    <Screen kind="form" header={{ headerLeft: isFromDesktopHeader ? null : closeButton }}>
      <DarkStatusBar />
      {accessToken && loading ? (
        <MLoadingSpinner />
      ) : (
        <Notice picture={<SvgImgEmailVerify />} title={t('email_verification:title')}>
          {!!email && <Text centred>{t('email_verification:desc1', { email })}</Text>}
          <Text centred>{t('email_verification:desc2')}</Text>
          {!!email && (
            <View style={styles.resend}>
              <Text centred>{t('email_verification:not_received')}</Text>
              <Text
                role="button"
                tone="link"
                centred
                onPress={
                  resend ?? (() => void resendEmail('EmailVerificationScreen', { account: email }))
                }
              >
                {t('email_verification:resend')}
              </Text>
            </View>
          )}
        </Notice>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ resend: { gap: 4, marginTop: 24 } });
