import { showSnackBar } from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { errorsToMessage } from '@/api/client/errors';
import type { TwoFactorParams } from '@/services/routes';
import { otpIdIn, readSmsSentAt, storeSmsSentAt } from '@/widgets/form/twoFactor';

type Request = Pick<TwoFactorParams, 'type' | 'purpose' | 'alreadySentAt' | 'onSend'>;

/** Asks for a code when the screen opens, unless the caller has done so, and again on demand. */
export function useSentCode({ type, purpose, alreadySentAt = 0, onSend }: Request) {
  const isSms = type === 'SMS';
  const sendsFirst = Boolean(onSend) && !alreadySentAt;
  /** When the last SMS was asked for; unknown until it has been read. */
  const [sentAt, setSentAt] = useState(() => (sendsFirst ? Date.now() : undefined));
  /** Missing while the server has yet to say which code it waits for; empty where the caller knows. */
  const [otpId, setOtpId] = useState(sendsFirst ? undefined : '');

  async function send(isResend: boolean) {
    if (isSms) void storeSmsSentAt(Date.now());
    const { data, error } = (await onSend?.(isResend)) ?? {};
    if (error) showSnackBar(errorsToMessage(error), { status: 'error' });
    return otpIdIn(data);
  }

  async function readSentAt() {
    const stored = await readSmsSentAt();
    if (isSms && alreadySentAt > stored) void storeSmsSentAt(alreadySentAt);
    return Math.max(alreadySentAt, stored);
  }

  function resend() {
    setSentAt(Date.now());
    setOtpId(undefined);
    void send(true).then(setOtpId);
  }

  const open = useEffectEvent(() => {
    if (sendsFirst) void send(false).then(setOtpId);
    else void readSentAt().then(setSentAt);
  });
  useEffect(() => open(), []);

  /** A sign-in's code is known by the account, without an id. */
  const isAwaited = otpId === undefined && purpose !== 'SignIn';
  return { sentAt, otpId: otpId ?? '', isAwaited, resend };
}
