import { CopyableLink, showSnackBar } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';

/** A key to read off, or to copy as it stands. */
export function Secret({ children }: { children: string }) {
  const t = useTranslate();
  return (
    <CopyableLink onCopy={() => showSnackBar(t('preference:two_factor.secret_copy_successful'))}>
      {children}
    </CopyableLink>
  );
}
