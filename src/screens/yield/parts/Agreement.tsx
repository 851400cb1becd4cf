import { Checkbox, Text } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { useTranslate } from '@/services/i18n';
import { HOST_URL } from '@/services/sitePages';
import type { TextKey } from '@/texts/texts';
import { openUrl } from '@/widgets/links/openUrl';
import { RichText, withoutTags } from '@/widgets/links/RichText';

type AgreementProps = Omit<ComponentProps<typeof RichText>, 'components'> & {
  isAgreed: boolean;
  onChange: (isAgreed: boolean) => void;
  /** Where the terms stand on the web site; each language has its own. */
  path: TextKey;
};

/** What a member agrees to by a tick. The name of the terms opens them. */
export function Agreement({ isAgreed, onChange, path, ...text }: AgreementProps) {
  const t = useTranslate();
  const openTerms = () => void openUrl(`${HOST_URL}${t(path)}`);
  return (
    <Checkbox
      variant="large"
      value={isAgreed}
      onSelect={onChange}
      aria-label={withoutTags(t(text.textKey, text.values))}
      label={
        <RichText
          {...text}
          onPress={() => onChange(!isAgreed)}
          components={{ 0: <Text tone="link" role="link" onPress={openTerms} /> }}
        />
      }
    />
  );
}
