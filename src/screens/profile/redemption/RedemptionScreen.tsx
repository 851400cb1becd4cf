import {
  Bib,
  Card,
  LoadingSpinner,
  QoxButton,
  SvgIcon,
  Text,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { errorsToMessage, isUnknown } from '@/api/client/errors';
import type { Outcome } from '@/api/operations/mutation';
import { watchSession } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { ScannableInput } from '@/widgets/form/ScannableInput';
import { useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { checkRedemption, useRedeem, type RedemptionInfo } from './operations';
import { DashSeparator } from './parts/DashSeparator';
import { Gift } from './parts/Gift';
import { groupCode, isWhole, plainCode } from './rules';

/** Takes the code of an event, shows what it is worth, and credits it. */
export function RedemptionScreen() {
  const t = useTranslate();
  const { palette } = useTheme();
  const [code, setCode] = useState('');
  const [gift, setGift] = useState<RedemptionInfo>();
  const [problem, setProblem] = useState('');
  const redeem = useRedeem();

  async function ask<Data>(request: Promise<Outcome<Data>>) {
    setProblem('');
    LoadingSpinner.show();
    const hasLeft = watchSession();
    const { data, error } = await request.finally(() => hasLeft() || LoadingSpinner.hide());
    if (error) setProblem(isUnknown(error) ? t('error:please_retry') : errorsToMessage(error));
    return data;
  }

  const { submit } = useSubmit(async () => {
    const typed = plainCode(code);
    if (!gift) return setGift(await ask(checkRedemption(typed.toUpperCase())));
    const redeemed = await ask(redeem({ code: typed, event: gift.name }));
    if (!redeemed) return;
    if (!redeemed.id) return NavigationService.dismissAll();
    NavigationService.replace('HistoryTokenTransactionDetailModal', {
      transactionId: redeemed.id,
      targetTransaction: redeemed,
      isRedemptionSuccessful: true,
    });
  });

  return (
    <Screen>
      <Bib />
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.card}>
          <SvgIcon name={gift ? 'icon-redeem-successed' : 'icon-redeem'} size={64} />
          {gift ? (
            <Gift gift={gift} problem={problem} />
          ) : (
            <CodeField
              code={code}
              problem={problem}
              onChange={(text) => {
                setCode(groupCode(text));
                setProblem('');
              }}
            />
          )}
          <DashSeparator />
          <QoxButton
            title={t(gift ? 'redemption:redeem_now' : 'redemption:apply_code')}
            disabled={!gift && !isWhole(code)}
            style={styles.button}
            onPress={() => void submit()}
          />
        </View>
      </Card>
    </Screen>
  );
}

type CodeFieldProps = { code: string; problem: string; onChange: (text: string) => void };

function CodeField({ code, problem, onChange }: CodeFieldProps) {
  const t = useTranslate();
  const { isMobile } = useResponsive();
  return (
    <>
      <Text size="heading" centred>
        {t('redemption:to_redeem_desc1')}
        {'\n'}
        {t(isMobile ? 'redemption:to_redeem_desc2' : 'redemption:to_redeem_desc2_web')}
      </Text>
      <View style={styles.field}>
        <ScannableInput
          scannerTitle={t('redemption:scan_redemption_code')}
          placeholder={t('redemption:enter_code')}
          value={code}
          onChangeText={onChange}
          errorMessage={problem}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 20, padding: 24 },
  field: { alignSelf: 'stretch' },
  button: { alignSelf: 'stretch' },
});
