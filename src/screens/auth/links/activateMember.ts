import type { Outcome } from '@/api/operations/mutation';
import { getAuth, getIsAuth, isSameAccount, storeAuth } from '@/api/records/session';
import { activate } from './operations';

/**
 * Activates the account of a mailed link, and signs a visitor in to it. Anybody can send such a link: whoever is signed
 * in to another account stays there.
 */
export async function activateMember(
  invitationToken: string,
): Promise<Outcome<{ isOurs: boolean }>> {
  const { data, error } = await activate('EmailConfirmationScreen', { invitationToken });
  if (!data) return { error };
  const isOurs = !getIsAuth() || isSameAccount(data.activate?.account ?? '', getAuth().account);
  if (isOurs) storeAuth({ ...data.activate, isActivated: true });
  return { data: { isOurs } };
}
