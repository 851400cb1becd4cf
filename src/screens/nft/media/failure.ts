import { showSnackBar } from 'kestrova-native-ui';
import { translate } from '@/services/i18n';

/** Tells the member that a file can't be shown. */
export const showFailure = () =>
  showSnackBar(translate('nft:error_loading_nft'), { status: 'error' });
