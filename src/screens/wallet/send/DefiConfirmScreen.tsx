import { Button, QoxButton, Text } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { DEFI_CONTRACT } from '@/services/settings';
import { RichCheckbox } from '@/widgets/form/RichCheckbox';
import { Screen } from '@/widgets/page/Screen';
import { DefiPicture } from './parts/DefiPicture';

/** Whoever sends coins to the DeFi product's accounts subscribes to it, and agrees to its contract first. */
export function DefiConfirmScreen({ route }: ScreenProps<'DefiConfirmModal'>) {
  const t = useTranslate();
  const [isAgreed, setIsAgreed] = useState(false);
  const openContract = () =>
    NavigationService.navigateWebView(t('defi:header_title'), DEFI_CONTRACT);
  return (
    <Screen kind="form" style={styles.content}>
      <View style={styles.centred}>
        <DefiPicture />
      </View>
      <Text size="title" centred>
        {t('defi:title')}
      </Text>
      <Text>{t('defi:body')}</Text>
      <RichCheckbox
        value={isAgreed}
        onSelect={setIsAgreed}
        textKey="defi:agreement"
        components={{ 0: <Text tone="link" role="link" onPress={openContract} /> }}
      />
      <QoxButton title={t('submit')} disabled={!isAgreed} onPress={route.params.onAgreed} />
      <View style={styles.centred}>
        <Button variant="link" title={t('no_thanks')} onPress={NavigationService.back} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  centred: { alignItems: 'center' },
});
