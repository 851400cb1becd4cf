import { copyText, showSnackBar } from 'kestrova-native-ui';
import { translate } from '@/services/i18n';

/** Says that it is copied only when the clipboard has taken it: an address from memory may be somebody else's. */
export async function copyAddress(text: string) {
  const isCopied = await copyText(text);
  showSnackBar(
    translate(isCopied ? 'asset:address_copy_successful' : 'asset:address_copy_failed'),
    {
      status: isCopied ? 'success' : 'error',
    },
  );
}
