import {
  Button,
  Desktop,
  getCountryDialCode,
  getPatterns,
  Mobile,
  QoxNumericKeyboard,
  showSnackBar,
  Text,
  TextInput,
  useResponsive,
  useTheme,
  validate,
} from 'kestrova-native-ui';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { trimmedPhoneNumber, useProfile, BANK_ACCOUNT_STATUS } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { FactorPicture } from '@/widgets/form/FactorPicture';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { doneBy, getSubmissionStage, LV2_PROGRESS, STEPS_NEED, type Progress } from '../steps';
import { activatePhoneNumber, registerPhoneNumber } from './operations';
import { DialCodeButton } from './parts/DialCodeButton';
import { isCurrent, withKey } from './rules';

const SCREEN = 'PhoneVerificationScreen';

/** On a lower screen the picture would push half of the keypad out of sight. */
const ROOMY = 700;

/** Takes a phone number and the code that was sent there. Whoever has a number already tells that one first. */
export function PhoneVerificationScreen({ route }: ScreenProps<'PhoneVerification'>) {
  const expectsNumber = route.params?.hasOldPhone === true;
  // Another number is none of the steps.
  const needs = expectsNumber ? (['kyc'] as const) : STEPS_NEED;
  return (
    <Screen kind="form">
      <Loaded query={useProfile({ needs })}>
        {(profile) => <PhoneForm profile={profile} expectsNumber={expectsNumber} />}
      </Loaded>
    </Screen>
  );
}

type PhoneFormProps = { profile: Progress; expectsNumber: boolean };

function PhoneForm({ profile: latest, expectsNumber }: PhoneFormProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { height } = useWindowDimensions();
  // Stays as it was at first: the number that is confirmed here changes neither the page nor where it leads.
  const [profile] = useState(latest);
  const { user } = profile;
  const hasOldPhone = user.phoneNumber !== '';
  const [asksForOld, setAsksForOld] = useState(hasOldPhone);
  const [typed, setTyped] = useState('');
  const [countryCode, setCountryCode] = useState('TW');

  const dialCode = getCountryDialCode(countryCode);
  const phone = trimmedPhoneNumber(dialCode, typed);
  const pattern = getPatterns(t).phone;
  const isValid = !validate({ value: phone }, pattern);

  const isLost = expectsNumber && !hasOldPhone;
  useEffect(() => {
    if (isLost) NavigationService.reset();
  }, [isLost]);
  if (isLost) return null;

  function goOn() {
    if (!hasOldPhone && user.withdrawalBankAccount?.status !== BANK_ACCOUNT_STATUS.VERIFIED) {
      NavigationService.replace('SubmissionProgress', {
        stage: getSubmissionStage({ ...doneBy(profile), validPhone: true }),
        action: LV2_PROGRESS.PHONE,
      });
    } else if (user.kyc.secondaryIdType === 'PHONE_BILL') {
      // The bill was for the old number.
      NavigationService.replace('IDTypeSelection', { category: 'secondary_id' });
    } else NavigationService.back();
  }

  function submit() {
    const isSame = isCurrent(user, dialCode, phone);
    if (asksForOld) {
      setTyped('');
      if (isSame) setAsksForOld(false);
      else showSnackBar(t('phone_verification:old_phone_not_matched'), { status: 'error' });
    } else if (isSame) {
      showSnackBar(t('phone_verification:new_phone_same_as_old_phone'), { status: 'error' });
    } else {
      void confirmByCode({
        factor: 'SMS',
        title: t('phone_confirmation:nav_title'),
        send: () => registerPhoneNumber(SCREEN, { phone, countryCode: dialCode }),
        act: ({ otpId, otp }) => activatePhoneNumber(SCREEN, { otpId, otpToken: otp }),
        onDone: goOn,
      });
    }
  }

  const question = !hasOldPhone ? 'title' : asksForOld ? 'old_phone_title' : 'new_phone_title';
  const country = (
    <DialCodeButton
      countryCode={countryCode}
      phone={typed}
      onCompleted={(code) => {
        NavigationService.navigate('PhoneVerification', { hasOldPhone: expectsNumber });
        setCountryCode(code);
      }}
    />
  );
  return (
    <>
      {(isDesktop || height >= ROOMY) && (
        <View style={styles.picture}>
          <FactorPicture type="SMS" />
        </View>
      )}
      <Text size="heading" centred aria-live="polite">
        {t(`phone_verification:${question}`)}
      </Text>
      <View style={styles.number}>
        {country}
        <Mobile>
          <Text tone="strong" bold aria-live="polite" style={styles.digits}>
            {typed}
          </Text>
        </Mobile>
        <Desktop>
          <TextInput
            fill
            size="XL"
            autoFocus
            keyboardType="numeric"
            autoComplete="tel-national"
            placeholder={t('form:phone_number')}
            trim
            pattern={pattern}
            value={typed}
            onChangeText={setTyped}
            onSubmitEditing={() => isValid && submit()}
          />
        </Desktop>
      </View>
      <Button
        title={t(asksForOld ? 'next' : 'phone_verification:receive_verification_code')}
        disabled={!isValid}
        onPress={submit}
      />
      {!user.isCorporate && (
        <Text size="small" style={styles.warning}>
          {t('phone_verification:suspended_reminder')}
        </Text>
      )}
      <Mobile>
        <View style={styles.keyboard}>
          <QoxNumericKeyboard
            inputType="clear"
            textColor={palette.highlightedTextColor}
            maxHeight={300}
            onTextInput={(key) => setTyped(withKey(typed, key))}
          />
        </View>
      </Mobile>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  number: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  digits: { fontSize: 26 },
  warning: {
    padding: 12,
    borderRadius: 4,
    color: '#c9302c',
    backgroundColor: 'rgba(240, 95, 98, 0.1)',
  },
  keyboard: { flexGrow: 1, minHeight: 180, justifyContent: 'flex-end' },
});
