import Constants from 'expo-constants';
import {
  LoadingLine,
  QoxButton,
  StatusFailure,
  StatusSuccess,
  Text,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasNewOTAUpdates } from '@/device/updates/overTheAir';
import { hasNewStoreUpdate } from '@/device/updates/store';
import { useTranslate } from '@/services/i18n';
import { useSubmit } from '@/widgets/form/useSubmit';
import { useWhileInView } from '../useWhileInView';

const installed = Constants.expoConfig?.version ?? '';

/** Whether there is a newer version, in the store or over the air, and the way to get it. */
export function Updates() {
  const t = useTranslate();
  const { palette } = useTheme();
  const [isNewer, setIsNewer] = useState<boolean>();

  async function check(goUpdate = false) {
    const isFound =
      (await hasNewStoreUpdate(installed, goUpdate)) || (await hasNewOTAUpdates(goUpdate));
    // What was found once stays true.
    setIsNewer((known) => known || isFound);
  }
  useWhileInView(() => check());
  const { submit: update, isSubmitting } = useSubmit(() => check(true));

  return (
    <View style={[styles.block, { backgroundColor: palette.secondaryBgColor }]}>
      {isNewer === undefined || isSubmitting ? (
        <LoadingLine width={280} />
      ) : (
        <View style={styles.status}>
          {isNewer ? <StatusFailure size={22} /> : <StatusSuccess size={22} />}
          <Text tone={isNewer ? 'accent' : 'success'} style={styles.text}>
            {t(isNewer ? 'manually_update:has_update' : 'manually_update:no_update')}
          </Text>
        </View>
      )}
      <QoxButton
        title={t('manually_update:update_now')}
        disabled={!isNewer || isSubmitting}
        style={styles.button}
        onPress={() => void update()}
      />
      {isNewer && <Text size="small">{t('manually_update:restart')}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12, padding: 16 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  button: { alignSelf: 'stretch' },
});
