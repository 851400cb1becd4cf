import { Text } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { RichText } from '@/widgets/links/RichText';

/** Why something is asked for. A residence permit, where the text names one, stands out. */
export function Reason({ textKey }: { textKey: TextKey }) {
  const t = useTranslate();
  return (
    <RichText
      textKey={textKey}
      values={{ arc: t('id_verification:arc_desc_arc') }}
      components={{ 0: <Text bold /> }}
    />
  );
}
