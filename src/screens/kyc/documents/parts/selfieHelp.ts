import type { Translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';

type SelfieHelp = {
  picture: string;
  titleOf: (idName: string, t: Translate) => string;
  /** Whether a paper that says what the photo is for has to be in it. */
  needsPaper: boolean;
  link: TextKey;
  open: () => void;
};

/** The app's own camera writes into the photo what it is for. */
export const SELFIE_HELP: SelfieHelp = {
  picture: 'selfie',
  titleOf: (type, t) => t('secondary_id:selfie_with', { type }),
  needsPaper: false,
  link: 'upload_note:view_example',
  open: () => NavigationService.navigate('SelfieExample'),
};
