import { setupKit } from 'kestrova-native-ui';
import { openUrl } from '@/widgets/openUrl';
import { NavigationService } from './services/navigation';
import { useTranslate, type Values } from './services/i18n';

/** Hands the kit what it needs of the app. */
setupKit({
  useTranslate: useTranslate as () => (key: string, values?: Values) => string,
  goBack: NavigationService.back,
  openUrl: (url) => void openUrl(url),
});
