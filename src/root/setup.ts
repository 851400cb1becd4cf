import { setupKit } from 'kestrova-native-ui';
import { openUrl } from '@/widgets/links/openUrl';
import { NavigationService } from '@/services/navigation';
import { translate, useTranslate, type Values } from '@/services/i18n';

/** The kit asks for texts of ours by name, without knowing which there are. */
type KitTranslate = (key: string, values?: Values) => string;

/** Hands the kit what it needs of the app. */
setupKit({
  useTranslate: useTranslate as () => KitTranslate,
  translate: translate as KitTranslate,
  goBack: NavigationService.back,
  openUrl: (url) => void openUrl(url),
});
