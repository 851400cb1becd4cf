import { Card, SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import type { FiatCurrency } from '@/api/currency';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { CheckedIcon } from '@/widgets/page/CheckedIcon';
import { openEmailVerificationModal, STAGE } from '@/widgets/guards';

type GuideToVerifyCardProps = {
  isActivated?: boolean | null;
  currency: FiatCurrency;
  accountLevel: number;
};

/** The steps that a member still has to take before a fiat can be used. */
export function GuideToVerifyCard({ isActivated, currency, accountLevel }: GuideToVerifyCardProps) {
  const t = useTranslate();
  const isVerified = accountLevel >= STAGE.CAN_TRADE_AND_ABOVE;
  const isUsd = currency === 'USD';
  const verify = () =>
    isActivated
      ? NavigationService.navigate('MemberTypeModal', { screen: 'MemberType' })
      : openEmailVerificationModal();
  return (
    <View style={styles.steps}>
      <Step
        marker={isUsd ? '➊' : ''}
        title={t('trade:complete_lv2_verification')}
        isDone={isVerified}
        onPress={verify}
      />
      {isUsd && (
        <Step
          marker="➋"
          title={t('trade:bind_usd_bank_account')}
          note={t('payment_methods:union_bank_note')}
          disabled={!isVerified}
          onPress={() =>
            NavigationService.navigate('BindUnionBankModal', { screen: 'BindUnionBank' })
          }
        />
      )}
    </View>
  );
}

type StepProps = {
  marker: string;
  title: string;
  note?: string;
  isDone?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

function Step({ marker, title, note, isDone, disabled, onPress }: StepProps) {
  const { palette } = useTheme();
  return (
    <Pressable role="button" disabled={disabled} style={disabled && styles.later} onPress={onPress}>
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.step}>
          {!!marker && (
            <Text tone="strong" style={styles.marker}>
              {marker}
            </Text>
          )}
          <View style={styles.texts}>
            <Text tone="strong" style={styles.title}>
              {title}
            </Text>
            {!!note && (
              <Text size="small" tone="strong" style={styles.note}>
                {note}
              </Text>
            )}
          </View>
          {isDone ? (
            <CheckedIcon checked />
          ) : (
            <SvgIcon name="back" width={8} height={13} rotate={180} color={palette.focus} />
          )}
        </View>
      </Card>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  steps: { gap: 12 },
  later: { opacity: 0.4 },
  step: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 24 },
  marker: { marginRight: 20, fontSize: 20 },
  texts: { flex: 1, paddingRight: 20 },
  title: { fontSize: 17 },
  note: { marginTop: 8 },
});
