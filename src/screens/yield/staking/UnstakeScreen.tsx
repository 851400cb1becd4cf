import { QoxButton, showSnackBar, SvgIcon, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { translate, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { sendUnstakeOTP, useStakeAmount, useUnstake } from './operations';

function finish() {
  NavigationService.close('UnstakeModal');
  showSnackBar(translate('stake:unstaked_successfully'), { status: 'success' });
}

/** Releases everything that the member has staked, once it is clear what that costs. */
export function UnstakeScreen() {
  const t = useTranslate();
  const staked = useStakeAmount('');
  useOnReturn(() => void staked.refetch());
  const unstake = useUnstake();

  function submit() {
    void confirmByCode({
      reconcile: () => unstake.reconcile('all'),
      send: () => sendUnstakeOTP('UnstakeScreen', {}),
      act: (otpInput) => unstake('all', otpInput),
      onDone: finish,
    });
  }

  return (
    <Screen kind="form" style={styles.content}>
      <View style={styles.picture}>
        <SvgIcon name="icon-unstake" />
      </View>
      <Text size="title" centred>
        {t('stake:once_unstaked')}
      </Text>
      <View style={styles.losses}>
        <Text>
          • {t('stake:all_accumulated')}
          <Text tone="error">{t('stake:ageing_boost_lost')}</Text>
          {t('stake:stake_restart')}
        </Text>
        <Text>
          • {t('stake:subscribe_to_yield')}
          <Text tone="error">{t('stake:ineligible_for_subscription')}</Text>
        </Text>
      </View>
      <Loaded query={staked}>
        {(amount) => (
          <QoxButton title={t('stake:unstake_all')} disabled={!Number(amount)} onPress={submit} />
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  picture: { alignItems: 'center' },
  losses: { gap: 8 },
});
