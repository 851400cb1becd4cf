import { Text } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { AUTHY_GUIDE } from '@/services/settings';
import { RichText } from '@/widgets/links/RichText';

const NAMES = { ga: 'Google Authenticator', authy: 'Authy' };

/** A text that names two authenticator apps, each with the way to its help. */
export function AppNames(props: Omit<ComponentProps<typeof RichText>, 'components' | 'values'>) {
  const t = useTranslate();
  const help = (name: string, address: string) => (
    <Text
      tone="link"
      role="link"
      onPress={() => NavigationService.navigateWebView(name, address)}
    />
  );
  return (
    <RichText
      {...props}
      values={NAMES}
      components={[
        help(NAMES.ga, t('preference:two_factor.ga_info')),
        help(NAMES.authy, AUTHY_GUIDE),
      ]}
    />
  );
}
