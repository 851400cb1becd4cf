import { translate } from '@/services/i18n';
import { openUrl } from '@/widgets/links/openUrl';
import type * as native from './selfieHelp';

/** Any photo will do in a browser, so a paper has to say what it is for. */
export const SELFIE_HELP: typeof native.SELFIE_HELP = {
  picture: 'selfie-with-paper',
  titleOf: (_, t) => t('secondary_id:nav_title', { type: t('secondary_id:selfie_with_id') }),
  needsPaper: true,
  link: 'upload_note:selfie_tutorial',
  open: () => void openUrl(translate('upload_note:selfie_tutorial_url')),
};
