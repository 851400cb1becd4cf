import { QoxButton, StatusSuccess, Text } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { Screen } from '@/widgets/page/Screen';
import { Notice } from '../parts/Notice';
import { Secret } from './parts/Secret';

/** Shows the key that was bound once more: with it another device can take the place of a lost one. */
export function TwoFactorActivatedScreen({ route }: ScreenProps<'TwoFactorActivated'>) {
  const t = useTranslate();
  return (
    <Screen
      kind="form"
      foot={<QoxButton title={t('common:done')} onPress={NavigationService.back} />}
    >
      <Notice picture={<StatusSuccess />} title={t('preference:two_factor.activated')}>
        <Text centred tone="error">
          {t('preference:two_factor.backup_key_desc')}
        </Text>
      </Notice>
      <Secret>{route.params.secret}</Secret>
    </Screen>
  );
}
