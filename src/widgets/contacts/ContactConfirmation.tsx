import {
  EMAIL_INTERVAL,
  QoxButton,
  readClipboard,
  showSnackBar,
  SMS_INTERVAL,
} from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { errorsToMessage } from '@/api/client/errors';
import type { Outcome } from '@/api/operations/mutation';
import { maskedEmail, maskedPhone, useUserProfilesCache } from '@/api/profile';
import { Analytics, type GA4_EVENTS } from '@/services/analytics';
import { useTranslate } from '@/services/i18n';
import type { OtpInput } from '../form/confirmByCode';
import { otpIdIn } from '../form/twoFactor';
import { blocking, useSubmit } from '../form/useSubmit';
import { Screen } from '../page/Screen';
import { CodeField } from './CodeField';

type ContactConfirmationProps = {
  /** Asks for the code by e-mail or, without a mode, for that of the second factor. */
  send: (mode?: 'email') => Promise<Outcome<object>>;
  add: (
    otpInput: OtpInput,
    emailOtpInput: { emailOtpId: string; emailOtpCode: string },
  ) => Promise<Outcome<object>>;
  onAdded: () => void;
  events: (typeof GA4_EVENTS)['CONTACT' | 'NFT_CONTACT'];
};

const NONE = { otpId: '', sentAt: 0, code: '' };

const isComplete = ({ otpId, code }: typeof NONE) => Boolean(otpId) && code.length === 6;

/**
 * Money can go to whoever stands in the address book. That is why a new contact takes two codes: one by e-mail and one of
 * the second factor.
 */
export function ContactConfirmation({ send, add, onAdded, events }: ContactConfirmationProps) {
  const t = useTranslate();
  const { email, phone, twoFactorType } = useUserProfilesCache().data.user;
  const isSms = twoFactorType === 'SMS';
  const [mailed, setMailed] = useState(NONE);
  const [factor, setFactor] = useState(NONE);

  async function request(mode?: 'email') {
    const { data, error } = await send(mode);
    Analytics.trackFirebaseEvent(data ? events.SEND_OTP_SUCCESS : events.SEND_OTP_FAILURE);
    if (error) showSnackBar(errorsToMessage(error), { status: 'error' });
    return otpIdIn(data) ?? '';
  }

  /** The wait begins also when no answer came: the code may be on its way. */
  async function requestMail() {
    const otpId = await request('email');
    if (otpId) showSnackBar(t('email_sent'), { status: 'success' });
    setMailed(({ code }) => ({ code, otpId, sentAt: Date.now() }));
  }

  async function requestSms() {
    const otpId = await request();
    if (otpId) showSnackBar(t('sms_sent'), { status: 'success' });
    setFactor(({ code }) => ({ code, otpId, sentAt: Date.now() }));
  }

  async function paste() {
    const code = await readClipboard();
    if (/^\d{1,6}$/.test(code)) setFactor((current) => ({ ...current, code }));
  }

  const open = useEffectEvent(() => {
    if (twoFactorType !== 'APP') return;
    void request().then((otpId) => setFactor((current) => ({ ...current, otpId })));
  });
  useEffect(() => open(), []);

  const { submit, isSubmitting } = useSubmit(async () => {
    const added = await blocking(
      add(
        { otpId: factor.otpId, otp: factor.code },
        { emailOtpId: mailed.otpId, emailOtpCode: mailed.code },
      ),
    );
    Analytics.trackFirebaseEvent(added ? events.ADD_CONTACT_SUCCESS : events.ADD_CONTACT_FAILURE);
    if (!added) return;
    showSnackBar(t('contact:contact_added'), { status: 'success' });
    onAdded();
  });

  return (
    <Screen kind="form">
      <CodeField
        autoFocus
        picture="MAIL"
        title={t('contact_two_factor:email_six_digit')}
        subtitle={t('contact_two_factor:get_code_in', { email: maskedEmail(email) })}
        value={mailed.code}
        onChangeText={(code) => setMailed({ ...mailed, code })}
        action={t(mailed.sentAt ? 'contact_two_factor:resend' : 'contact_two_factor:send')}
        onAction={requestMail}
        rests={{ startTime: mailed.sentAt, length: EMAIL_INTERVAL }}
      />
      <CodeField
        picture={isSms ? 'SMS' : 'APP'}
        title={t(isSms ? 'contact_two_factor:sms_six_digit' : 'contact_two_factor:auth_six_digit')}
        subtitle={
          isSms ? t('contact_two_factor:get_code_phone', { phone: maskedPhone(phone) }) : undefined
        }
        value={factor.code}
        onChangeText={(code) => setFactor({ ...factor, code })}
        action={
          isSms
            ? t(factor.sentAt ? 'contact_two_factor:resend' : 'contact_two_factor:send')
            : t('contact_two_factor:paste')
        }
        onAction={isSms ? requestSms : paste}
        rests={{ startTime: factor.sentAt, length: SMS_INTERVAL }}
      />
      <View>
        <QoxButton
          title={t('submit')}
          disabled={isSubmitting || !isComplete(mailed) || !isComplete(factor)}
          onPress={() => void submit()}
        />
      </View>
    </Screen>
  );
}
