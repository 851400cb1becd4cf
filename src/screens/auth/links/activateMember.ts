import { storeAuth } from '@/api/records/session';
import { NavigationService } from '@/services/navigation';
import { activate } from './documents';

const PAGE = 'EmailConfirmationModal';

/** Activates the account of a mailed link and signs its member in, in place of whoever is signed in here. */
export async function activateMember(invitationToken: string) {
  const outcome = await activate('EmailConfirmationScreen', { invitationToken });
  if (outcome.data) {
    const isOpen = NavigationService.getActivePageName() === PAGE;
    storeAuth({ ...outcome.data.activate, isActivated: true });
    // Somebody else's session takes its open screens along, this one included.
    if (isOpen) NavigationService.navigate(PAGE);
  }
  return outcome;
}
