import { QoxButton } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useUserProfilesCache } from '@/api/profile';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { goToMemberTypeScreen, openSignIn, STAGE } from '@/widgets/guards';

/** Leads to staking and unstaking, or to what has to be done before. */
export function StakeActions({ isSmall = false }: { isSmall?: boolean }) {
  const t = useTranslate();
  const { isAuth } = useAuth();
  const { data, loading } = useUserProfilesCache();
  const isBeginner = !loading && data.user.accountLevel < STAGE.CAN_RECEIVE_AND_SEND;

  const open = (route: 'StakeModal' | 'UnstakeModal') => () => {
    if (!isAuth) openSignIn();
    else if (isBeginner) goToMemberTypeScreen();
    else NavigationService.navigate(route);
  };
  const shared = {
    noUpperCase: isSmall,
    style: !isSmall && styles.fill,
    buttonStyle: isSmall && styles.small,
    textStyle: isSmall && styles.smallText,
  };
  return (
    <View style={styles.row}>
      <QoxButton outlined title={t('stake:unstake')} onPress={open('UnstakeModal')} {...shared} />
      <QoxButton
        outlined={isSmall}
        title={t('stake:stake')}
        onPress={open('StakeModal')}
        {...shared}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  small: { minWidth: 64, minHeight: 32, paddingHorizontal: 8 },
  smallText: { fontSize: 13 },
});
