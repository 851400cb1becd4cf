import { SvgIcon, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';

export function ReceiveNftButton() {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={t('asset:receive_nfts')}
      onPress={() => NavigationService.navigate('ReceiveNftModal')}
      style={[styles.button, { backgroundColor: palette.primaryColor }]}
    >
      <SvgIcon name="add" size={20} color="white" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: 26,
    boxShadow: '2px 2px 4px rgba(0, 0, 0, 0.4)',
  },
});
