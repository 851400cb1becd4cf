import { currentLanguage, type Translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { HELP_CENTRE } from '@/services/settings';
import { balanceName } from '@/widgets/orders/methodName';

/** Explains the balance that pays for a buy and takes what a sale brings. */
export function openBalanceHelp(t: Translate, fiat: string) {
  const page =
    fiat === 'USD'
      ? t('trade:usd_faq_url')
      : `${HELP_CENTRE}/${currentLanguage()}/support/solutions/articles/twd-balance`;
  NavigationService.navigateWebView(balanceName(t, fiat), page);
}
