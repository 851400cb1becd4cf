import { Alert, IconButton, useTheme } from 'kestrova-native-ui';
import { translate, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { LENDING_FAQ_LINK } from '@/services/sitePages';

async function explain() {
  const title = translate('yield:renew_info_title');
  const answers = { yes: translate('yield:renew_more_info'), no: translate('ok') };
  if (await Alert.ask(title, translate('yield:renew_info_content'), answers)) {
    NavigationService.navigateWebView(title, LENDING_FAQ_LINK);
  }
}

/** Explains what becomes of a subscription that renews. */
export const RenewInfo = () => (
  <IconButton
    name="icon-info"
    size={20}
    color={useTheme().palette.highlightedTextColor}
    aria-label={useTranslate()('yield:renew_info_title')}
    onPress={() => void explain()}
  />
);
