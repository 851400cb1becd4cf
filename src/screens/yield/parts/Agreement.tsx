import { Text } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { useTranslate } from '@/services/i18n';
import { HOST_URL } from '@/services/sitePages';
import type { TextKey } from '@/texts/texts';
import { RichCheckbox } from '@/widgets/form/RichCheckbox';
import { openUrl } from '@/widgets/links/openUrl';

type AgreementProps = Omit<ComponentProps<typeof RichCheckbox>, 'components'> & {
  /** Where the terms stand on the web site; each language has its own. */
  path: TextKey;
};

/** What a member agrees to by a tick. The name of the terms opens them. */
export function Agreement({ path, ...box }: AgreementProps) {
  const t = useTranslate();
  const openTerms = () => void openUrl(`${HOST_URL}${t(path)}`);
  return (
    <RichCheckbox
      {...box}
      components={{ 0: <Text tone="link" role="link" onPress={openTerms} /> }}
    />
  );
}
