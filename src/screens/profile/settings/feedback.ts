import Constants from 'expo-constants';
import { installationId } from '@/api/client/device';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { FEEDBACK_FORM } from '@/services/settings';
import { device, system } from './deviceNames';

/** Opens the form with what the makers ask back for otherwise. What isn't known is left for the member to fill in. */
export async function openFeedback(email: string, connection: string) {
  const answers = {
    usp: 'pp_url',
    'entry.571702405': email,
    'entry.957580532': system,
    'entry.41761369': device,
    'entry.905974620': Constants.expoConfig?.version,
    'entry.93028045': await installationId().catch(() => undefined),
    'entry.1700445481': connection,
  };
  const known = Object.entries(answers).filter(
    (answer): answer is [string, string] => typeof answer[1] === 'string',
  );
  const query = new URLSearchParams(known);
  NavigationService.navigateWebView(
    translate('profile:user_feedback'),
    `${FEEDBACK_FORM}?${query}`,
  );
}
