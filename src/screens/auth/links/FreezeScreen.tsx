import { QoxButton, showSnackBar, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { freeze } from './operations';
import { FreezePicture } from './parts/FreezePicture';

/** Closes an account that somebody else may have got into. Only customer service opens it again. */
export function FreezeScreen({ route }: ScreenProps<'FreezeModal'>) {
  const t = useTranslate();
  const { submit, isSubmitting } = useSubmit(async () => {
    if (!(await blocking(freeze('FreezeScreen', { token: route.params.token })))) return;
    showSnackBar(t('freeze:freeze_success'), { status: 'success' });
    NavigationService.close('FreezeModal');
  });
  return (
    <Screen kind="form">
      <View style={styles.picture}>
        <FreezePicture />
      </View>
      <Text centred style={styles.note}>
        {t('freeze:note')}
      </Text>
      <QoxButton
        title={t('freeze:freeze_account')}
        disabled={isSubmitting}
        onPress={() => void submit()}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginTop: 24 },
  note: { fontSize: 17 },
});
