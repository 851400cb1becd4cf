import { Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useProfile } from '@/api/profile';
import { translate, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { RichText } from '@/widgets/links/RichText';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { Bar, Card, Step } from './parts/blocks';
import { OwnUsdAccount } from './parts/OwnUsdAccount';
import { UsdDepositInfoModal } from './parts/UsdDepositInfoModal';

const openHelp = () =>
  NavigationService.navigateWebView(
    translate('payment_methods:bind_union_bank'),
    translate('asset:usd_deposit_how_to_faq_url'),
  );

/** Binds a USD account at the partner bank, in three steps of which two are taken at the bank. */
export function BindUnionBankScreen() {
  const t = useTranslate();
  const [showsAccount, setShowsAccount] = useState(false);
  return (
    <Screen>
      <Pressable role="link" onPress={openHelp} style={styles.note}>
        <Text style={styles.emoji}>🤑</Text>
        <RichText
          tone="strong"
          textKey="payment_methods:bind.note"
          values={{ readNow: t('payment_methods:bind.note_read_now') }}
          components={{ 0: <Text tone="link" /> }}
          style={styles.words}
        />
      </Pressable>
      <Card>
        <Step
          number="➊"
          title="payment_methods:bind.step1_title"
          text={t('payment_methods:bind.step1_desc')}
        />
        <Step
          number="➋"
          title="payment_methods:bind.step2_title"
          text={t('payment_methods:bind.step2_desc')}
        />
        <Bar
          title={t('payment_methods:bind.deposit_account')}
          action={t('payment_methods:bind.deposit_account_check')}
          onPress={() => setShowsAccount(true)}
        />
      </Card>
      <Loaded query={useProfile({ skipCache: true, needs: ['usdBankAccount'] })}>
        {({ user }) => <OwnUsdAccount user={user} />}
      </Loaded>
      <Text role="link" onPress={openHelp}>
        {t('payment_methods:bind.deposit_limits')}
        <Text tone="link">{t('payment_methods:bind.faq_text')}</Text>
      </Text>
      <UsdDepositInfoModal isOpen={showsAccount} onClose={() => setShowsAccount(false)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  emoji: { fontSize: 24 },
  words: { flex: 1 },
});
