import { QoxButton, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useUserProfilesCache } from '@/api/profile';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { goToMemberTypeScreen, openSignIn, STAGE } from '@/widgets/guards';

/** Leads to staking and unstaking, or to what has to be done before. */
export function StakeActions({ isSmall = false }: { isSmall?: boolean }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isAuth } = useAuth();
  const { data, loading } = useUserProfilesCache();
  const isBeginner = !loading && data.user.accountLevel < STAGE.CAN_RECEIVE_AND_SEND;

  const open = (route: 'StakeModal' | 'UnstakeModal') => () => {
    if (!isAuth) openSignIn();
    else if (isBeginner) goToMemberTypeScreen();
    else NavigationService.navigate(route);
  };
  const outlined = {
    buttonStyle: [styles.outlined, { borderColor: palette.buttonBgColor }, isSmall && styles.small],
    textStyle: [{ color: palette.buttonBgColor }, isSmall && styles.smallText],
  };
  const shared = { noUpperCase: isSmall, style: !isSmall && styles.fill };
  return (
    <View style={styles.row}>
      <QoxButton
        title={t('stake:unstake')}
        onPress={open('UnstakeModal')}
        {...shared}
        {...outlined}
      />
      <QoxButton
        title={t('stake:stake')}
        onPress={open('StakeModal')}
        {...shared}
        {...(isSmall && outlined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  outlined: { borderWidth: 1, backgroundColor: 'white', boxShadow: 'none' },
  small: { minWidth: 64, minHeight: 32, paddingHorizontal: 8 },
  smallText: { fontSize: 13 },
});
