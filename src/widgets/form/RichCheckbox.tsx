import { Checkbox } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { useTranslate } from '@/services/i18n';
import { RichText } from '../links/RichText';

type RichCheckboxProps = ComponentProps<typeof RichText> & {
  value: boolean;
  onSelect: (isTicked: boolean) => void;
  variant?: string;
};

/** A box whose text has links in it; the rest of the text ticks it. */
export function RichCheckbox({ value, onSelect, variant = 'large', ...text }: RichCheckboxProps) {
  const t = useTranslate();
  return (
    <Checkbox
      variant={variant}
      value={value}
      onSelect={onSelect}
      label={t(text.textKey, text.values).replace(/<\/?\d>/g, '')}
      // Phones take a text that can be pressed for a link, unless it says otherwise.
      labelTextComponent={<RichText {...text} role="none" onPress={() => onSelect(!value)} />}
    />
  );
}
