import { copyText, MComboRow, showSnackBar } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';

type CopyRowProps = {
  label: TextKey;
  /** Without it there is no row. */
  value: string | null | undefined;
  /** What the member reads once the clipboard has taken the value. */
  copied: TextKey;
};

/** Something of an account that a member types into a bank's form. */
export function CopyRow({ label, value, copied }: CopyRowProps) {
  const t = useTranslate();
  const copy = async () => {
    if (value && (await copyText(value))) showSnackBar(t(copied));
  };
  return (
    !!value && (
      <MComboRow label={t(label)} value={value} accessoryType="copy" onPress={() => void copy()} />
    )
  );
}
