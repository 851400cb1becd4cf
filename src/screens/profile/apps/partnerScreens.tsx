import { QoxButton, StatusSuccess, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Outcome } from '@/api/operations/mutation';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import type { TextKey } from '@/texts/texts';
import { confirmByCode, type OtpInput } from '@/widgets/form/confirmByCode';
import { Screen } from '@/widgets/page/Screen';
import {
  addPartnerContact,
  sendAddPartnerContactOTP,
  sendPartnerWithdrawOTP,
  usePartnerWithdraw,
} from './operations';

/** A partner's link asks for a new contact. */
export function PartnerContactScreen({ route }: ScreenProps<'PartnerContact'>) {
  const { token } = route.params;
  return (
    <PartnerRequest
      request="partner_contact:request"
      title="partner_contact:title"
      results={['partner_contact:desc']}
      codeScreen="TwoFactorForPartnerContact"
      send={() => sendAddPartnerContactOTP('PartnerContactScreen', { token })}
      act={(otpInput) => addPartnerContact('PartnerContactScreen', { token, otpInput })}
    />
  );
}

/** A partner's link asks for a transfer. */
export function PartnerWithdrawalScreen({ route }: ScreenProps<'PartnerWithdrawal'>) {
  const { token } = route.params;
  const withdraw = usePartnerWithdraw();
  return (
    <PartnerRequest
      request="partner_withdrawal:request"
      title="partner_withdrawal:title"
      results={['partner_withdrawal:desc', 'partner_withdrawal:note']}
      codeScreen="TwoFactorForPartnerWithdrawal"
      send={() => sendPartnerWithdrawOTP('PartnerWithdrawalScreen', { token })}
      act={(otpInput) => withdraw(token, otpInput)}
    />
  );
}

type PartnerRequestProps = Pick<
  Parameters<typeof confirmByCode<unknown>>[0],
  'codeScreen' | 'send'
> & {
  act: (otpInput: OtpInput) => Promise<Outcome<unknown>>;
  request: TextKey;
  /** What the member reads once it is done. */
  title: TextKey;
  results: TextKey[];
};

function PartnerRequest({ request, title, results, ...confirmation }: PartnerRequestProps) {
  const t = useTranslate();
  const [isDone, setIsDone] = useState(false);
  const confirm = () => confirmByCode({ ...confirmation, onDone: () => setIsDone(true) });

  if (!isDone) {
    return (
      <Screen kind="form" foot={<QoxButton title={t('continue')} onPress={() => void confirm()} />}>
        <Text>{t(request)}</Text>
      </Screen>
    );
  }
  return (
    <Screen
      kind="form"
      header={{ title: t(title) }}
      foot={<QoxButton title={t('done')} onPress={() => NavigationService.reset()} />}
    >
      <View style={styles.sign}>
        <StatusSuccess />
      </View>
      {results.map((key) => (
        <Text key={key} centred>
          {t(key)}
        </Text>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ sign: { alignItems: 'center' } });
