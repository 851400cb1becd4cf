import { SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet } from 'react-native';
import { useUserProfilesCache } from '@/api/profile';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { handleKYC, STAGE } from '@/widgets/guards';

/** Leads whoever may not buy yet to the next step of the verification. */
export function LevelTip() {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isAuth } = useAuth();
  const { data, loading } = useUserProfilesCache();
  const isUnknown = isAuth && loading;
  if (isUnknown || data.user.accountLevel >= STAGE.CAN_TRADE_AND_ABOVE) return null;
  return (
    <Pressable
      role="button"
      onPress={handleKYC}
      style={[styles.box, { borderColor: palette.primaryColor }]}
    >
      <SvgIcon name="pref-about" size={32} color={palette.primaryColor} />
      <Text tone="strong" style={styles.text}>
        {t('nft_market:tip_lv2')}
      </Text>
      <SvgIcon name="back" width={8} height={13} rotate={180} color={palette.textColor} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 20,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
  },
  text: { flex: 1 },
});
