import { setupKit } from 'kestrova-native-ui';
import { NavigationService } from './services/navigation';
import { useTranslate } from './services/i18n';
import type { TextKey } from './texts/texts';

/** Hands the kit what it needs of the app. */
setupKit({
  useTranslate: () => {
    const t = useTranslate();
    return (key, values) => t(key as TextKey, values as Record<string, string>);
  },
  goBack: NavigationService.back,
});
